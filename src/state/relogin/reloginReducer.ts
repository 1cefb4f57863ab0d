import { mappedReducer } from '../mappedReducer';
import { types } from './reloginActions';
import type { ReloginState } from './reloginTypes';

export const initialState: ReloginState = { need_relogin: false };

export const reloginReducer = mappedReducer(initialState, {
  [types.NEED_RELOGIN]: (state) => ({ ...state, need_relogin: true }),
  LOGIN_SUCCESS: (state) => ({ ...state, need_relogin: false }),
  LOGOUT: (state) => ({ ...state, need_relogin: false }),
});
