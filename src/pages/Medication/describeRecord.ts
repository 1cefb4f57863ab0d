import type { MedicationEvent } from '@/domain/taskInstances';
import { formatAdministrationTime } from '@/i18n/texts/administrationTimes';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';

/** "Fully taken, 1h 5min ago at 09:30". */
export const describeRecord = (record: MedicationEvent): string =>
  [
    getMedicationLabelWithIcon(record.event_type)?.label,
    formatAdministrationTime(record, { isLineStart: false }),
  ]
    .filter(Boolean)
    .join(', ');
