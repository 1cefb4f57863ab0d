/*
 * Keeps the user's settings as last set: a new map replaces the old one whole, without merging.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './userSettingsActions';
import type { UserSettingsState } from './userSettingsTypes';

export const initialState: UserSettingsState = {};

export const userSettingsReducer = mappedReducer(initialState, {
  [types.SET_USER_SETTINGS]: (_, { settings }) => settings,
});
