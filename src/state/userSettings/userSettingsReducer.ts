import { mappedReducer } from '../mappedReducer';
import { types, type setUserSettings } from './userSettingsActions';
import type { UserSettingsState } from './userSettingsTypes';

export const initialState: UserSettingsState = {};

export const userSettingsReducer = mappedReducer(initialState, {
  [types.SET_USER_SETTINGS]: (_, { settings }: ReturnType<typeof setUserSettings>) => settings,
});
