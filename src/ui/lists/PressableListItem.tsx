import type { Ref } from 'react';
import type { View } from 'react-native';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';
import { ListItem, type ListItemProps } from './ListItem';

export interface PressableListItemProps extends ListItemProps {
  onPress(): void;
  /** Read out after the row's texts. */
  status?: string;
  ref?: Ref<View>;
}

export function PressableListItem({
  onPress,
  accessibilityLabel,
  status,
  testID,
  style,
  ref,
  ...row
}: PressableListItemProps) {
  return (
    <Touchable
      ref={ref}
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
