import { createSelector } from 'reselect';
import { traceSelector } from '@/services/tracing';
import type { RootState } from '../rootState';
import type { SbardValues } from '@/domain/sbard';

const noValues: SbardValues = {};

export const getSbardValues = traceSelector(
  'getSbardValues',
  ({ visit }: RootState) => visit.sbard ?? noValues,
);

export const getSectionsCompletedCount = traceSelector(
  'getSectionsCompletedCount',
  createSelector([getSbardValues], (values) => Object.values(values).filter((text) => text?.trim()).length),
);

export const isPartialOrCompleted = traceSelector(
  'isPartialOrCompleted',
  (state: RootState) => getSectionsCompletedCount(state) > 0,
);
