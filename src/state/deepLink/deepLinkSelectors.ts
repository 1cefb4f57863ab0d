/*
 * Reads the single fields of the link state, for the way back to the partner app and for the
 * passcode.
 */
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const getRedirectUri = traceSelector(
  'getRedirectUri',
  ({ deepLink }: RootState) => deepLink.redirectUri,
);

export const getRedirectAppName = traceSelector(
  'getRedirectAppName',
  ({ deepLink }: RootState) => deepLink.appName,
);

export const getRedirectAfterSubmittingReport = traceSelector(
  'getRedirectAfterSubmittingReport ',
  ({ deepLink }: RootState) => deepLink.displayRedirectModal,
);

/**
 * Null when no link is waiting; otherwise the screen's name with its parameters, if it has some.
 */
export const getPasscodeRedirectScreen = traceSelector(
  'getPasscodeRedirectScreen',
  ({ deepLink }: RootState) => deepLink.passcodeRedirectScreen,
);
