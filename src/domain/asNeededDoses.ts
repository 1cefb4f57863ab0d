import type { DateTime } from 'luxon';
import { doseWasRecorded, MedicationScheduleType } from './medication';
import type { MedicationTaskInstance } from './taskInstances';

/*
 * An as-needed medicine is one instance a day and one more for each dose that was given. Nobody planned the time of such
 * a dose, so the phone and the services make its id from the schedule and the time.
 */

export const generateMedicationTaskInstanceId = (medicationScheduleId: string, time: DateTime): string =>
  `${medicationScheduleId}_${new Date(time.toMillis()).toISOString()}`;

export const isDoseOfSchedule = (taskInstanceId: unknown, medicationScheduleId: string): boolean =>
  !!medicationScheduleId &&
  typeof taskInstanceId === 'string' &&
  taskInstanceId.includes(medicationScheduleId);

/** What is given as needed may be given in each visit: the doses of earlier ones are no record of this one. */
export const isRecordedInVisit = (
  { type, events }: MedicationTaskInstance,
  visitId: string | null,
): boolean =>
  events.some(
    (event) =>
      doseWasRecorded(event) &&
      (type !== MedicationScheduleType.PRN || !event.visit_id || event.visit_id === visitId),
  );
