/*
 * Stores where the last client link wants the carer to return to, whether they are being asked
 * about it, and the destination that waits behind the passcode.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './deepLinkActions';
import type { DeepLinkState } from './deepLinkTypes';

export const initialState: DeepLinkState = {
  redirectUri: null,
  appName: null,
  displayRedirectModal: false,
  passcodeRedirectScreen: null,
};

export const deepLinkReducer = mappedReducer(initialState, {
  [types.UPDATE_DEEP_LINK_INFORMATION]: (state, { payload: { redirectUri, appName } }) => ({
    ...state,
    redirectUri,
    appName,
  }),
  [types.SET_DEEP_LINK_PASSCODE_REDIRECT]: (state, { payload }) => ({
    ...state,
    passcodeRedirectScreen: payload,
  }),
  [types.REMOVE_DEEP_LINK_PASSCODE_REDIRECT]: (state) => ({ ...state, passcodeRedirectScreen: null }),
  [types.SHOW_REDIRECT_POPUP]: (state, { showPopup }) => ({
    ...state,
    displayRedirectModal: showPopup,
  }),
  // The return is done with, but a destination still waiting for the passcode has nothing to do
  // with it and is kept.
  [types.REDIRECT_TO_URI_SUCCESS]: ({ passcodeRedirectScreen }) => ({
    ...initialState,
    passcodeRedirectScreen,
  }),
});
