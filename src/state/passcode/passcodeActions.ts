/*
 * Defines the actions between the passcode screen, its saga and its reducer. A check or a new
 * passcode is answered by passcodeResult, or by passcodeResetChecked where there is no result to
 * show. Showing and hiding the screen are actions too, and the saga listens to both.
 */
import type { PasscodeResult } from './passcodeTypes';

export const types = {
  SHOW_PASSCODE_SCREEN: 'SHOW_PASSCODE_SCREEN',
  HIDE_PASSCODE_SCREEN: 'HIDE_PASSCODE_SCREEN',
  SET_HAS_PASSCODE: 'SET_HAS_PASSCODE',
  UNCOVER_APP: 'UNCOVER_APP',
  CHECK_PASSCODE: 'CHECK_PASSCODE',
  SET_PASSCODE: 'SET_PASSCODE',
  PASSCODE_RESULT: 'PASSCODE_RESULT',
  CHECK_PASSCODE_RESET: 'CHECK_PASSCODE_RESET',
  PASSCODE_RESET_CHECKED: 'PASSCODE_RESET_CHECKED',
} as const;

export const showPasscodeScreen = () => ({ type: types.SHOW_PASSCODE_SCREEN }) as const;
/**
 * Does more than close the screen: the saga answers it by leading on into the app.
 */
export const hidePasscodeScreen = () => ({ type: types.HIDE_PASSCODE_SCREEN }) as const;
export const setHasPasscode = (hasPasscodeSet: boolean) =>
  ({ type: types.SET_HAS_PASSCODE, hasPasscodeSet }) as const;
/** It is decided whether the passcode is due. */
export const uncoverApp = () => ({ type: types.UNCOVER_APP }) as const;
export const checkPasscode = (passcode: string) => ({ type: types.CHECK_PASSCODE, passcode }) as const;
export const setPasscode = (passcode: string) => ({ type: types.SET_PASSCODE, passcode }) as const;
/**
 * Left out, `blockedUntil` is undefined and clears an earlier block in the reducer.
 */
export const passcodeResult = (result: PasscodeResult, blockedUntil?: number) =>
  ({ type: types.PASSCODE_RESULT, result, blockedUntil }) as const;
/** Asks whether the agency has reset a forgotten passcode. */
export const checkPasscodeReset = () => ({ type: types.CHECK_PASSCODE_RESET }) as const;
/**
 * Ends the loading without a result; the saga also uses it when a check finds no passcode or can
 * not read it.
 */
export const passcodeResetChecked = () => ({ type: types.PASSCODE_RESET_CHECKED }) as const;
