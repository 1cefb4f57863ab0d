import { useContext, useState } from 'react';
import { daysDifference, type Timestamped } from '@/i18n/times/agencyTimes';
import { EntryContext } from '@/ui/fields/Form';

/** For what is true of a day: another entry takes its place, and stands beside that of any other day. */
export function useRecordOfDay<Recorded extends Timestamped>(records: readonly Recorded[]) {
  const entry = useContext(EntryContext);
  const isReplaced = ({ timestamp }: Timestamped) =>
    daysDifference(timestamp) === daysDifference(entry?.at ?? new Date());
  const [recorded] = useState(() => records.filter(isReplaced).at(-1));
  return { recorded, isReplaced };
}
