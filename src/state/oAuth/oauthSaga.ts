/*
 * Starts the workers behind three actions: asking for a login code, logging out and choosing
 * another agency. Only the first is worked out here: it sends the number to the services, keeps it
 * with the time of sending, and leads on to the page where the code is entered. A failure is put
 * as codeNotSent and ends on a page or in a snackbar.
 */
import { call, put, select } from 'typed-redux-saga';
import { i18n, signedOutTexts } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { HttpError } from '@/services/HttpError';
import { numberOfCode } from '@/services/requests/numberOfCode';
import { requestLoginCode } from '@/services/requests/oauth';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { showSnackbar } from '../snackbar/snackbarActions';
import { types as userTypes } from '../user/userActions';
import { isUserLoggedIn } from '../user/userSelectors';
import { takeLeadingAcrossLogout } from '../watchers';
import { askEitherRegion } from './eitherRegion';
import { logoutWorker } from './logoutWorker';
import { codeNotSent, codeSent, types } from './oAuthActions';
import { switchAgency } from './switchAgency';

function* sendCode({ phoneNumber }: ActionOf<'OAUTH_CHALLENGE'>) {
  try {
    // The services get the number without spaces: "+44 7400 123456" goes out as "+447400123456".
    // State and storage keep it as it was typed.
    yield* askEitherRegion(() => requestLoginCode(phoneNumber.replace(/\s/g, '')), 404);
    const code = { phoneNumber, sentAt: Date.now() };
    // Kept before codeSent is put: if keeping fails, the catch below runs and the state never says
    // that a code is out.
    yield* call(numberOfCode.keep, code);
    yield* put(codeSent(code));
    NavigationService.navigate('LoginCodeInputPage');
  } catch (error) {
    yield* put(codeNotSent());
    // An unknown number is an answer, not a fault: it gets its own page and is not reported.
    if (error instanceof HttpError && error.status === 404) {
      NavigationService.navigate('PhoneNumberDoesNotExist');
      return;
    }
    const isRelogin = yield* select(isUserLoggedIn);
    const message = isRelogin
      ? i18n.t('oauth_saga.challenge.relogin_error')
      : signedOutTexts().t('oauth_saga.challenge.error');
    yield* put(reportError(error, { skipDisplay: true }));
    yield* put(showSnackbar({ message, error: true }));
  }
}

export function* oauthSaga() {
  yield* takeLeadingAcrossLogout(types.OAUTH_CHALLENGE, traceSaga('requestCode', sendCode));
  yield* takeLeadingAcrossLogout(userTypes.LOGOUT, traceSaga('logout', logoutWorker));
  yield* takeLeadingAcrossLogout(types.SELECT_AGENCY, traceSaga('switchAgency', switchAgency));
}
