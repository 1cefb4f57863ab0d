import type { Dispatch } from 'redux';
import { showGenericPopup, withdrawPopups } from '@/state/popup/popupActions';
import { questionToLeave } from '@/state/popup/popupSteps';

/** Asks whether what was entered may be lost; the answer takes the question back. */
export const createLeaveQuestion = (dispatch: Dispatch) => (leave: () => void) => {
  const question = questionToLeave(leave);
  dispatch(showGenericPopup(question));
  return () => void dispatch(withdrawPopups([question]));
};
