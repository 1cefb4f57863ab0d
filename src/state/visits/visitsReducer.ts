import isEqual from 'fast-deep-equal';
import { normaliseVisit, type ScheduledVisit, type VisitCaregiver } from '@/domain/scheduledVisits';
import { VisitStatus } from '@/domain/visits';
import { instant } from '@/i18n/times/agencyTimes';
import { beginsOn } from '@/i18n/times/beginsOn';
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { downloadDone, downloadFailed, downloadStarted, notDownloaded } from '../download';
import { types as queue } from '../eventSender/eventSenderActions';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { mappedReducer } from '../mappedReducer';
import { types as visit } from '../visit/visitActions';
import type { Arrival } from '../visit/visitTypes';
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
  const stored = changeDay(others, dateOf(date), {
    visits: [...visits, ...(kept ?? [])],
    ...downloadDone(new Date().toISOString()),
  });
  return recordAcceptedTimes(stored);
}

const recordTimes = (state: VisitsState, events: readonly QueuedEvent[]) =>
  events.length ? changeVisits(state, (visit) => withRecordedTimes(visit, events)) : state;

function forgetArrival(state: VisitsState, { visitId, careGiverId, arrivedAt }: Arrival): VisitsState {
  const isMeant = ({ user, actual_start_at, actual_end_at }: VisitCaregiver) =>
    user?.id === careGiverId && !actual_end_at && instant(actual_start_at) === instant(arrivedAt);
  return changeVisits(state, (visit) =>
    (visit.id === visitId || visit.linked_orvane_visit_id === visitId) && visit.caregivers?.some(isMeant)
      ? {
          ...visit,
          caregivers: visit.caregivers.map((carer) =>
            isMeant(carer) ? { ...carer, actual_start_at: null } : carer,
          ),
        }
      : visit,
  );
}

function takeBackArrival(state: VisitsState, { type: _, ...arrival }: ActionOf<'CHECK_IN_TAKEN_BACK'>) {
  const ofLastDay = (state.arrivalsTakenBack ?? []).filter(
    ({ arrivedAt }) => Date.now() - instant(arrivedAt) < msPerDay,
  );
  return forgetArrival({ ...state, arrivalsTakenBack: [...ofLastDay, arrival] }, arrival);
}

/** An answer that began, or was worked out, before the service had taken a time in does not know it. */
const isRecent = ({ acceptedAt }: { acceptedAt: string }) =>
  Date.now() - Date.parse(acceptedAt) < 5 * msPerMinute;

const recordAcceptedTimes = (state: VisitsState) =>
  (state.arrivalsTakenBack ?? []).reduce(
    forgetArrival,
    recordTimes(
      state,
      (state.acceptedTimes ?? []).filter(isRecent).map(({ event }) => event),
    ),
  );

/** Remembers the times that the service has just accepted, until its answers are sure to hold them. */
function acceptTimes(state: VisitsState, { events }: { events: readonly QueuedEvent[] }): VisitsState {
  const acceptedAt = new Date().toISOString();
  const accepted = events.filter(tellsTime).map((event) => ({ event, acceptedAt }));
  if (!accepted.length) return state;
  const recent = (state.acceptedTimes ?? []).filter(isRecent);
  return recordAcceptedTimes({ ...state, acceptedTimes: [...recent, ...accepted] });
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
    return recordAcceptedTimes(changeVisits(state, (visit) => (visit.id === fresh.id ? fresh : visit)));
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
  [visit.CHECK_IN_TAKEN_BACK]: takeBackArrival,
  [queue.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }: { event: QueuedEvent }) =>
    recordTimes(state, [event]),
  [queue.EVENTS_COLLECTED]: acceptTimes,
});
