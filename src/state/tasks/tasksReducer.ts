/*
 * Keeps the tasks of care recipients, their unplanned tasks, and the keys of givers that the carer
 * has already been told of. Downloads, lists of visits and accepted events can overlap or come
 * late, so the handlers merge by task id and time window, and mostly by when something was asked
 * for. Answers for whole days go through replaceDays, while lists of visits and events amend
 * single tasks. A queued event leaves the stored tasks as they are until it has been collected.
 */
import { doseIdOfGiver, getGivers, giverKey } from '@/domain/decidingRecord';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import {
  amendTasksFromEvents,
  changesTasks,
  isDoseOf,
  isMedicationObservation,
  type TaskEvent,
} from '@/domain/taskEvents';
import { readTaskInstances, type TaskInstance } from '@/domain/taskInstances';
import { instant, isDateToday, readTime } from '@/i18n/times/agencyTimes';
import { isMedicationTaskInstance, type TaskType } from '@/domain/tasks';
import { endsVisit } from '@/domain/visitEvents';
import { reuseRecords } from '@/utils/reuseRecords';
import { withoutRepeats } from '@/utils/withoutRepeats';
import type { ActionOf } from '../actionOf';
import { downloadDone, downloadFailed, downloadStarted, notDownloaded } from '../download';
import { types as queue } from '../eventSender/eventSenderActions';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { mappedReducer } from '../mappedReducer';
import { types as visits } from '../visits/visitsActions';
import * as actions from './tasksActions';
import type { RecipientTasks, TasksState, UnplannedTask } from './tasksTypes';

const { types } = actions;

export const initialState: TasksState = {
  tasksByCareRecipient: {},
  unplannedTasksByCareRecipient: {},
  knownGivers: [],
};

type Recipients = TasksState['tasksByCareRecipient'];

/**
 * Merges whole entries: a client named in the change gets exactly what stands there, so callers
 * that want to keep fields must spread the old entry themselves. Clients not named keep their
 * objects.
 */
const changeRecipients = (state: TasksState, changed: Recipients): TasksState => ({
  ...state,
  tasksByCareRecipient: { ...state.tasksByCareRecipient, ...changed },
});

/**
 * The order of the spreads matters: the empty list serves a client without an entry, the stored
 * entry goes over it, the change comes last. With the default any later, setting a download flag
 * would wipe the tasks.
 */
const changeRecipient = (state: TasksState, id: string, change: Partial<RecipientTasks>): TasksState =>
  changeRecipients(state, { [id]: { tasks: [], ...state.tasksByCareRecipient[id], ...change } });

/** The answer for some days says everything about them, or about one type of task: the rest is no longer planned. */
function replaceDays(
  state: TasksState,
  id: string,
  answer: readonly TaskInstance[],
  { beginDate, endDate }: { beginDate: string; endDate: string },
  type?: TaskType,
): TaskInstance[] {
  const [begin, end] = [instant(beginDate), instant(endDate)];
  const known = state.tasksByCareRecipient[id]?.tasks ?? [];
  const listed = withoutRepeats(answer);
  const listedIds = new Set(listed.map((task) => task.id));
  // Both ends belong to the window, so a task at exactly begin or end is replaced. Tasks outside
  // it, or of another type when one is given, stay unless the answer lists the same id: a task
  // moved from tomorrow to today would otherwise be there twice.
  const kept = known.filter((task) => {
    const time = instant(task.timestamp);
    const isOther = time < begin || time > end || (type && task.task_type !== type);
    return isOther && !listedIds.has(task.id);
  });
  return [...kept, ...listed];
}

/**
 * When the phone asked for what it knows of the client, if that was after this answer was asked for: on a slow connection
 * one download overtakes another. A time to come was told by a clock that has been set back since.
 */
function getNewerDownload({ tasksByCareRecipient }: TasksState, id: string, requestedAt: string) {
  const lastSyncAt = readTime(tasksByCareRecipient[id]?.lastSyncAt);
  // Asked at 10:00, last sync 10:05, now 10:06: the stored download is newer and is returned. Had
  // the last sync been 11:00, it would lie ahead of the clock and the answer would be taken. Equal
  // times don't count as newer.
  const isNewer = lastSyncAt && instant(requestedAt) < +lastSyncAt && +lastSyncAt <= Date.now();
  return isNewer ? lastSyncAt : undefined;
}

function storeRecipientsTasks(state: TasksState, action: ActionOf<'GET_RESIDENT_TASKS_SUCCESS'>): TasksState {
  const { recipientId, payload, requestedAt } = action;
  // An overtaken answer is dropped whole, its tasks as well as its endDate; the entry takes on
  // just what notDownloaded holds.
  if (getNewerDownload(state, recipientId, requestedAt))
    return changeRecipient(state, recipientId, notDownloaded);
  const known = state.tasksByCareRecipient[recipientId]?.tasks ?? [];
  const tasks = reuseRecords(known, replaceDays(state, recipientId, payload, action));
  // If everybody's tasks reached to the end of tomorrow and this answer ends today, knownUntil
  // stays at tomorrow. That remains true because replaceDays has left tomorrow's tasks alone.
  const { knownUntil } = state.tasksByCareRecipient[recipientId] ?? {};
  return changeRecipient(state, recipientId, {
    tasks,
    // The days after this one may have come with everybody's tasks.
    knownUntil: instant(knownUntil) > instant(action.endDate) ? knownUntil : action.endDate,
    ...downloadDone(requestedAt),
  });
}

/** Of the days before, only what was given matters, and what a visit over midnight still has to give. */
function storeEarlierDoses(state: TasksState, action: ActionOf<'GET_EARLIER_DOSES_SUCCESS'>): TasksState {
  const { recipientId, payload, requestedAt } = action;
  const known = state.tasksByCareRecipient[recipientId]?.tasks ?? [];
  const knownIds = new Set(known.map(({ id }) => id));
  // An open dose of a past day gets through just when the phone has it already. As replaceDays
  // then swaps the medication of these days, a stored dose that is missing from this list goes,
  // too.
  const doses = payload.filter(({ id, events }) => events.length || knownIds.has(id));
  const tasks = replaceDays(state, recipientId, doses, action, 'medication');
  // lastSyncAt and knownUntil stay as they were, for the history says nothing about today.
  // downloadEarlierDosesOfVisits compares beginDate and syncedAt to skip clients whose days were
  // fetched today and reach back far enough.
  return changeRecipient(state, recipientId, {
    tasks: reuseRecords(known, tasks),
    earlierDoses: { beginDate: action.beginDate, syncedAt: requestedAt },
  });
}

function storeEverybodysTasks(
  state: TasksState,
  action: ActionOf<'GET_CARE_GIVER_TASKS_SUCCESS'>,
): TasksState {
  const { tasksByRecipient, requestedAt, endDate } = action;
  // Clients in the store but not in the answer must be gone through as well: they get an empty
  // list, which clears their tasks in the window. Otherwise tasks no longer planned would stay.
  const ids = Object.keys({ ...state.tasksByCareRecipient, ...tasksByRecipient });
  const changed = ids.map((id): [string, RecipientTasks] => {
    const answer = tasksByRecipient[id] ?? [];
    const newer = getNewerDownload(state, id, requestedAt);
    if (!newer)
      return [
        id,
        {
          ...state.tasksByCareRecipient[id],
          tasks: replaceDays(state, id, answer, action),
          knownUntil: endDate,
          ...downloadDone(requestedAt),
        },
      ];
    // That one was for its day alone.
    const laterDays = { beginDate: newer.endOf('day').plus(1).toISO(), endDate };
    // Asked at 10:00 for today and tomorrow, overtaken by the client's own download of 10:05:
    // laterDays begins a millisecond after today ends, so today keeps the newer tasks and tomorrow
    // comes from here. The answer must be cut, too, since replaceDays adds whatever it is handed,
    // even from outside the window.
    const ofLaterDays = answer.filter(({ timestamp }) => instant(timestamp) >= instant(laterDays.beginDate));
    const tasks = replaceDays(state, id, ofLaterDays, laterDays);
    // Without downloadDone, lastSyncAt goes on naming the newer download. Set back to 10:00, it
    // would let an answer asked for at 10:02 replace the one of 10:05.
    return [id, { ...state.tasksByCareRecipient[id], tasks, knownUntil: endDate }];
  });
  return changeRecipients(state, Object.fromEntries(changed));
}

/** Visits don't tell of every dose of an as-needed medicine. */
const renewTask = (known: TaskInstance, task: TaskInstance): TaskInstance =>
  known.task_type === 'medication' && task.task_type === 'medication'
    ? { ...task, events: withoutRepeats([...task.events, ...known.events]) }
    : task;

/**
 * A list of visits brings tasks that the phone lacks, and what has become of the others since they were downloaded: what
 * another carer has given must not look open. It says nothing about the client's own download, whose answer holds more
 * than the tasks of visits.
 */
function addTasksOfVisits(state: TasksState, visitsOfDay: ScheduledVisit[], requestedAt: string): TasksState {
  const incoming = readTaskInstances(
    visitsOfDay.flatMap(({ tasks }) => tasks?.map((task) => task.task_instance) ?? []),
  );
  const listed = withoutRepeats(incoming);
  const ids = [...new Set(listed.map((task) => task.care_recipient_id))];
  const changed = ids.map((id): [string, RecipientTasks] => {
    const known = state.tasksByCareRecipient[id];
    const ofRecipient = listed.filter((task) => task.care_recipient_id === id);
    // Just a list asked for after the last download may renew stored tasks. For an older one byId
    // stays empty and the known tasks pass unchanged, but tasks that the phone lacks are still
    // added.
    const isNewer = !known?.lastSyncAt || instant(known.lastSyncAt) < instant(requestedAt);
    const byId = new Map(isNewer ? ofRecipient.map((task) => [task.id, task]) : []);
    const renewed = (known?.tasks ?? []).map((task) => {
      const news = byId.get(task.id);
      return news ? renewTask(task, news) : task;
    });
    const tasks = withoutRepeats([...renewed, ...ofRecipient]);
    // A client first met here gets an entry without lastSyncAt, so isSynced doesn't take the tasks
    // of a visit for a whole download.
    return [id, { ...known, tasks: reuseRecords(known?.tasks ?? [], tasks) }];
  });
  return changed.length ? changeRecipients(state, Object.fromEntries(changed)) : state;
}

/** What the services have accepted is no longer in the queue: from now on the stored tasks tell of it. */
function acceptEvents(state: TasksState, { events }: { events: readonly QueuedEvent[] }): TasksState {
  const accepted: TaskEvent[] = events.filter(changesTasks);
  if (!accepted.length) return state;
  const changed: Recipients = {};
  for (const [id, recipient] of Object.entries(state.tasksByCareRecipient)) {
    // Comparing by reference relies on getting the same array back when no event concerns these
    // tasks; such an entry keeps its object. A changed one also has its error cleared.
    const tasks = amendTasksFromEvents(accepted, recipient.tasks);
    if (tasks !== recipient.tasks) changed[id] = { ...recipient, tasks: [...tasks], error: false };
  }
  return Object.keys(changed).length ? changeRecipients(state, changed) : state;
}

function removeTasks(state: TasksState, { taskIds }: ActionOf<'UNPERSIST_TASKS'>): TasksState {
  const removed = new Set(taskIds);
  // Losing the last task removes the whole entry of a client synced yesterday, lastSyncAt
  // included; one synced today keeps an empty list.
  const recipients = Object.entries(state.tasksByCareRecipient).flatMap(
    ([id, recipient]): [string, RecipientTasks][] => {
      const tasks = recipient.tasks.filter((task) => !removed.has(task.id));
      // Without tasks, but downloaded today: that says that there are none.
      if (!tasks.length && !isDateToday(recipient.lastSyncAt)) return [];
      return [[id, tasks.length === recipient.tasks.length ? recipient : { ...recipient, tasks }]];
    },
  );
  // Gathered after the removal, so that the key of a giver goes together with the dose it belongs
  // to and knownGivers doesn't keep growing.
  const held = new Set(recipients.flatMap(([, { tasks }]) => tasks.map(({ id }) => id)));
  return {
    ...state,
    tasksByCareRecipient: Object.fromEntries(recipients),
    knownGivers: state.knownGivers.filter((giver) => held.has(doseIdOfGiver(giver))),
  };
}

const withKnownGivers = (state: TasksState, givers: readonly string[]): TasksState =>
  givers.length ? { ...state, knownGivers: [...new Set([...state.knownGivers, ...givers])] } : state;

/** Whoever records a dose that a colleague has given, as far as the phone knows, was asked whether she means it. */
function noteKnownGivers(state: TasksState, events: readonly QueuedEvent[]): TasksState {
  // Runs while the event is being queued, before acceptEvents writes it into the stored doses: the
  // givers found are those known before this record.
  const givers = events.filter(isMedicationObservation).flatMap((event: TaskEvent) =>
    (state.tasksByCareRecipient[event.care_recipient_id ?? '']?.tasks ?? [])
      .filter(isMedicationTaskInstance)
      .filter((dose) => isDoseOf(dose, event))
      .flatMap((dose) => getGivers(dose).map((record) => giverKey(dose, record))),
  );
  return withKnownGivers(state, givers);
}

/**
 * Makes the entry if there is none; a list that becomes empty stays as an empty entry.
 */
const changeUnplanned = (
  state: TasksState,
  recipientId: string,
  change: (tasks: UnplannedTask[]) => UnplannedTask[],
): TasksState => {
  const tasks = change(state.unplannedTasksByCareRecipient[recipientId]?.tasks ?? []);
  return {
    ...state,
    unplannedTasksByCareRecipient: { ...state.unplannedTasksByCareRecipient, [recipientId]: { tasks } },
  };
};

export const tasksReducer = mappedReducer(initialState, {
  // A quiet request leaves the entry untouched, so no page starts to show loading. Its failure is
  // stored all the same.
  [types.GET_RESIDENT_TASKS]: (state, { recipientId, isQuiet }) =>
    isQuiet ? state : changeRecipient(state, recipientId, downloadStarted),
  [types.GET_RESIDENT_TASKS_FAILURE]: (state, { recipientId }) =>
    changeRecipient(state, recipientId, downloadFailed),
  [types.GET_RESIDENT_TASKS_SUCCESS]: storeRecipientsTasks,
  [types.GET_EARLIER_DOSES_SUCCESS]: storeEarlierDoses,
  [types.GET_CARE_GIVER_TASKS_SUCCESS]: storeEverybodysTasks,
  [visits.GET_VISITS_SUCCESS]: (state, { currentAgencyVisits, requestedAt }) =>
    addTasksOfVisits(state, currentAgencyVisits, requestedAt),
  [visits.REFRESH_VISIT_SUCCESS]: (state, { payload, requestedAt }) =>
    addTasksOfVisits(state, [payload], requestedAt),
  [queue.EVENTS_COLLECTED]: acceptEvents,
  [types.UNPERSIST_TASKS]: removeTasks,
  [types.ADD_UNPLANNED_TASK]: (state, { unplannedTask }) =>
    changeUnplanned(state, unplannedTask.care_recipient_id, (tasks) => [...tasks, unplannedTask]),
  [types.REMOVE_UNPLANNED_TASK]: (state, { unplannedTask }) =>
    changeUnplanned(state, unplannedTask.care_recipient_id, (tasks) =>
      tasks.filter(({ unplanned_task_instance_id: id }) => id !== unplannedTask.unplanned_task_instance_id),
    ),
  // The end of a visit drops the unplanned tasks of that visit; those from the client's other
  // visits stay. Events that aren't medication observations pass through noteKnownGivers without
  // changing the state.
  [queue.QUEUE_EVENT_FOR_COLLECTION]: (state, { event }: { event: QueuedEvent }) =>
    endsVisit(event) && event.care_recipient_id
      ? changeUnplanned(state, event.care_recipient_id, (tasks) =>
          tasks.filter(({ visit_id }) => visit_id !== event.visit_id),
        )
      : noteKnownGivers(state, [event]),
  [queue.QUEUE_EVENTS_FOR_COLLECTION]: (state, { events }: { events: readonly QueuedEvent[] }) =>
    noteKnownGivers(state, events),
  [types.GIVERS_TOLD]: (state, { givers }) => withKnownGivers(state, givers),
});
