/*
 * Fetches the tasks of one client, or of all clients of a carer, for a window of time. Each
 * request gets its query from the same builder, and each list that comes back passes the same
 * check before a caller sees it.
 */
import type { DateTime } from 'luxon';
import { type MedicationTaskInstance, readTaskInstances, type TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance, type TaskType } from '@/domain/tasks';
import { toSecond } from '@/i18n/times/agencyTimes';
import { apiClient } from '@/services/requests/apiClient';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath, buildQuery } from '@/services/requests/http';
import { reportOnce } from '@/services/vendors/reportOnce';
import { ErrorWithContext } from '@/utils/ErrorWithContext';

/** Both moments belong to the time asked for. */
export interface TimeWindow {
  begin: DateTime;
  end: DateTime;
}

const allTypes: readonly TaskType[] = ['regular', 'medication'];

/**
 * Types become numbered parameters: by default type[0] is "regular" and type[1] is "medication". A
 * caller may narrow the types or write the moments in another form.
 */
const queryOf = ({ begin, end }: TimeWindow, types = allTypes, write = (time: DateTime) => time.toISO()) =>
  buildQuery({
    begin: write(begin),
    end: write(end),
    ...Object.fromEntries(types.map((type, index) => [`type[${index}]`, type])),
  });

/** Anything but a list must not look as if nothing were to be done. */
function readList(list: unknown): TaskInstance[] {
  if (!Array.isArray(list)) throw new ErrorWithContext('The answer holds no list of tasks');
  const tasks = readTaskInstances(list);
  // Unreadable entries are reported, but the others still count: five entries with one bad one
  // give four tasks and a report.
  if (tasks.length < list.length) reportOnce('An answer held entries that are no tasks', {});
  return tasks;
}

export const fetchResidentTasks = async (recipientId: string, window: TimeWindow): Promise<TaskInstance[]> =>
  readList(await apiClient.get(`${buildPath`/resident/${recipientId}/tasks`}?${queryOf(window)}`));

/** What was planned and given on the days of the window. */
export async function fetchMedicationHistory(
  recipientId: string,
  window: TimeWindow,
): Promise<MedicationTaskInstance[]> {
  const query = queryOf(window, ['medication'], toSecond);
  const list = await apiClient.get(`${buildPath`/resident/${recipientId}/tasks`}?${query}`);
  // The query asks for medication alone already; the filter also holds if the answer contains
  // more, and it narrows the type.
  return readList(list).filter(isMedicationTaskInstance);
}

/** The tasks of all the carer's clients, by client. */
export async function fetchCaregiverTasks(
  caregiverId: string,
  window: TimeWindow,
): Promise<Record<string, TaskInstance[]>> {
  const path = `${buildPath`/caregivers/${caregiverId}/tasks`}?${queryOf(window)}`;
  const answer = await fetchRecord<Record<string, unknown>>(path);
  // One client whose value is no list makes the whole call fail, rather than leaving that client
  // with nothing to do.
  return Object.fromEntries(Object.entries(answer).map(([id, list]) => [id, readList(list)]));
}
