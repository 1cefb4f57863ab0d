/*
 * The action carries the full settings map: the reducer stores it as it comes.
 */
import type { UserSettingsState } from './userSettingsTypes';

export const types = { SET_USER_SETTINGS: 'SET_USER_SETTINGS' } as const;

export const setUserSettings = (settings: UserSettingsState) =>
  ({ type: types.SET_USER_SETTINGS, settings }) as const;
