import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import type { TimeSlot } from '@/domain/tasks';
import type { RootState } from '@/state/rootState';
import { getRecipientRegularTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '@/state/tasks/tasksSelectors';
import { useToday } from '@/ui/timing/useToday';

const noTasks: RegularTaskInstance[] = [];

/** A session's tasks as they stand by now: of today, or of the day for which ticks wait to be reported. */
export function useSessionTasks(recipientId: string, session: TimeSlot, hasTicks: boolean) {
  const today = useToday(useSelector((state: RootState) => getRecipientZone(state, recipientId)));
  const [day, setDay] = useState(today);
  if (!hasTicks && day !== today) setDay(today);
  const tasks = useSelector(
    (state: RootState) =>
      getRecipientRegularTasksGroupedBySession(
        state,
        recipientId,
        getRecipientTasks(state, recipientId),
        day,
      )[session] ?? noTasks,
  );
  // What is over leaves the phone, but not from under the ticks.
  const [last, setLast] = useState(tasks);
  const isGone = hasTicks && !tasks.length;
  if (!isGone && tasks !== last) setLast(tasks);
  return isGone ? last : tasks;
}
