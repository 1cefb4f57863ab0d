import { traceSelector } from '@/services/tracing';
import type { RootState } from '../rootState';
import type { CareRecipientRota } from './careRecipientRotaTypes';

const noRota: CareRecipientRota = { visits: [], loading: false, error: false };

export const getCareRecipientRotaValues = traceSelector(
  'getCareRecipientRotaValues',
  (state: RootState, recipientId: string) => state.careRecipientRota[recipientId] ?? noRota,
);
