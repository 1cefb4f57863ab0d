/**
 * Names and makes the actions that concern the app as a whole: its opening, its coming and going,
 * its connection, the keyboard and updates. Some are only kept by appReducer, some only start work
 * in initSaga, and some do both: BACKGROUND_APP is counted by the reducer and makes the saga
 * report the size of the state.
 */
export const types = {
  PERFORM_INITIAL_LOGIN: 'PERFORM_INITIAL_LOGIN',
  REINITIALIZE_APP: 'REINITIALIZE_APP',
  BACKGROUND_APP: 'BACKGROUND_APP',
  CHANGE_CONNECTION_STATUS: 'CHANGE_CONNECTION_STATUS',
  SET_FAMILY_MEMBER_ON_BOARDING_STATUS: 'SET_FAMILY_MEMBER_ON_BOARDING_STATUS',
  APP_STATE_UPDATE: 'APP_STATE_UPDATE',
  APP_RETURNED: 'APP_RETURNED',
  SET_KEYBOARD_HEIGHT: 'SET_KEYBOARD_HEIGHT',
  SET_CODE_PUSH_UPDATE_DOWNLOADED: 'SET_CODE_PUSH_UPDATE_DOWNLOADED',
} as const;

interface ConnectionStatus {
  status: boolean | null;
  type: string;
}

export const performInitialLogin = () => ({ type: types.PERFORM_INITIAL_LOGIN }) as const;
/** `isOpen`: the first screen shows already. */
export const reinitializeApp = (isOpen = false) => ({ type: types.REINITIALIZE_APP, isOpen }) as const;
/**
 * Sent once per move into the background, right after the appStateUpdate of the same change.
 */
export const backgroundApp = () => ({ type: types.BACKGROUND_APP }) as const;
/**
 * The connection's `type` travels as connectionType, because `type` already names the action.
 */
export const changeConnectionStatus = ({ status, type }: ConnectionStatus) =>
  ({ type: types.CHANGE_CONNECTION_STATUS, isConnected: status, connectionType: type }) as const;
export const SetFamilyMemberOnBoardingStatus = (hasFamilyMemberBeenOnBoarded: boolean) =>
  ({ type: types.SET_FAMILY_MEMBER_ON_BOARDING_STATUS, hasFamilyMemberBeenOnBoarded }) as const;
/**
 * appReducer keeps nothing of it; initSaga works out from it whether the passcode or fresh data is
 * due.
 */
export const appStateUpdate = (appState: string) => ({ type: types.APP_STATE_UPDATE, appState }) as const;
/** What the phone knows may be old: whatever shows something fetches it anew. */
export const appReturned = () => ({ type: types.APP_RETURNED }) as const;
export const setKeyboardHeight = (keyboardHeight: number) =>
  ({ type: types.SET_KEYBOARD_HEIGHT, keyboardHeight }) as const;
export const setCodePushUpdateDownloaded = (status: boolean) =>
  ({ type: types.SET_CODE_PUSH_UPDATE_DOWNLOADED, status }) as const;
