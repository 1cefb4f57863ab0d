import { call, delay, race } from 'typed-redux-saga';
import { apiClient } from '@/services/requests/apiClient';
import { NetworkRequestFailed, RequestTimedOut } from '@/services/requests/http';
import type { QueuedEvent } from './eventSenderTypes';

const timeLimitInSeconds = 60;

/** As it was recorded, without what only the phone needs to know. */
const asRecorded = ({ visit_of_withdrawn: _, medicine: __, ...event }: QueuedEvent) => event;

/** The request is not ended at the limit: what it may still deliver then comes twice, with the same ids. */
export function* sendEventBatchWithTimeout(batch: readonly QueuedEvent[], seconds = timeLimitInSeconds) {
  const { isLate } = yield* race({
    answer: call(() => apiClient.request('/collect', 'post', batch.map(asRecorded))),
    isLate: delay(seconds * 1000),
  });
  if (isLate) throw new Error(RequestTimedOut);
}

export type Failure = Error & { status?: number };

/** A missing connection, a sign-in that ran out and a service that asks for patience say nothing of the events. */
export const isAboutTheEvents = ({ message, status }: Failure) =>
  message !== NetworkRequestFailed && status !== 401 && status !== 429;
