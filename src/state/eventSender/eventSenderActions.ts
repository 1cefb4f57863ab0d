import type { QueuedEvent } from './eventSenderTypes';

export const types = {
  QUEUE_EVENTS_FOR_COLLECTION: 'QUEUE_EVENTS_FOR_COLLECTION',
  QUEUE_EVENT_FOR_COLLECTION: 'QUEUE_EVENT_FOR_COLLECTION',
  START_COLLECTION: 'START_COLLECTION',
  EVENTS_COLLECTED: 'EVENTS_COLLECTED',
  EVENT_COLLECTION_FAILED: 'EVENT_COLLECTION_FAILED',
  EVENT_VALIDATION_FAILED: 'EVENT_VALIDATION_FAILED',
  EVENT_REFUSED_AGAIN: 'EVENT_REFUSED_AGAIN',
  REFUSALS_TOLD: 'REFUSALS_TOLD',
  REFORMAT_LEGACY_MEDIA: 'REFORMAT_LEGACY_MEDIA',
  COLLECT_LEGACY_MEDIA: 'COLLECT_LEGACY_MEDIA',
} as const;

/** Records facts: they are stored on the device and delivered as soon as the services can be reached. */
export const queueEventsForCollection = (events: readonly QueuedEvent[]) =>
  ({ type: types.QUEUE_EVENTS_FOR_COLLECTION, events }) as const;
export const queueEventForCollection = (event: QueuedEvent) =>
  ({ type: types.QUEUE_EVENT_FOR_COLLECTION, event }) as const;

/** Sends the next batch, after the one that is on its way. */
export const startCollection = () => ({ type: types.START_COLLECTION }) as const;
export const eventsCollected = (events: readonly QueuedEvent[]) =>
  ({ type: types.EVENTS_COLLECTED, events }) as const;
export const eventCollectionFailed = (events: readonly QueuedEvent[], reason: string) =>
  ({ type: types.EVENT_COLLECTION_FAILED, timestamp: new Date().toISOString(), events, reason }) as const;
/** The service refuses these events by themselves. They were recorded for the agency. */
export const eventValidationFailed = (eventIds: readonly string[], agencyId?: string) =>
  ({ type: types.EVENT_VALIDATION_FAILED, eventIds, agencyId }) as const;
/** The service refuses an event that was put aside before. */
export const eventRefusedAgain = (eventId: string) => ({ type: types.EVENT_REFUSED_AGAIN, eventId }) as const;

/** The carer has read that the office lacks these. */
export const refusalsTold = (eventIds: readonly string[]) =>
  ({ type: types.REFUSALS_TOLD, eventIds }) as const;

/** Photos of events that an older version of the app queued get their references. */
export const reformatLegacyMedia = () => ({ type: types.REFORMAT_LEGACY_MEDIA }) as const;
export const collectLegacyMedia = () => ({ type: types.COLLECT_LEGACY_MEDIA }) as const;
