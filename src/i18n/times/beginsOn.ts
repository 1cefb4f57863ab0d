import type { DateTime } from 'luxon';
import { instant } from './agencyTimes';

/** Whether something begins on the day, as that is in its own zone. Only the answer for its day tells of a visit. */
export function beginsOn(day: DateTime) {
  const [first, last] = [day.startOf('day').toMillis(), day.endOf('day').toMillis()];
  return ({ start_at }: { start_at: string }): boolean =>
    first <= instant(start_at) && instant(start_at) <= last;
}
