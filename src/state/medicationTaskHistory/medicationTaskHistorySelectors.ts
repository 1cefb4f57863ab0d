import { weakMapMemoize } from 'reselect';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import { getDosesAsRecorded } from '../tasks/tasksSelectors';
import { nothingYet } from './medicationTaskHistoryReducer';
import type { HistoryDay } from './medicationTaskHistoryTypes';

export const getMedicationTaskHistory = traceSelector(
  'getMedicationTaskHistory',
  ({ medicationTaskHistory }: RootState, { recipientId }: { recipientId: string }) =>
    medicationTaskHistory[recipientId] ?? nothingYet,
);

const dosesOf = weakMapMemoize((days: readonly HistoryDay[]) => days.flatMap(({ item }) => item));

/** All doses of the days that were looked up, with what the services don't tell of yet. */
export const getDosesOfHistory = (state: RootState, recipientId: string) =>
  getDosesAsRecorded(state, dosesOf(getMedicationTaskHistory(state, { recipientId }).items));
