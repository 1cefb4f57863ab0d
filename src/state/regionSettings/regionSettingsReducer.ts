import type { UnknownAction } from 'redux';
import type { ActionOf } from '../actionOf';
import { SET_REGION } from './regionSettingsActions';
import type { RegionSettingsState } from './regionSettingsTypes';

/** Nobody has chosen yet. */
export const initialState: RegionSettingsState = { region: '' };

/** Keeps the region through a logout: the next sign-in is most likely for the same one. */
export function regionSettingsReducer(state = initialState, action: UnknownAction): RegionSettingsState {
  if (action.type !== SET_REGION) return state;
  return { ...state, region: (action as ActionOf<'SET_REGION'>).region };
}
