import { useState } from 'react';
import { View } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

interface Props extends Pick<ListItemProps, 'testID' | 'description' | 'descriptionNumberOfLines'> {
  number: number;
  label: string;
  isNext?: boolean;
  isDone?: boolean;
  /** What is wrong with what was done. */
  warning?: string;
  /** Absent while there is nothing to do. */
  onPress?(): void;
}

/** A row with its place in the list: done, to be done, or not possible yet. */
export function ShiftStep({ number, isNext = false, isDone = false, warning, onPress, ...row }: Props) {
  const look = { ...row, getNumber: () => number, rightTick: isDone };
  // Whoever can't see it is told that the time was taken: the pressed button is gone.
  const [wasDone] = useState(isDone);
  useAnnouncement(isDone && !wasDone ? row.label : undefined);
  return (
    <View aria-live="polite">
      {onPress ? (
        <PressableListItem {...look} isNext={isNext} onPress={onPress} />
      ) : (
        <ListItem
          {...look}
          isQuiet={!isDone}
          description={warning}
          descriptionColor="darkestRed"
          right={warning && <SvgIcon name="AlertIcon" size="lg" iconColour="darkestRed" />}
        />
      )}
    </View>
  );
}
