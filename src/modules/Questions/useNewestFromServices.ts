import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { getLastSyncAt } from '@/state/tasks/tasksSelectors';

/** What was asked for so lately still holds. */
const msFresh = 15_000;
/** On a weak signal nobody waits longer: the carer stands at the bedside. */
const patienceInMs = 3000;

/**
 * Once more before something is recorded: resolves when the services have told what they know by now, or when there is no
 * hope of that.
 */
export function useNewestFromServices(recipientId: string): (freshForMs?: number) => Promise<void> {
  const { dispatch, getState, subscribe } = useStore<RootState>();
  return useCallback(
    async (freshForMs = msFresh) => {
      const lastSyncAt = getLastSyncAt(getState(), recipientId);
      const isFresh = lastSyncAt && Math.abs(Date.now() - lastSyncAt.toMillis()) < freshForMs;
      if (isFresh || !isNetworkAvailable(getState())) return;
      const known = getState().tasks.tasksByCareRecipient[recipientId];
      await new Promise<void>((resolve) => {
        const stop = () => {
          clearTimeout(timer);
          unsubscribe();
          resolve();
        };
        const timer = setTimeout(stop, patienceInMs);
        const unsubscribe = subscribe(() => {
          const entry = getState().tasks.tasksByCareRecipient[recipientId];
          if (entry !== known && (entry?.error || entry?.lastSyncAt !== known?.lastSyncAt)) stop();
        });
        dispatch(getResidentTasks(recipientId, true));
      });
    },
    [dispatch, getState, subscribe, recipientId],
  );
}
