import type { TaskInstance } from '@/domain/taskInstances';
import { reportOnce } from '@/services/vendors/reportOnce';
import { exampleDose, exampleDoseEvent, exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import rootReducer from '../rootReducer';
import {
  getMedicationScheduleHistory,
  getRecipientMedicationTasksGroupedBySession,
  getRecipientRegularTasksGroupedBySession,
  groupBlisterPackByDose,
} from './tasksOfDaySelectors';

jest.mock('@/services/vendors/reportOnce');

const withClient = (timezone?: string) =>
  rootReducer(undefined, getResidentsListSuccess([{ id: 'r1', timezone }]));
const london = withClient('Europe/London');

afterEach(() => jest.useRealTimers());

const taskAt = (timestamp: string) => exampleTask({ id: timestamp, timestamp });
const idsToday = (state: typeof london, tasks: readonly TaskInstance[]) =>
  getRecipientRegularTasksGroupedBySession(state, 'r1', tasks).MORNING?.map(({ id }) => id) ?? [];

test.each([
  // The day on which the clocks go back has 25 hours.
  ['Europe/London', '2026-10-25T12:00:00Z', '2026-10-24T23:00:00Z', '2026-10-25T23:59:59Z'],
  ['Europe/London', '2026-03-29T12:00:00Z', '2026-03-29T00:00:00Z', '2026-03-29T22:59:59Z'],
  ['Asia/Tokyo', '2026-05-12T16:00:00Z', '2026-05-12T15:00:00Z', '2026-05-13T14:59:59Z'],
  ['Nowhere/Atall', '2026-05-12T12:00:00Z', '2026-05-11T23:00:00Z', '2026-05-12T22:59:59Z'],
])("today's tasks of a client in %s at %s", (zone, now, first, last) => {
  setTime(now);
  const next = new Date(Date.parse(last) + 1000).toISOString();
  const before = new Date(Date.parse(first) - 1000).toISOString();
  const tasks = [before, first, last, next].map(taskAt);
  expect(idsToday(withClient(zone), tasks)).toEqual([first, last]);
});

test('midnight changes the day although nothing changes in the store', () => {
  const tasks = [taskAt('2026-05-12T10:00:00Z'), taskAt('2026-05-13T10:00:00Z')];
  setTime('2026-05-12T22:59:00Z');
  expect(idsToday(london, tasks)).toEqual([tasks[0]!.id]);
  setTime('2026-05-12T23:01:00Z');
  expect(idsToday(london, tasks)).toEqual([tasks[1]!.id]);
});

test('an unknown client has no tasks, and the report names nobody', () => {
  setTime('2026-05-12T12:00:00Z');
  expect(getRecipientMedicationTasksGroupedBySession(london, 'r9', [exampleDose()])).toEqual({});
  expect(reportOnce).toHaveBeenCalledWith(expect.any(String), { recipientId: 'r9', knownRecipients: 1 });
});

describe('a medicine taken as needed', () => {
  const prn = { type: 'PRN', medication_schedule_id: 'prn1', time_slot: 'ANYTIME' } as const;
  const given = exampleDoseEvent({ timestamp: '2026-05-12T08:10:00+01:00' });
  const template = exampleDose({
    ...prn,
    id: 'day',
    timestamp: '2026-05-12T00:00:00+01:00',
    events: [given],
  });
  const dose = exampleDose({ ...prn, id: 'dose', timestamp: given.timestamp, events: [given] });

  test('is listed once a day, with each dose once', () => {
    setTime('2026-05-12T12:00:00Z');
    const scheduled = exampleDose();
    const grouped = getRecipientMedicationTasksGroupedBySession(london, 'r1', [template, dose, scheduled]);
    expect(grouped).toEqual({
      PRN: { ANYTIME: { 0: [template] } },
      SCHEDULED: { MORNING: { 7: [scheduled] } },
    });
    expect(getRecipientMedicationTasksGroupedBySession(london, 'r1', [dose])).toEqual({});
  });

  test('tells of its doses after midnight, and of a client whose day begins earlier than that of the phone', () => {
    const history = (...tasks: TaskInstance[]) =>
      getMedicationScheduleHistory('prn1', tasks).map(({ id }) => id);
    setTime('2026-05-13T00:30:00+01:00');
    const late = exampleDoseEvent({ timestamp: '2026-05-12T23:30:00+01:00' });
    expect(history({ ...template, events: [given, late] })).toEqual([given.id, late.id]);
    setTime('2026-05-13T08:30:00+01:00');
    expect(history({ ...template, events: [given, late] })).toEqual([late.id]);

    setTime('2026-05-12T12:00:00+01:00');
    expect(history({ ...template, timestamp: '2026-05-12T00:00:00+02:00' })).toEqual([given.id]);
    const yesterday = exampleDose({
      medication_schedule_id: 'prn1',
      timestamp: '2026-05-11T08:00:00+01:00',
      events: [given],
    });
    expect(history(yesterday)).toEqual([]);
  });
});

test('blister doses carry the number of their pack', () => {
  setTime('2026-05-12T12:00:00Z');
  const blister = (id: string, time: string, slot: 'MORNING' | 'NIGHT' | 'LUNCH') =>
    exampleDose({ id, type: 'BLISTER', timestamp: `2026-05-12T${time}:00+01:00`, time_slot: slot });
  const [night, one, two] = [
    blister('n', '23:00', 'NIGHT'),
    blister('a', '08:00', 'MORNING'),
    blister('b', '08:30', 'MORNING'),
  ];
  const lunch = blister('l', '12:00', 'LUNCH');
  const number = () => groupBlisterPackByDose(london, 'r1', [night, one, two, lunch], [night, one, two]);
  expect(number()).toEqual({ 0: [lunch], 1: [one, two], 2: [night] });
  expect(number()).toBe(number());
});
