/** What the opening of the app is busy with; the loading view says so. */
export type LoadingStep =
  | 'logging_in'
  | 'loading_clients'
  | 'loading_agency_data'
  | 'loading_app_settings'
  | 'downloading_visits'
  | 'loading_visit_activities';

export interface OAuthState {
  authenticating: boolean;
  oAuthFailure: boolean;
  /** The number that the login code goes to: "+44 7400 123456". */
  authenticationNumber?: string;
  /** Milliseconds since the epoch. */
  codeSentAt?: number;
  loadingStep?: LoadingStep;
}
