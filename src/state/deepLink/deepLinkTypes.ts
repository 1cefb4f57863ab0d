import type { Destination } from '@/navigation/routeParams';

export interface DeepLinkState {
  /** Where the last client link wants the carer to return to. */
  redirectUri?: string | null;
  appName?: string | null;
  /** The carer is asked whether to return. */
  displayRedirectModal: boolean;
  /** What a link asked for while the passcode was due. */
  passcodeRedirectScreen: Destination | null;
}
