export interface PasscodeState {
  /** The passcode is due. */
  showPasscodeScreen: boolean;
  loading: boolean;
  hasPasscodeSet: boolean;
  /** The app is not in front, or has only just come back: nobody sees its page. */
  isCovered: boolean;
  passcodeSkipInProgress: boolean;
  result?: PasscodeResult;
  /** No entry is checked before this moment, by `steadyTime`. */
  blockedUntil?: number;
}

export type PasscodeResult = 'correct' | 'wrong' | 'created' | 'failed';
