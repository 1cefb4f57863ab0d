/*
 * Checks two things: how the latest event of each medicine in a blister pack merges into one
 * outcome for the whole pack, and whether an as-needed medicine is still listed once its rule has
 * an end. The outcome tests build events and medicines that are tied by instance id. The as-needed
 * tests freeze the clock, because the end is compared with the current time.
 */
import { exampleDose, exampleDoseEvent } from '../../test/basics/exampleTasks';
import { getBlisterPackOutcome, omitInactivePRN } from './medicationOutcomes';

const types = {
  taken: 'regular_medication_taken',
  maybe: 'regular_medication_maybe_taken',
  partially: 'regular_medication_partially_taken',
  notTaken: 'regular_medication_not_taken',
  notObserved: 'regular_medication_not_observed',
  notRecorded: 'no_medication_observation_received',
};
type Outcome = keyof typeof types;

// Mixed results follow a ranking in which the first type found wins, so maybe beats notObserved.
// Only taken beside another ranked type turns into partially. notRecorded is not ranked, so it
// shows only when nothing else is there.
test.each<[Outcome[], Outcome]>([
  [['taken', 'taken'], 'taken'],
  [['taken', 'notTaken'], 'partially'],
  [['maybe', 'notObserved'], 'maybe'],
  [['notObserved', 'notTaken'], 'notObserved'],
  [['notTaken', 'notTaken'], 'notTaken'],
  [['notRecorded', 'taken'], 'taken'],
  [['notRecorded', 'notRecorded'], 'notRecorded'],
])('a pack with %j is %s', (outcomes, expected) => {
  const medicines = outcomes.map((_, index) => exampleDose({ id: `${index}` }));
  // The index ties each event to its medicine; under one shared id, only the latest event would
  // count.
  const events = outcomes.map((outcome, index) =>
    exampleDoseEvent({ event_type: types[outcome], task_instance_id: `${index}` }),
  );
  expect(getBlisterPackOutcome(events, medicines)).toBe(types[expected]);
});

test('of each medicine the latest event counts, by the instant', () => {
  // 09:30+02:00 is 07:30 UTC, so this is the earlier event although its text sorts later.
  const first = exampleDoseEvent({ timestamp: '2026-05-12T09:30:00+02:00', event_type: types.notTaken });
  const second = exampleDoseEvent({ timestamp: '2026-05-12T08:00:00Z' });
  expect(getBlisterPackOutcome([second, first], [exampleDose()])).toBe(types.taken);
  const other = exampleDoseEvent({ task_instance_id: 'm2' });
  expect(getBlisterPackOutcome([second, first, other], [exampleDose(), exampleDose()])).toBe(types.taken);
});

test('a record that came late counts more than the notice that there was none', () => {
  const taken = exampleDoseEvent({ timestamp: '2026-05-12T07:40:00Z' });
  const notice = { event_type: types.notRecorded, timestamp: '2026-05-12T11:30:00Z' };
  const events = [taken, exampleDoseEvent(notice), exampleDoseEvent({ ...notice, task_instance_id: 'm2' })];
  expect(getBlisterPackOutcome(events, [exampleDose()])).toBe(types.taken);
  expect(getBlisterPackOutcome(events, [exampleDose(), exampleDose({ id: 'm2' })])).toBe(types.taken);
});

describe('an as-needed medicine', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-12T12:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  // An end equal to now has not passed: 13:00 in London is exactly the frozen 12:00 UTC. Month 99
  // can't be read, so that medicine stays.
  test.each([
    ['FREQ=DAILY', 'Europe/London', true],
    // 13:00 in London, 21:00 in Tokyo
    ['FREQ=DAILY;UNTIL=20260512T130000Z', 'Europe/London', true],
    ['FREQ=DAILY;UNTIL=20260512T125959Z', 'Europe/London', false],
    ['FREQ=DAILY;UNTIL=20260512T200000Z;INTERVAL=1', 'Asia/Tokyo', false],
    ['FREQ=DAILY;UNTIL=20260512', 'Europe/London', true],
    ['FREQ=DAILY;UNTIL=20260511', 'Europe/London', false],
    ['FREQ=DAILY;UNTIL=20269999', 'Europe/London', true],
  ])('%s ends by the clock of %s: listed %s', (rrule, timezone, isListed) => {
    expect(omitInactivePRN({ timezone })(exampleDose({ type: 'PRN', rrule }))).toBe(isListed);
    expect(omitInactivePRN({ timezone })(exampleDose({ rrule }))).toBe(true);
  });
});
