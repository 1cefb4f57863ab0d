import type { Store } from 'redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';

/** On a weak signal nobody waits longer. */
const patienceInMs = 3000;

/** Resolves when the services have told what they know by now, or when there is no hope of that. */
export function fetchNewestTasks(
  { dispatch, getState, subscribe }: Store<RootState>,
  recipientId: string,
): Promise<void> {
  if (!isNetworkAvailable(getState())) return Promise.resolve();
  const read = () => getState().tasks.tasksByCareRecipient[recipientId];
  const known = read();
  return new Promise((resolve) => {
    const stop = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(stop, patienceInMs);
    const unsubscribe = subscribe(() => {
      const entry = read();
      if (entry !== known && (entry?.error || entry?.lastSyncAt !== known?.lastSyncAt)) stop();
    });
    dispatch(getResidentTasks(recipientId, true));
  });
}
