import { createPermissionChecker } from '@/domain/permissionChecker';
import { RecipientPermissionTemplate } from '@/domain/permissions';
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

/** A plan goes with the right to read it. Rights that are missing, or that nobody can read, say nothing. */
function readablePlans(state: CarePlanState, permissions: unknown): CarePlanState {
  try {
    const rights = createPermissionChecker(permissions);
    const mayRead = (id: string) => rights.check(RecipientPermissionTemplate.CARE_PLAN_VIEW, id);
    return downloadsOfClients(
      state,
      Object.keys(state)
        .filter(mayRead)
        .map((id) => ({ id })),
    );
  } catch {
    return state;
  }
}

/** Every end of a download is a chance to let go of plans that nobody has looked at for long. */
export const carePlanReducer = mappedReducer(initialState, {
  GET_RESIDENTS_LIST_SUCCESS: (state, { payload }) => downloadsOfClients(state, payload),
  LOGIN_SUCCESS: (state, { user }) => readablePlans(state, user.identity.permissions),
  [types.GET_CARE_PLAN]: (state, { careRecipientId }) => changeEntry(state, careRecipientId, downloadStarted),
  [types.GET_CARE_PLAN_SUCCESS]: (state, { careRecipientId, carePlan }) =>
    changeEntry(getRecentlySyncedCarePlans(state), careRecipientId, { carePlan, ...downloadDone() }),
  [types.GET_CARE_PLAN_ERROR]: (state, { careRecipientId }) =>
    changeEntry(getRecentlySyncedCarePlans(state), careRecipientId, downloadFailed),
});
