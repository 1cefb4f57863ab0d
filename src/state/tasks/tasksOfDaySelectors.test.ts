/*
 * Checks how tasks are picked by a client's own day, grouped, and searched for earlier doses of a
 * medicine. The state comes from the real root reducer and supplies just the client and the time
 * zone; the tasks are passed to the selectors as lists. Each test sets the clock before it calls a
 * selector, because the day and the look-back depend on the present moment. In May a London day
 * runs from 23:00 to 23:00 in UTC.
 */
import type { MedicationTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { reportOnce } from '@/services/vendors/reportOnce';
import { exampleDose, exampleDoseEvent, exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import rootReducer from '../rootReducer';
import {
  findWhetherTooEarly,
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

// Each row holds the zone, the present moment and the first and last second of the local day.
// London's March day has 23 hours, and 16:00Z on 12 May is already 01:00 on the 13th in Tokyo. A
// zone that does not exist is expected to give the bounds of a London day.
test.each([
  // The day on which the clocks go back has 25 hours.
  ['Europe/London', '2026-10-25T12:00:00Z', '2026-10-24T23:00:00Z', '2026-10-25T23:59:59Z'],
  ['Europe/London', '2026-03-29T12:00:00Z', '2026-03-29T00:00:00Z', '2026-03-29T22:59:59Z'],
  ['Asia/Tokyo', '2026-05-12T16:00:00Z', '2026-05-12T15:00:00Z', '2026-05-13T14:59:59Z'],
  ['Nowhere/Atall', '2026-05-12T12:00:00Z', '2026-05-11T23:00:00Z', '2026-05-12T22:59:59Z'],
])("today's tasks of a client in %s at %s", (zone, now, first, last) => {
  setTime(now);
  // One second after the last is exactly the start of the next day, which pins the upper bound as
  // excluded.
  const next = new Date(Date.parse(last) + 1000).toISOString();
  const before = new Date(Date.parse(first) - 1000).toISOString();
  const tasks = [before, first, last, next].map(taskAt);
  expect(idsToday(withClient(zone), tasks)).toEqual([first, last]);
});

test('midnight changes the day although nothing changes in the store', () => {
  const tasks = [taskAt('2026-05-12T10:00:00Z'), taskAt('2026-05-13T10:00:00Z')];
  // It is 23:59 in London here and 00:01 at the second call. State and list remain the same
  // objects, so a result remembered by these alone would be stale.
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
  // Shares its schedule and its event with the template, so joining the events of both unchecked
  // would show the dose twice.
  const dose = exampleDose({ ...prn, id: 'dose', timestamp: given.timestamp, events: [given] });

  test('is listed once a day, with each dose once', () => {
    setTime('2026-05-12T12:00:00Z');
    const scheduled = exampleDose();
    const grouped = getRecipientMedicationTasksGroupedBySession(london, 'r1', [template, dose, scheduled]);
    expect(grouped).toEqual({
      PRN: { ANYTIME: { 0: [template] } },
      SCHEDULED: { MORNING: { 7: [scheduled] } },
    });
    // Nothing stands for the day here: this instance is not at midnight, and its event keeps it
    // from being taken for a day planned elsewhere.
    expect(getRecipientMedicationTasksGroupedBySession(london, 'r1', [dose])).toEqual({});
  });

  test('stays on the list of a client who has moved to another time zone', () => {
    setTime('2026-05-12T12:00:00Z');
    const unrecorded = { ...template, timestamp: '2026-05-12T00:00:00+01:00', events: [] };
    // Midnight in London is 01:00 in Berlin, so the instance fails the midnight check. It is kept
    // because it has no events and its schedule has no instance at midnight.
    const berlin = withClient('Europe/Berlin');
    const { PRN } = getRecipientMedicationTasksGroupedBySession(berlin, 'r1', [unrecorded, dose]);
    expect(PRN).toEqual({ ANYTIME: { 0: [{ ...unrecorded, events: [given] }] } });
  });
});

test('what was given lately counts after midnight, for as long as the prescription says, and whoever gave it', () => {
  const patch = { timing: { repeat: { period: 72, period_unit: 'h' } } };
  const substance = { id: 'p2', full_name: 'Ramipril 2.5mg tablets', vtm_name: 'Ramipril', route: 'Oral' };
  const other = { id: 'p3', full_name: 'Aspirin 75mg tablets', vtm_name: 'Aspirin', route: 'Oral' };
  const given = (timestamp: string, fields: Partial<MedicationTaskInstance> = {}, event_type?: string) =>
    exampleDose({
      id: timestamp,
      medication_schedule_id: timestamp,
      timestamp,
      events: [exampleDoseEvent({ id: timestamp, timestamp, ...(event_type && { event_type }) })],
      ...fields,
    });
  // The second is another substance and the last says that no observation was received; neither is
  // expected in the history. The third is another product of the same substance and counts.
  const tasks = [
    given('2026-05-12T09:00:00Z'),
    given('2026-05-13T00:10:00Z', { product: other }),
    given('2026-05-12T21:10:00Z', { product: substance }),
    given('2026-05-12T21:40:00Z', {}, 'regular_medication_not_observed'),
    given('2026-05-12T21:50:00Z', {}, 'regular_medication_not_taken'),
    given('2026-05-12T22:00:00Z', {}, 'no_medication_observation_received'),
  ];
  const times = (medicine: MedicationTaskInstance) =>
    getMedicationScheduleHistory(medicine, tasks).map(({ id }) => id.slice(8, 16));
  const prn = exampleDose({ type: 'PRN' });
  setTime('2026-05-13T00:30:00Z');
  expect(times(prn)).toEqual(['12T21:50', '12T21:40', '12T21:10', '12T09:00']);
  // Of a planned medicine, the last that was given will do.
  expect(times(exampleDose())).toEqual(['12T21:50', '12T21:40', '12T21:10']);
  // The plain look-back is expected to be a day: at 21:20 the dose of 21:10 is ten minutes too
  // old, while 21:40 still counts. A period of 72 hours or a limit over 7 days reaches further.
  setTime('2026-05-13T21:20:00Z');
  expect(times(prn)).toEqual(['12T21:50', '12T21:40']);
  expect(times({ ...prn, ...patch })).toHaveLength(4);
  const max_dose_per_period = { numerator: { value: 2 }, denominator: { value: 7, unit: 'd' } };
  expect(times({ ...prn, max_dose_per_period })).toHaveLength(4);
  // This is a week and almost two hours after the dose of 21:10, so a weekly medicine has to look
  // back somewhat longer than seven days.
  setTime('2026-05-19T23:00:00Z');
  expect([times(exampleDose()), times(exampleDose({ rrule: 'FREQ=WEEKLY;BYDAY=TU' }))]).toEqual([
    [],
    ['12T21:50', '12T21:40', '12T21:10'],
  ]);
});

describe('the next dose of a medicine that is given as needed', () => {
  const every = (period: number, period_unit: string) => ({ timing: { repeat: { period, period_unit } } });
  const atMost = (value: number) => ({
    max_dose_per_period: { numerator: { value }, denominator: { value: 24, unit: 'h' } },
  });
  const prn = exampleDose({ id: 'prn', type: 'PRN', medication_schedule_id: 'prn' });
  const give = (
    dose: MedicationTaskInstance,
    timestamp: string,
    event_type = 'regular_medication_taken',
  ): MedicationTaskInstance => ({
    ...dose,
    id: timestamp,
    timestamp,
    events: [exampleDoseEvent({ timestamp, event_type })],
  });
  const planned = exampleDose({ medication_schedule_id: 'planned' });
  // Yields day and time in UTC, such as 13T02:10, or undefined if there is no need to wait.
  const nextAt = (medicine: MedicationTaskInstance, ...tasks: MedicationTaskInstance[]) => {
    const next = findWhetherTooEarly(medicine, [prn, planned, ...tasks])?.next;
    return next && new Date(next).toISOString().slice(8, 16);
  };

  beforeEach(() => setTime('2026-05-13T00:30:00Z'));

  // Hours are counted exactly: 20:30 plus four hours is the present moment, and the wait is over.
  // Intervals in days and the daily limit are expected to end an hour early: three days after
  // 01:30 on the 11th gives 00:30 on the 14th, and one a day after 09:00 gives 08:00.
  test.each([
    ['after the interval', every(4, 'h'), '12T20:30', undefined],
    ['within it, over midnight', every(4, 'h'), '12T22:10', '13T02:10'],
    ['on the third day, an hour earlier', every(3, 'd'), '10T01:30', undefined],
    ['on the second day of three', every(3, 'd'), '11T01:30', '14T00:30'],
    ['without an interval', {}, '13T00:10', undefined],
    ['one a day, half an hour earlier than yesterday', atMost(1), '12T01:00', undefined],
    ['one a day, on the same day', atMost(1), '12T09:00', '13T08:00'],
  ])('%s', (_, limits, given, next) => {
    const medicine = { ...prn, ...limits };
    expect(nextAt(medicine, give(medicine, `2026-05-${given}:00Z`))).toBe(next);
  });

  test('waits until the oldest of as many as are allowed is a day old', () => {
    // The interval after 18:00 ended at 22:00, so the limit decides: three doses are used up, and
    // the oldest, of 04:00, makes room 23 hours later, at 03:00. With two doses that count there
    // is room at once.
    const medicine = { ...prn, ...every(4, 'h'), ...atMost(3) };
    const times = ['12T04:00', '12T10:00', '12T18:00'].map((time) => `2026-05-${time}:00Z`);
    const given = times.map((time) => give(medicine, time));
    expect(nextAt(medicine, ...given)).toBe('13T03:00');
    expect(nextAt(medicine, ...given.slice(1))).toBeUndefined();
    expect(
      nextAt(medicine, give(medicine, times[0]!, 'regular_medication_not_taken'), ...given.slice(1)),
    ).toBe(undefined);
  });

  test('counts the same product by another prescription, unless its carer had tapped the wrong medicine', () => {
    const medicine = { ...prn, ...every(4, 'h') };
    const time = '2026-05-12T23:00:00Z';
    const slip = give(planned, time);
    const correction = { timestamp: '2026-05-12T23:05:00Z', event_type: 'regular_medication_not_taken' };
    // The list of events was made by give for this dose alone, so the correction does not reach
    // the planned dose.
    slip.events.push(exampleDoseEvent(correction));
    const ofOtherProduct = { ...planned, product: { ...planned.product, id: 'other' } };
    const doses = [give(planned, time), slip, give(ofOtherProduct, time)];
    // 23:00 plus four hours is 03:00. The slip drops out by its carer's later record, the third
    // dose by the other id of its product.
    expect(doses.map((dose) => nextAt(medicine, dose))).toEqual(['13T03:00', undefined, undefined]);
    // Planned doses follow each other as they were prescribed.
    expect(nextAt({ ...planned, ...every(4, 'h') }, give(medicine, time))).toBeUndefined();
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
  // Lunch is left out of the tasks passed below, so no pack is found for it and it falls under 0.
  const lunch = blister('l', '12:00', 'LUNCH');
  const number = () => groupBlisterPackByDose(london, 'r1', [night, one, two, lunch], [night, one, two]);
  expect(number()).toEqual({ 0: [lunch], 1: [one, two], 2: [night] });
  // Numbers and lists are built anew on each call; the same object comes back because they are
  // compared by content.
  expect(number()).toBe(number());
  // Tonight's dose keeps its number when the next day has begun.
  const tomorrow = exampleDose({ ...one, id: 'c', timestamp: '2026-05-13T08:00:00+01:00' });
  // Each dose is counted among the tasks of its own day: the night dose comes after the morning of
  // the 12th, and the new morning is first on the 13th.
  setTime('2026-05-13T00:20:00+01:00');
  expect(groupBlisterPackByDose(london, 'r1', [night, tomorrow], [night, one, two, tomorrow])).toEqual({
    1: [tomorrow],
    2: [night],
  });
});
