import { traceSelector } from '@/services/tracing';
import type { RootState } from '../rootState';

export const shouldShowReloginScreen = traceSelector(
  'shouldShowReloginScreen',
  (state: RootState) => state.relogin.need_relogin,
);
