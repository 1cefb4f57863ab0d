/*
 * Checks how form values become observations, for a single dose and for a blister pack. The form
 * can still hold reasons from an answer that was later changed, so most cases start from values
 * with both kinds of reason and check that only the fitting one is kept. The clock is fixed, as
 * timestamps and some ids are derived from it.
 */
import { exampleDose } from '../../../../test/basics/exampleTasks';
import { setTime } from '../../../../test/basics/setTime';
import { buildObservations, buildPackObservations, type DoseValues } from './doseEvents';

// The milliseconds and the offset are there on purpose: a single dose is expected without the
// milliseconds, a pack with them, and an as-needed id in UTC.
beforeEach(() => setTime('2026-05-12T08:05:06.789+01:00'));
afterEach(() => jest.useRealTimers());

const taken = 'regular_medication_taken';
const notTaken = 'regular_medication_not_taken';
const notObserved = 'regular_medication_not_observed';

/** The carer went back, chose again, and left both reasons behind. */
const changedMind: DoseValues = { reason: 'HOSPITALISED', medication_failure_reason: 'REFUSED' };

test('a dose carries no reason of an outcome that was given up', () => {
  const record = {
    timestamp: '2026-05-12T08:05:06+01:00',
    care_recipient_id: 'r1',
    medicine: 'Ramipril 5mg capsules',
    medication_type: 'SCHEDULED',
    task_instance_id: 'm1',
    dose_size: '1 capsule',
    medical_product_id: 'p1',
    note: '',
  };
  // The same leftover reasons go in each time; only the outcome differs.
  const build = (administered: typeof taken | typeof notTaken | typeof notObserved) =>
    buildObservations(exampleDose(), { ...changedMind, administered });
  // Readers ask whether the field is there.
  expect(build(taken)).toStrictEqual([{ event_type: taken, ...record }]);
  // `toStrictEqual` also fails on a key that is present but undefined, which `toEqual` would let
  // pass.
  expect(build(notTaken)).toStrictEqual([
    { event_type: notTaken, ...record, medication_failure_reason: 'REFUSED' },
  ]);
  expect(build(notObserved)).toStrictEqual([{ event_type: notObserved, ...record, reason: 'HOSPITALISED' }]);
  // Without an outcome there is nothing to record, even though reasons are filled in. DoseFlow
  // relies on the empty list to refuse the submission.
  expect(buildObservations(exampleDose(), changedMind)).toEqual([]);
});

test('each as-needed dose is an instance of its own', () => {
  // The id joins the schedule to the time of recording: 08:05:06.789 at +01:00 becomes
  // 07:05:06.000Z, with the milliseconds set to zero.
  const [dose] = buildObservations(exampleDose({ type: 'PRN' }), { administered: taken });
  expect(dose).toMatchObject({ task_instance_id: 'schedule1_2026-05-12T07:05:06.000Z' });
});

describe('a blister pack', () => {
  // Ids of as-needed doses hold a time, and with it a full stop.
  const medications = ['a', 'b_2026-05-12T07:00:00.000Z'].map((id) => exampleDose({ id, type: 'BLISTER' }));
  // Unlike a single dose, a medicine of a pack is expected without dose size and product id, but
  // with its planned time as `expected_dose_timestamp`.
  const recordOf = ({ id, timestamp }: (typeof medications)[0]) => ({
    timestamp: '2026-05-12T08:05:06.789+01:00',
    care_recipient_id: 'r1',
    medicine: 'Ramipril 5mg capsules',
    medication_type: 'BLISTER',
    task_instance_id: id,
    expected_dose_timestamp: timestamp,
  });
  const [one, other] = medications.map(recordOf);
  // Gives the outcomes by position and files them under the medicines' ids, as the form does.
  const build = (...[first, second]: (typeof taken | typeof notTaken | typeof notObserved)[]) =>
    buildPackObservations(medications, {
      ...changedMind,
      note: 'Slept.',
      administered: { [medications[0]!.id]: first, [medications[1]!.id]: second },
    });

  // Each row holds the outcomes, then the extra fields expected of the first and of the second
  // medicine. If both share an outcome, both carry the note; if only one was taken, the note goes
  // with the one that was not. A taken medicine has its failure reason set to null, so the
  // leftover REFUSED does not reach it.
  test.each([
    [
      [taken, taken],
      { medication_failure_reason: null, note: 'Slept.' },
      { medication_failure_reason: null, note: 'Slept.' },
    ],
    [
      [taken, notTaken],
      { medication_failure_reason: null },
      { medication_failure_reason: 'REFUSED', note: 'Slept.' },
    ],
    [
      [notObserved, notObserved],
      { reason: 'HOSPITALISED', note: 'Slept.' },
      { reason: 'HOSPITALISED', note: 'Slept.' },
    ],
  ] as const)('%j: each medicine has a record of its own', (outcomes, first, second) => {
    expect(build(...outcomes)).toStrictEqual([
      { event_type: outcomes[0], ...one, ...first },
      { event_type: outcomes[1], ...other, ...second },
    ]);
  });

  test('has no note where nobody wrote one', () => {
    const administered = { a: notTaken } as const;
    // Neither a note nor a reason was given, so neither key may appear, not even as undefined.
    expect(buildPackObservations([medications[0]!], { administered })).toStrictEqual([
      { event_type: notTaken, ...one },
    ]);
    expect(buildPackObservations(medications, { administered: {} })).toEqual([]);
  });
});
