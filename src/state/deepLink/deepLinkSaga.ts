/*
 * Follows links into the app and leads the carer back to the partner app. Once the carer is known
 * to be signed in, the address is compared with the tabs, a day of visits, a client, a
 * notification and an absence. A target is opened by openTarget, which either navigates or leaves
 * the destination in the state for after the passcode. A client link also stores where to return
 * to; completing a visit then raises the question, and REDIRECT_TO_URI opens the partner app and
 * clears the stored address.
 */
import { Linking } from 'react-native';
import { call, put, race, select, take, takeLatest } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import type { Agency } from '@/domain/user';
import { i18n, signedOutTexts, type TranslationKey } from '@/i18n/i18n';
import { readISO } from '@/i18n/times/dates';
import { appStackReady, NavigationService } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { textSetting } from '@/services/envConfig';
import { refreshCommunications } from '@/services/records/communications';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { selectAgency } from '../oAuth/oAuthActions';
import { types as passcodeTypes } from '../passcode/passcodeActions';
import { shouldShowPasscodeScreen } from '../passcode/passcodeSelectors';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { showSnackbar } from '../snackbar/snackbarActions';
import {
  getAgenciesWithInfo,
  getAgency,
  getCurrentUserAgencyId,
  isUserLoggedIn,
} from '../user/userSelectors';
import { waitToFinishLoggingIn } from '../user/userSteps';
import { types as visitTypes } from '../visit/visitActions';
import { runUntilLogout } from '../watchers';
import {
  redirectToUriSuccess,
  setDeepLinkPasscodeRedirect,
  showRedirectPopup,
  types,
  updateDeepLinkInformation,
} from './deepLinkActions';
import { getRedirectUri } from './deepLinkSelectors';

type Match = RegExpMatchArray | null;

/** An id ends where the address goes on or ends: half an id names somebody else. */
const id = '([\\w-]+)(?=[/?#]|$)';
const careRecipientLink = new RegExp(`recipients/${id}`);
const notificationLink = new RegExp(`^orvane://${id}/notifications/${id}`);
const absenceLink = new RegExp(`^orvane://${id}/absences/${id}`);

export const isAzureSSORedirectUrl = (url: string) => url.startsWith('orvane://sso/azure/');
export const parseNotificationUrl = (url: string): Match => notificationLink.exec(url);
export const parseAbsenceUrl = (url: string): Match => absenceLink.exec(url);

/** Tabs that a link without parameters opens. */
const tabLinks: Partial<Record<string, 'Visits' | 'Log' | 'Clients'>> = {
  'orvane://visits': MainStackScreen.VISITS,
  'orvane://log': MainStackScreen.LOG_PAGE,
  'orvane://care-recipients': MainStackScreen.CARE_RECIPIENTS,
};

/** Opens the screen as soon as there is something to open it in; behind the passcode it waits for the passcode. */
function* openTarget(...destination: Destination) {
  yield* call(waitToFinishLoggingIn);
  // The passcode can come up while the screens are awaited. The race ends the wait in that case,
  // and the check below then decides afresh between navigating and storing.
  if (!(yield* select(shouldShowPasscodeScreen))) {
    yield* race([call(appStackReady), take(passcodeTypes.SHOW_PASSCODE_SCREEN)]);
  }
  if (yield* select(shouldShowPasscodeScreen)) {
    yield* put(setDeepLinkPasscodeRedirect(destination));
  } else {
    const [name, params] = destination;
    NavigationService.navigate(name, params);
  }
}

function* refuse(key: TranslationKey) {
  // A signed-out user gets the message from a separate source of texts.
  const texts = (yield* select(isUserLoggedIn)) ? i18n : signedOutTexts();
  const message = texts.t(key);
  yield* put(reportError(new Error(message), { skipCapture: true }));
  yield* put(showSnackbar({ message, error: true }));
}

function getRedirect(url: string) {
  // An address without a query gives empty parameters, and so no redirect.
  const redirect = new URLSearchParams(url.split('?')[1]).get('redirect');
  if (!redirect) return { redirectUri: undefined, appName: undefined };
  // The value is already decoded here: "Vellora%2BPartner" arrives as "Vellora+Partner" and gives
  // Vellora as the address and Partner as the app name.
  const [redirectUri, appName = 'Vellora'] = redirect.split('+');
  return { redirectUri, appName };
}

/** Where somebody may be known whom the present agency doesn't list: its visits tell, if there are any. */
function getAgenciesToAsk(state: RootState, careRecipientId: string) {
  const others = getAgenciesWithInfo(state).filter(({ isCurrent }) => !isCurrent);
  const visit = Object.values(state.visits.visitsPerDay)
    .flatMap((day) => day?.visits ?? [])
    .find(({ care_recipient_id }) => care_recipient_id === careRecipientId);
  // If the carer has agencies a2 and a3 besides the present one and the client's visit belongs to
  // a3, only a3 is offered. Without a visit, or with one of an agency not among the others, all
  // the others are.
  const known = others.filter(({ id }) => id === visit?.agency_id);
  return known.length ? known : others;
}

const offerSwitch = (present: string | undefined, agencies: Agency[], url: string) =>
  showGenericPopup({
    title: i18n.t('deep_link_saga.other_agency.title', { agencyName: present }),
    subtitle: i18n.t('deep_link_saga.other_agency.subtitle'),
    showCancelIcon: true,
    dismissOnTouchOutside: true,
    actions: agencies.map((agency) => ({
      name: agency.name,
      type: 'secondary',
      // The link goes along with the chosen agency, so that it isn't lost in the switch.
      handle: (dispatch) => dispatch(selectAgency(agency, url)),
    })),
  });

function* openCareRecipient(careRecipientId: string, { url, hasSwitched }: ActionOf<'HANDLE_DEEP_LINK'>) {
  // After the first sign-in the list of clients is still on its way.
  yield* call(waitToFinishLoggingIn);
  const careRecipient = yield* select(getRecipientById, careRecipientId);
  const agencies = yield* select(getAgenciesToAsk, careRecipientId);
  // A switch is offered only to a carer who is online, has another agency and hasn't already
  // switched for this link. Without the last condition, a client unknown in both agencies would
  // send the carer back and forth.
  if (!careRecipient && agencies.length && !hasSwitched && (yield* select(isNetworkAvailable))) {
    const agencyId = yield* select(getCurrentUserAgencyId);
    yield* put(offerSwitch((yield* select(getAgency, agencyId))?.name, agencies, url));
    return;
  }
  if (!careRecipient) {
    yield* refuse('deep_link_saga.handle_deep_link.forbidden_access');
    return;
  }
  yield* openTarget(MainStackScreen.CARE_RECIPIENT, {
    careRecipientId,
    fullname: getFullname(careRecipient, 'Client'),
  });
  // Also reached when the destination was only stored for after the passcode. A link without a
  // redirect overwrites the earlier return address with undefined, so the next completed visit
  // doesn't ask about an old one.
  yield* put(updateDeepLinkInformation(getRedirect(url)));
}

export function* handleDeepLinkSaga(link: ActionOf<'HANDLE_DEEP_LINK'>) {
  const { url } = link;
  // Left alone before the sign-in check, since a link that belongs to signing in would otherwise
  // be answered with the message that one must be signed in.
  if (isAzureSSORedirectUrl(url)) return;
  if (!(yield* select(isUserLoggedIn))) {
    yield* refuse('deep_link_saga.handle_deep_link.log_in_necessary');
    return;
  }

  // Query and fragment are cut off, so a tab is still recognised by its exact address when
  // parameters follow it.
  const [address = ''] = url.split(/[?#]/);
  const tab = tabLinks[address];
  if (tab) {
    yield* openTarget(tab);
    return;
  }
  const [, day] = /^orvane:\/\/visits\/(.*)$/.exec(address) ?? [];
  if (day !== undefined) {
    yield* openTarget(MainStackScreen.VISITS, { date: readISO(day) ? day : undefined });
    return;
  }

  const [, careRecipientId] = careRecipientLink.exec(address) ?? [];
  if (careRecipientId) yield* call(openCareRecipient, careRecipientId, link);

  const [, senderId, notificationId] = parseNotificationUrl(address) ?? [];
  if (notificationId) {
    // Not waited for, so the screen opens without the delay of the download.
    void refreshCommunications();
    yield* openTarget(MainStackScreen.NOTIFICATION, { notificationId, agencyId: senderId });
  }

  // An address that fits none of the patterns ends here: nothing is opened and no message is
  // shown.
  const [, agencyId, absenceId] = parseAbsenceUrl(address) ?? [];
  if (absenceId) yield* openTarget(MainStackScreen.ANNUAL_LEAVE, { absenceId, agencyId });
}

const failedToRedirect =
  'Oops, something went wrong when trying to redirect you. Please manually return to the app you were trying to return to.';

function* redirectToUriSaga() {
  // The name from the link is only compared; the address to open comes from the settings.
  if ((yield* select(getRedirectUri)) !== 'Vellora') {
    throw new ErrorWithContext('The redirection is not supported');
  }
  try {
    yield* call([Linking, 'openURL'], textSetting('PARTNER_APP_LINK'));
  } catch (error) {
    // Thrown before the success action, so the return address is kept and completing the next
    // visit asks again.
    throw new ErrorWithContext(failedToRedirect, { error });
  }
  yield* put(redirectToUriSuccess());
}

function* showRedirectPromptSaga() {
  // Without a link to the partner app in the settings the carer would be asked about a return that
  // can't be made.
  const canReturn = !!textSetting('PARTNER_APP_LINK');
  if (canReturn && (yield* select(getRedirectUri))) yield* put(showRedirectPopup(true));
}

export function* deepLinkSaga() {
  // Only the latest link is followed.
  yield* takeLatest(
    types.HANDLE_DEEP_LINK,
    runUntilLogout,
    traceSaga('handleDeepLinkSaga', handleDeepLinkSaga),
  );
  // takeLatest adds the action behind the arguments it is given, so above runUntilLogout receives
  // the traced handler first and the link second; here the handler gets the action directly.
  yield* takeLatest(types.REDIRECT_TO_URI, traceSaga('redirectToUriSaga', redirectToUriSaga));
  yield* takeLatest(visitTypes.COMPLETE_VISIT, traceSaga('showRedirectPromptSaga', showRedirectPromptSaga));
}
