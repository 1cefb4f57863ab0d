/*
 * Keeps the started visits that another visit has displaced, by visit id, and lets each go once it
 * is resumed or completed or its check-in is taken back. `park` adds and `without` removes; both
 * return the same state object when there is nothing to change.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from '../visit/visitActions';
import { checkVisitHasStarted } from '../visit/visitSelectors';
import type { OngoingVisit } from '../visit/visitTypes';
import type { InactiveOngoingVisitsState } from './inactiveOngoingVisitsTypes';

export const initialState: InactiveOngoingVisitsState = {};

function without(state: InactiveOngoingVisitsState, visitId: string): InactiveOngoingVisitsState {
  if (!Object.hasOwn(state, visitId)) return state;
  const { [visitId]: _, ...others } = state;
  return others;
}

/** A visit that has not started holds nothing to go on with. */
const park = (state: InactiveOngoingVisitsState, visit?: OngoingVisit | null): InactiveOngoingVisitsState =>
  visit?.visitId && checkVisitHasStarted(visit)
    ? { ...state, [visit.visitId]: { ...visit, parkedAt: new Date().toISOString() } }
    : state;

export const inactiveOngoingVisitsReducer = mappedReducer(initialState, {
  [types.START_VISIT]: (state, { visitToMakeInactive }) => park(state, visitToMakeInactive),
  // The resumed visit goes out before the displaced one comes in: changing from A to a parked B
  // turns { B } into { A }.
  [types.RESUME_VISIT]: (state, { visit, visitToMakeInactive }) =>
    park(without(state, visit.visitId), visitToMakeInactive),
  [types.VISIT_COMPLETED]: (state, { visitId }) => without(state, visitId),
  [types.CHECK_IN_TAKEN_BACK]: (state, { visitId }) => without(state, visitId),
});
