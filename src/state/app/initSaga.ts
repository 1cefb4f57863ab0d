import { all, call, delay, fork, put, select, spawn, takeEvery } from 'typed-redux-saga';
import { getToday } from '@/i18n/times/dates';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { steadyTime } from '@/services/ownModule';
import { registerPushToken } from '@/services/records/pushRegistration';
import { queryClient } from '@/services/requests/queryClient';
import AnalyticsService from '@/services/vendors/analytics';
import { traceSaga } from '@/services/vendors/tracing';
import { sizesOf } from '@/utils/calculateDataSize';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { getAgencySettings } from '../agencySettings/agencySettingsSteps';
import { fetchCaregiversOrManagers } from '../caregivers/caregiversSteps';
import { getAllRecipients, hasLimitedCarePlanDownloads } from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { collectEventsIfNetworkAvailable } from '../eventSender/eventSenderSteps';
import { collectMediaIfNetworkAvailable } from '../mediaSender/mediaSenderSteps';
import { fetchOrvaneFeatureFlags } from '../orvaneFeatureFlags/orvaneFeatureFlagsSteps';
import { uncoverApp } from '../passcode/passcodeActions';
import { showPasscodeIfEnabled } from '../passcode/passcodeSteps';
import type { RootState } from '../rootState';
import { getSessionsConfig } from '../sessionsConfig/sessionsConfigSteps';
import { getCareGiverTasks } from '../tasks/tasksSteps';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { refreshAgencies, startLoading, stopLoading } from '../user/userActions';
import { getCurrentTimezone, isUserLoggedIn } from '../user/userSelectors';
import { getResidentsList, getTokenFromStorage, isUserUpToDate } from '../user/userSteps';
import { passcodeTimeoutState } from '../userSettings/userSettingsSelectors';
import { attemptGetVisits } from '../visits/visitsActions';
import { areVisitsEnabledForAgency } from '../visits/visitsSelectors';
import { runUntilLogout } from '../watchers';
import { appReturned, types } from './appActions';
import { isNetworkAvailable } from './appSelectors';
import { chooseFirstScreen, setFamilyMemberOnBoardingStatus } from './openingSteps';

const defaultPasscodeTimeoutInSeconds = 5;
const longestLoadingInMs = 10_000;

const getTodaysDate = (state: RootState) => getToday(getCurrentTimezone(state)).toISODate();

/** The day on which the app was last brought up to date, or is being so. */
let upToDateOn: string | undefined;

/** Shows the loading view while the worker runs, unless the app is open already. */
const createLoadingSaga = (worker: (isOpen: boolean) => Generator) =>
  function* ({ isOpen = false }: { isOpen?: boolean }) {
    upToDateOn = yield* select(getTodaysDate);
    if (!isOpen) yield* put(startLoading());
    try {
      yield* call(worker, isOpen);
    } catch (error) {
      yield* put(reportError(error));
    }
    yield* put(stopLoading());
  };

/** Nobody waits longer than this for downloads that go on behind the home screen as well. */
function* timeoutLoading() {
  yield* delay(longestLoadingInMs);
  yield* put(stopLoading());
}

/** Only the list of clients tells that somebody who signs in for the first time is family, not a carer. */
function* welcomeNewMember(isReinitialisation: boolean) {
  yield* setFamilyMemberOnBoardingStatus();
  const { app, user, passcode } = yield* select((state: RootState) => state);
  if (!passcode.showPasscodeScreen) yield* showPasscodeIfEnabled(!isReinitialisation);
  if (!user.initLoading && !app.hasFamilyMemberBeenOnBoarded)
    NavigationService.navigate(MainStackScreen.WELCOME);
}

function* initialize(isReinitialisation: boolean) {
  const wasMember = yield* select(isCareCircleMember);
  const haveClientsArrived = (yield* call(getResidentsList)) !== false && isUserUpToDate();
  if (!wasMember && (yield* select(isCareCircleMember))) yield* welcomeNewMember(isReinitialisation);

  if ((yield* select(areVisitsEnabledForAgency)) && (yield* select(hasLimitedCarePlanDownloads))) {
    yield* put(attemptGetVisits(getToday(yield* select(getCurrentTimezone)), false));
  }
  yield* call(registerPushToken);
  yield* put(refreshAgencies());
  const arrived = yield* all([
    call(fetchCaregiversOrManagers),
    call(getCareGiverTasks),
    call(getSessionsConfig),
    call(getAgencySettings),
    call(fetchOrvaneFeatureFlags),
    call(collectEventsIfNetworkAvailable),
  ]);
  // What did not come is asked for again at the next return, not at the next start.
  if (!haveClientsArrived || arrived.includes(false)) upToDateOn = undefined;
}

/** Before the first screen the passcode is always due: this is an open app, whose carer has switched the agency. */
const isPasscodeEntered = ({ passcode }: RootState) =>
  passcode.hasPasscodeSet && !passcode.showPasscodeScreen;

/** Brings a signed-in app up to date. */
function* onAppOpen(isReinitialisation: boolean, isOpen: boolean) {
  if (!isOpen) {
    if (isReinitialisation && (yield* select(isPasscodeEntered))) yield* setFamilyMemberOnBoardingStatus();
    else yield* chooseFirstScreen(isReinitialisation);
  }
  // The carer goes on at once with what is on the phone; it is brought up to date behind the home screen.
  if ((yield* select(getAllRecipients)).length) yield* put(stopLoading());
  if (isReinitialisation) yield* fork(collectMediaIfNetworkAvailable);
  yield* spawn(runUntilLogout, timeoutLoading);
  yield* initialize(isReinitialisation);
}

function* performInitialLogin() {
  yield* onAppOpen(false, false);
}

function* reinitialiseApp(isOpen: boolean) {
  if (!(yield* select(isUserLoggedIn))) return;
  if (yield* call(getTokenFromStorage)) yield* onAppOpen(true, isOpen);
  else upToDateOn = undefined;
}

/** Asks for the passcode when the app comes back after longer than the time-out. */
export function createAppStateUpdateSaga() {
  // By a clock that nobody can set: else whoever found the phone would set it back to when it was put away.
  let lastChangeAt = -Infinity;
  let lastState: string | undefined;
  return function* ({ appState }: ActionOf<'APP_STATE_UPDATE'>) {
    const timeout = (yield* select(passcodeTimeoutState)) || defaultPasscodeTimeoutInSeconds;
    if (!(yield* select(isUserLoggedIn))) return;
    const now = steadyTime();
    const secondsAway = (now - lastChangeAt) / 1000;
    // On its way back to the front the app is inactive for a moment; that is no return yet.
    if (appState !== 'inactive' || lastState !== 'background') lastChangeAt = now;
    lastState = appState;
    if (appState !== 'active') return;
    try {
      if (secondsAway > timeout) yield* showPasscodeIfEnabled(false);
    } finally {
      // It may have been put away again meanwhile.
      if (lastState === 'active') yield* put(uncoverApp());
    }
  };
}

/** In so long a colleague or the office may have changed what the open pages show. */
const freshForMs = 10 * msPerMinute;

/** Since when no news could arrive: the app lay in the background, or had no signal. */
let awaySince: number | undefined;
let isInFront = true;

/**
 * Phones keep an app alive for days: after a while in the pocket or without a signal, and every morning, what it fetches
 * at its start is due again, and so is whatever the open pages show.
 */
function* followReturns(change: ActionOf<'APP_STATE_UPDATE' | 'CHANGE_CONNECTION_STATUS'>) {
  if ('appState' in change) isInFront = change.appState === 'active';
  if (!isInFront || !(yield* select(isNetworkAvailable))) {
    awaySince ??= Date.now();
    return;
  }
  // The clock may have been set back meanwhile.
  const wasLongAway = awaySince !== undefined && Math.abs(Date.now() - awaySince) >= freshForMs;
  awaySince = undefined;
  const today = yield* select(getTodaysDate);
  if (!(yield* select(isUserLoggedIn)) || (upToDateOn === today && !wasLongAway)) return;
  upToDateOn = today;
  yield* put(appReturned());
  void queryClient.invalidateQueries();
  try {
    yield* call(initialize, true);
  } catch (error) {
    yield* put(reportError(error));
  }
}

function* reportReduxSizeOnBackground() {
  const state = yield* select((root: RootState) => root);
  yield* call(AnalyticsService.track, 'REDUX_STATE_SIZE_ON_BACKGROUND', sizesOf(state));
}

export function* initSaga() {
  const open = (name: string, worker: (isOpen: boolean) => Generator) =>
    traceSaga(name, createLoadingSaga(worker));
  yield* takeEvery(
    types.PERFORM_INITIAL_LOGIN,
    runUntilLogout,
    open('performInitialLogin', performInitialLogin),
  );
  yield* takeEvery(types.REINITIALIZE_APP, runUntilLogout, open('reinitialiseApp', reinitialiseApp));
  yield* takeEvery(
    types.BACKGROUND_APP,
    traceSaga('reportReduxSizeOnBackground', reportReduxSizeOnBackground),
  );
  yield* takeEvery(
    types.APP_STATE_UPDATE,
    runUntilLogout,
    traceSaga('appStateUpdate', createAppStateUpdateSaga()),
  );
  yield* takeEvery(
    [types.APP_STATE_UPDATE, types.CHANGE_CONNECTION_STATUS],
    runUntilLogout,
    traceSaga('followReturns', followReturns),
  );
}
