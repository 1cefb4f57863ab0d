import type { CareRecipientRota } from '../careRecipientRota/careRecipientRotaTypes';

/** One rota for several clients together. */
export type MultipleCareRecipientsRotasState = CareRecipientRota;
