/*
 * Records and withdraws observations of a visit and tells the carer whether a raised concern has
 * been passed on. New observations go through createObservationEvents, which returns events only
 * if they belong to the active visit, and are then queued. Withdrawal is indirect:
 * clearObservations picks the records and issues one clearing action for each, and
 * clearObservation queues a rejection that names the record. For concerns, tellWhenAlertWaits
 * warns when no confirmation comes in time, while tellOfAlert reports the confirmation whenever it
 * comes.
 */
import { all, call, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { longestSilenceInMs } from '@/domain/concerns';
import { EventType } from '@/domain/eventTypes';
import { extractFileIdFromMediaSrc } from '@/domain/media';
import { i18n } from '@/i18n/i18n';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import {
  types as collection,
  queueEventForCollection,
  queueEventsForCollection,
} from '../eventSender/eventSenderActions';
import { removeMedia, requestUploadOf } from '../mediaSender/mediaSenderActions';
import { showGenericPopup } from '../popup/popupActions';
import { showSnackbar } from '../snackbar/snackbarActions';
import { runUntilLogout } from '../watchers';
import { getAllStartedOngoingVisits } from './startedVisitsSelectors';
import * as actions from './visitActions';
import { createVisitEvent } from './visitEvents';
import { getOngoingVisit, getOngoingVisitId } from './visitSelectors';
import { notRecorded } from './visitSteps';

/** What waits in the visit for its report: the visit itself takes nothing that was written in another. */
export function* tellWhenOfAnotherVisit({ type, visitId }: { type: string; visitId?: string }) {
  const active_visit_id = yield* select(getOngoingVisitId);
  // Without a visitId there is nothing to compare, and nothing is reported. With one, having no
  // active visit counts as a mismatch too.
  if (visitId && visitId !== active_visit_id)
    yield* put(notRecorded({ active_visit_id, visit_id: visitId, type }));
}

/** The observations as events of the active visit; nothing, and the carer is told, when they were written in another. */
function* createObservationEvents(observations: actions.Observation[], writtenIn?: string) {
  const visit = yield* select(getOngoingVisit);
  // An action that names no visit is taken to mean the active one.
  if (visit && (writtenIn ?? visit.visitId) === visit.visitId) {
    const events = observations.map((observation) => createVisitEvent(visit, observation));
    const isOfVisit = ({ visit_id, care_recipient_id }: (typeof events)[number]) =>
      visit_id === visit.visitId && care_recipient_id === visit.careRecipientId;
    // Observations can carry their own visit and client, which createVisitEvent lets win, so the
    // finished events are checked too. It is all or nothing: a single foreign one refuses the
    // whole batch, whereas an empty batch passes as an empty list.
    if (events.every(isOfVisit)) return events;
  }
  // Just the types go into the notice, not the recorded values.
  const event_types = observations.map(({ event_type }) => event_type);
  yield* put(notRecorded({ active_visit_id: visit?.visitId, visit_id: writtenIn, event_types }));
  return null;
}

function* hasArrived(eventId: string) {
  // Batches without this event are passed over. The loop has no end of its own for an event that
  // never arrives; the race in tellWhenAlertWaits cancels it when the delay wins.
  for (;;) {
    const { events } = yield* take<ActionOf<'EVENTS_COLLECTED'>>(collection.EVENTS_COLLECTED);
    if (events.some(({ id }) => id === eventId)) return true;
  }
}

/**
 * Whoever believes that the office knows of a fall doesn't call it. A signal alone says little: the services may be slow,
 * or refuse.
 */
function* tellWhenAlertWaits(eventId: string) {
  // Offline there is no point in waiting: isSent stays undefined and the warning shows at once.
  // Online it shows only if the delay beats the confirmation.
  const { isSent } = (yield* select(isNetworkAvailable))
    ? yield* race({ isSent: call(hasArrived, eventId), isLate: delay(longestSilenceInMs) })
    : {};
  const message = i18n.t('visit_saga.concern_raised.alert_waits');
  if (!isSent) yield* put(showSnackbar({ message, error: true }));
}

/** Also hours later, and after a restart: until then the carer was told that nobody knows. */
export function* tellOfAlert({ events }: ActionOf<'EVENTS_COLLECTED'>) {
  // Events that reject nothing add false to the set, which matches no id. A concern withdrawn in
  // the same batch is not announced, and several concerns share one message.
  const withdrawn = new Set(events.map((event) => 'rejected_event_id' in event && event.rejected_event_id));
  const isAlert = ({ id, event_type }: (typeof events)[number]) =>
    event_type === EventType.concern_raised && !withdrawn.has(id);
  const message = i18n.t('visit_saga.concern_raised.alert_raised');
  if (events.some(isAlert)) yield* put(showSnackbar({ message }));
}

export function* addObservation({ observation, visitId }: ActionOf<'ADD_OBSERVATION'>) {
  // A refused observation gives null, hence the empty list, and leaves event undefined. The carer
  // has been told by then.
  const [event] = (yield* call(createObservationEvents, [observation], visitId)) ?? [];
  if (!event) return;
  yield* put(queueEventForCollection(event));
  const media = 'media' in observation ? observation.media : undefined;
  yield* all((media ?? []).map((photo) => put(requestUploadOf(event, photo))));
  // Forked, because the wait can last as long as longestSilenceInMs and this saga should not be
  // held up by it.
  if (event.event_type === EventType.concern_raised)
    yield* fork(runUntilLogout, tellWhenAlertWaits, event.id);
}

export function* addObservations({ observations, visitId }: ActionOf<'ADD_OBSERVATIONS'>) {
  const events = yield* call(createObservationEvents, observations, visitId);
  if (events) yield* put(queueEventsForCollection(events));
}

export function* clearObservations(action: ActionOf<'CLEAR_OBSERVATIONS'>) {
  const { eventType, matcher = () => true, options } = action;
  const visit = yield* select(getOngoingVisit);
  if (!visit) return;
  const withdrawn = visit.observations.filter(
    (observation) => observation.event_type === eventType && matcher(observation),
  );
  // Each rejection carries the caregiver of the visit, as clearObservation may run later, when
  // another visit is active.
  const rejections = withdrawn.map(({ id }) => actions.clearObservation(id, visit.careGiverId));
  if (!options?.requireConfirmation) {
    yield* all(rejections.map((rejection) => put(rejection)));
    return;
  }
  // An edited record, which nobody is asked about, goes on with its photos. A deleted one takes them along.
  const photos = withdrawn.flatMap((observation) => ('media' in observation && observation.media) || []);
  const deletions = photos.map(({ src }) => removeMedia(extractFileIdFromMediaSrc(src)));
  yield* put(
    showGenericPopup({
      title: i18n.t('wellbeing_report.confirm_delete_popup.confirm_delete_observation'),
      confirmText: i18n.t('global.continue'),
      dismissText: i18n.t('global.cancel'),
      isHarmful: true,
      // The popup calls this outside the saga, so it works with dispatch instead of put. Both
      // lists were fixed when the popup opened: a record added since is not touched, and
      // dismissing it leaves everything in place.
      onConfirm: (dispatch) => [...rejections, ...deletions].forEach((action) => dispatch(action)),
    }),
  );
}

export function* clearObservation({ eventId, caregiverId }: ActionOf<'CLEAR_OBSERVATION'>) {
  // Searches all started visits, since the record may lie in one that was put aside. This has to
  // come before the put: once the rejection is queued, withEvent takes the record out of its visit
  // and it could no longer be found. If no visit holds it, the rejection goes out without
  // visit_of_withdrawn.
  const visits = yield* select(getAllStartedOngoingVisits);
  const visit = visits.find(({ observations }) => observations.some(({ id }) => id === eventId));
  yield* put(
    queueEventForCollection({
      id: uuid(),
      timestamp: new Date().toISOString(),
      caregiver_id: caregiverId,
      event_type: EventType.event_rejected,
      rejected_event_id: eventId,
      reason: 'Caregiver removed observation during visit',
      visit_of_withdrawn: visit?.visitId,
    }),
  );
}
