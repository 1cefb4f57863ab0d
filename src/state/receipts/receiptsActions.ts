import type { Receipt } from '@/services/records/communications';

export const types = { MESSAGE_READ: 'MESSAGE_READ', RECEIPT_SENT: 'RECEIPT_SENT' } as const;

/** The carer sees a message of the office. */
export const messageRead = (receipt: Receipt) => ({ type: types.MESSAGE_READ, receipt }) as const;
/** The service has taken the receipt, or refused it. */
export const receiptSent = (receipt: Receipt) => ({ type: types.RECEIPT_SENT, receipt }) as const;
