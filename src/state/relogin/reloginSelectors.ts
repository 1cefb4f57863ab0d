import { traceSelector } from '@/services/vendors/tracing';
import { isNetworkAvailable } from '../app/appSelectors';
import type { RootState } from '../rootState';

export const shouldShowReloginScreen = traceSelector(
  'shouldShowReloginScreen',
  (state: RootState) => state.relogin.need_relogin,
);

/** Without a signal nobody can sign in, but everybody can go on with the visit. */
export const canWorkWithoutRelogin = traceSelector(
  'canWorkWithoutRelogin',
  (state: RootState) => !isNetworkAvailable(state) && !state.relogin.isLocked,
);
