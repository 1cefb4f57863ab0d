import { call, put, select } from 'typed-redux-saga';
import { eventsCollected } from './eventSenderActions';
import { getOwnRefusedEvents } from './eventSenderSelectors';
import { type Failure, isAboutTheEvents, sendEventBatchWithTimeout } from './sendEvents';

/** Sends what the service refused once more, each event by itself; `offered` holds the ids that had their turn. */
export function* offerRefusedEvents(offered: Set<string>) {
  for (const event of yield* select(getOwnRefusedEvents)) {
    if (offered.has(event.id)) continue;
    try {
      yield* call(sendEventBatchWithTimeout, [event]);
      yield* put(eventsCollected([event]));
    } catch (failure) {
      if (!isAboutTheEvents(failure as Failure)) return;
    }
    offered.add(event.id);
  }
}
