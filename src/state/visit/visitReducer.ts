import { EventType } from '@/domain/eventTypes';
import type { News2FormKeys } from '@/domain/news2';
import type { ActionOf } from '../actionOf';
import { types as queue } from '../eventSender/eventSenderActions';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { mappedReducer } from '../mappedReducer';
import { types as visits } from '../visits/visitsActions';
import * as actions from './visitActions';
import {
  createCheckinEvent,
  createCheckoutEvent,
  isVisitObservation,
  mergeCheckInOrOutEventOptions,
} from './visitEvents';
import type { AttemptRecord, CheckInOrOutEvent, OngoingVisit, VisitState } from './visitTypes';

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

/** What an attempt leaves in the visit. It is complete only when its event has been queued. */
const attempted = (event: CheckInOrOutEvent) => ({
  event,
  is_complete: false,
  completed_verification_steps: event.presence_verification_method ?? [],
});

const isOfAnotherVisit = ({ visitId }: VisitState, writtenIn?: string) =>
  !!writtenIn && writtenIn !== visitId;

/** A late answer: to a question of another visit, or once the event has been queued. */
const isTooLate = (state: VisitState, attempt?: AttemptRecord, writtenIn?: string) =>
  !!attempt?.is_complete || isOfAnotherVisit(state, writtenIn);

function attemptCheckIn(state: VisitState, { options, visitId }: ActionOf<'ATTEMPT_CHECK_IN'>): VisitState {
  if (isTooLate(state, state.checkIn, visitId)) return state;
  const visit = requireVisit(state, 'A visitId is required to check in');
  const { checkIn } = visit;
  return {
    ...visit,
    checkIn: {
      ...attempted(
        checkIn
          ? mergeCheckInOrOutEventOptions(checkIn.event, options)
          : createCheckinEvent(visit, visit.visitId, options),
      ),
      skip_scheduled_same_day_warning:
        options?.skip_scheduled_same_day_warning ?? checkIn?.skip_scheduled_same_day_warning ?? false,
    },
  };
}

function attemptCheckOut(state: VisitState, { options, visitId }: ActionOf<'ATTEMPT_CHECK_OUT'>): VisitState {
  if (isTooLate(state, state.checkOut, visitId)) return state;
  const visit = requireVisit(state, 'A Visit must be started before checking out');
  const { checkOut } = visit;
  return {
    ...visit,
    hasDisplayedMedicationWarning: options?.skip_visit_task_validation ?? visit.hasDisplayedMedicationWarning,
    checkOut: {
      ...attempted(
        checkOut
          ? mergeCheckInOrOutEventOptions(checkOut.event, options)
          : createCheckoutEvent(visit, visit.visitId, options),
      ),
      automatic_visit_submission:
        options?.automatic_visit_submission ?? checkOut?.automatic_visit_submission ?? false,
    },
  };
}

const discardCheckOut = (state: VisitState, { visitId }: ActionOf<'DISCARD_CHECK_OUT'>): VisitState =>
  isTooLate(state, state.checkOut, visitId) ? state : { ...state, checkOut: undefined };

const endingTypes: string[] = [EventType.visit_cancelled, EventType.visit_completed];

/** Takes over what was recorded in this visit. What was recorded in any other leaves it alone. */
function handleQueuedEvent(state: VisitState, event: QueuedEvent): VisitState {
  if (event.event_type === EventType.event_rejected) {
    const { rejected_event_id } = event;
    const observations = state.observations.filter(({ id }) => id !== rejected_event_id);
    return observations.length === state.observations.length ? state : { ...state, observations };
  }
  if (!state.visitId || event.visit_id !== state.visitId || endingTypes.includes(event.event_type))
    return state;

  const visit = { ...state, hasAlreadyQueuedEvents: true };
  if (isVisitObservation(event)) return { ...visit, observations: [...visit.observations, event] };
  if (event.event_type === EventType.check_in)
    return { ...visit, checkIn: { ...(visit.checkIn ?? attempted(event)), is_complete: true } };
  if (event.event_type === EventType.check_out)
    return { ...visit, checkOut: { ...(visit.checkOut ?? attempted(event)), is_complete: true } };
  return visit;
}

const clear = (): VisitState => ({ ...initialState });

/** A reading that is only looked at again was not taken again. */
function recordNews2(state: VisitState, action: ActionOf<'RECORD_NEWS2_VITAL_SIGNS'>): VisitState {
  const { form, visitId, timestamp } = action;
  if (isOfAnotherVisit(state, visitId)) return state;
  const changed = (Object.keys(form) as News2FormKeys[]).filter((key) => form[key] !== state.news2?.[key]);
  const times = Object.fromEntries(changed.map((key) => [key, timestamp]));
  return { ...state, news2: { ...state.news2, ...form }, news2Times: { ...state.news2Times, ...times } };
}

export const visitReducer = mappedReducer(initialState, {
  [types.START_VISIT]: (_, { careRecipientId, careGiverId, visitId, visitPlanId }) => ({
    ...initialState,
    careRecipientId,
    careGiverId,
    visitId,
    visitPlanId,
  }),
  [types.RESUME_VISIT]: (_, { visit }) => ({ ...visit }),
  [types.CLEAR_VISIT]: clear,
  [types.CANCEL_VISIT]: clear,
  [types.VISIT_COMPLETED]: (state, { visitId }) => (state.visitId === visitId ? clear() : state),
  [types.ATTEMPT_CHECK_IN]: attemptCheckIn,
  [types.ATTEMPT_CHECK_OUT]: attemptCheckOut,
  [types.DISCARD_CHECK_OUT]: discardCheckOut,
  [types.DISPLAY_REQUIRED_CHECK_IN_POPUP]: withRequiredCheckInPopup(true),
  [types.HIDE_REQUIRED_CHECK_IN_POPUP]: withRequiredCheckInPopup(false),
  [types.RECORD_NEWS2_VITAL_SIGNS]: recordNews2,
  [types.RECORD_SBARD_CONCERN]: (state, { form, visitId }) =>
    isOfAnotherVisit(state, visitId) ? state : { ...state, sbard: { ...state.sbard, ...form } },
  [queue.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }) => handleQueuedEvent(state, event),
  [queue.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }) => events.reduce(handleQueuedEvent, state),
  [visits.UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT]: (state, { partnerVisitId, orvaneVisitId }) =>
    state.visitId === partnerVisitId && state.visitPlanId === orvaneVisitId
      ? { ...state, visitPlanId: null }
      : state,
});
