import { useEffect, useState, type ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';
import { i18n } from '@/i18n/i18n';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { getOngoingVisit, getOngoingVisitId } from '@/state/visit/visitSelectors';
import { OpenFormsContext } from '@/ui/fields/Form';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { leaveVisit } from './leaveVisit';

/**
 * Everything inside is about the visit that is active when it opens, and closes with that visit: nothing that was
 * written about one client may be recorded for another.
 */
export function VisitOnScreen({ children }: { children: ReactNode }) {
  const { dispatch, getState, subscribe } = useStore<RootState>();
  const [visit] = useState(() => getOngoingVisit(getState()));
  if (!visit) throw new ErrorWithContext('You need to start a visit before you can add your observations.');
  const { visitId, careRecipientId } = visit;
  const [openForms] = useState(() => new Set<() => boolean>());
  const isActive = useSelector((state: RootState) => getOngoingVisitId(state) === visitId);

  useEffect(() => {
    // At once, before whoever ended the visit opens the next screen: the forms are still there to be asked.
    const stop = subscribe(() => {
      const state = getState();
      const activeId = getOngoingVisitId(state);
      if (activeId === visitId) return;
      stop();
      if ([...openForms].some((holdsEntries) => holdsEntries())) {
        const reason = activeId ? 'closed_with_switch' : 'closed_with_visit';
        dispatch(showSnackbar({ message: i18n.t(`wellbeing_report.${reason}`), error: true }));
      }
      leaveVisit(state, visitId);
    });
    return stop;
  }, [dispatch, getState, subscribe, visitId, openForms]);

  if (!isActive) return null;
  return (
    <CareRecipientIdContext value={careRecipientId}>
      <VisitIdContext value={visitId}>
        <OpenFormsContext value={openForms}>{children}</OpenFormsContext>
      </VisitIdContext>
    </CareRecipientIdContext>
  );
}
