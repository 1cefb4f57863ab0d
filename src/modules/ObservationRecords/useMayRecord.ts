import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { promptCheckIn } from '@/state/visit/visitActions';
import { getOngoingVisitId, isVisitReadonly } from '@/state/visit/visitSelectors';
import { notRecorded } from '@/state/visit/visitSteps';

/**
 * To be asked at the press that records something: not before check-in, and not once another visit than the one for which
 * the screen was opened is the active one. The carer is told why not.
 */
export function useMayRecord(visitId: string | null): () => boolean {
  const { dispatch, getState } = useStore<RootState>();
  return useCallback(() => {
    const state = getState();
    const active_visit_id = getOngoingVisitId(state);
    if (active_visit_id !== visitId) {
      dispatch(notRecorded({ active_visit_id, visit_id: visitId }));
      return false;
    }
    if (!isVisitReadonly(state)) return true;
    dispatch(promptCheckIn());
    return false;
  }, [dispatch, getState, visitId]);
}
