/*
 * Keeps the recorded events on their way to the service. New ones are sorted into the buffer; a
 * delivered batch moves its answers about tasks and visits to the accepted list, and a refused
 * event moves from the buffer to the refused list. Queueing and refusing both drop refused events
 * that a queued one replaces. A failed attempt leaves the buffer as it is and only adds to the
 * failures.
 */
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { createMediaSrc, lacksSource } from '@/domain/media';
import { changesTasks } from '@/domain/taskEvents';
import { endsVisit } from '@/domain/visitEvents';
import { msPerMinute } from '@/utils/timeUnits';
import { mappedReducer } from '../mappedReducer';
import { types as persistence } from '../persistence/persistenceActions';
import { isGivenUp, refusedAgain, refusedNow } from '../refusals';
import { types } from './eventSenderActions';
import { isReplacedBy } from './isReplacedBy';
import {
  type AcceptedEvent,
  type EventSenderState,
  type QueuedEvent,
  type RefusedEvent,
  visitOf,
} from './eventSenderTypes';

export const initialState: EventSenderState = { buffer: [], refused: [], accepted: [], failedAttempts: [] };

/** An unreadable time counts as the earliest, so that it orders like any other. */
const instantOf = ({ timestamp }: QueuedEvent) => Date.parse(timestamp) || -Infinity;

/** Whether an event of that instant belongs in front of one that is queued: never within a visit. */
const overtakes = (event: QueuedEvent, instant: number, queued: QueuedEvent) =>
  instantOf(queued) > instant && (!visitOf(event) || visitOf(event) !== visitOf(queued));

/** Puts events into a sorted queue. Most happened just now, so their places are looked for from the end. */
function inOrderOfTime(queue: QueuedEvent[], events: readonly QueuedEvent[]): QueuedEvent[] {
  // The copy leaves the old state untouched. A queue of 08:01 and 08:05 that gets 08:03 of another
  // visit shifts 08:05 one place back and stops at 08:01. The search also stops at the first event
  // of the same visit, whatever its time.
  const sorted = [...queue, ...events];
  for (let next = queue.length; next < sorted.length; next++) {
    const event = sorted[next]!;
    const instant = instantOf(event);
    let place = next;
    for (; place > 0 && overtakes(event, instant, sorted[place - 1]!); place--)
      sorted[place] = sorted[place - 1]!;
    sorted[place] = event;
  }
  return sorted;
}

/**
 * Answers the same array when nothing is gone, so that selectors memoized on it don't compute
 * anew.
 */
function withoutRefused(refused: RefusedEvent[], isGone: (event: QueuedEvent) => boolean) {
  const others = refused.filter(({ event }) => !isGone(event));
  return others.length < refused.length ? others : refused;
}

/** Offered after what has replaced it, a refused event would undo that. */
const replacedBy = (events: readonly QueuedEvent[]) => (event: QueuedEvent) =>
  events.some((later) => isReplacedBy(event, later));

const queued = (state: EventSenderState, events: readonly QueuedEvent[]): EventSenderState => ({
  ...state,
  buffer: inOrderOfTime(state.buffer, events),
  refused: withoutRefused(state.refused, replacedBy(events)),
});

/**
 * A delivered event may come from the queue or from the refused ones, so both are searched. The
 * failures end here because they count only since the last delivery or refusal.
 */
function without(state: EventSenderState, ids: readonly string[]): EventSenderState {
  const gone = new Set(ids);
  return {
    ...state,
    buffer: state.buffer.filter(({ id }) => !gone.has(id)),
    refused: withoutRefused(state.refused, ({ id }) => gone.has(id)),
    failedAttempts: [],
  };
}

function putAside(state: EventSenderState, ids: readonly string[], agencyId?: string): EventSenderState {
  // Read from the buffer before the ids are taken out of it; an id that is not queued adds
  // nothing.
  const news = state.buffer
    .filter(({ id }) => ids.includes(id))
    .map((event) => ({ event, agencyId, ...refusedNow() }));
  const others = without(state, ids);
  // Checked against what is still queued: if the replacement is already waiting there, the refused
  // event is dropped at once.
  return { ...others, refused: withoutRefused([...others.refused, ...news], replacedBy(others.buffer)) };
}

/** What the answers about tasks and visits tell of. */
const isAnswered = (event: QueuedEvent) =>
  changesTasks(event) || event.event_type === EventType.check_in || endsVisit(event);

/** Longer than any download runs. */
const msRemembered = 60 * msPerMinute;

/**
 * Entries of an hour or more are dropped only when another batch arrives, so older ones can remain
 * until then.
 */
function accepted(state: EventSenderState, events: readonly QueuedEvent[]): AcceptedEvent[] {
  const now = Date.now();
  const acceptedAt = new Date(now).toISOString();
  return [
    ...state.accepted.filter((earlier) => now - Date.parse(earlier.acceptedAt) < msRemembered),
    ...events.filter(isAnswered).map((event) => ({ id: event.id, acceptedAt, event })),
  ];
}

const withSources = (event: QueuedEvent): QueuedEvent =>
  event.media?.some(lacksSource)
    ? {
        ...event,
        media: event.media.map((item) =>
          lacksSource(item) ? { ...item, src: createMediaSrc(uuid()) } : item,
        ),
      }
    : event;

export const eventSenderReducer = mappedReducer(initialState, {
  // The queue, the accepted records and the failures go with the sign-in.
  LOGOUT: ({ refused }) => ({ ...initialState, refused }),
  [persistence.FORGET_DOWNLOADS]: (state) => ({ ...state, accepted: [] }),
  [types.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }) => queued(state, events),
  [types.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }) => queued(state, [event]),
  // A second start before the queue is empty keeps the first time.
  [types.START_COLLECTION]: (state) =>
    state.startedSendingAt ? state : { ...state, startedSendingAt: new Date().toISOString() },
  [types.EVENTS_COLLECTED]: (state, { events }) => {
    const ids = events.map(({ id }) => id);
    const next = { ...without(state, ids), accepted: accepted(state, events) };
    return next.buffer.length ? next : { ...next, startedSendingAt: undefined };
  },
  [types.EVENT_COLLECTION_FAILED]: (state, { timestamp, reason }) => ({
    ...state,
    failedAttempts: [...state.failedAttempts, { timestamp, reason }],
  }),
  [types.EVENT_VALIDATION_FAILED]: (state, { eventIds, agencyId }) => putAside(state, eventIds, agencyId),
  // The new refusal is counted first, so that the one which reaches the limit removes the event in
  // the same step.
  [types.EVENT_REFUSED_AGAIN]: (state, { eventId }) => ({
    ...state,
    refused: state.refused
      .map((refused) => (refused.event.id === eventId ? refusedAgain(refused) : refused))
      .filter((refused) => !isGivenUp(refused)),
  }),
  [types.REFUSALS_TOLD]: (state, { eventIds }) => ({
    ...state,
    refused: state.refused.map((refused) =>
      eventIds.includes(refused.event.id) ? { ...refused, isTold: true } : refused,
    ),
  }),
  [types.REFORMAT_LEGACY_MEDIA]: (state) => ({ ...state, buffer: state.buffer.map(withSources) }),
});
