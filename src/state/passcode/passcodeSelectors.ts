/*
 * Tells from the passcode slice whether the screen asking for it is due.
 */
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const shouldShowPasscodeScreen = traceSelector(
  'shouldShowPasscodeScreen',
  (state: RootState) => state.passcode.showPasscodeScreen,
);
