import type { RecordedDose } from '@/domain/recentDoses';
import { formatAdministrationTime } from '@/i18n/texts/administrationTimes';
import { describeOtherTime } from '@/modules/Medication/describeOtherTime';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';

/** "Fully taken, 1h 5min ago at 09:30". */
export const describeRecord = (record: RecordedDose): string =>
  [
    getMedicationLabelWithIcon(record.event_type)?.label,
    formatAdministrationTime(record),
    describeOtherTime(record.prescribed, record.timestamp),
  ]
    .filter(Boolean)
    .join(', ');
