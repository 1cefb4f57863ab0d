import type { UnknownAction } from 'redux';
import { defaultRegion } from '@/services/requests/region';
import type { ActionOf } from '../actionOf';
import { SET_REGION } from './regionSettingsActions';
import type { RegionSettingsState } from './regionSettingsTypes';

export const initialState: RegionSettingsState = { region: defaultRegion };

/** Keeps the region through a logout: the next sign-in is most likely for the same one. */
export function regionSettingsReducer(state = initialState, action: UnknownAction): RegionSettingsState {
  if (action.type !== SET_REGION) return state;
  return { ...state, region: (action as ActionOf<'SET_REGION'>).region };
}
