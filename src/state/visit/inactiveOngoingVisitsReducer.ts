/*
 * Keeps the started visits that the carer has put aside, keyed by visit id. Starting or resuming a
 * visit parks the one that was active, and completing a visit or taking back its check-in drops it
 * from here. Client lists and queued events are offered to every parked visit, and those that come
 * back as a new object are replaced.
 */
import { types as clients } from '../careRecipients/careRecipientsActions';
import { types as queue } from '../eventSender/eventSenderActions';
import { mappedReducer } from '../mappedReducer';
import { types } from './visitActions';
import { withClients, withEvent } from './visitRecords';
import { checkVisitHasStarted } from './visitSelectors';
import type { InactiveOngoingVisitsState, OngoingVisit } from './visitTypes';

export const initialState: InactiveOngoingVisitsState = {};

function without(state: InactiveOngoingVisitsState, visitId: string): InactiveOngoingVisitsState {
  // Handing back the same object for an unknown id tells selectors that nothing changed.
  if (!Object.hasOwn(state, visitId)) return state;
  const { [visitId]: _, ...others } = state;
  return others;
}

/** A visit that has not started holds nothing to go on with. */
const park = (state: InactiveOngoingVisitsState, visit?: OngoingVisit | null): InactiveOngoingVisitsState =>
  visit?.visitId && checkVisitHasStarted(visit)
    ? { ...state, [visit.visitId]: { ...visit, parkedAt: new Date().toISOString() } }
    : state;

/** A late answer may come once the carer is with the next client. */
function change(
  state: InactiveOngoingVisitsState,
  withRecords: (visit: OngoingVisit) => OngoingVisit,
): InactiveOngoingVisitsState {
  const changed = Object.entries(state).flatMap(([id, visit]) => {
    // The stored slice carries its format version along.
    const next = visit.visitId ? withRecords(visit) : visit;
    // Change is told by identity, so `withRecords` has to return the very same visit when an
    // action doesn't concern it; a fresh copy would count as a change each time.
    return next === visit ? [] : [[id, next]];
  });
  return changed.length ? { ...state, ...Object.fromEntries(changed) } : state;
}

export const inactiveOngoingVisitsReducer = mappedReducer(initialState, {
  [types.START_VISIT]: (state, { visitToMakeInactive }) => park(state, visitToMakeInactive),
  // The resumed visit is taken out before the other is parked, so the two can trade places in one
  // action. Parking stamps a new `parkedAt`, which puts a visit parked again at the end of the
  // order by parking time.
  [types.RESUME_VISIT]: (state, { visit, visitToMakeInactive }) =>
    park(without(state, visit.visitId), visitToMakeInactive),
  [types.VISIT_COMPLETED]: (state, { visitId }) => without(state, visitId),
  [types.CHECK_IN_TAKEN_BACK]: (state, { visitId }) => without(state, visitId),
  [clients.GET_RESIDENTS_LIST_SUCCESS]: (state, action) =>
    change(state, (visit) => withClients(visit, action)),
  [queue.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }) => change(state, (visit) => withEvent(visit, event)),
  [queue.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }) =>
    change(state, (visit) => events.reduce<OngoingVisit>(withEvent, visit)),
});
