import { createSelector } from 'reselect';
import type { SbardValues } from '@/domain/sbard';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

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
