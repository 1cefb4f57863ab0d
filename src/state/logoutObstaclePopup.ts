import { i18n, type TranslationKey } from '@/i18n/i18n';
import { getNamesStringForMultipleClients } from '@/i18n/texts/clientNames';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { getUnsentConcern, isEscalationUnsent } from './eventSender/eventSenderSelectors';
import { getLogoutObstacle, type LogoutObstacle } from './logoutObstacle';
import { hasMediaAside } from './mediaSender/mediaSenderSelectors';
import { showGenericPopup } from './popup/popupActions';
import type { RootState } from './rootState';
import { logout } from './user/userActions';
import type { LogoutReason } from './user/userTypes';
import {
  getAllStartedOngoingVisits,
  getCareRecipientsForAllStartedOngoingVisits,
} from './visit/startedVisitsSelectors';
import { nameVisit } from './visit/plannedTimesSelectors';
import { continueVisit } from './visit/visitActions';

const goToVisits = () => NavigationService.navigate(MainStackScreen.HOME, { screen: MainStackScreen.VISITS });

/** Leads back into the one started visit. */
function goToVisit(state: RootState) {
  const [visit] = getAllStartedOngoingVisits(state);
  const [client] = getCareRecipientsForAllStartedOngoingVisits(state);
  // Of an unlinked client the visits tab offers to submit the report.
  if (!visit || !client) return void goToVisits();
  return continueVisit(visit);
}

/** The popup that says why a logout, or a switch of agency, has to wait. */
export function showLogoutObstacle(
  obstacle: LogoutObstacle,
  state: RootState,
  texts: 'log_out' | 'switch_agency' = 'log_out',
) {
  if (obstacle.kind !== 'visits') {
    return showGenericPopup({
      title: i18n.t(`${texts}.${obstacle.kind}_in_buffer`),
      confirmText: i18n.t(`${texts}.ok`),
      dismissText: texts === 'log_out' ? i18n.t('log_out.cancel') : null,
    });
  }
  const names = getNamesStringForMultipleClients(obstacle.careRecipients);
  const dismissText = i18n.t(`${texts}.cancel`);
  if (obstacle.careRecipients.length > 1) {
    return showGenericPopup({
      title: i18n.t(`${texts}.visits_in_progress`, { careRecipientNames: names }),
      confirmText: i18n.t(`${texts}.go_to_visits`),
      dismissText,
      onConfirm: goToVisits,
    });
  }
  const [visit] = getAllStartedOngoingVisits(state);
  return showGenericPopup({
    title: i18n.t(`${texts}.visit_in_progress`, { careRecipientName: names }),
    subtitle: visit && nameVisit(state, visit),
    confirmText: i18n.t(`${texts}.go_to_visit`),
    dismissText,
    onConfirm: (dispatch) => {
      const action = goToVisit(state);
      if (action) dispatch(action);
    },
  });
}

/** What the carer has to know before a logout: of what the office hasn't heard, and what of the records goes or stays. */
export function getNewsForLogout(state: RootState): string[] {
  const news: [text: TranslationKey, isTrue: boolean][] = [
    ['visit_page.office.concern_not_sent', !!getUnsentConcern(state)],
    ['visit_page.office.escalation_waits', isEscalationUnsent(state)],
    ['relogin.logout_popup.subtitle', !!getLogoutObstacle(state)],
    ['log_out.photo_stays', !getLogoutObstacle(state) && hasMediaAside(state)],
  ];
  return news.flatMap(([text, isTrue]) => (isTrue ? i18n.t(text) : []));
}

/** The way out for whoever can't sign in to send what waits: the carer decides about it, and knows what goes. */
export const askToLogOut = (state: RootState, reason?: LogoutReason) =>
  showGenericPopup({
    title: i18n.t('relogin.logout_popup.title'),
    subtitle: getNewsForLogout(state).join(' ') || undefined,
    isForAnybody: true,
    confirmText: i18n.t('relogin.logout_popup.logout'),
    isHarmful: true,
    dismissText: i18n.t('relogin.logout_popup.cancel'),
    onConfirm: (dispatch) => dispatch(logout(true, reason)),
  });
