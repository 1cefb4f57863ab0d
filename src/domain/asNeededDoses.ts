import type { DateTime } from 'luxon';
import { msPerDay } from '@/utils/timeUnits';
import { MedicationScheduleType } from './medication';
import type { MedicationEvent, TaskInstance } from './taskInstances';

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

/** The doses of less than a day ago. They count after midnight, too: the next one may still be too early. */
export const getRecentDoses = (task: TaskInstance): MedicationEvent[] =>
  task.task_type === 'medication' && task.type === MedicationScheduleType.PRN
    ? task.events.filter(({ timestamp }) => Date.now() - Date.parse(timestamp) < msPerDay)
    : [];
