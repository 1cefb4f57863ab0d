import { mappedReducer } from '../mappedReducer';
import { types as collection } from '../eventSender/eventSenderActions';
import { types } from './halfWrittenActions';
import type { HalfWrittenState } from './halfWrittenTypes';

const withoutRecorded = (state: HalfWrittenState): HalfWrittenState => (state.left?.isLost ? state : {});

export const halfWrittenReducer = mappedReducer<HalfWrittenState>(
  {},
  {
    [types.HALF_WRITTEN]: (_, { left }) => ({ left }),
    [types.NOTHING_HALF_WRITTEN]: () => ({}),
    // In the same write as the record: an app that ends now must not ask for it a second time.
    [collection.QUEUE_EVENT_FOR_COLLECTION]: withoutRecorded,
    [collection.QUEUE_EVENTS_FOR_COLLECTION]: withoutRecorded,
  },
);
