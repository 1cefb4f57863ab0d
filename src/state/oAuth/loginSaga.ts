import { call, delay, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import type { CurrentUser } from '@/domain/user';
import { i18n, signedOutTexts } from '@/i18n/i18n';
import { settings } from '@/i18n/language/localeSettings';
import { NavigationService } from '@/navigation/navigationService';
import { HttpError } from '@/services/HttpError';
import { numberOfCode } from '@/services/requests/numberOfCode';
import {
  requestTokenInfo,
  requestTokenWithAuthCode,
  requestTokenWithPassword,
  type TokenResponse,
} from '@/services/requests/oauth';
import {
  announceInactiveAccount,
  getAuthenticationToken,
  renewStoredToken,
} from '@/services/requests/session';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { getFirstLocale } from '../i18nSettings/offeredLocalesSelectors';
import { getLogoutObstacle, type LogoutObstacle } from '../logoutObstacle';
import { showGenericPopup } from '../popup/popupActions';
import { shouldShowReloginScreen } from '../relogin/reloginSelectors';
import type { RootState } from '../rootState';
import { showSnackbar } from '../snackbar/snackbarActions';
import { loginFailure, logout, replaceSession, types } from '../user/userActions';
import { getCurrentUser, getCurrentUserAgencyId, isUserLoggedIn } from '../user/userSelectors';
import { isNumberOf, storeUserAndInitializeApp, waitToFinishLoggingIn } from '../user/userSteps';
import { runUntilLogout, takeLeadingAcrossLogout } from '../watchers';
import { askEitherRegion } from './eitherRegion';
import { isLogoutRunning } from './logoutWorker';
import { refuseSwitch, reopenWith } from './switchAgency';

/** A link was opened on a phone that had asked for no code. */
class NumberMissing extends ErrorWithContext {}

const offerLastsInMs = 300_000;

/** The sign-in of another person, while the present one is asked whether to log out. */
let offered: { token: TokenResponse; until: number } | undefined;

const askToReplaceSession = () =>
  showGenericPopup({
    title: i18n.t('relogin.logout_popup.title'),
    isForAnybody: true,
    confirmText: i18n.t('relogin.logout_popup.logout'),
    isHarmful: true,
    dismissText: i18n.t('relogin.logout_popup.cancel'),
    onConfirm: (dispatch) => dispatch(replaceSession()),
    onDismiss: () => {
      offered = undefined;
    },
  });

/** Says nothing of the clients: it is somebody else who reads it. */
const refuseOther = (current: CurrentUser) =>
  showGenericPopup({
    title: i18n.t('relogin.work_of_another', { name: getFullname(current) }),
    isForAnybody: true,
    confirmText: i18n.t('log_out.ok'),
    dismissText: null,
  });

/** What waits on the phone belongs to the present agency: another one's token would have it refused. */
function* stayWithAgency(token: TokenResponse, obstacle: LogoutObstacle) {
  const agencyId = yield* select(getCurrentUserAgencyId);
  const own = token.refresh_token && (yield* call(renewStoredToken, { agencyId, token }));
  if (own) yield* call(storeUserAndInitializeApp, own, false);
  else yield* put(loginFailure());
  yield* call(refuseSwitch, obstacle);
}

/** A link brings no refresh token: with it alone the carer would need a code in the middle of the day. */
function* keepRenewable(token: TokenResponse) {
  if (token.refresh_token || (yield* select(shouldShowReloginScreen))) return token;
  const stored = yield* call(() => getAuthenticationToken().catch(() => undefined));
  return { ...token, refresh_token: stored?.refresh_token };
}

function* openForNewCarer(token: TokenResponse) {
  yield* call(storeUserAndInitializeApp, token, false);
  settings.change(yield* select(getFirstLocale));
}

/** Decides whose session a sign-in becomes: nobody's work is filed under another account. */
function* beginSession(token: TokenResponse) {
  const current = yield* select(getCurrentUser);
  const { id, agency_id } = token.user.identity.user;
  const obstacle = yield* select(getLogoutObstacle, current?.id === id);
  if (!current) {
    if (isLogoutRunning()) yield* race([take(types.LOGOUT_COMPLETE), delay(5000)]);
    yield* call(openForNewCarer, token);
  } else if (current.id === id) {
    const isOtherAgency = !!agency_id && agency_id !== current.agency_id;
    if (!isOtherAgency) yield* call(storeUserAndInitializeApp, yield* call(keepRenewable, token), false);
    else {
      const newObstacle = obstacle ?? (yield* call(reopenWith, token));
      if (newObstacle) yield* call(stayWithAgency, token, newObstacle);
    }
  } else {
    yield* put(loginFailure());
    if (!obstacle) offered = { token, until: Date.now() + offerLastsInMs };
    yield* put(obstacle ? refuseOther(current) : askToReplaceSession());
  }
}

function* takeOffer() {
  const offer = offered;
  offered = undefined;
  if (!offer || offer.until < Date.now()) return;
  const current = yield* select(getCurrentUser);
  if (current && (yield* select(getLogoutObstacle))) {
    yield* put(refuseOther(current));
    return;
  }
  yield* put(logout());
  yield* take(types.LOGOUT_COMPLETE);
  yield* call(openForNewCarer, offer.token);
}

/** A link may hold anybody's account, and the first page names nobody. */
function* tellWhoIsSignedIn() {
  yield* call(waitToFinishLoggingIn);
  const name = getFullname(yield* select(getCurrentUser));
  yield* put(showSnackbar({ message: i18n.t('oauth_saga.login.signed_in', { name }) }));
}

/** In a relogin the carer stays with the agency whose visits are on the phone, unless a switch has called for it. */
const agencyToKeep = (state: RootState) => state.relogin.chosenAgencyId ?? getCurrentUserAgencyId(state);

/** The number that the code was texted to. The app may have been ended while its carer read the message. */
function* numberToSignIn() {
  const typed = yield* select((state: RootState) => state.oAuth.authenticationNumber);
  return typed ?? (yield* call(numberOfCode.read))?.phoneNumber;
}

function* withPassword({ password, agencyId }: ActionOf<'LOGIN_WITH_PASSWORD'>) {
  const phoneNumber = (yield* call(numberToSignIn))?.replace(/\s/g, '');
  if (!phoneNumber) throw new NumberMissing('No phone number in the state');
  const agency = agencyId ?? (yield* select(agencyToKeep));
  try {
    return yield* call(requestTokenWithPassword, phoneNumber, password, agency);
  } catch (error) {
    const me = yield* select(getCurrentUser);
    // Once the sign-in has run out, only this tells that the account was closed meanwhile.
    if (me && agency === me.agency_id && isNumberOf(me, phoneNumber)) announceInactiveAccount(error);
    throw error;
  }
}

function* withAuthCode({ code, codeVerifier, redirectUri }: ActionOf<'LOGIN_WITH_AUTH_CODE'>) {
  return yield* call(
    requestTokenWithAuthCode,
    { code, codeVerifier, redirectUri },
    yield* select(agencyToKeep),
  );
}

function* withToken({ token }: ActionOf<'LOGIN_WITH_TOKEN'>) {
  const answer = yield* askEitherRegion(() => requestTokenInfo(token, { withRights: true }), 401);
  return { ...answer, access_token: answer.access_token ?? token };
}

type SignInAction = ActionOf<'LOGIN_WITH_PASSWORD' | 'LOGIN_WITH_AUTH_CODE' | 'LOGIN_WITH_TOKEN'>;

/** What to say to whoever can't get in. A code may be right and the connection bad. */
function explain(error: unknown, { type }: SignInAction, { t }: typeof i18n): string {
  if (error instanceof NumberMissing) return t('oauth_saga.login.number_missing');
  const isAnswered = error instanceof HttpError && !!error.status && error.status < 500;
  if (isAnswered && error.code === 'account_inactive') {
    return `${t('forbidden_access_screen.instructions3')} ${t('forbidden_access_screen.instructions6')}`;
  }
  if (isAnswered && type === types.LOGIN_WITH_PASSWORD) return t('oauth_saga.login.error');
  return t(
    isAnswered && type === types.LOGIN_WITH_TOKEN
      ? 'oauth_saga.login.link_expired'
      : 'oauth_saga.login.failed',
  );
}

/** Signs in with the token that the given step obtains. */
const signIn = <Action extends SignInAction>(obtainToken: (action: Action) => SagaGenerator<TokenResponse>) =>
  function* (action: Action) {
    try {
      const token = yield* obtainToken(action);
      yield* call(beginSession, token);
      const isIn = (yield* select(getCurrentUser))?.id === token.user.identity.user.id;
      if (isIn && action.type === types.LOGIN_WITH_TOKEN) yield* spawn(runUntilLogout, tellWhoIsSignedIn);
    } catch (error) {
      const isSignedIn = yield* select(isUserLoggedIn);
      const isFromLink = error instanceof NumberMissing || action.type === types.LOGIN_WITH_TOKEN;
      if (isFromLink && !isSignedIn) NavigationService.navigate('LoginPage');
      yield* put(loginFailure());
      yield* put(reportError(error, { skipDisplay: true }));
      const message = explain(error, action, isSignedIn ? i18n : signedOutTexts());
      yield* put(showSnackbar({ message, error: true }));
    }
  };

export function* loginSaga() {
  yield* takeLeadingAcrossLogout(
    types.LOGIN_WITH_PASSWORD,
    traceSaga('loginWithPassword', signIn(withPassword)),
  );
  yield* takeLeadingAcrossLogout(
    types.LOGIN_WITH_AUTH_CODE,
    traceSaga('loginWithAuthCode', signIn(withAuthCode)),
  );
  yield* takeLeadingAcrossLogout(types.LOGIN_WITH_TOKEN, traceSaga('loginWithToken', signIn(withToken)));
  yield* takeLeadingAcrossLogout(types.LOGIN_REPLACE_SESSION, traceSaga('replaceSession', takeOffer));
}
