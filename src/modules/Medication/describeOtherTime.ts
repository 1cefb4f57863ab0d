import { isAsNeeded } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { plannedDayAndTimeOf } from '@/i18n/texts/plannedTimes';
import { instant } from '@/i18n/times/agencyTimes';
import { getAcceptableTimes } from '@/state/visits/doseTimes';

/** "Planned for: Yesterday, Evening", of a dose that was recorded at another time: it must not read as today's. */
export function describeOtherTime(dose: MedicationTaskInstance, recordedAt: string): string {
  const times = isAsNeeded(dose) ? undefined : getAcceptableTimes(dose);
  const time = instant(recordedAt);
  if (!times || (times.start <= time && time <= times.end)) return '';
  return i18n.t('medication.medication_details.planned_for', { time: plannedDayAndTimeOf(dose) });
}
