import isEqual from 'fast-deep-equal';
import { normaliseVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { VisitStatus } from '@/domain/visits';
import { beginsOn } from '@/i18n/times/beginsOn';
import type { ActionOf } from '../actionOf';
import { downloadDone, downloadFailed, downloadStarted, notDownloaded } from '../download';
import { types as queue } from '../eventSender/eventSenderActions';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { mappedReducer } from '../mappedReducer';
import { tellsTime, withRecordedTimes } from './recordedTimes';
import * as actions from './visitsActions';
import type { DayOfVisits, VisitsState } from './visitsTypes';
import { dateOf, isReadable } from './visitTimes';

const { types } = actions;

export const initialState: VisitsState = { visitsPerDay: {} };

const changeDay = (state: VisitsState, date: string, change: Partial<DayOfVisits>): VisitsState => ({
  ...state,
  visitsPerDay: {
    ...state.visitsPerDay,
    [date]: { visits: [], ...notDownloaded, ...state.visitsPerDay[date], ...change },
  },
});

/** Applies a change to the visits of every day; days and visits that it leaves alone stay the same objects. */
function changeVisits(state: VisitsState, change: (visit: ScheduledVisit) => ScheduledVisit | undefined) {
  let isChanged = false;
  const days = Object.entries(state.visitsPerDay).map(([date, day]): [string, DayOfVisits] => {
    const visits = day.visits.map(change);
    if (visits.every((visit, index) => visit === day.visits[index])) return [date, day];
    isChanged = true;
    return [date, { ...day, visits: visits.filter((visit) => !!visit) }];
  });
  return isChanged ? { ...state, visitsPerDay: Object.fromEntries(days) } : state;
}

/**
 * The answer for a day says everything about the visits that begin on it: what it doesn't list is no longer planned. Of
 * those that run on from the day before, that day's own answer tells.
 */
function storeDay(state: VisitsState, action: ActionOf<'GET_VISITS_SUCCESS'>): VisitsState {
  const { currentAgencyVisits, otherAgenciesVisits, date, visitsInProgress } = action;
  const visits = [...currentAgencyVisits, ...otherAgenciesVisits].map(normaliseVisit);
  const listed = new Map(visits.map((visit) => [visit.id, visit]));
  const inProgress = new Set(visitsInProgress);
  const beginsThen = beginsOn(date);

  const others = changeVisits(state, (visit) => {
    const fresh = listed.get(visit.id);
    if (fresh || (isReadable(visit) && !beginsThen(visit))) return fresh ?? visit;
    return inProgress.has(visit.id) ? { ...visit, status: VisitStatus.DELETED } : undefined;
  });
  const kept = others.visitsPerDay[dateOf(date)]?.visits.filter(
    ({ id }) => inProgress.has(id) && !listed.has(id),
  );
  return changeDay(others, dateOf(date), {
    visits: [...visits, ...(kept ?? [])],
    ...downloadDone(new Date().toISOString()),
  });
}

/** What the services have accepted is no longer in the queue: from now on the stored visits tell of it. */
function acceptTimes(state: VisitsState, { events }: { events: readonly QueuedEvent[] }): VisitsState {
  const times = events.filter(tellsTime);
  return times.length ? changeVisits(state, (visit) => withRecordedTimes(visit, times)) : state;
}

/** The own visit takes the times and the carers of the one that stands for it. */
function link(state: VisitsState, action: ActionOf<'LINK_PARTNER_VISIT_TO_ORVANE_VISIT'>): VisitsState {
  const { partnerVisitId, orvaneVisitId, startAt, endAt, caregivers, caregiverIds } = action;
  return changeVisits(state, (visit) => {
    if (visit.id === partnerVisitId) return { ...visit, linked_orvane_visit_id: orvaneVisitId };
    if (visit.id !== orvaneVisitId) return visit;
    return { ...visit, start_at: startAt, end_at: endAt, caregivers, caregiver_ids: caregiverIds };
  });
}

function removeVisits(state: VisitsState, { visitIds }: ActionOf<'UNPERSIST_VISITS'>): VisitsState {
  const removed = new Set(visitIds);
  const next = changeVisits(state, (visit) => (removed.has(visit.id) ? undefined : visit));
  if (next === state) return state;
  // A day that was empty before stays: it says that there are no visits.
  const days = Object.entries(next.visitsPerDay).filter(
    ([date, { visits }]) => visits.length || !state.visitsPerDay[date]?.visits.length,
  );
  return { ...next, visitsPerDay: Object.fromEntries(days) };
}

export const visitsReducer = mappedReducer(initialState, {
  [types.GET_VISITS]: (state, { payload }) => changeDay(state, dateOf(payload.date), downloadStarted),
  [types.GET_VISITS_SUCCESS]: storeDay,
  [types.GET_VISITS_FAILURE]: (state, { date }) => changeDay(state, dateOf(date), downloadFailed),
  [types.REFRESH_VISIT_SUCCESS]: (state, { payload }) => {
    const fresh = normaliseVisit(payload);
    return changeVisits(state, (visit) => (visit.id === fresh.id ? fresh : visit));
  },
  // The list chooses its day and week at each opening, mostly the same ones: nothing is to be drawn anew for that.
  [types.SELECT_DATE]: (state, { date }) =>
    state.selectedDate === dateOf(date) ? state : { ...state, selectedDate: dateOf(date) },
  [types.SELECT_WEEK]: (state, { dateRangeAsISO }) =>
    isEqual(state.selectedWeek, dateRangeAsISO) ? state : { ...state, selectedWeek: dateRangeAsISO },
  [types.LINK_PARTNER_VISIT_TO_ORVANE_VISIT]: link,
  [types.UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT]: (state, { partnerVisitId, orvaneVisitId }) =>
    changeVisits(state, (visit) =>
      visit.id === partnerVisitId && visit.linked_orvane_visit_id === orvaneVisitId
        ? { ...visit, linked_orvane_visit_id: null }
        : visit,
    ),
  [types.UNPERSIST_VISITS]: removeVisits,
  [queue.EVENTS_COLLECTED]: acceptTimes,
});
