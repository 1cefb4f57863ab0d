/*
 * Connects the actions about clients, rotas, the signed-in person and agencies with the sagas that
 * do the work, and carries out the closing of an account. A changed phone number or the loss of
 * all clients first becomes an attempt to deactivate. The attempt waits for open forms, submits
 * the visits in progress, marks the account inactive and then clears the device. Twice on the way
 * it reads the state again, since the person may have been linked to a client in the meantime.
 * Failures are caught and reported, so they don't end the watchers.
 */
import { call, delay, put, race, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import type { Agency } from '@/domain/user';
import { files } from '@/services/disk/files';
import stateStorage from '@/services/disk/stateStorage';
import { everythingRecorded } from '@/services/phone/openForms';
import { fetchList } from '@/services/requests/fetchList';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import {
  getCareRecipientRotaFailure,
  types as rotaTypes,
} from '../careRecipientRota/careRecipientRotaActions';
import { getCareRecipientRota } from '../careRecipientRota/careRecipientRotaSteps';
import {
  getResidentFailure,
  getResidentsListFailed,
  getResidentSuccess,
  types as recipientTypes,
} from '../careRecipients/careRecipientsActions';
import type { CareRecipientRecord } from '../careRecipients/careRecipientsTypes';
import { types as settingsTypes } from '../careRecipientSettings/careRecipientSettingsActions';
import { getResidentSettings } from '../careRecipientSettings/careRecipientSettingsSteps';
import { reportError } from '../errorStore/errorStoreActions';
import {
  getMultipleCareRecipientRotasFailure,
  types as combinedRotaTypes,
} from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { getMultipleCareRecipientRotas } from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasSteps';
import { manuallyPersistState } from '../persistence/persistenceHolder';
import type { RootState } from '../rootState';
import { forceAutomaticVisitSubmission as forceSubmission } from '../visit/visitActions';
import { forceAutomaticVisitSubmission } from '../visit/visitSteps';
import {
  runUntilLogout,
  takeEveryWhileOnline,
  takeLatestWhileOnline,
  takeLeading,
  takeLeadingForEach,
} from '../watchers';
import { attemptDeactivateAccount, deactivateAccount, setAgencies, types } from './userActions';
import { getCurrentUser, isUserLoggedIn } from './userSelectors';
import { getResidentsList, refreshUser } from './userSteps';

function* getResident({ recipientId }: ActionOf<'GET_RESIDENT'>) {
  try {
    const record = yield* call(fetchRecord<CareRecipientRecord>, buildPath`/resident/${recipientId}`);
    yield* put(getResidentSuccess(record));
  } catch (error) {
    yield* put(getResidentFailure());
    yield* put(reportError(error));
  }
}

function* refreshAgencies() {
  try {
    const user = yield* select(getCurrentUser);
    // Thrown inside the `try`, so a missing user is reported like a failed request and the
    // agencies in the state stay as they are.
    if (!user) throw new ErrorWithContext('Unable to refresh agencies: no identity set');
    const agencies = yield* call(fetchList<Agency>, buildPath`/caregivers/${user.id}/agencies`);
    yield* put(setAgencies(agencies));
  } catch (error) {
    yield* put(reportError(error));
  }
}

/**
 * Ten minutes, that is 10 * 60,000 = 600,000 ms.
 */
const longestWaitForFormInMs = 10 * msPerMinute;

const isAccountInactive = (state: RootState) => state.user.isAccountInactive;

/** Photos that wait to be sent stay, as the records do. */
async function forgetClientsOnDevice() {
  // One after the other: if a step fails, those after it don't run, and `deactivate` reports the
  // error.
  await files.discardShown();
  await manuallyPersistState();
  await stateStorage.scrub();
}

/** The office may have put it right while the phone was still busy with it. */
const isLinkedAgain = function* (reason: AutomaticVisitSubmissionReason) {
  // Read from the state at each call, because the reducer takes the flag back once a list with at
  // least one client arrives. For a changed phone number the answer is always false: new clients
  // don't undo that.
  const isUnlinked = yield* select((state: RootState) => state.user.hasBeenUnlinkedFromAllRecipients);
  return reason === AutomaticVisitSubmissionReason.USER_NOT_LINKED_TO_ANY_CARE_RECIPIENTS && !isUnlinked;
};

function* deactivate({ reason }: ActionOf<'ATTEMPT_DEACTIVATE_ACCOUNT'>) {
  // Nothing to close for somebody signed out, and an account already inactive isn't submitted and
  // cleared a second time.
  if (!(yield* select(isUserLoggedIn)) || (yield* select(isAccountInactive))) return;
  // What the carer is writing still belongs to the visit. A phone that was put away doesn't keep it open all day.
  yield* race([call(everythingRecorded), delay(longestWaitForFormInMs)]);
  // Up to ten minutes may have passed since the attempt. Whoever has clients again by now keeps
  // their visits open: nothing has been submitted yet.
  if (yield* isLinkedAgain(reason)) return;
  try {
    // A submission that fails is reported but doesn't stop the closing; the steps below still run.
    yield* call(forceAutomaticVisitSubmission, forceSubmission(reason));
  } catch (error) {
    yield* put(reportError(error));
  }
  // Asked once more, as a list of clients may also have come during the submission. What was
  // submitted stays so, but the account remains active.
  if (yield* isLinkedAgain(reason)) return;
  // Before the clearing, so that the account is inactive even if the files or the storage can't be
  // cleared.
  yield* put(deactivateAccount());
  try {
    yield* call(forgetClientsOnDevice);
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
}

/**
 * Returns a new saga for each reason. It ignores the action that started it, as the reason is all
 * that `deactivate` needs.
 */
const deactivateWith = (reason: AutomaticVisitSubmissionReason) =>
  function* () {
    yield* put(attemptDeactivateAccount(reason));
  };

export function* userSaga() {
  const { GET_RESIDENTS_LIST, GET_RESIDENT } = recipientTypes;
  const { USER_PHONE_NUMBER_CHANGED, USER_NOT_LINKED_TO_ANY_CARE_RECIPIENTS } =
    AutomaticVisitSubmissionReason;
  yield* takeLatestWhileOnline(
    GET_RESIDENTS_LIST,
    traceSaga('getResidentsList', getResidentsList),
    getResidentsListFailed,
  );
  yield* takeEveryWhileOnline(GET_RESIDENT, traceSaga('getResident', getResident), getResidentFailure);
  yield* takeLeadingForEach(
    ({ recipientId }) => recipientId,
    settingsTypes.GET_RESIDENT_SETTINGS,
    traceSaga('getResidentSettings', getResidentSettings),
  );
  // The last function names the client whose rota is asked for, and the failure carries the same
  // id, so it can be told whose rota is missing.
  yield* takeLatestWhileOnline(
    rotaTypes.GET_CARE_RECIPIENT_ROTA,
    traceSaga('getCareRecipientRota', getCareRecipientRota),
    ({ recipientId }) => getCareRecipientRotaFailure(recipientId),
    ({ recipientId }) => recipientId,
  );
  yield* takeLatestWhileOnline(
    combinedRotaTypes.GET_MULTIPLE_CARE_RECIPIENT_ROTAS,
    traceSaga('getMultipleCareRecipientRotas', getMultipleCareRecipientRotas),
    getMultipleCareRecipientRotasFailure,
  );
  // A newer request cancels the refresh still under way. `runUntilLogout` gets the traced saga as
  // its first argument and the action after it.
  yield* takeLatest(types.REFRESH_USER, runUntilLogout, traceSaga('refreshUser', refreshUser));
  yield* takeLatestWhileOnline(types.REFRESH_AGENCIES, traceSaga('refreshAgencies', refreshAgencies));
  // The reducer has handled the action before a saga sees it, so the flag is already set when
  // `deactivate` looks at it.
  yield* takeEvery(types.PHONE_NUMBER_CHANGED, deactivateWith(USER_PHONE_NUMBER_CHANGED));
  yield* takeEvery(
    types.UNLINKED_FROM_ALL_CARE_RECIPIENTS,
    deactivateWith(USER_NOT_LINKED_TO_ANY_CARE_RECIPIENTS),
  );
  // Attempts can come while an earlier one still waits for a form: `refreshUser` puts
  // PHONE_NUMBER_CHANGED again at each refresh as long as its flag is set.
  yield* takeLeading(types.ATTEMPT_DEACTIVATE_ACCOUNT, traceSaga('deactivateAccount', deactivate));
}
