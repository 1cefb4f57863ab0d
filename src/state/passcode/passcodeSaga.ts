/*
 * Works out what the passcode screen asks for: checking an entry, setting a new passcode, and
 * asking whether the agency has reset a forgotten one. Each ends with an action that clears
 * `loading`, so the screen does not stay busy. If the screen comes up again while an entry is
 * being worked on, that entry no longer opens the app. Hiding the screen is followed by
 * navigation, to the target of a waiting deep link or to the app.
 */
import { call, delay, put, race, select, take, takeEvery } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import * as passcodes from '@/services/secrets/passcode';
import { NotStored } from '@/services/secrets/secureStorage';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { removeDeepLinkPasscodeRedirect } from '../deepLink/deepLinkActions';
import { getPasscodeRedirectScreen } from '../deepLink/deepLinkSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { getShownPart } from '../lock';
import { needRelogin } from '../relogin/reloginActions';
import { shouldShowReloginScreen } from '../relogin/reloginSelectors';
import type { RootState } from '../rootState';
import { showSnackbar } from '../snackbar/snackbarActions';
import { getCurrentUser } from '../user/userSelectors';
import { runUntilLogout } from '../watchers';
import {
  hidePasscodeScreen,
  passcodeResetChecked,
  passcodeResult,
  setHasPasscode,
  types,
} from './passcodeActions';
import { forgetPasscodeIfReset } from './passcodeSteps';

function* fail(error: unknown) {
  yield* put(reportError(error, { skipDisplay: true }));
  // A full phone gets its own text, as the carer can do something about it.
  const text = error instanceof NotStored ? 'global.phone_full' : 'error_boundary.title';
  yield* put(showSnackbar({ message: i18n.t(text), error: true }));
  yield* put(passcodeResult('failed'));
}

function* check({ passcode }: ActionOf<'CHECK_PASSCODE'>) {
  try {
    const { result, blockedUntil } = yield* call(passcodes.checkPasscode, passcode);
    switch (result) {
      // Nothing is stored, so the state was out of date: it is put right, and the loading ends
      // without a result.
      case 'none':
        yield* put(setHasPasscode(false));
        yield* put(passcodeResetChecked());
        return;
      // A passcode that can not be read can not be compared either, so a new sign-in is asked for
      // instead.
      case 'unreadable':
        yield* put(needRelogin(true));
        yield* put(passcodeResetChecked());
        return;
      case 'wrong':
        yield* put(passcodeResult('wrong', blockedUntil));
        return;
      case 'correct':
        yield* put(passcodeResult('correct'));
        // Leaves the "correct" on the screen for 300 ms before it closes.
        yield* delay(300);
        yield* put(hidePasscodeScreen());
    }
  } catch (error) {
    yield* call(fail, error);
  }
}

/** What is entered as the phone is put away opens the app for nobody who takes it up later. */
function* checkUnlessDueAgain(action: ActionOf<'CHECK_PASSCODE'>) {
  // Whichever comes first ends the other: a screen shown anew cancels the check, even within its
  // last 300 ms, so hidePasscodeScreen is not put.
  yield* race([call(check, action), take(types.SHOW_PASSCODE_SCREEN)]);
}

function* create({ passcode }: ActionOf<'SET_PASSCODE'>) {
  const user = yield* select(getCurrentUser);
  if (!user) return;
  try {
    yield* call(passcodes.setPasscode, passcode);
    // Queued only after the passcode is stored, so a failed attempt reports nothing.
    yield* put(
      queueEventForCollection({
        id: uuid(),
        event_type: EventType.phone_passcode_set,
        timestamp: new Date().toISOString(),
        caregiver_id: user.id,
      }),
    );
    // True even if the screen has come up again, since the new passcode is already stored.
    yield* put(setHasPasscode(true));
    // Whoever has taken the phone up meanwhile is asked for it.
    if (!(yield* select((state: RootState) => state.passcode.loading))) return;
    // SHOW_PASSCODE_SCREEN would have cleared `loading`, so the screen has not come up anew since
    // the passcode was entered.
    yield* put(passcodeResult('created'));
    // The success stays visible for a second. If the screen becomes due within it, hiding is left
    // out, or the new request for the passcode would vanish.
    const { isDueAgain } = yield* race({ isRead: delay(1000), isDueAgain: take(types.SHOW_PASSCODE_SCREEN) });
    if (!isDueAgain) yield* put(hidePasscodeScreen());
  } catch (error) {
    yield* call(fail, error);
  }
}

function* checkReset() {
  // Only builds the effect; nothing is shown until it is run with yield*.
  const say = (key: TranslationKey, error: boolean) => put(showSnackbar({ message: i18n.t(key), error }));
  try {
    // After a reset the screen is opened again; otherwise a text explains what to do.
    if (yield* call(forgetPasscodeIfReset)) NavigationService.navigate('PasscodeScreen');
    else yield* say('forgot_password.explanation', false);
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
    const isOnline = yield* select(isNetworkAvailable);
    if (isOnline && (yield* select(shouldShowReloginScreen))) {
      // The services answer nobody whose sign-in has run out: it comes before the passcode.
      yield* put(needRelogin(true));
    } else {
      yield* say(isOnline ? 'error_boundary.title' : 'login_page.offline_title', true);
    }
  }
  // Reached on success and failure alike, as the catch handles both cases without returning.
  yield* put(passcodeResetChecked());
}

/** Leads on from the passcode screen. A due relogin is opened by the App stack itself, at once or when it can. */
function* handleHidePasscodeScreen() {
  const target = yield* select(getPasscodeRedirectScreen);
  const isOpen = (yield* select(getShownPart)) === 'app';
  // The link is followed only if the app part is shown and no relogin is due. Otherwise it is not
  // removed and stays for later.
  if (target && isOpen && !(yield* select(shouldShowReloginScreen))) {
    // Removed before navigating, so the next hiding of the screen does not lead there again.
    yield* put(removeDeepLinkPasscodeRedirect());
    const [name, params] = target;
    NavigationService.navigate(name, params);
  } else {
    NavigationService.navigate('App');
  }
}

export function* passcodeSaga() {
  // takeEvery passes the traced worker to runUntilLogout as first argument and the action after
  // it.
  yield* takeEvery(types.CHECK_PASSCODE, runUntilLogout, traceSaga('checkPasscode', checkUnlessDueAgain));
  yield* takeEvery(types.SET_PASSCODE, runUntilLogout, traceSaga('setPasscode', create));
  yield* takeEvery(types.CHECK_PASSCODE_RESET, runUntilLogout, traceSaga('checkPasscodeReset', checkReset));
  // Not bound to the logout like the three above.
  yield* takeEvery(
    types.HIDE_PASSCODE_SCREEN,
    traceSaga('handleHidePasscodeScreen', handleHidePasscodeScreen),
  );
}
