/*
 * Defines the actions that carry a link through the app and the carer back to the partner app.
 * handleDeepLink starts the work, whose outcome is stored by the actions for the return address
 * and for the passcode; redirectToUri starts the way back.
 */
import type { Destination } from '@/navigation/routeParams';
import type { DeepLinkState } from './deepLinkTypes';

export const types = {
  HANDLE_DEEP_LINK: 'HANDLE_DEEP_LINK',
  UPDATE_DEEP_LINK_INFORMATION: 'UPDATE_DEEP_LINK_INFORMATION',
  SET_DEEP_LINK_PASSCODE_REDIRECT: 'SET_DEEP_LINK_PASSCODE_REDIRECT',
  REMOVE_DEEP_LINK_PASSCODE_REDIRECT: 'REMOVE_DEEP_LINK_PASSCODE_REDIRECT',
  SHOW_REDIRECT_POPUP: 'SHOW_REDIRECT_POPUP',
  REDIRECT_TO_URI: 'REDIRECT_TO_URI',
  REDIRECT_TO_URI_SUCCESS: 'REDIRECT_TO_URI_SUCCESS',
} as const;

/** `hasSwitched`: the carer has come from another agency for it. */
export const handleDeepLink = (url: string, hasSwitched = false) =>
  ({ type: types.HANDLE_DEEP_LINK, url, hasSwitched }) as const;
/**
 * Both fields are replaced together: undefined values clear what an earlier link left.
 */
export const updateDeepLinkInformation = (payload: Pick<DeepLinkState, 'redirectUri' | 'appName'>) =>
  ({ type: types.UPDATE_DEEP_LINK_INFORMATION, payload }) as const;
export const setDeepLinkPasscodeRedirect = (payload: Destination) =>
  ({ type: types.SET_DEEP_LINK_PASSCODE_REDIRECT, payload }) as const;
export const removeDeepLinkPasscodeRedirect = () =>
  ({ type: types.REMOVE_DEEP_LINK_PASSCODE_REDIRECT }) as const;
export const showRedirectPopup = (showPopup: boolean) =>
  ({ type: types.SHOW_REDIRECT_POPUP, showPopup }) as const;
/** Brings the partner app back to the front. */
export const redirectToUri = () => ({ type: types.REDIRECT_TO_URI }) as const;
/**
 * Sent only after the partner app was opened, because it makes the reducer forget the return
 * address.
 */
export const redirectToUriSuccess = () => ({ type: types.REDIRECT_TO_URI_SUCCESS }) as const;
