import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { closeWithoutAsking } from '@/services/phone/openForms';
import type { RootState } from '@/state/rootState';
import { getStartedInactiveOngoingVisit } from '@/state/visit/startedVisitsSelectors';
import { getOngoingVisit } from '@/state/visit/visitSelectors';

/** From a visit that is no longer the active one: to the next client, when the carer has put it aside for that one. */
export function leaveVisit(state: RootState, visitId: string) {
  const next = getOngoingVisit(state);
  closeWithoutAsking(() => {
    if (next && getStartedInactiveOngoingVisit(state, visitId))
      NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: next.careRecipientId });
    else NavigationService.navigate(MainStackScreen.HOME);
  });
}
