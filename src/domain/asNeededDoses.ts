import type { DateTime } from 'luxon';
import { isRecorded } from './decidingRecord';
import { doseWasRecorded, isAsNeeded } from './medication';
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
export const isRecordedInVisit = (dose: MedicationTaskInstance, visitId: string | null): boolean =>
  isAsNeeded(dose)
    ? dose.events.some((event) => doseWasRecorded(event) && (!event.visit_id || event.visit_id === visitId))
    : isRecorded(dose);
