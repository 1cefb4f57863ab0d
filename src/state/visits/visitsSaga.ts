/*
 * Fetches visits by day or singly and turns reports about tasks into queued events. Selecting a
 * date, returning to the app and collected events all end in GET_VISITS, whose worker loads the
 * visits, then their clients and agencies, and only then dispatches the success that stores them.
 * A success for today leads on to tomorrow and to earlier days with visits still in progress.
 * Workers catch their request errors and report them, so that the watchers keep running.
 */
import { all, call, put, select, takeEvery } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { readScheduledVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { VisitStatus } from '@/domain/visits';
import { fromISO, fromISOSetZone, getNow, getToday } from '@/i18n/times/dates';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import AnalyticsService from '@/services/vendors/analytics';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { types as app } from '../app/appActions';
import { reportError } from '../errorStore/errorStoreActions';
import { queueEventsForCollection, types as queue } from '../eventSender/eventSenderActions';
import { hasWaited } from '../eventSender/eventSenderTypes';
import { refreshAgencies } from '../user/userActions';
import {
  getAgencies,
  getCurrentTimezone,
  getCurrentUser,
  getCurrentUserAgencyId,
} from '../user/userSelectors';
import { getResidentsOf } from '../user/userSteps';
import { getAllStartedOngoingVisits, getIdsOfStartedVisits } from '../visit/startedVisitsSelectors';
import { isStillActive } from '../visit/visitSteps';
import { takeLatestWhileOnline } from '../watchers';
import * as actions from './visitsActions';
import {
  areVisitsEnabledForAgency,
  getFutureVisitVisibilityDate,
  getLastVisitsSynchronisationTime,
  getSelectedDate,
} from './visitsSelectors';
import { createTaskCompletionEvent, createTaskOutcomeEvent } from './visitTaskEvents';
import { fetchVisits } from './visitsSteps';
import { dateOf } from './visitTimes';

const { types } = actions;

function* refreshAgenciesIfRequired(visits: ScheduledVisit[]) {
  const known = yield* select(getAgencies);
  // One visit of an unknown agency is enough to ask for the list again. The action is only
  // dispatched: the visits are stored without waiting for the new agencies.
  if (!known || visits.some(({ agency_id }) => !known.some(({ id }) => id === agency_id)))
    yield* put(refreshAgencies());
}

/** Tells whether the day was fetched. */
function* getVisitsSaga({ payload: { date }, isManual }: ActionOf<'GET_VISITS'>) {
  try {
    const user = yield* select(getCurrentUser);
    if (!user) throw new ErrorWithContext('No identity found for getVisitsSaga');
    // Taken before the request, since the answer may lack whatever changes after this moment.
    const requestedAt = new Date().toISOString();
    // Whoever opened the app has asked for the clients, their rights and settings: other days' visits come alone.
    const isToday = dateOf(date) === dateOf(getToday(yield* select(getCurrentTimezone)));
    const clientsSince = isToday || isManual ? performance.now() : 0;
    const visits = yield* call(fetchVisits, user.id, date);
    // The visits show only with their clients and agencies.
    yield* all([call(getResidentsOf, visits, clientsSince), call(refreshAgenciesIfRequired, visits)]);

    const agencyId = yield* select(getCurrentUserAgencyId);
    // Read after the fetch, so that a visit started while the request was running is included. The
    // reducer keeps these visits even when the answer doesn't list them.
    const open = yield* select(getIdsOfStartedVisits);
    yield* put(
      actions.getVisitsSuccess(
        visits.filter(({ agency_id }) => agency_id === agencyId),
        visits.filter(({ agency_id }) => agency_id !== agencyId),
        date,
        open,
        requestedAt,
      ),
    );
    const count = (wanted: VisitStatus) => visits.filter(({ status }) => status === wanted).length;
    // Nothing waits for the analytics call, so it can't delay the end of the fetch.
    void AnalyticsService.trackV2('Caregiver visits fetched', {
      caregiver_id: user.id,
      number_of_visits: visits.length,
      number_of_completed_visits: count(VisitStatus.COMPLETED),
      number_of_scheduled_visits: count(VisitStatus.SCHEDULED),
      number_of_in_progress_visits: count(VisitStatus.IN_PROGRESS),
    });
    return true;
  } catch (error) {
    // An error while loading clients or agencies ends here as well, not only one from the visits:
    // the day is then marked as failed and the fetched visits are not stored.
    yield* put(actions.getVisitsFailure(date));
    yield* put(reportError(error));
    return false;
  }
}

const msFresh = 60 * msPerMinute;

/** Tomorrow may begin where there is no signal: the phone then knows the day from the evening before. */
function* fetchTomorrow({ date }: ActionOf<'GET_VISITS_SUCCESS'>) {
  const zone = yield* select(getCurrentTimezone);
  const today = getToday(zone);
  // Only an answer for today goes further. Without this check the answer for tomorrow would ask
  // for the day after, and so on.
  if (dateOf(date) !== dateOf(today)) return;
  const tomorrow = today.plus({ days: 1 });
  const fetchedAt = yield* select(getLastVisitsSynchronisationTime, dateOf(tomorrow));
  // With a limit of one hour, a day fetched at 18:00 is fresh at 18:59 and is fetched again from
  // 19:00. The absolute value keeps a time far ahead of the phone's clock, as after the clock was
  // set back, from counting as fresh.
  const isFresh = fetchedAt && Math.abs(Date.now() - fetchedAt.toMillis()) < msFresh;
  const isShown = tomorrow <= fromISO(yield* select(getFutureVisitVisibilityDate), zone);
  if (isShown && !isFresh) yield* put(actions.getVisits(tomorrow, false));
}

/** What is in progress since an earlier day may have been ended meanwhile, by the office or on another phone. */
function* fetchDaysOfVisitsInProgress({ date }: ActionOf<'GET_VISITS_SUCCESS'>) {
  const zone = yield* select(getCurrentTimezone);
  const today = dateOf(getToday(zone));
  if (dateOf(date) !== today) return;
  const started = yield* select(getAllStartedOngoingVisits);
  // A started visit without a planned one has no day to fetch and is dropped.
  const days = started.flatMap(({ planned }) => (planned ? dateOf(fromISO(planned.start_at, zone)) : []));
  // Two visits of the same day need one request, hence the set. ISO dates sort as text, so
  // "2026-03-13" < "2026-03-14" holds; today itself is skipped, as its answer has just arrived.
  for (const day of new Set(days)) if (day < today) yield* put(actions.getVisits(fromISO(day, zone), false));
}

/** What is to be done in one visit, as the office plans it by now. */
function* refreshVisit({ payload: { careRecipientId, visitId } }: ActionOf<'REFRESH_VISIT'>) {
  try {
    const requestedAt = new Date().toISOString();
    const answer = yield* call(apiClient.get, buildPath`/resident/${careRecipientId}/visits/${visitId}`);
    const visit = readScheduledVisit(answer);
    if (!visit) throw new ErrorWithContext('The answer holds no visit', { visitId });
    // The reducer replaces the visit on the days where it is stored already, and does not add it
    // anywhere else.
    yield* put(actions.refreshVisitSuccess(visit, requestedAt));
  } catch (error) {
    yield* put(reportError(error));
  }
}

function* onDateSelected({ date }: ActionOf<'SELECT_DATE'>) {
  yield* put(actions.attemptGetVisits(date, false));
}

/**
 * Nothing is fetched here: the request goes through GET_VISITS, where the watcher for online
 * requests takes it up.
 */
function* attemptGetVisitsSaga({ payload, isManual }: ActionOf<'ATTEMPT_GET_VISITS'>) {
  yield* put(actions.getVisits(payload.date, isManual));
}

/** Today's visits too when the list shows another day: the pages of a visit go by them. */
function* onAppReturned() {
  if (!(yield* select(areVisitsEnabledForAgency))) return;
  const zone = yield* select(getCurrentTimezone);
  // When the list shows today, both dates are equal and the set leaves one request.
  const days = [dateOf(getToday(zone)), yield* select(getSelectedDate)];
  for (const day of new Set(days)) yield* put(actions.getVisits(fromISO(day, zone), false));
}

/**
 * A completed visit has reached the service: the list that the carer looks at follows. What was begun without a signal
 * may have been given to a colleague meanwhile.
 */
function* onEventsCollected({ events }: ActionOf<'EVENTS_COLLECTED'>) {
  const completions = events.filter(({ event_type }) => event_type === EventType.visit_completed);
  // Only arrivals that had to wait in the queue count; one that was sent at once causes no fetch.
  const lateArrivals = events.filter((event) => event.event_type === EventType.check_in && hasWaited(event));
  if (completions.length)
    void AnalyticsService.track('REFETCH_VISITS_AFTER_COMPLETION_EVENT', {
      completion_events: completions.map(({ id }) => id),
    });
  // This comes after the tracking, so completions are tracked even for an agency without visits.
  if (!(yield* select(areVisitsEnabledForAgency))) return;
  const zone = yield* select(getCurrentTimezone);
  // The day is that of the arrival in the current zone. Three late arrivals on one day cause a
  // single fetch, and the selected date adds none if it is the same day.
  const days = new Set(lateArrivals.map(({ timestamp }) => dateOf(fromISOSetZone(timestamp, zone))));
  if (completions.length) days.add(yield* select(getSelectedDate));
  for (const day of days) yield* put(actions.getVisits(fromISO(day, zone), false));
}

type Report = ReturnType<typeof actions.reportVisitTaskCompletions | typeof actions.reportVisitTaskOutcomes>;

/** Queues one event for each task of the report, or none when one of them can't be built. */
function* reportVisitTasks(report: Report) {
  // When the visit is no longer active, the report is dropped without an error.
  if (!(yield* call(isStillActive, report.visitId))) return;
  try {
    const user = yield* select(getCurrentUser);
    if (!user) throw new ErrorWithContext('Tasks can only be recorded by a carer who is signed in');
    const zone = yield* select(getCurrentTimezone);
    const agencyId = yield* select(getCurrentUserAgencyId);
    // Outcome events carry the agency's id, so they can't be built without it. Completion events
    // don't, and go on.
    if (!agencyId && report.type === types.REPORT_VISIT_TASK_OUTCOMES)
      throw new ErrorWithContext("Could not get user's agency id");
    // The whole list is built before anything is queued: if the third of three tasks throws for
    // lack of a reason, the first two are not sent either.
    const events = report.tasks.map((task) => {
      const recording = {
        timestamp: getNow(zone).toISO(),
        caregiver_id: user.id,
        care_recipient_id: report.careRecipientId,
        visit_id: report.visitId,
      };
      // The fallback only satisfies the type: an outcome report without an agency id has thrown
      // above.
      return report.type === types.REPORT_VISIT_TASK_OUTCOMES
        ? createTaskOutcomeEvent(recording, agencyId ?? '', task)
        : createTaskCompletionEvent(recording, task);
    });
    yield* put(queueEventsForCollection(events));
  } catch (error) {
    // The carer must know that this was not recorded.
    yield* put(reportError(error));
  }
}

export function* visitsSaga() {
  yield* takeEvery(types.SELECT_DATE, traceSaga('onDateSelected', onDateSelected));
  yield* takeEvery(types.ATTEMPT_GET_VISITS, traceSaga('attemptGetVisitsSaga', attemptGetVisitsSaga));
  yield* takeEvery(app.APP_RETURNED, traceSaga('onAppReturned', onAppReturned));
  // The reducer marks a day as started on GET_VISITS itself, so the watcher is given a failure
  // action with which the day can leave that state. The date serves as key, to keep requests for
  // different days apart.
  yield* takeLatestWhileOnline(
    types.GET_VISITS,
    traceSaga('getVisitsSaga', getVisitsSaga),
    ({ payload }) => actions.getVisitsFailure(payload.date),
    ({ payload }) => dateOf(payload.date),
  );
  // Sagas see an action after the reducers have handled it, so the answer for today is already
  // stored when these two workers read the state.
  yield* takeEvery(types.GET_VISITS_SUCCESS, traceSaga('fetchTomorrow', fetchTomorrow));
  yield* takeEvery(
    types.GET_VISITS_SUCCESS,
    traceSaga('fetchDaysOfVisitsInProgress', fetchDaysOfVisitsInProgress),
  );
  // No failure action is needed here: this reducer keeps no download state for a single visit.
  yield* takeLatestWhileOnline(
    types.REFRESH_VISIT,
    traceSaga('refreshVisit', refreshVisit),
    undefined,
    ({ payload }) => payload.visitId,
  );
  // Both kinds of report share one worker, which tells them apart by `type`; only the trace names
  // differ.
  yield* takeEvery(
    types.REPORT_VISIT_TASK_COMPLETIONS,
    traceSaga('reportVisitTaskCompletions', reportVisitTasks),
  );
  yield* takeEvery(types.REPORT_VISIT_TASK_OUTCOMES, traceSaga('reportVisitTaskOutcomes', reportVisitTasks));
  yield* takeEvery(queue.EVENTS_COLLECTED, traceSaga('onEventsCollected', onEventsCollected));
}
