import { mappedReducer } from '../mappedReducer';
import { types } from './reloginActions';
import type { ReloginState } from './reloginTypes';

export const initialState: ReloginState = { need_relogin: false, isLocked: false };

export const reloginReducer = mappedReducer(initialState, {
  [types.NEED_RELOGIN]: (state, { isLocked, chosenAgencyId = state.chosenAgencyId }) => ({
    need_relogin: true,
    isLocked: state.isLocked || isLocked,
    chosenAgencyId,
  }),
  // That agency may be what was refused: the next try is for the present one.
  LOGIN_FAILURE: (state) => ({ ...state, chosenAgencyId: undefined }),
  // A refresh ends here too, and says nothing of who holds the phone.
  LOGIN_SUCCESS: (state) => ({ ...state, need_relogin: state.isLocked }),
  PERFORM_INITIAL_LOGIN: () => initialState,
});
