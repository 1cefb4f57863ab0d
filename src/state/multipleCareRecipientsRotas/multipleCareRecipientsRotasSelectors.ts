/*
 * Gives views the slice that holds the joint rota of several clients.
 */
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const getMultipleCareRecipientRotasValues = traceSelector(
  'getMultipleCareRecipientRotasValues',
  (state: RootState) => state.multipleCareRecipientsRotas,
);
