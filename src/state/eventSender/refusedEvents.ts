import { call, delay, put, select, takeEvery } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { NetworkStateValues } from '@/domain/networkState';
import { isRefusal } from '@/services/HttpError';
import { captureException } from '@/services/vendors/errorReporting';
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { types as appTypes } from '../app/appActions';
import { ActionTypes as networkTypes } from '../networkState/networkStateActions';
import { eventRefusedAgain, eventsCollected } from './eventSenderActions';
import { getOwnRefusedEvents } from './eventSenderSelectors';
import { collectEventsIfNetworkAvailable } from './eventSenderSteps';
import type { QueuedEvent } from './eventSenderTypes';
import { type Failure, isAboutTheEvents, sendEventBatchWithTimeout } from './sendEvents';

/** Events that can't wait for the next day, with their first pause. The pauses double, up to a day. */
const firstPausesInMs: Partial<Record<EventType, number>> = {
  [EventType.concern_raised]: msPerMinute,
  [EventType.sbard_concern_raised]: msPerMinute,
  [EventType.news2_score_recorded]: msPerMinute,
};

const pauseWithoutAnswer = 10 * msPerMinute;

interface Offer {
  at: number;
  pause: number;
  number: number;
}

/** When this run of the app has offered which refused event. What it doesn't know of is due: each start offers all. */
export class Offers {
  private readonly last = new Map<string, Offer>();
  private wasConnected = true;

  isDue = ({ id }: QueuedEvent) => {
    const { at, pause } = this.last.get(id) ?? { at: -Infinity, pause: 0 };
    const passed = Date.now() - at;
    // The clock may have been set back.
    return passed < 0 || passed >= pause;
  };

  made({ id, event_type }: QueuedEvent) {
    const number = (this.last.get(id)?.number ?? 0) + 1;
    const pause = Math.min(msPerDay, (firstPausesInMs[event_type] ?? msPerDay) * 2 ** (number - 1));
    this.last.set(id, { at: Date.now(), pause, number });
  }

  notAnswered({ id }: QueuedEvent) {
    const offer = this.last.get(id);
    if (offer) offer.pause = Math.min(offer.pause, pauseWithoutAnswer);
  }

  /** After a reconnection all are due. */
  connectionChanged(isConnected: boolean) {
    if (isConnected && !this.wasConnected) this.last.forEach((last) => (last.at = -Infinity));
    this.wasConnected = isConnected;
  }
}

/** Sends what the service refused once more, each event by itself. */
export function* offerRefusedEvents(offers: Offers) {
  for (const event of (yield* select(getOwnRefusedEvents)).filter(offers.isDue)) {
    offers.made(event);
    try {
      yield* call(sendEventBatchWithTimeout, [event]);
      yield* put(eventsCollected([event]));
    } catch (thrown) {
      const failure = thrown as Failure;
      if (failure.status === undefined || !isAboutTheEvents(failure)) {
        offers.notAnswered(event);
        // What was recorded since waits for this.
        return;
      }
      if (isRefusal(failure.status)) yield* call(countRefusal, event);
    }
  }
}

function* countRefusal({ id, event_type }: QueuedEvent) {
  yield* put(eventRefusedAgain(id));
  if ((yield* select(getOwnRefusedEvents)).some((event) => event.id === id)) return;
  captureException(new Error('The service refused an event for a week'), { id, event_type });
}

/** Begins a delivery when a refused event is due: after its pause, and after each reconnection. */
export function* offerInTime(offers: Offers) {
  yield* takeEvery(
    appTypes.CHANGE_CONNECTION_STATUS,
    ({ isConnected }: ActionOf<'CHANGE_CONNECTION_STATUS'>) => offers.connectionChanged(!!isConnected),
  );
  yield* takeEvery(networkTypes.UPDATE_NETWORK_STATE, ({ networkState }: ActionOf<'UPDATE_NETWORK_STATE'>) =>
    offers.connectionChanged(networkState === NetworkStateValues.Online),
  );
  for (;;) {
    yield* delay(msPerMinute);
    if ((yield* select(getOwnRefusedEvents)).some(offers.isDue)) yield* call(collectEventsIfNetworkAvailable);
  }
}
