import { put, select } from 'typed-redux-saga';
import { getFullname } from '@/domain/personNames';
import { isAnythingEntered } from '@/services/phone/openForms';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { questionToLeave } from '../popup/popupSteps';
import { getOngoingVisit } from '../visit/visitSelectors';
import { skipping } from './skipping';
import type { StartAttempt } from './startVisitTypes';

/** The forms of a visit close when another one takes its place. */
export function* mayCloseFormsOrAct(attempt: StartAttempt) {
  const active = yield* select(getOngoingVisit);
  if (!active || attempt.options.skip_half_written || !isAnythingEntered()) return true;
  const client = yield* select(getRecipientById, active.careRecipientId);
  const leave = skipping(attempt, 'skip_half_written');
  yield* put(showGenericPopup(questionToLeave((dispatch) => dispatch(leave), getFullname(client))));
  return false;
}
