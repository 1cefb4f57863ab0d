/*
 * Looks up single settings in the state; the passcode timeout uses the general lookup.
 */
import { UserSettingType } from '@/domain/settings';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const getUserSettingValue = traceSelector(
  'getUserSettingValue',
  (state: RootState, type: UserSettingType) => state.userSettings?.[type] ?? undefined,
);

/** In seconds. */
export const passcodeTimeoutState = traceSelector(
  'passcodeTimeoutState',
  (state: RootState): number | undefined => {
    const timeout = getUserSettingValue(state, UserSettingType.PASSCODE_TIMEOUT_IN_SECONDS);
    // The lookup turns a stored null into undefined, so null doesn't become 0 here; '300' gives
    // 300.
    return timeout === undefined ? undefined : Number(timeout);
  },
);
