/*
 * Sends the waiting receipts in rounds, the first at the start and the others after a trigger or a
 * pause. The store holds the queue: a receipt leaves it only when `receiptSent` is put, so one
 * that failed is found again by the next round.
 */
import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, delay, put, race, select, take } from 'typed-redux-saga';
import { type HttpError, isRefusal } from '@/services/HttpError';
import { markAsRead, type Receipt, sendReceipt } from '@/services/records/communications';
import { types as appTypes } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { storeBeforeSending } from '../eventSender/eventSenderSteps';
import { pauseAfterFailures } from '../pauseAfterFailures';
import type { RootState } from '../rootState';
import { types as userTypes } from '../user/userActions';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import { runUntilLogout } from '../watchers';
import { receiptSent, types } from './receiptsActions';

/** Those of the signed-in carer, for the present agency. */
function getOwnReceipts(state: RootState): Receipt[] {
  // With nobody signed in the carer's id doesn't match, and `agency_id` is not read.
  const user = getCurrentUser(state);
  return state.receipts.waiting.filter(({ me, agencyId }) => me === user?.id && agencyId === user.agency_id);
}

/** Gives whether a receipt has to be tried again. */
function* sendReceipts() {
  if (!(yield* select(isNetworkAvailable))) return false;
  yield* call(storeBeforeSending);
  for (const receipt of yield* select(getOwnReceipts)) {
    try {
      yield* call(sendReceipt, receipt);
      markAsRead(receipt, yield* select(getCurrentTimezone));
    } catch (error) {
      // A refusal falls through and drops the receipt. Any other failure ends the round, leaving
      // this receipt and the later ones waiting.
      if (!isRefusal((error as HttpError).status)) return true;
    }
    yield* put(receiptSent(receipt));
  }
  return false;
}

/** Tells the office which of its messages were read. */
export function* receiptsSaga() {
  // One buffered trigger is enough, as a round reads all waiting receipts from the store.
  const triggers = yield* actionChannel(
    [types.MESSAGE_READ, appTypes.CHANGE_CONNECTION_STATUS, userTypes.LOGIN_SUCCESS],
    buffers.sliding<Action>(1),
  );
  let failures = 0;
  for (;;) {
    const isAnyLeft =
      (yield* select(getOwnReceipts)).length > 0 && (yield* call(runUntilLogout, sendReceipts));
    failures = isAnyLeft ? failures + 1 : 0;
    // The pause runs only after a failed round; otherwise the worker sleeps until a trigger.
    yield* race([take(triggers), ...(isAnyLeft ? [delay(pauseAfterFailures(failures))] : [])]);
  }
}
