/*
 * Keeps the receipts that wait to be sent, at most one for each message and carer.
 */
import type { Receipt } from '@/services/records/communications';
import { mappedReducer } from '../mappedReducer';
import { types } from './receiptsActions';
import type { ReceiptsState } from './receiptsTypes';

const initialState: ReceiptsState = { waiting: [] };

/**
 * `readAt` is left out, so a later reading counts as the same one and the earlier time stays.
 */
export const isSameReading = (one: Receipt, other: Receipt) =>
  one.communication_id === other.communication_id && one.me === other.me;

export const receiptsReducer = mappedReducer(initialState, {
  LOGOUT: (state) => state,
  [types.MESSAGE_READ]: (state, { receipt }) =>
    state.waiting.some((other) => isSameReading(other, receipt))
      ? state
      : { waiting: [...state.waiting, receipt] },
  [types.RECEIPT_SENT]: (state, { receipt }) => ({
    waiting: state.waiting.filter((other) => !isSameReading(other, receipt)),
  }),
});
