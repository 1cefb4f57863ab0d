/*
 * Gives browsers no push token, so ending the registration does nothing either.
 */
import type * as native from './pushToken';

export const getPushToken: typeof native.getPushToken = async () => null;
export const endPushRegistration: typeof native.endPushRegistration = async () => undefined;
