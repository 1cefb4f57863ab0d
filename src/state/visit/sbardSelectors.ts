/*
 * Reads the SBARD records of the active visit and measures progress by the latest one alone.
 */
import type { Sbard } from '@/domain/sbard';
import { countSections } from '@/domain/sbard';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

/**
 * One shared array, so that a visit without records yields the same reference each time.
 */
const noSbards: Sbard[] = [];

/** All of the visit, the latest last. */
export const getSbards = traceSelector('getSbards', ({ visit }: RootState) => visit.sbard ?? noSbards);

/** Of the latest one. */
export const getSectionsCompletedCount = traceSelector('getSectionsCompletedCount', (state: RootState) => {
  // Undefined for an empty list, which then counts as 0 sections.
  const last = getSbards(state).at(-1);
  return last ? countSections(last) : 0;
});

export const isPartialOrCompleted = traceSelector(
  'isPartialOrCompleted',
  (state: RootState) => getSectionsCompletedCount(state) > 0,
);
