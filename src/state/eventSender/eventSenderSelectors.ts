import { createSelector } from 'reselect';
import { EventType } from '@/domain/eventTypes';
import { type News2ScoreEvent, wasHelpAskedFor } from '@/domain/news2';
import { traceSelector } from '@/services/vendors/tracing';
import { hasMediaToUpload } from '../mediaSender/mediaSenderSelectors';
import type { RootState } from '../rootState';
import { getCurrentUser, getCurrentUserAgencyId } from '../user/userSelectors';
import { authorOf } from './eventSenderTypes';

export const getEventSenderBuffer = traceSelector(
  'getEventSenderBuffer',
  (state: RootState) => state.eventSender.buffer,
);

export const getFailedAttempts = traceSelector(
  'getFailedAttempts',
  (state: RootState) => state.eventSender.failedAttempts,
);

export const hasVisitEventsInBuffer = traceSelector('hasVisitEventsInBuffer', (state: RootState) =>
  getEventSenderBuffer(state).some(({ visit_id }) => !!visit_id),
);

/** Whether facts or photos wait to be sent. */
export const hasEventsOrMediaInBuffer = traceSelector(
  'hasEventsOrMediaInBuffer',
  (state: RootState, isSwitching?: boolean) =>
    getEventSenderBuffer(state).length > 0 || hasMediaToUpload(state.mediaSender, isSwitching),
);

/** What the service refused of the signed-in carer, for the present agency. */
export const getOwnRefusedEvents = traceSelector(
  'getOwnRefusedEvents',
  createSelector(
    [
      (state: RootState) => state.eventSender.refused,
      (state: RootState) => getCurrentUser(state)?.id,
      getCurrentUserAgencyId,
    ],
    (refused, me, myAgency) =>
      refused
        .filter(({ event, agencyId = myAgency }) => !!me && authorOf(event) === me && agencyId === myAgency)
        .map(({ event }) => event),
  ),
);

/** What the carer did and the services don't know: a dose that they refused was given all the same. */
export const getEventsOnlyKnownHere = traceSelector(
  'getEventsOnlyKnownHere',
  createSelector([getOwnRefusedEvents, getEventSenderBuffer], (refused, buffer) =>
    refused.length ? [...refused, ...buffer] : buffer,
  ),
);

/** The oldest concern that the office doesn't know of. */
export const getUnsentConcern = traceSelector('getUnsentConcern', (state: RootState) =>
  getEventsOnlyKnownHere(state).find(({ event_type }) => event_type === EventType.concern_raised),
);

/** An SBARD, or a score that asks for help, which left its visit with the report but has not arrived. */
export const isEscalationUnsent = traceSelector('isEscalationUnsent', (state: RootState) =>
  getEventsOnlyKnownHere(state).some(
    (event) =>
      event.event_type === EventType.sbard_concern_raised ||
      (event.event_type === EventType.news2_score_recorded && wasHelpAskedFor(event as News2ScoreEvent)),
  ),
);

export const isEventTypeQueued = traceSelector('isEventTypeQueued', (state: RootState, type: string) =>
  getEventSenderBuffer(state).some(({ event_type }) => event_type === type),
);
