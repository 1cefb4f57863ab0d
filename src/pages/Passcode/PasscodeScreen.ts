/** The routes of the passcode's own stack. */
export const PasscodeScreen = {
  ENTER_PASSCODE: 'PasscodeScreen',
  FORGOT_PASSCODE: 'ForgotPasscode',
} as const;
