import { createSelector } from 'reselect';
import {
  calcCompletedObsCount,
  calcNews2Score,
  mapStateToEvents,
  type News2Values,
  shouldShowNews2Score,
  totalBackgroundColourFromEvent,
} from '@/domain/news2';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

const noValues: News2Values = {};

export const getNews2Values = traceSelector(
  'getNews2Values',
  ({ visit }: RootState) => visit.news2 ?? noValues,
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

export const isPartialOrCompleted = traceSelector(
  'isPartialOrCompleted',
  createSelector([getNews2Values], (values) => shouldShowNews2Score(values)),
);

export const getTotalScoreBackgroundColor = traceSelector(
  'getTotalScoreBackgroundColor',
  createSelector([getNews2Values], (values) =>
    totalBackgroundColourFromEvent(
      mapStateToEvents(values, '', '', '').find((event) => event.event_type === 'news2_score_recorded'),
    ),
  ),
);
