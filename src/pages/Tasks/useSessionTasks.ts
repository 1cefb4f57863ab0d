/*
 * Selects the regular tasks of one session of a recipient's day from the store and keeps the list
 * on the page while the carer has ticks on it. The route's date is read in the recipient's zone,
 * so the day is theirs and not the phone's.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { fromISO } from '@/i18n/times/dates';
import type { RouteParams } from '@/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { getRecipientRegularTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '@/state/tasks/tasksSelectors';

/**
 * One shared array: a new `[]` at each call would look like a change to `useSelector` and render
 * the page again.
 */
const noTasks: RegularTaskInstance[] = [];

/** A session's tasks as they stand by now. */
export function useSessionTasks(
  { careRecipientId, date, sessionName }: RouteParams['TaskSession'],
  hasTicks: boolean,
) {
  const zone = useSelector((state: RootState) => getRecipientZone(state, careRecipientId));
  const day = useMemo(() => fromISO(date, zone), [date, zone]);
  const tasks = useSelector(
    (state: RootState) =>
      getRecipientRegularTasksGroupedBySession(
        state,
        careRecipientId,
        getRecipientTasks(state, careRecipientId),
        day,
      )[sessionName] ?? noTasks,
  );
  // What is over leaves the phone, but not from under the ticks.
  const [last, setLast] = useState(tasks);
  const isGone = hasTicks && !tasks.length;
  // Setting state during render makes React render again at once, and the comparison ends that
  // when both are the same list. With ticks, a list [a, b] that becomes [] leaves `last` at [a,
  // b], which is what the page gets.
  if (!isGone && tasks !== last) setLast(tasks);
  return isGone ? last : tasks;
}
