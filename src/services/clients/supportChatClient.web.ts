/*
 * Answers the native client's calls without doing anything: the promises resolve to false or
 * undefined, and the type-only import holds the signatures to the native ones without loading that
 * module.
 */
import type * as native from './supportChatClient';

/** The client knows phones only. */
export const initialize: typeof native.initialize = async () => false;
export const logIn: typeof native.logIn = async () => undefined;
export const logOut: typeof native.logOut = async () => false;
export const registerForPush: typeof native.registerForPush = async () => undefined;
export const openMessenger: typeof native.openMessenger = async () => false;
export const showSurvey: typeof native.showSurvey = async () => false;
export const openMessageComposer: typeof native.openMessageComposer = async () => undefined;
