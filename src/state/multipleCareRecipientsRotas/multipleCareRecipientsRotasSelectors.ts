import { traceSelector } from '@/services/tracing';
import type { RootState } from '../rootState';

export const getMultipleCareRecipientRotasValues = traceSelector(
  'getMultipleCareRecipientRotasValues',
  (state: RootState) => state.multipleCareRecipientsRotas,
);
