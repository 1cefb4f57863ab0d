/*
 * Asks before a start closes forms of the ongoing visit that hold unsaved entries, and stops the
 * attempt until the carer answers.
 */
import type { Dispatch } from 'redux';
import { put, select } from 'typed-redux-saga';
import { isAnythingEntered } from '@/services/phone/openForms';
import { showGenericPopup } from '../popup/popupActions';
import { questionToLeave } from '../popup/popupSteps';
import { getOngoingVisit } from '../visit/visitSelectors';
import { skipping } from './skipping';
import type { StartAttempt } from './startVisitTypes';

/** The forms of a visit close when another one takes its place. */
export function* mayCloseFormsOrAct(attempt: StartAttempt) {
  if (!(yield* select(getOngoingVisit)) || attempt.options.skip_half_written || !isAnythingEntered())
    return true;
  // Agreeing dispatches the same attempt again with this flag, which lets it pass the check above.
  const leave = (dispatch: Dispatch) => dispatch(skipping(attempt, 'skip_half_written'));
  yield* put(showGenericPopup(yield* select(questionToLeave, leave)));
  return false;
}
