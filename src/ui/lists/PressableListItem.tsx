/*
 * Makes a `ListItem` pressable by wrapping it in a `Touchable`, which also carries what a screen
 * reader gets.
 */
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';
import { ListItem, type ListItemProps } from './ListItem';

export interface PressableListItemProps extends ListItemProps {
  onPress(): void;
  /** Read out after the row's texts. */
  status?: string;
}

/**
 * `testID`, `style` and `accessibilityLabel` are taken out of `row`, so they end up on the
 * `Touchable` alone and not on both views.
 */
export function PressableListItem({
  onPress,
  accessibilityLabel,
  status,
  testID,
  style,
  ...row
}: PressableListItemProps) {
  return (
    <Touchable
      testID={testID}
      aria-label={accessibilityLabel}
      aria-valuetext={besideLabel(accessibilityLabel, row.label, row.description, status)}
      onPress={onPress}
      style={style}
    >
      <ListItem {...row} />
    </Touchable>
  );
}
