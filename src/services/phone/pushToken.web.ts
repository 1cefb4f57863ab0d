import type * as native from './pushToken';

export const getPushToken: typeof native.getPushToken = async () => null;
