import { useEffect, useState, type ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import type { RootState } from '@/state/rootState';
import { getStartedInactiveOngoingVisit } from '@/state/visit/startedVisitsSelectors';
import { getOngoingVisit, getOngoingVisitId } from '@/state/visit/visitSelectors';
import { ErrorWithContext } from '@/utils/ErrorWithContext';

/**
 * Everything inside is about the visit that is active when it opens, and closes with that visit: nothing that was
 * written about one client may be recorded for another.
 */
export function VisitOnScreen({ children }: { children: ReactNode }) {
  const { getState, subscribe } = useStore<RootState>();
  const [visit] = useState(() => getOngoingVisit(getState()));
  if (!visit) throw new ErrorWithContext('You need to start a visit before you can add your observations.');
  const { visitId, careRecipientId } = visit;
  const isActive = useSelector((state: RootState) => getOngoingVisitId(state) === visitId);

  useEffect(() => {
    // At once, before whoever ended the visit opens the next screen.
    const stop = subscribe(() => {
      const state = getState();
      if (getOngoingVisitId(state) === visitId) return;
      stop();
      const next = getStartedInactiveOngoingVisit(state, visitId) && getOngoingVisit(state);
      // Whoever was writing has been asked.
      closeWithoutAsking(() => {
        if (next)
          NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: next.careRecipientId });
        else NavigationService.navigate(MainStackScreen.HOME);
      });
    });
    return stop;
  }, [getState, subscribe, visitId]);

  if (!isActive) return null;
  return (
    <CareRecipientIdContext value={careRecipientId}>
      <VisitIdContext value={visitId}>{children}</VisitIdContext>
    </CareRecipientIdContext>
  );
}
