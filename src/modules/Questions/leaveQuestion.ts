import type { Store } from 'redux';
import { showGenericPopup, withdrawPopups } from '@/state/popup/popupActions';
import { questionToLeave } from '@/state/popup/popupSteps';
import type { RootState } from '@/state/rootState';

/** Asks whether what was entered may be lost; the answer takes the question back. */
export const createLeaveQuestion =
  ({ dispatch, getState }: Store<RootState>) =>
  (leave: () => void) => {
    const question = questionToLeave(getState(), leave);
    dispatch(showGenericPopup(question));
    return () => void dispatch(withdrawPopups([question]));
  };
