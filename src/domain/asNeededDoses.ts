import type { DateTime } from 'luxon';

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
