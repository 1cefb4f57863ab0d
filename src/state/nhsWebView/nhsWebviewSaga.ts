/*
 * Gets a fresh token for the symptom checker and reports progress and failure to its slice.
 * Validation and removal share one takeLatest, so each of them ends a validation that is still
 * running. Logout ends it as well.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { getFreshAuthenticationToken } from '@/services/requests/session';
import { traceSaga } from '@/services/vendors/tracing';
import { reportError } from '../errorStore/errorStoreActions';
import { showSnackbar } from '../snackbar/snackbarActions';
import { getTokenFromStorage } from '../user/userSteps';
import { runUntilLogout } from '../watchers';
import { actionTypes, setError, setLoading, setToken } from './nhsWebViewActions';

/** Hands the page of the symptom checker a token that lasts. */
function* validateToken() {
  yield* put(setLoading(true));
  try {
    // Having no stored token is no exception: the page gets its error, but nothing is reported and
    // no snackbar shows.
    if (yield* call(getTokenFromStorage)) {
      const { access_token } = yield* call(getFreshAuthenticationToken, { askRelogin: false });
      yield* put(setToken(access_token));
    } else {
      yield* put(setError(true));
    }
  } catch (error) {
    yield* put(setError(true));
    yield* put(reportError(error));
    const message = i18n.t('wellbeing_report.covid_19_symptom_checker.connecting_error');
    yield* put(showSnackbar({ message, error: true }));
  }
  // Not in a `finally`, which would also run on cancellation: a validation that was overtaken
  // would then end the loading of the one that replaced it.
  yield* put(setLoading(false));
}

/**
 * Gives takeLatest something to start on REMOVE_TOKEN; the cancelling of the earlier task is what
 * counts.
 */
function* doNothing() {}

export function* nhsWebviewSaga() {
  const validate = traceSaga('validateToken', validateToken);
  // A page that has closed, or was opened anew, gets no answer meant for the one before.
  yield* takeLatest([actionTypes.VALIDATE_TOKEN, actionTypes.REMOVE_TOKEN], ({ type }) =>
    runUntilLogout(type === actionTypes.VALIDATE_TOKEN ? validate : doNothing),
  );
}
