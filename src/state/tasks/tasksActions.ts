import type { MedicationTaskInstance, RegularTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { getNow } from '@/i18n/times/dates';
import type { UnplannedTask } from './tasksTypes';

export const types = {
  GET_RESIDENT_TASKS: 'GET_RESIDENT_TASKS',
  GET_RESIDENT_TASKS_SUCCESS: 'GET_RESIDENT_TASKS_SUCCESS',
  GET_RESIDENT_TASKS_FAILURE: 'GET_RESIDENT_TASKS_FAILURE',
  GET_EARLIER_DOSES_SUCCESS: 'GET_EARLIER_DOSES_SUCCESS',
  GET_CARE_GIVER_TASKS_SUCCESS: 'GET_CARE_GIVER_TASKS_SUCCESS',
  REPORT_TASKS: 'REPORT_TASKS',
  REPORT_UNPLANNED_TASK: 'REPORT_UNPLANNED_TASK',
  ADD_UNPLANNED_TASK: 'ADD_UNPLANNED_TASK',
  REMOVE_UNPLANNED_TASK: 'REMOVE_UNPLANNED_TASK',
  UNPERSIST_TASKS: 'UNPERSIST_TASKS',
  GIVERS_TOLD: 'GIVERS_TOLD',
} as const;

/** `isQuiet`: nobody asked for it, so that nothing shows while it runs or when it fails. */
export const getResidentTasks = (recipientId: string, isQuiet = false) =>
  ({ type: types.GET_RESIDENT_TASKS, recipientId, isQuiet }) as const;
/** Times are ISO texts: the first and the last moment of the day downloaded, and when it was asked for. */
export const getResidentTasksSuccess = (
  payload: TaskInstance[],
  recipientId: string,
  beginDate: string,
  endDate: string,
  requestedAt: string,
) =>
  ({
    type: types.GET_RESIDENT_TASKS_SUCCESS,
    payload,
    recipientId,
    beginDate,
    endDate,
    requestedAt,
  }) as const;
export const getResidentTasksFailure = (recipientId: string) =>
  ({ type: types.GET_RESIDENT_TASKS_FAILURE, recipientId }) as const;
/** Says everything about the client's doses of these days. */
export const getEarlierDosesSuccess = (
  payload: MedicationTaskInstance[],
  recipientId: string,
  beginDate: string,
  endDate: string,
  requestedAt: string,
) =>
  ({
    type: types.GET_EARLIER_DOSES_SUCCESS,
    payload,
    recipientId,
    beginDate,
    endDate,
    requestedAt,
  }) as const;
/** Says everything about the days, for every client: one without tasks may be missing. */
export const getCareGiverTasksSuccess = (
  beginDate: string,
  endDate: string,
  tasksByRecipient: Record<string, TaskInstance[]>,
  requestedAt = getNow().toISO(),
) =>
  ({ type: types.GET_CARE_GIVER_TASKS_SUCCESS, beginDate, endDate, tasksByRecipient, requestedAt }) as const;

/*
 * Records name the visit in which they were made: nothing is recorded when that one is no longer active.
 */

/** The tasks hold their new state already. */
export const reportTasks = (recipientId: string, tasks: RegularTaskInstance[], visitId: string | null) =>
  ({ type: types.REPORT_TASKS, recipientId, tasks, visitId }) as const;
export const reportUnplannedTask = (
  unplannedTask: { careRecipientId: string } & Pick<UnplannedTask, 'code' | 'category' | 'note'>,
  visitId: string,
) => ({ type: types.REPORT_UNPLANNED_TASK, unplannedTask, visitId }) as const;
export const addUnplannedTaskToState = (unplannedTask: UnplannedTask) =>
  ({ type: types.ADD_UNPLANNED_TASK, unplannedTask }) as const;
export const reportUnplannedTaskRemoved = (unplannedTask: UnplannedTask) =>
  ({ type: types.REMOVE_UNPLANNED_TASK, unplannedTask }) as const;

export const unpersistTasks = (taskIds: string[]) => ({ type: types.UNPERSIST_TASKS, taskIds }) as const;
/** The carer has read who else gave the doses that she gave. */
export const giversTold = (givers: readonly string[]) => ({ type: types.GIVERS_TOLD, givers }) as const;
