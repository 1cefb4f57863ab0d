import { traceSelector } from '@/services/tracing';
import type { RootState } from '../rootState';

export const shouldShowPasscodeScreen = traceSelector(
  'shouldShowPasscodeScreen',
  (state: RootState) => state.passcode.showPasscodeScreen,
);
