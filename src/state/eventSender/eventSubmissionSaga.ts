import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, delay, fork, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { isMediaSrc, lacksSource } from '@/domain/media';
import { NetworkStateValues } from '@/domain/networkState';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { traceSaga } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { types as appTypes } from '../app/appActions';
import { reportError } from '../errorStore/errorStoreActions';
import { requestUploadOf } from '../mediaSender/mediaSenderActions';
import { ActionTypes as networkTypes } from '../networkState/networkStateActions';
import { pauseAfterFailures } from '../pauseAfterFailures';
import type { RootState } from '../rootState';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { runUntilLogout } from '../watchers';
import { BatchPlan } from './BatchPlan';
import {
  collectLegacyMedia,
  eventCollectionFailed,
  eventsCollected,
  eventValidationFailed,
  reformatLegacyMedia,
  startCollection,
  types,
} from './eventSenderActions';
import { getEventSenderBuffer, getFailedAttempts, getOwnRefusedEvents } from './eventSenderSelectors';
import { collectEventsIfNetworkAvailable, storeBeforeSending } from './eventSenderSteps';
import type { QueuedEvent } from './eventSenderTypes';
import { isOutcome, tellOfRefusedOutcomes } from './refusedOutcomes';
import { offerInTime, offerRefusedEvents, Offers } from './refusedEvents';
import { type Failure, isAboutTheEvents, sendEventBatchWithTimeout } from './sendEvents';

const idsOf = (events: readonly QueuedEvent[]) => events.map(({ id }) => id);

const track = (name: string, events: readonly QueuedEvent[], properties: Record<string, unknown>) =>
  void AnalyticsService.track(name, { ...properties, eventIds: idsOf(events) });

/** What one run of the app knows of the events that it sends. */
class Delivery {
  readonly plan = new BatchPlan();
  readonly offers = new Offers();
}

/** One request. What follows it is started by the action that it ends with. */
function* collectEventBatch({ plan, offers }: Delivery) {
  yield* call(offerRefusedEvents, offers);
  const batch = plan.next(yield* select(getEventSenderBuffer));
  if (!batch.length) return;
  track('STARTED_COLLECTION', batch, { bufferSize: batch.length });
  if (batch.some(({ media }) => media?.some(lacksSource))) {
    yield* put(collectLegacyMedia());
    return;
  }
  // Some may have been recorded while the batch before was on its way.
  yield* call(storeBeforeSending);
  try {
    yield* call(sendEventBatchWithTimeout, batch);
  } catch (thrown) {
    const { message, status } = thrown as Failure;
    track('EVENT_COLLECTION_FAILED', batch, { status, message });
    const isHopeless = isAboutTheEvents(thrown as Failure) && plan.failed(batch, status !== undefined);
    const [event] = batch;
    if (isHopeless || (status === 400 && batch.length === 1)) {
      offers.made(event!);
      yield* call(putRefusedEventAside, event!);
    } else if (status === 400) yield* put(startCollection());
    else yield* put(eventCollectionFailed(batch, message));
    return;
  }
  plan.succeeded(batch);
  yield* put(eventsCollected(batch));
}

function* putRefusedEventAside({ id, event_type }: QueuedEvent) {
  captureException(new Error('The service refused an event'), { id, event_type });
  yield* put(eventValidationFailed([id], yield* select(getCurrentUserAgencyId)));
}

function* eventBatchHasBeenCollected({ events }: ActionOf<'EVENTS_COLLECTED'>) {
  const startedAt = yield* select((state: RootState) => state.eventSender.startedSendingAt);
  track('FINISHED_COLLECTION', events, { bufferSize: events.length, startedAt });
  yield* put(startCollection());
}

function* notifyValidationErrorAndCollectNextBatch({ eventIds }: ActionOf<'EVENT_VALIDATION_FAILED'>) {
  const refused = (yield* select(getOwnRefusedEvents)).filter(({ id }) => eventIds.includes(id));
  // Of a dose or a task the carer is told which one it is.
  if (!refused.some(isOutcome)) {
    const error = new Error('An error happened during synchronisation. Our team has been made aware.');
    yield* put(reportError(error, { skipCapture: true }));
  }
  yield* put(startCollection());
}

function* scheduleRetryAfterFailure() {
  const { length } = yield* select(getFailedAttempts);
  yield* delay(pauseAfterFailures(length));
  yield* put(startCollection());
}

/** After a weak spell the next try comes soon: the signal may be gone again when its turn would have been. */
function* retryOnceReachable({ networkState }: ActionOf<'UPDATE_NETWORK_STATE'>) {
  const last = (yield* select(getFailedAttempts)).at(-1);
  if (!last || networkState !== NetworkStateValues.Online) return;
  yield* delay(Math.min(msPerMinute, Date.parse(last.timestamp) + msPerMinute - Date.now()));
  yield* call(collectEventsIfNetworkAvailable);
}

/** Events of older versions of the app carried their photos along: these go through the photo queue now. */
function* collectLegacyMediaEffect() {
  yield* put(reformatLegacyMedia());
  for (const event of yield* select(getEventSenderBuffer)) {
    if (event.event_type !== EventType.general_observation) continue;
    for (const photo of event.media ?? []) {
      if (!isMediaSrc(photo.src) || !photo.local_src) continue;
      yield* put(requestUploadOf(event, { ...photo, mime_type: 'unknown:legacy_media' }));
    }
  }
  yield* put(startCollection());
}

/** Delivers recorded facts, one request at a time. What belongs to a carer ends with their logout. */
export function* eventSubmissionSaga() {
  const collectIfAvailable = traceSaga('collectEventsIfNetworkAvailable', collectEventsIfNetworkAvailable);
  yield* takeLatest(types.QUEUE_EVENTS_FOR_COLLECTION, collectIfAvailable);
  yield* takeLatest(types.QUEUE_EVENT_FOR_COLLECTION, collectIfAvailable);
  // One try waits, not one for each failure: recording in a dead spot must not make them more and more.
  yield* takeLatest(
    types.EVENT_COLLECTION_FAILED,
    runUntilLogout,
    traceSaga('scheduleRetryAfterFailure', scheduleRetryAfterFailure),
  );
  yield* takeEvery(
    types.EVENT_VALIDATION_FAILED,
    traceSaga('notifyValidationErrorAndCollectNextBatch', notifyValidationErrorAndCollectNextBatch),
  );
  yield* takeLatest(
    [types.EVENT_VALIDATION_FAILED, types.START_COLLECTION],
    runUntilLogout,
    tellOfRefusedOutcomes,
  );
  yield* takeEvery(
    types.EVENTS_COLLECTED,
    traceSaga('eventBatchHasBeenCollected', eventBatchHasBeenCollected),
  );
  yield* takeLatest(appTypes.CHANGE_CONNECTION_STATUS, collectIfAvailable);
  yield* takeLatest(networkTypes.UPDATE_NETWORK_STATE, traceSaga('retryOnceReachable', retryOnceReachable));
  yield* takeEvery(
    types.COLLECT_LEGACY_MEDIA,
    traceSaga('collectLegacyMediaEffect', collectLegacyMediaEffect),
  );

  const delivery = new Delivery();
  yield* fork(offerInTime, delivery.offers);
  // However many requests arrive during a run, one run follows it.
  const requests = yield* actionChannel(types.START_COLLECTION, buffers.sliding<Action>(1));
  for (;;) {
    yield* take(requests);
    yield* call(runUntilLogout, collectEventBatch, delivery);
  }
}
