import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import { nothingYet } from './medicationTaskHistoryReducer';

export const getMedicationTaskHistory = traceSelector(
  'getMedicationTaskHistory',
  ({ medicationTaskHistory }: RootState, { recipientId }: { recipientId: string }) =>
    medicationTaskHistory[recipientId] ?? nothingYet,
);
