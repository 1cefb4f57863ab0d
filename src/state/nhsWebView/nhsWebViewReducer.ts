/*
 * Holds what the symptom checker's page shows and the token it opens with. A new assessment starts
 * from the initial state, while the other handlers change a single field.
 */
import { mappedReducer } from '../mappedReducer';
import { actionTypes } from './nhsWebViewActions';
import type { NhsWebViewState } from './nhsWebViewTypes';

export const initialState: NhsWebViewState = { error: false, loading: false };

export const nhsWebViewReducer = mappedReducer(initialState, {
  [actionTypes.SET_ERROR]: (state, { payload }) => ({ ...state, error: payload }),
  [actionTypes.SET_LOCATION]: (state, { location }) => ({ ...state, location }),
  // Nothing of an earlier assessment stays.
  [actionTypes.CREATE_ASSESSMENT_ID]: (_, { assessment_id }) => ({ ...initialState, assessment_id }),
  [actionTypes.SET_LOADING]: (state, { payload }) => ({ ...state, loading: payload }),
  [actionTypes.SET_TOKEN]: (state, { token }) => ({ ...state, token }),
  // Takes the key itself out instead of setting it to undefined; error, loading and the rest stay.
  [actionTypes.REMOVE_TOKEN]: ({ token: _, ...state }) => state,
});
