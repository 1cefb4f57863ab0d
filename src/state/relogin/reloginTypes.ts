export interface ReloginState {
  need_relogin: boolean;
  /** Nothing but a sign-in by the carer opens the app. */
  isLocked: boolean;
}
