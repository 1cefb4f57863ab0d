import { ListItem, type ListItemProps } from './ListItem';
import { Touchable } from './Touchable';

export interface PressableListItemProps extends ListItemProps {
  onPress(): void;
  /** Read out after the row's texts. */
  status?: string;
}

/** A label silences the row's own texts, so those that it does not hold are read as its value. */
export function PressableListItem({
  onPress,
  accessibilityLabel = '',
  status,
  testID,
  style,
  ...row
}: PressableListItemProps) {
  const shown = [row.label, row.description, status].filter(
    (part) => typeof part === 'string' && !accessibilityLabel.includes(part),
  );
  return (
    <Touchable
      testID={testID}
      aria-label={accessibilityLabel || undefined}
      aria-valuetext={accessibilityLabel && shown.length > 0 ? shown.join(', ') : undefined}
      onPress={onPress}
      style={style}
    >
      <ListItem {...row} />
    </Touchable>
  );
}
