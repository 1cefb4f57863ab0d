import type { CaregiverSummary } from './caregiversTypes';

export const types = {
  FETCH_CAREGIVERS_OR_MANAGERS: 'FETCH_CAREGIVERS',
  FETCH_CAREGIVERS_OR_MANAGERS_SUCCESS: 'FETCH_CAREGIVERS_SUCCESS',
  FETCH_CAREGIVERS_OR_MANAGERS_FAILURE: 'FETCH_CAREGIVERS_FAILURE',
  UPDATE_CAREGIVERS: 'UPDATE_CAREGIVERS',
} as const;

export const fetchCaregiversOrManagers = () => ({ type: types.FETCH_CAREGIVERS_OR_MANAGERS }) as const;
export const fetchCaregiversOrManagersSuccess = (payload: CaregiverSummary[]) =>
  ({ type: types.FETCH_CAREGIVERS_OR_MANAGERS_SUCCESS, payload }) as const;
export const fetchCaregiversOrManagersFailure = () =>
  ({ type: types.FETCH_CAREGIVERS_OR_MANAGERS_FAILURE }) as const;
/** Adds people who were named elsewhere: so they are known to carers who may not see the whole directory. */
export const updateCaregivers = (payload: CaregiverSummary[]) =>
  ({ type: types.UPDATE_CAREGIVERS, payload }) as const;
