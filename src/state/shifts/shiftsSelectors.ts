import { traceSelector } from '@/services/tracing';
import { placeholder } from '@/utils/placeholder';
import type { RootState } from '../rootState';
import type { ShiftInProgress } from './shiftsTypes';

placeholder('Shifts', 'the shift in progress');

export const getInProgressShift = traceSelector(
  'getInProgressShift',
  (_state: RootState): ShiftInProgress | undefined => undefined,
);
