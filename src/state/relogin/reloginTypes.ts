export interface ReloginState {
  need_relogin: boolean;
  /** Nothing but a sign-in by the carer opens the app. */
  isLocked: boolean;
  /** The sign-in opens this agency instead of the present one. */
  chosenAgencyId?: string;
}
