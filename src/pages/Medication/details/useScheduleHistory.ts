import { DateTime } from 'luxon';
import { useSelector } from 'react-redux';
import { getLookBack, type RecordedDose } from '@/domain/recentDoses';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { compareEventsByTimestampDesc, instant, readTime } from '@/i18n/times/agencyTimes';
import type { RootState } from '@/state/rootState';
import { getMedicationScheduleHistory } from '@/state/tasks/tasksOfDaySelectors';
import { getEarlierDoses, getLastSyncAt, getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { withoutRepeats } from '@/utils/withoutRepeats';

interface ScheduleHistory {
  /** The latest first. */
  records: RecordedDose[];
  /** Whoever takes the next dose may have had one from this moment on. */
  since: DateTime;
  /** When the services last told of all that time; nothing when they never did. */
  knownAt?: DateTime;
}

/** What was recorded lately about medicines of one client, whether or not the services know of it yet. */
export function useScheduleHistory(medications: readonly MedicationTaskInstance[]): ScheduleHistory {
  useEveryMinute();
  const recipientId = medications[0]?.care_recipient_id ?? '';
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, recipientId));
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, recipientId));
  const earlier = useSelector((state: RootState) => getEarlierDoses(state, recipientId));
  const records = medications.flatMap((medicine) => getMedicationScheduleHistory(medicine, tasks));
  const since = DateTime.local().minus({ milliseconds: Math.max(0, ...medications.map(getLookBack)) });
  const earlierSyncAt = instant(earlier?.beginDate) <= +since ? readTime(earlier?.syncedAt) : undefined;
  return {
    records: withoutRepeats(records).sort(compareEventsByTimestampDesc),
    since,
    knownAt: lastSyncAt && earlierSyncAt && DateTime.min(lastSyncAt, earlierSyncAt),
  };
}
