import { downloadDone, downloadFailed, downloadsOfClients, downloadStarted } from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './carePlanActions';
import { getRecentlySyncedCarePlans, noCarePlan } from './carePlanSelectors';
import type { CarePlanEntry, CarePlanState } from './carePlanTypes';

export const initialState: CarePlanState = {};

const changeEntry = (state: CarePlanState, id: string, change: Partial<CarePlanEntry>): CarePlanState => ({
  ...state,
  [id]: { ...noCarePlan, ...state[id], ...change },
});

/** Every end of a download is a chance to let go of plans that nobody has looked at for long. */
export const carePlanReducer = mappedReducer(initialState, {
  GET_RESIDENTS_LIST_SUCCESS: (state, { payload }) => downloadsOfClients(state, payload),
  [types.GET_CARE_PLAN]: (state, { careRecipientId }) => changeEntry(state, careRecipientId, downloadStarted),
  [types.GET_CARE_PLAN_SUCCESS]: (state, { careRecipientId, carePlan }) =>
    changeEntry(getRecentlySyncedCarePlans(state), careRecipientId, { carePlan, ...downloadDone() }),
  [types.GET_CARE_PLAN_ERROR]: (state, { careRecipientId }) =>
    changeEntry(getRecentlySyncedCarePlans(state), careRecipientId, downloadFailed),
});
