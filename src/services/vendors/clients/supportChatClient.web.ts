/*
 * Gives the browser the support chat's calls, which log their arguments and open nothing. Calls
 * that pass on the library's boolean answer resolve to `false` here, the others to `undefined`;
 * the types taken from the phone's module keep both in step.
 */
import type * as native from './supportChatClient';
import { standIn } from './standIn';

export const initialize: typeof native.initialize = standIn('support.initialize', false);
export const logIn: typeof native.logIn = standIn('support.logIn', undefined);
export const logOut: typeof native.logOut = standIn('support.logOut', false);
export const registerForPush: typeof native.registerForPush = standIn('support.registerForPush', undefined);
export const openMessenger: typeof native.openMessenger = standIn('support.openMessenger', false);
export const close: typeof native.close = standIn('support.close', false);
export const showSurvey: typeof native.showSurvey = standIn('support.showSurvey', false);
export const openMessageComposer: typeof native.openMessageComposer = standIn(
  'support.openMessageComposer',
  undefined,
);
