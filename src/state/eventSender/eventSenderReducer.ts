import { v4 as uuid } from 'uuid';
import { createMediaSrc, lacksSource } from '@/domain/media';
import { mappedReducer } from '../mappedReducer';
import {
  types,
  type eventCollectionFailed,
  type eventsCollected,
  type eventValidationFailed,
  type queueEventForCollection,
  type queueEventsForCollection,
} from './eventSenderActions';
import type { EventSenderState, QueuedEvent } from './eventSenderTypes';

export const initialState: EventSenderState = { buffer: [], failedAttempts: [] };

/** An unreadable time counts as the earliest, so that it orders like any other. */
const instantOf = ({ timestamp }: QueuedEvent) => Date.parse(timestamp) || -Infinity;

/** Puts events into a sorted queue. Most happened just now, so their places are looked for from the end. */
function inOrderOfTime(queue: QueuedEvent[], events: readonly QueuedEvent[]): QueuedEvent[] {
  const sorted = [...queue, ...events];
  for (let next = queue.length; next < sorted.length; next++) {
    const event = sorted[next]!;
    const instant = instantOf(event);
    let place = next;
    for (; place > 0 && instantOf(sorted[place - 1]!) > instant; place--) sorted[place] = sorted[place - 1]!;
    sorted[place] = event;
  }
  return sorted;
}

const queued = (state: EventSenderState, events: readonly QueuedEvent[]) => ({
  ...state,
  buffer: inOrderOfTime(state.buffer, events),
});

function without(state: EventSenderState, ids: readonly string[]): EventSenderState {
  const gone = new Set(ids);
  return { ...state, buffer: state.buffer.filter(({ id }) => !gone.has(id)), failedAttempts: [] };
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
  [types.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }: ReturnType<typeof queueEventsForCollection>) =>
    queued(state, events),
  [types.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }: ReturnType<typeof queueEventForCollection>) =>
    queued(state, [event]),
  [types.START_COLLECTION]: (state) =>
    state.startedSendingAt ? state : { ...state, startedSendingAt: new Date().toISOString() },
  [types.EVENTS_COLLECTED]: (state, { events }: ReturnType<typeof eventsCollected>) => {
    const next = without(
      state,
      events.map(({ id }) => id),
    );
    return next.buffer.length ? next : { ...next, startedSendingAt: undefined };
  },
  [types.EVENT_COLLECTION_FAILED]: (
    state,
    { timestamp, reason }: ReturnType<typeof eventCollectionFailed>,
  ) => ({ ...state, failedAttempts: [...state.failedAttempts, { timestamp, reason }] }),
  [types.EVENT_VALIDATION_FAILED]: (state, { eventIds }: ReturnType<typeof eventValidationFailed>) =>
    without(state, eventIds),
  [types.REFORMAT_LEGACY_MEDIA]: (state) => ({ ...state, buffer: state.buffer.map(withSources) }),
});
