import type { DateTime } from 'luxon';
import { readTaskInstances, type TaskInstance } from '@/domain/taskInstances';
import type { TaskType } from '@/domain/tasks';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { isObject } from '@/utils/isObject';
import { apiClient } from './apiClient';
import { buildPath, buildQuery } from './http';
import { reportOnce } from './reportOnce';

/** Both moments belong to the time asked for. */
export interface TimeWindow {
  begin: DateTime;
  end: DateTime;
}

const allTypes: readonly TaskType[] = ['regular', 'medication'];

const queryOf = ({ begin, end }: TimeWindow) =>
  buildQuery({
    begin: begin.toISO(),
    end: end.toISO(),
    ...Object.fromEntries(allTypes.map((type, index) => [`type[${index}]`, type])),
  });

/** Anything but a list must not look as if nothing were to be done. */
function readList(list: unknown): TaskInstance[] {
  if (!Array.isArray(list)) throw new ErrorWithContext('The answer holds no list of tasks');
  const tasks = readTaskInstances(list);
  if (tasks.length < list.length) reportOnce('An answer held entries that are no tasks', {});
  return tasks;
}

export const fetchResidentTasks = async (recipientId: string, window: TimeWindow): Promise<TaskInstance[]> =>
  readList(await apiClient.get(`${buildPath`/resident/${recipientId}/tasks`}?${queryOf(window)}`));

/** The tasks of all the carer's clients, by client. */
export async function fetchCaregiverTasks(
  caregiverId: string,
  window: TimeWindow,
): Promise<Record<string, TaskInstance[]>> {
  const answer = await apiClient.get(`${buildPath`/caregivers/${caregiverId}/tasks`}?${queryOf(window)}`);
  // An answer without a body arrives as the response itself, which has no fields to list.
  if (!isObject(answer) || Array.isArray(answer) || answer instanceof Response)
    throw new ErrorWithContext('The answer holds no tasks by client');
  return Object.fromEntries(Object.entries(answer).map(([id, list]) => [id, readList(list)]));
}
