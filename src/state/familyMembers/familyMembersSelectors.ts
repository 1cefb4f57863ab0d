import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

/** Nothing when they were never asked for. */
export const getRecipientFamilyMembers = traceSelector(
  'getRecipientFamilyMembers',
  (state: RootState, recipientId: string) => state.familyMembers[recipientId],
);
