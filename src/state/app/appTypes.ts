export interface AppState {
  /** A sign-in with a login code is under way. */
  loginLoading: boolean;
  /** What the device says of its connection; null while it has not said. */
  isConnected: boolean | null;
  connectionType: string;
  hasFamilyMemberBeenOnBoarded: boolean;
  /** How often the app came back after a while, or into a new day. */
  returns: number;
  /** How often the phone was put away, which cuts off what is on its way. */
  timesPutAway: number;
  keyboardHeight: number;
  /** An update has been downloaded and waits for a restart. */
  codePushUpdateDownloaded: boolean;
  /** What was recorded can't be written to the phone at the moment. */
  areRecordsAtRisk: boolean;
}
