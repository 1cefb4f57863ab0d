/*
 * Keeps the visit that is active on the phone and decides per action whether it may change.
 * START_VISIT and RESUME_VISIT replace the state as a whole, attempts and records add to it, and
 * completing, cancelling or clearing puts the initial state back. Handlers that change a running
 * visit by its visitId check that id first, directly or through isTooLate and isOfAnotherVisit,
 * and hand back the same state object when they refuse. That keeps a late action for one visit out
 * of another that has since become active.
 */
import { withNews2HandedIn, withNews2Readings } from '@/domain/news2';
import { withSbardSections } from '@/domain/sbard';
import type { ActionOf } from '../actionOf';
import { types as clients } from '../careRecipients/careRecipientsActions';
import { types as queue } from '../eventSender/eventSenderActions';
import { mappedReducer } from '../mappedReducer';
import { types as visits } from '../visits/visitsActions';
import { checkInOfOtherPhone, nextCheckIn, nextCheckOut } from './attemptRecords';
import * as actions from './visitActions';
import { isOfAnotherVisit, isTooLate, withClients, withEvent, withRecord } from './visitRecords';
import type { OngoingVisit, VisitState } from './visitTypes';

const { types } = actions;

export const initialState: VisitState = {
  visitId: null,
  careRecipientId: '',
  careGiverId: '',
  observations: [],
  displayRequiredCheckInPopup: false,
  hasDisplayedMedicationWarning: false,
  visitPlanId: null,
};

function requireVisit(state: VisitState, message: string): OngoingVisit {
  if (!state.visitId) throw new Error(message);
  return state as OngoingVisit;
}

const withRequiredCheckInPopup = (displayRequiredCheckInPopup: boolean) => (state: VisitState) => ({
  ...requireVisit(state, 'A Visit must be started before performing this action'),
  displayRequiredCheckInPopup,
});

function attemptCheckIn(state: VisitState, { options, visitId }: ActionOf<'ATTEMPT_CHECK_IN'>): VisitState {
  // Asked before requireVisit, so that an attempt found too late is dropped without an error even
  // when no visit is active any more.
  if (isTooLate(state, state.checkIn, visitId)) return state;
  const visit = requireVisit(state, 'A visitId is required to check in');
  return { ...visit, checkIn: nextCheckIn(visit, options) };
}

function attemptCheckOut(state: VisitState, { options, visitId }: ActionOf<'ATTEMPT_CHECK_OUT'>): VisitState {
  if (isTooLate(state, state.checkOut, visitId)) return state;
  const visit = requireVisit(state, 'A Visit must be started before checking out');
  // An attempt that leaves skip_visit_task_validation out keeps the flag as it was: after one
  // attempt with true and a second without options it is still true, while an explicit false sets
  // it back.
  return {
    ...visit,
    hasDisplayedMedicationWarning: options?.skip_visit_task_validation ?? visit.hasDisplayedMedicationWarning,
    checkOut: nextCheckOut(visit, options),
  };
}

const clear = (): VisitState => ({ ...initialState });

function recordNews2(state: VisitState, action: ActionOf<'RECORD_NEWS2_VITAL_SIGNS'>): VisitState {
  const { form, visitId, timestamp } = action;
  const { news2 = [] } = state;
  const recorded = withNews2Readings(news2, form, timestamp);
  // Compares by identity: withNews2Readings has to return the very array it was given when there
  // is nothing to add, or such a form would count as a record. The default works too, as both
  // sides are then the same new array.
  return isOfAnotherVisit(state, visitId) || recorded === news2
    ? state
    : { ...withRecord(state), news2: recorded };
}

const handInNews2 = (state: VisitState, { visitId }: ActionOf<'HAND_IN_NEWS2'>): VisitState =>
  isOfAnotherVisit(state, visitId) || !state.news2
    ? state
    : { ...state, news2: withNews2HandedIn(state.news2) };

function recordSbard(state: VisitState, action: ActionOf<'RECORD_SBARD_CONCERN'>): VisitState {
  const { form, visitId, timestamp } = action;
  const { sbard = [] } = state;
  const recorded = withSbardSections(sbard, form, timestamp);
  return isOfAnotherVisit(state, visitId) || recorded === sbard
    ? state
    : { ...withRecord(state), sbard: recorded };
}

/** On another phone the carer may have come to the client already. */
function start(_: VisitState, action: ActionOf<'START_VISIT'>): VisitState {
  const { careRecipientId, careGiverId, visitId, visitPlanId, known } = action;
  const { planned, arrivedAt } = known;
  const visit = { ...initialState, careRecipientId, careGiverId, visitId, visitPlanId, planned };
  // With an arrival known already the visit begins checked in and counts as having queued events;
  // otherwise recordedAt starts as null. The check-in is built from the new visit, not from the
  // state before it.
  return arrivedAt
    ? { ...visit, checkIn: checkInOfOtherPhone(visit, arrivedAt), hasAlreadyQueuedEvents: true }
    : { ...visit, recordedAt: null };
}

export const visitReducer = mappedReducer(initialState, {
  [types.START_VISIT]: start,
  [types.RESUME_VISIT]: (_, { visit }) => ({ ...visit }),
  [types.CLEAR_VISIT]: (state, { visitId }) => (isOfAnotherVisit(state, visitId) ? state : clear()),
  [types.CANCEL_VISIT]: clear,
  // Takes an exact match, so the end of a visit that isn't the active one leaves the active one
  // open.
  [types.VISIT_COMPLETED]: (state, { visitId }) => (state.visitId === visitId ? clear() : state),
  [types.CHECK_IN_TAKEN_BACK]: (state, { visitId }) => (state.visitId === visitId ? clear() : state),
  [types.ATTEMPT_CHECK_IN]: attemptCheckIn,
  [types.ATTEMPT_CHECK_OUT]: attemptCheckOut,
  [types.CHECK_OUT_PROVED]: (state, { visitId }) =>
    !state.checkOut || isTooLate(state, state.checkOut, visitId)
      ? state
      : { ...state, checkOut: { ...state.checkOut, is_proved: true } },
  [types.CHECK_OUT_TAKEN_BACK]: (state, { visitId }) =>
    isTooLate(state, state.checkOut, visitId) ? state : { ...state, checkOut: undefined },
  [types.DISPLAY_REQUIRED_CHECK_IN_POPUP]: withRequiredCheckInPopup(true),
  [types.HIDE_REQUIRED_CHECK_IN_POPUP]: withRequiredCheckInPopup(false),
  [types.RECORD_NEWS2_VITAL_SIGNS]: recordNews2,
  [types.HAND_IN_NEWS2]: handInNews2,
  [types.RECORD_SBARD_CONCERN]: recordSbard,
  [clients.GET_RESIDENTS_LIST_SUCCESS]: withClients,
  [queue.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }) => withEvent(state, event),
  // Folds the events in their order, each onto the state that the one before it left; an empty
  // list returns the state itself.
  [queue.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }) => events.reduce(withEvent, state),
  [visits.UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT]: (state, { partnerVisitId, orvaneVisitId }) =>
    state.visitId === partnerVisitId && state.visitPlanId === orvaneVisitId
      ? { ...state, visitPlanId: null }
      : state,
});
