/*
 * Removes old visits, tasks and pictures from the phone whenever downloads arrive. Visits are
 * cleaned before tasks, because a task is kept as long as a stored visit contains it. A download
 * of tasks starts the task step alone, and pictures are handled by a watcher of their own. What
 * belongs to work in progress is spared, whatever its age.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { getRecentDoses } from '@/domain/recentDoses';
import { getTaskInstanceId } from '@/domain/scheduledVisits';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { fromISO, getNow, getToday } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { files } from '@/services/disk/files';
import AnalyticsService from '@/services/vendors/analytics';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { getPathsOfUnsentPhotos } from '../mediaSender/mediaSenderSelectors';
import { waitUntilRestored } from '../persistence/persistenceSteps';
import type { RootState } from '../rootState';
import { types as tasks, unpersistTasks } from '../tasks/tasksActions';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import { getPlannedTimes } from '../visit/plannedTimesSelectors';
import { getAllStartedOngoingVisits, getIdsOfOpenVisits } from '../visit/startedVisitsSelectors';
import { types as visits, unpersistVisits } from '../visits/visitsActions';
import { getAllVisits } from '../visits/visitsSelectors';

/** What ended before today and more than twelve hours ago is old. */
const getEndOfOldTimes = (state: RootState) =>
  Math.min(getToday(getCurrentTimezone(state)).toMillis(), getNow().minus({ hours: 12 }).toMillis());

/**
 * A visit must pass three tests to be old: not in progress for this user, not open on this phone,
 * and ended before the limit. Without a user the visit's own status decides.
 */
function getOldVisitIds(state: RootState): string[] {
  const userId = getCurrentUser(state)?.id;
  const open = new Set(getIdsOfOpenVisits(state));
  // At 07:00 the limit is 19:00 yesterday, so a visit that ended at 20:00 stays. At 15:00 it is
  // midnight, as 03:00 today would be later.
  const endOfOldTimes = getEndOfOldTimes(state);
  return getAllVisits(state)
    .filter((visit) => {
      const status = userId ? getVisitStatus(visit, userId) : visit.status;
      return (
        status !== VisitStatus.IN_PROGRESS && !open.has(visit.id) && instant(visit.end_at) < endOfOldTimes
      );
    })
    .map(({ id }) => id);
}

/** Visits in progress need everything of their days: what is still to be done, and what gives a pack its number. */
const getBeginOfStartedVisits = (state: RootState) =>
  Math.min(
    ...getAllStartedOngoingVisits(state).flatMap((visit) => {
      // The planned start counts first, then the check-in. A visit with neither adds no limit, and
      // without started visits Math.min yields Infinity, which leaves the usual limit in force.
      const start = getPlannedTimes(state, visit)?.start_at ?? visit.checkIn?.event.timestamp;
      return start ? fromISO(start).startOf('day').toMillis() : [];
    }),
  );

/**
 * Tasks of stored visits stay regardless of their time, and so do tasks with recent doses.
 */
function getOldTaskIds(state: RootState): string[] {
  const ofVisits = new Set(getAllVisits(state).flatMap((visit) => visit.tasks?.map(getTaskInstanceId)));
  // The earlier limit wins: a visit that began at 20:00 yesterday keeps the tasks of yesterday
  // from midnight on.
  const endOfOldTimes = Math.min(getEndOfOldTimes(state), getBeginOfStartedVisits(state));
  return Object.values(state.tasks.tasksByCareRecipient)
    .flatMap((recipient) => recipient.tasks)
    .filter(
      (task) =>
        !ofVisits.has(task.id) && instant(task.timestamp) < endOfOldTimes && !getRecentDoses(task).length,
    )
    .map(({ id }) => id);
}

function* tasksGarbageCollector() {
  // Before the stored state is back, the visits and started visits that protect tasks could be
  // missing from the selection.
  yield* waitUntilRestored();
  // Taken after the wait, so that the measured duration leaves out the restoring.
  const startedAt = Date.now();
  const old = yield* select(getOldTaskIds);
  if (old.length) yield* put(unpersistTasks(old));
  void AnalyticsService.track('GC_TASKS_CLEANED_UP', {
    number_of_tasks_removed: old.length,
    duration: Date.now() - startedAt,
    visits_checked: (yield* select(getAllVisits)).map(({ id }) => id),
  });
}

function* visitGarbageCollector({ date }: ActionOf<'GET_VISITS_SUCCESS'>) {
  // An answer for a past day ends here, so it cleans neither visits nor tasks.
  if (date < getToday(yield* select(getCurrentTimezone))) return;
  const old = yield* select(getOldVisitIds);
  if (old.length) yield* put(unpersistVisits(old));
  void AnalyticsService.track('GC_VISITS_CLEANED_UP', { number_of_visits_removed: old.length, visits: old });
  // Must follow the removal of visits: tasks of a visit that has just gone are no longer protected
  // and can go in this same run.
  yield* call(tasksGarbageCollector);
}

/**
 * Lists the pictures to keep: those not yet sent and those in the observations of the current
 * visit and the inactive ones. Records without media add nothing.
 */
const getPhotosOnDevice = (state: RootState): string[] => {
  const visits = [state.visit, ...Object.values(state.inactiveOngoingVisits)];
  const media = visits
    .flatMap((visit) => visit.observations ?? [])
    .flatMap((record) => ('media' in record && record.media) || []);
  return [...getPathsOfUnsentPhotos(state), ...media.map(({ local_src }) => local_src)];
};

function* photoGarbageCollector() {
  // Pictures missing from the list may be discarded, so it must not be drawn up before the stored
  // visits and unsent photos are back.
  yield* waitUntilRestored();
  yield* call(files.discardOldPictures, yield* select(getPhotosOnDevice));
}

/** Every download adds to what the phone holds; this takes away what is over. */
export function* garbageCollector() {
  yield* takeEvery(visits.GET_VISITS_SUCCESS, traceSaga('visitGarbageCollector', visitGarbageCollector));
  // A second watcher on the same action: pictures are cleaned even when the answer is for a past
  // day.
  yield* takeEvery(visits.GET_VISITS_SUCCESS, traceSaga('photoGarbageCollector', photoGarbageCollector));
  yield* takeEvery(
    tasks.GET_CARE_GIVER_TASKS_SUCCESS,
    traceSaga('tasksGarbageCollector', tasksGarbageCollector),
  );
}
