export interface PasscodeState {
  /** The passcode is due. */
  showPasscodeScreen: boolean;
  loading: boolean;
  hasPasscodeSet: boolean;
  passcodeSkipInProgress: boolean;
  result?: PasscodeResult;
  /** No entry is checked before this moment, by `steadyTime`. */
  blockedUntil?: number;
}

export type PasscodeResult = 'correct' | 'wrong' | 'created' | 'failed';
