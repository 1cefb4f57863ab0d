import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { getStartedInactiveOngoingVisit } from '@/state/visit/startedVisitsSelectors';
import { resumeVisit } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';

/** Whoever picks another visit and then stays with a page goes on with the visit that the page is about. */
export function useStayInVisit(visitId: string | null = null): () => void {
  const { dispatch, getState } = useStore<RootState>();
  return useCallback(() => {
    const state = getState();
    const parked = getStartedInactiveOngoingVisit(state, visitId);
    if (parked) dispatch(resumeVisit(parked, getOngoingVisit(state)));
  }, [dispatch, getState, visitId]);
}
