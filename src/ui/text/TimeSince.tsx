/*
 * Shows the time since an instant as a text of its own, hence the capital; the caller's properties
 * may replace the grey, medium look.
 */
import type { DateTime } from 'luxon';
import { capitalise } from '@/utils/capitalise';
import { ThemedText, type ThemedTextProps } from './ThemedText';
import { useTimeSince } from './useTimeSince';

export interface TimeSinceProps extends Omit<ThemedTextProps, 'children'> {
  time: DateTime;
}

export function TimeSince({ time, ...text }: TimeSinceProps) {
  return (
    <ThemedText color="darkGray" fontSize="medium" regular {...text}>
      {capitalise(useTimeSince(time))}
    </ThemedText>
  );
}
