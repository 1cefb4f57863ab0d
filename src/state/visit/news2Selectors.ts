import { createSelector } from 'reselect';
import {
  asksForHelp,
  calcCompletedObsCount,
  calcNews2Score,
  type News2Score,
  type News2Values,
  shouldShowNews2Score,
} from '@/domain/news2';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

const noScores: News2Score[] = [];
const noValues: News2Values = {};

/** All of the visit, the latest last. */
export const getNews2Scores = traceSelector(
  'getNews2Scores',
  ({ visit }: RootState) => visit.news2 ?? noScores,
);

/** Those of the latest score. */
export const getNews2Values = traceSelector(
  'getNews2Values',
  (state: RootState) => getNews2Scores(state).at(-1)?.values ?? noValues,
);

/** The total of what can be scored so far; nothing while that is nothing. */
export const getNews2Score = traceSelector(
  'getNews2Score',
  createSelector([getNews2Values], (values) => calcNews2Score(values)),
);

export const getCompletedObsCount = traceSelector(
  'getCompletedObsCount',
  createSelector([getNews2Values], (values) => calcCompletedObsCount(values)),
);

/** Whoever has come round was unconscious all the same. */
export const doesScoreAskForHelp = traceSelector(
  'doesScoreAskForHelp',
  createSelector([getNews2Scores], (scores) => scores.some(({ values }) => asksForHelp(values))),
);

export const isPartialOrCompleted = traceSelector(
  'isPartialOrCompleted',
  createSelector([getNews2Scores], (scores) => scores.some(({ values }) => shouldShowNews2Score(values))),
);
