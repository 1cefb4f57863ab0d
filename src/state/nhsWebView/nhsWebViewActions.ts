/*
 * Builds the actions of the symptom checker's page. Most carry a new value for the reducer;
 * validateToken carries none and sets the saga to work, which answers with setLoading, setToken or
 * setError.
 */
import { v4 as uuid } from 'uuid';

/**
 * Names as general as SET_ERROR could meet those of other slices, since every reducer sees every
 * action.
 */
const prefix = '@NHS-covid-19-symptom-checker/';

export const actionTypes = {
  SET_ERROR: `${prefix}SET_ERROR`,
  SET_LOCATION: `${prefix}SET_LOCATION`,
  CREATE_ASSESSMENT_ID: `${prefix}CREATE_ASSESSMENT_ID`,
  SET_LOADING: `${prefix}SET_LOADING`,
  VALIDATE_TOKEN: `${prefix}VALIDATE_TOKEN`,
  SET_TOKEN: `${prefix}SET_TOKEN`,
  REMOVE_TOKEN: `${prefix}REMOVE_TOKEN`,
} as const;

export const setError = (payload: boolean) => ({ type: actionTypes.SET_ERROR, payload }) as const;
export const setLocation = (location: string) => ({ type: actionTypes.SET_LOCATION, location }) as const;
/**
 * The id is drawn here and not in the reducer, which must stay pure; each call gives a new one.
 */
export const createAssessmentId = () =>
  ({ type: actionTypes.CREATE_ASSESSMENT_ID, assessment_id: uuid() }) as const;
export const setLoading = (payload: boolean) => ({ type: actionTypes.SET_LOADING, payload }) as const;
export const validateToken = () => ({ type: actionTypes.VALIDATE_TOKEN }) as const;
export const setToken = (token: string) => ({ type: actionTypes.SET_TOKEN, token }) as const;
export const removeToken = () => ({ type: actionTypes.REMOVE_TOKEN }) as const;
