/*
 * Feeds actions to the reducers and compares what is left in the tasks state, with the clock set
 * to noon on 12 May in London. Downloads and visits can carry the time at which they were asked
 * for, and the tests settle which source wins when answers overtake each other or disagree.
 * Further tests cover what is forgotten when tasks are removed, and what recorded events change.
 */
import type { RecordedEvent } from '@/domain/recordedEvents';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { TaskInstance } from '@/domain/taskInstances';
import { fromISO } from '@/i18n/times/dates';
import { exampleDose, exampleDoseEvent, exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { eventsCollected, queueEventForCollection } from '../eventSender/eventSenderActions';
import rootReducer from '../rootReducer';
import { getVisitsSuccess, refreshVisitSuccess } from '../visits/visitsActions';
import {
  addUnplannedTaskToState,
  getCareGiverTasksSuccess,
  getResidentTasks,
  getResidentTasksFailure,
  getResidentTasksSuccess,
  giversTold,
  reportUnplannedTaskRemoved,
  unpersistTasks,
} from './tasksActions';
import { initialState, tasksReducer } from './tasksReducer';
import type { RecipientTasks, TasksState, UnplannedTask } from './tasksTypes';

type Action = Parameters<typeof tasksReducer>[1];

const now = '2026-05-12T12:00:00.000+01:00';
beforeEach(() => setTime(now));
afterEach(() => jest.useRealTimers());

/**
 * Last synchronised the morning before, so answers asked for on the 12th are newer. The map is
 * built anew, which lets a test add a client without changing initialState.
 */
const storing = (...tasks: TaskInstance[]): TasksState => ({
  ...initialState,
  tasksByCareRecipient: { r1: { tasks, lastSyncAt: '2026-05-11T08:00:00.000+01:00' } },
});
const run = (state: TasksState, ...actions: Action[]) => actions.reduce(tasksReducer, state);
const entryAfter = (state: TasksState, ...actions: Action[]): RecipientTasks | undefined =>
  run(state, ...actions).tasksByCareRecipient.r1;
const idsAfter = (state: TasksState, ...actions: Action[]) =>
  entryAfter(state, ...actions)?.tasks.map(({ id }) => id);

const [begin, end] = ['2026-05-12T00:00:00.000+01:00', '2026-05-12T23:59:59.999+01:00'];
const at = (id: string, timestamp: string, fields = {}) => exampleTask({ id, timestamp, ...fields });
/**
 * The middle two lie exactly on the bounds of the day but are written in UTC: compared as text,
 * 2026-05-11T23:00:00Z would sort before the begin that it equals.
 */
const week = [
  at('yesterday', '2026-05-11T22:59:59.999Z'),
  at('first moment', '2026-05-11T23:00:00Z'),
  at('last moment', '2026-05-12T22:59:59.999Z'),
  at('tomorrow', '2026-05-12T23:00:00Z'),
];

describe('a download replaces the days that it tells of, compared as instants', () => {
  const fresh = at('fresh', '2026-05-12T09:00:00+01:00');
  // Keeps the id of tomorrow's task but falls on today, so the old copy outside the downloaded
  // range has to go as well.
  const moved = { ...week[3]!, timestamp: fresh.timestamp };

  test.each([
    ['of one client', getResidentTasksSuccess([fresh, moved, fresh], 'r1', begin, end, now)],
    ['of everybody', getCareGiverTasksSuccess(begin, end, { r1: [fresh, moved, fresh] }, now)],
  ])('%s', (_, action) => {
    // The tasks at the first and last moment go because the answer lacks them; fresh was sent
    // twice and is kept once.
    const entry = entryAfter(storing(...week), getResidentTasks('r1'), action);
    expect(entry).toEqual({
      // A dose that was moved from another day must not be due twice.
      tasks: [week[0], fresh, moved],
      loading: false,
      error: false,
      lastSyncAt: now,
      knownUntil: end,
    });
  });

  test('an answer without a client says that nothing is to be done for them', () => {
    expect(idsAfter(storing(...week), getCareGiverTasksSuccess(begin, end, {}))).toEqual([
      'yesterday',
      'tomorrow',
    ]);
  });
});

describe('an answer that was overtaken by a newer one', () => {
  const [asked, askedLater] = ['2026-05-12T11:59:00.000+01:00', '2026-05-12T11:59:30.000+01:00'];
  const dose = exampleDose({ timestamp: '2026-05-12T08:00:00+01:00' });
  const given = { ...dose, events: [exampleDoseEvent()] };
  const [stopped, tomorrow] = [at('stopped', dose.timestamp), week[3]!];
  // Asked for later but applied first; the older answer then brings the dose without its record
  // and a task that has since gone.
  const newer = getResidentTasksSuccess([given], 'r1', begin, end, askedLater);

  // The second answer reaches one millisecond beyond the newer one, so it may still add tomorrow's
  // task and move knownUntil, but not lastSyncAt.
  test.each([
    ['of one client', getResidentTasksSuccess([dose, stopped], 'r1', begin, end, asked), [given], end],
    [
      'of everybody',
      getCareGiverTasksSuccess(begin, week[3]!.timestamp, { r1: [dose, stopped, tomorrow] }, asked),
      [given, tomorrow],
      tomorrow.timestamp,
    ],
  ])('%s takes nothing back', (_, older, tasks, knownUntil) => {
    expect(entryAfter(storing(), newer, older)).toEqual({
      tasks,
      loading: false,
      error: false,
      lastSyncAt: askedLater,
      knownUntil,
    });
  });

  test('is known by no clock that was set back', () => {
    // 13:00 lies after the present noon. If such a stamp counted as newer, answers would be
    // refused until the clock caught up.
    const ahead = getResidentTasksSuccess([], 'r1', begin, end, '2026-05-12T13:00:00.000+01:00');
    expect(entryAfter(storing(), ahead, newer)?.tasks).toEqual([given]);
  });
});

const visitWith = (...instances: (TaskInstance | undefined)[]) =>
  ({
    id: 'v1',
    start_at: '2026-05-12T08:00:00+01:00',
    tasks: instances.map((task_instance, index) => ({ id: `${index}`, type: 'care_task', task_instance })),
  }) as unknown as ScheduledVisit;

test('visits bring what the phone lacks, and say nothing of how the download of the tasks went', () => {
  const changed = { ...week[1]!, description: 'Older copy' };
  const visit = visitWith(changed, at('new', begin), undefined);
  // A minute before the last synchronisation, so the visit's copy of a known task loses and just
  // the unknown task is added.
  const before = '2026-05-11T07:59:00.000+01:00';
  const failed = run(storing(...week), getResidentTasksFailure('r1'));
  const loading = run(failed, getResidentTasks('r1'));
  for (const stored of [failed, loading]) {
    const after = { ...stored.tasksByCareRecipient.r1, tasks: [...week, at('new', begin)] };
    expect(entryAfter(stored, refreshVisitSuccess(visit, before))).toEqual(after);
    expect(entryAfter(stored, getVisitsSuccess([visit], [], fromISO(now), [], before))).toEqual(after);
  }
});

test('visits that are newer than the download tell of what others have given and of a new prescription', () => {
  const own = exampleDoseEvent({ timestamp: '2026-05-12T08:00:00+01:00' });
  const others = exampleDoseEvent({ timestamp: '2026-05-12T09:00:00+01:00' });
  const known = exampleDose({ note: 'With food.', events: [own] });
  // Lacks the note altogether, so a copy merely laid over the stored dose would wrongly keep it.
  // The events of both are joined, 09:00 before 08:00.
  const { note, ...changed } = { ...known, dose_size: '2 capsules', events: [others] };
  const after = entryAfter(
    storing(known, exampleTask()),
    getVisitsSuccess([visitWith(changed)], [], fromISO(now)),
  );
  expect(after?.tasks).toEqual([{ ...changed, events: [others, own] }, exampleTask()]);
});

test('a client without tasks stays known for a day: that says that there are none', () => {
  // r1 goes with its last task. r2 has none to lose and stays until its knownUntil, the end of the
  // 12th, has passed.
  const nothingToDo = getResidentTasksSuccess([], 'r2', begin, end, now);
  const cleaned = run(storing(...week), nothingToDo, unpersistTasks(week.map(({ id }) => id)));
  expect(Object.keys(cleaned.tasksByCareRecipient)).toEqual(['r2']);
  setTime('2026-05-13T12:00:00+01:00');
  expect(run(cleaned, unpersistTasks([])).tasksByCareRecipient).toEqual({});
});

test('who gave a dose is remembered as long as the phone holds the dose', () => {
  // Each entry joins a task's id and a caregiver's id with a space, and goes when that task goes.
  const known = run(storing(...week), giversTold(['yesterday c1', 'tomorrow c2']));
  expect(run(known, unpersistTasks(['yesterday'])).knownGivers).toEqual(['tomorrow c2']);
});

test('an accepted record touches one client and is known to a download that was asked for before the services had worked it in', () => {
  const others = { tasks: [exampleDose()] };
  const state = storing(...week);
  state.tasksByCareRecipient.r2 = others;
  const tick: RecordedEvent<'task_completed'> = {
    id: 'e1',
    event_type: 'task_completed',
    timestamp: now,
    caregiver_id: 'c1',
    care_recipient_id: 'r1',
    visit_id: 'v1',
    task_instance_id: 'late',
    task_definition_id: 'd1',
    task_definition_description: 'Help with washing',
    task_schedule_note: null,
  };
  const whole = { ...rootReducer(undefined, { type: 'start' }), tasks: state };
  const accepted = rootReducer(whole, eventsCollected([tick]));
  // The same object and not an equal copy, so whatever is memoised on the other client's entry
  // stays valid.
  expect(accepted.tasks.tasksByCareRecipient.r2).toBe(others);
  // Each download starts from the same accepted state and brings the task without its completion.
  // Asked for at 11:59 or 12:01 it still gets the noon record; at 12:03 the answer stands as it
  // came.
  const completedAt = (requestedAt: string) => {
    const asked = `2026-05-12T${requestedAt}:00+01:00`;
    const download = getResidentTasksSuccess([at('late', begin)], 'r1', begin, end, asked);
    const task = rootReducer(accepted, download).tasks.tasksByCareRecipient.r1!.tasks.at(-1);
    return task && 'completed_at' in task && task.completed_at;
  };
  expect(['11:59', '12:01', '12:03'].map(completedAt)).toEqual([now, now, null]);
});

test('unplanned tasks last until they are taken back or their visit ends', () => {
  const unplanned = (id: string, visit_id: string) =>
    ({ care_recipient_id: 'r1', visit_id, unplanned_task_instance_id: id }) as UnplannedTask;
  const [first, second, later] = [unplanned('1', 'v1'), unplanned('2', 'v1'), unplanned('3', 'v2')];
  const recorded = run(initialState, ...[first!, second!, later!].map(addUnplannedTaskToState));
  // Starts again from the three recorded tasks on each call, so one removal does not show in the
  // next.
  const left = (...actions: Action[]) => run(recorded, ...actions).unplannedTasksByCareRecipient.r1!.tasks;
  expect(left()).toEqual([first, second, later]);
  expect(left(reportUnplannedTaskRemoved(first!))).toEqual([second, later]);
  const ending = { id: 'e1', timestamp: now, caregiver_id: 'c1', care_recipient_id: 'r1', visit_id: 'v1' };
  // Queueing the event is enough: the tasks of v1 go before it has been accepted, and v2 keeps its
  // own.
  for (const event_type of ['visit_completed', 'visit_cancelled'] as const)
    expect(left(queueEventForCollection({ ...ending, event_type }))).toEqual([later]);
});
