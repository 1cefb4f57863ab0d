import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { areRecipientTasksLoading } from '@/state/tasks/tasksSelectors';

/** Two carers may be with the client: asks the services what they know by now. Nobody waits for the answer. */
export function useFetchNewest(recipientId = '') {
  const { dispatch, getState } = useStore<RootState>();
  return useCallback(() => {
    const state = getState();
    if (isNetworkAvailable(state) && !areRecipientTasksLoading(state, recipientId))
      dispatch(getResidentTasks(recipientId, true));
  }, [dispatch, getState, recipientId]);
}
