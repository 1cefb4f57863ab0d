import isEqual from 'fast-deep-equal';
import { createSelector } from 'reselect';
import { isAsNeeded } from '@/domain/medication';
import {
  amendTasksFromEvents,
  changesTasks,
  isMedicationObservation,
  type TaskEvent,
} from '@/domain/taskEvents';
import type { MedicationTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { getToday, knownZone, readISO } from '@/i18n/times/dates';
import { instant, isDateToday } from '@/i18n/times/agencyTimes';
import { traceSelector } from '@/services/vendors/tracing';
import type { ValueOf } from '@/utils/ValueOf';
import {
  getKeepSyncedIds,
  getRecipientById,
  isFetchingRecipients,
} from '../careRecipients/careRecipientsSelectors';
import { getEventsOnlyKnownHere } from '../eventSender/eventSenderSelectors';
import type { RootState } from '../rootState';
import { getOngoingVisit, hasActiveVisitStartedForCareRecipient } from '../visit/visitSelectors';

/** Whether a client's tasks are on the phone. */
export const TaskStatus = {
  loading: 'loading',
  error: 'error',
  success: 'success',
} as const;
export type TaskStatus = ValueOf<typeof TaskStatus>;

const noTasks: readonly TaskInstance[] = [];

const getEntry = (state: RootState, recipientId: string | undefined) =>
  recipientId === undefined ? undefined : state.tasks.tasksByCareRecipient[recipientId];

/** As stored: `getRecipientTasks` knows of what waits to be sent, too. */
export const getTasksForCareRecipient = traceSelector(
  'getTasksForCareRecipient',
  (state: RootState, recipientId: string | undefined): readonly TaskInstance[] =>
    getEntry(state, recipientId)?.tasks ?? noTasks,
);

export const areRecipientTasksLoading = traceSelector(
  'areRecipientTasksLoading',
  (state: RootState, recipientId: string) => getEntry(state, recipientId)?.loading,
);

export const hasRecipientTasksErrored = (state: RootState, recipientId: string) =>
  getEntry(state, recipientId)?.error;

/** Downloaded today; during the client's visit an older download will do. */
export const isSynced = (state: RootState, recipientId: string): boolean => {
  const lastSyncAt = getEntry(state, recipientId)?.lastSyncAt;
  return (
    !!lastSyncAt && (isDateToday(lastSyncAt) || hasActiveVisitStartedForCareRecipient(state, recipientId))
  );
};

export const getEarlierDoses = (state: RootState, recipientId: string) =>
  getEntry(state, recipientId)?.earlierDoses;

/** Nothing when a download has yet to be asked for. */
export const getCareRecipientTaskAvailability = traceSelector(
  'getCareRecipientTaskAvailability',
  (state: RootState, recipientId: string): TaskStatus | undefined => {
    if (isSynced(state, recipientId)) return TaskStatus.success;
    const isKeptInSync = state.careRecipients.loading && getKeepSyncedIds(state).includes(recipientId);
    if (isKeptInSync || areRecipientTasksLoading(state, recipientId)) return TaskStatus.loading;
    return hasRecipientTasksErrored(state, recipientId) ? TaskStatus.error : undefined;
  },
);

export const isVisitPageRefreshing = traceSelector(
  'isVisitPageRefreshing',
  (state: RootState, recipientId: string): boolean =>
    isFetchingRecipients(state) || !!areRecipientTasksLoading(state, recipientId),
);

export const getLastSyncAt = traceSelector(
  'getLastSyncAt',
  createSelector(
    [(state: RootState, recipientId: string) => getEntry(state, recipientId)?.lastSyncAt],
    (time) => readISO(time),
  ),
);

/** Whether it can be said that there is nothing today: after midnight only a download that reached that far tells. */
export function isTodayKnown(state: RootState, recipientId: string): boolean {
  const lastSyncAt = getLastSyncAt(state, recipientId);
  const today = getToday(getRecipientZone(state, recipientId));
  const isCovered = instant(getEntry(state, recipientId)?.knownUntil) > Date.now();
  return isSynced(state, recipientId) && !!lastSyncAt && (lastSyncAt >= today || isCovered);
}

/** Lists of visits bring a part of the day, and what was fetched the day before may have changed since. */
export const isWholeDayKnown = (state: RootState, recipientId: string): boolean =>
  isTodayKnown(state, recipientId) &&
  (isDateToday(getEntry(state, recipientId)?.lastSyncAt) || !hasRecipientTasksErrored(state, recipientId));

/** Where the client's days begin and end; nothing stands for the agency's zone. */
export const getRecipientZone = (state: RootState, recipientId: string): string | undefined =>
  knownZone(getRecipientById(state, recipientId)?.timezone);

/** What was recorded in the visit, then what the services don't know yet. */
const getTaskEvents = createSelector(
  [(state: RootState) => getOngoingVisit(state)?.observations, getEventsOnlyKnownHere],
  (observations, events): TaskEvent[] => [
    ...(observations?.filter(isMedicationObservation) ?? []),
    ...events.filter(changesTasks),
  ],
  { memoizeOptions: { resultEqualityCheck: isEqual } },
);

const idsOfDoseEvents = (tasks: readonly TaskInstance[]): Set<string> =>
  new Set(tasks.filter(isMedicationTaskInstance).flatMap(({ events }) => events.map(({ id }) => id)));

/**
 * The tasks as the carer left them, whether or not the services know of it yet. Of a dose that they have accepted they know
 * better: the office may have struck its record out, and the dose is to be given.
 */
export const enrichTasksWithEvents = traceSelector(
  'enrichTasksWithEvents',
  createSelector(
    [
      getTaskEvents,
      getEventsOnlyKnownHere,
      (_: RootState, taskInstances: readonly TaskInstance[]) => taskInstances,
    ],
    (events, unsent, taskInstances) => {
      const known = idsOfDoseEvents(taskInstances);
      unsent.forEach(({ id }) => known.add(id));
      return amendTasksFromEvents(
        events.filter(({ id }) => known.has(id)),
        taskInstances,
      );
    },
  ),
);

/**
 * Doses that were fetched apart from the others, with what the services don't tell of yet. Each as-needed one among them
 * was given by itself: it has no part in later ones.
 */
export const getDosesAsRecorded = traceSelector(
  'getDosesAsRecorded',
  createSelector(
    [getTaskEvents, (_: RootState, doses: readonly MedicationTaskInstance[]) => doses],
    (events, doses) => {
      const planned = doses.filter((dose) => !isAsNeeded(dose));
      const byId = new Map(amendTasksFromEvents(events, planned).map((dose) => [dose.id, dose]));
      return doses.map((dose) => (byId.get(dose.id) ?? dose) as MedicationTaskInstance);
    },
  ),
);

/** A client's tasks as every screen shows them. */
export const getRecipientTasks = traceSelector(
  'getRecipientTasks',
  (state: RootState, recipientId: string | undefined) =>
    enrichTasksWithEvents(state, getTasksForCareRecipient(state, recipientId)),
);
