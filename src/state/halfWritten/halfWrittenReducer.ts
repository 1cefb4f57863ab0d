import { mappedReducer } from '../mappedReducer';
import { types } from './halfWrittenActions';
import type { HalfWrittenState } from './halfWrittenTypes';

export const halfWrittenReducer = mappedReducer<HalfWrittenState>(
  {},
  {
    [types.LEFT_HALF_WRITTEN]: (_, { left }) => ({ left }),
    [types.BACK_TO_FORMS]: () => ({}),
  },
);
