/*
 * Tests the visit reducer through sequences of timed actions, and the migrations of stored visits.
 * Most cases start from one shared visit and reduce a list of steps into a final state, of which
 * only the telling parts are compared. Time reaches the code in two ways: check-in and check-out
 * attempts read the clock, which play sets before every step, while scores and handovers bring a
 * timestamp in the action. The migration cases freeze the clock at 09:00, because missing times
 * are filled with the current one.
 */
import type { UnknownAction } from 'redux';
import type { News2Score, News2Values } from '@/domain/news2';
import { unlinkPartnerVisitFromOrvaneVisit } from '../visits/visitsActions';
import {
  attemptCheckIn,
  attemptCheckOut,
  handInNews2,
  recordNews2VitalSigns,
  recordSbardConcern,
  startVisit,
} from './visitActions';
import { parkedVisitsMigration, visitStateMigration } from './visitMigrations';
import { visitReducer } from './visitReducer';
import type { PresenceVerification, VisitValidationOptions, VisitState } from './visitTypes';

const at = (time: string) => `2026-05-12T${time}:00.000Z`;

/**
 * A 'none' carries neither a time nor a verified flag, so its time argument can be left out. For
 * geo at 09:02 the result holds geo_timestamp and geo_verified under geo.
 */
const proof = (method: 'geo' | 'otp' | 'qr' | 'none', time = ''): VisitValidationOptions => ({
  presence_verification: {
    presence_verification_method: [method],
    ...(method !== 'none' && {
      [method]: { [`${method}_timestamp`]: at(time), [`${method}_verified`]: true },
    }),
  } as PresenceVerification,
});

// play and the migration tests leave the clock faked, so it is given back after each test.
afterEach(() => jest.useRealTimers());

/** The visit after actions at their times. */
function play(steps: [time: string, action: UnknownAction][], from?: VisitState): VisitState {
  return steps.reduce<VisitState | undefined>((state, [time, action]) => {
    // Set before the reducer runs, since the events take their time from new Date().
    jest.useFakeTimers({ now: Date.parse(at(time)) });
    return visitReducer(state, action);
  }, from)!;
}
/**
 * Shared by the tests below. They can all start from it because the reducer returns new states and
 * leaves this one unchanged.
 */
const started = play([['08:55', startVisit('r1', 'c1', 'v1', 'plan1')]]);

test('the check-in has the time of the first proof, and gathers all of them', () => {
  // The attempt at 09:00 brings no proof, so its time is not kept. Geo at 09:02 is the first proof
  // and fixes the time, and otp at 09:04 adds a method without moving it. The skip flag of the
  // first attempt must outlast both. The check-in is still incomplete, as withEvent completes it
  // only once the event is queued.
  const { checkIn } = play(
    [
      ['09:00', attemptCheckIn({ skip_scheduled_same_day_warning: true })],
      ['09:02', attemptCheckIn(proof('geo', '09:02'))],
      ['09:04', attemptCheckIn(proof('otp', '09:04'))],
    ],
    started,
  );
  expect(checkIn).toMatchObject({
    is_complete: false,
    completed_verification_steps: ['geo', 'otp'],
    skip_scheduled_same_day_warning: true,
    event: {
      event_type: 'check_in',
      visit_id: 'v1',
      care_recipient_id: 'r1',
      timestamp: at('09:02'),
      presence_verification_method: ['geo', 'otp'],
      geo_verified: true,
      otp_verified: true,
    },
  });
});

// All attempts happen at 17:06, so a result of 17:05 can only come from a proof. In the first row
// geo at 17:05 beats qr at 17:02, and the empty attempt after them changes nothing. In the second,
// 'none' outweighs the dated geo proof.
test.each<[string, VisitValidationOptions[], string]>([
  ['the latest proof', [proof('geo', '17:05'), proof('qr', '17:02'), {}], '17:05'],
  ['now, after a plain confirmation', [proof('geo', '17:05'), proof('none')], '17:06'],
  ['now, without any proof', [{}, {}], '17:06'],
])('the check-out has the time of %s', (_, attempts, time) => {
  const steps = attempts.map((options): [string, UnknownAction] => ['17:06', attemptCheckOut(options)]);
  expect(play(steps, started).checkOut?.event.timestamp).toBe(at(time));
});

// After nine minutes the qr proof still counts and geo joins it; after eleven it is gone and the
// check-out starts over with geo alone. The time is that of the geo proof in both rows, so it is
// the list of methods that tells them apart.
test.each([
  // What was half done at 17:00 is gone on with at the second time.
  ['17:09', ['qr', 'geo'], '17:09'],
  ['17:11', ['geo'], '17:11'],
])('a half-done check-out at %s', (time, methods, leftAt) => {
  const { checkOut } = play(
    [
      ['17:00', attemptCheckOut(proof('qr', '17:00'))],
      [time, attemptCheckOut(proof('geo', time))],
    ],
    started,
  );
  expect(checkOut).toMatchObject({ completed_verification_steps: methods, event: { timestamp: at(leftAt) } });
});

// Neither attempt has a proof, and merging alone would stamp such an event with 23:50. The first
// row pins the exception: answering the question keeps the time at which the carer pressed the
// button, even more than five hours later.
test.each([
  // The question about open tasks stood there over night.
  ['its answer', { skip_visit_task_validation: true }, '18:26'],
  ['another press of the button', {}, '23:50'],
])('a check-out at 18:26 that ends at 23:50 with %s', (_, options, leftAt) => {
  const steps: [string, UnknownAction][] = [
    ['18:26', attemptCheckOut()],
    ['23:50', attemptCheckOut(options)],
  ];
  expect(play(steps, started).checkOut?.event.timestamp).toBe(at(leftAt));
});

// The proof of 06:41 is too old by 07:56 and must not fix the time. The fresh geo proof counts as
// the first one again, and otp a minute later leaves 07:56 alone. Without the restart the visit
// would begin at 06:41.
test('a check-in that was begun in bed and is finished at the door has the time of the door', () => {
  const { checkIn } = play(
    [
      ['06:41', attemptCheckIn(proof('geo', '06:41'))],
      ['07:56', attemptCheckIn()],
      ['07:56', attemptCheckIn(proof('geo', '07:56'))],
      ['07:57', attemptCheckIn(proof('otp', '07:57'))],
    ],
    started,
  );
  expect(checkIn?.event).toMatchObject({ timestamp: at('07:56'), geo_timestamp: at('07:56') });
});

// The third attempt has a proof but no reason, so 'Traffic' is overwritten with undefined. The two
// flags were given at 17:00 only and have to survive both later attempts.
test('what a check-out attempt brings stays, but for its reason', () => {
  const { checkOut, hasDisplayedMedicationWarning } = play(
    [
      ['17:00', attemptCheckOut({ skip_visit_task_validation: true, automatic_visit_submission: true })],
      ['17:01', attemptCheckOut({ ...proof('geo', '17:01'), visit_duration_discrepancy_reason: 'Traffic' })],
      ['17:02', attemptCheckOut(proof('qr', '17:02'))],
    ],
    started,
  );
  expect(hasDisplayedMedicationWarning).toBe(true);
  expect(checkOut).toMatchObject({ automatic_visit_submission: true });
  expect(checkOut?.event.visit_duration_discrepancy_reason).toBeUndefined();
});

// With an undefined state the reducer starts without a visit, which both attempts refuse by
// throwing. Unlinking plan2 leaves plan1 in place, and only unlinking plan1 clears it.
test('an attempt without a visit is refused, and only its own plan is taken from a visit', () => {
  expect(() => visitReducer(undefined, attemptCheckIn())).toThrow('A visitId is required to check in');
  expect(() => visitReducer(undefined, attemptCheckOut())).toThrow('A Visit must be started');
  const unlink = (plan: string) => visitReducer(started, unlinkPartnerVisitFromOrvaneVisit('v1', plan, 'r1'));
  expect([unlink('plan2').visitPlanId, unlink('plan1').visitPlanId]).toEqual(['plan1', null]);
});

/**
 * The time is used for recorded values alone; 'handed in' becomes an action without a timestamp,
 * so its time just documents the sequence.
 */
type Entry = [time: string, entered: News2Values | 'handed in'];

/** The scores of a visit: their values, and which of their readings have which time. */
const scoresAfter = (entries: Entry[]) =>
  entries
    .map(([time, entered]) =>
      entered === 'handed in' ? handInNews2() : { ...recordNews2VitalSigns(entered), timestamp: at(time) },
    )
    .reduce<VisitState>(visitReducer, started)
    .news2?.map(({ values, times }) => ({ values, times }));

// A score stays open for an hour from its first entry, and corrections don't extend that: in the
// second case 02:01 is past 01:00 plus an hour, although the correction came at 01:40. An
// undefined reading removes the value but keeps a time, as body_temperature at 01:55 shows.
// Handing in closes a score early. In the last case 'unresponsive' replaces 'pain' in place, but
// 'alert' opens a new score, so that the worse level is not lost; the heart rate of 120 is carried
// over with its own time, 01:15.
test.each<[string, Entry[], News2Score[]]>([
  [
    'a slip is corrected, however long after, and what is missing is added',
    [
      ['01:00', { heart_rate: 180 }],
      ['01:12', { heart_rate: 80 }],
      ['01:50', { body_temperature: 38.5 }],
      ['01:55', { body_temperature: undefined }],
    ],
    [{ values: { heart_rate: 80 }, times: { heart_rate: at('01:12'), body_temperature: at('01:55') } }],
  ],
  [
    'an hour after its first entry a score is finished, though that one was corrected',
    [
      ['01:00', { heart_rate: 180 }],
      ['01:40', { heart_rate: 80 }],
      ['02:01', { heart_rate: undefined }],
      ['02:02', { heart_rate: 95 }],
    ],
    [
      { values: { heart_rate: 80 }, times: { heart_rate: at('01:40') } },
      { values: { heart_rate: 95 }, times: { heart_rate: at('02:02') } },
    ],
  ],
  [
    'whoever has read whom to call begins a new one',
    [
      ['01:00', { heart_rate: 135 }],
      ['01:02', 'handed in'],
      ['01:10', { heart_rate: 120 }],
    ],
    [
      { values: { heart_rate: 135 }, times: { heart_rate: at('01:00') } },
      { values: { heart_rate: 120 }, times: { heart_rate: at('01:10') } },
    ],
  ],
  [
    'she was unconscious, though she has come round since',
    [
      ['01:00', { heart_rate: 135, consciousness_level: 'pain' }],
      ['01:04', { consciousness_level: 'unresponsive' }],
      ['01:15', { heart_rate: 120 }],
      ['01:20', { consciousness_level: 'alert' }],
    ],
    [
      {
        values: { heart_rate: 120, consciousness_level: 'unresponsive' },
        times: { heart_rate: at('01:15'), consciousness_level: at('01:04') },
      },
      {
        values: { heart_rate: 120, consciousness_level: 'alert' },
        times: { heart_rate: at('01:15'), consciousness_level: at('01:20') },
      },
    ],
  ],
])('scores of a visit: %s', (_, entries, scores) => expect(scoresAfter(entries)).toEqual(scores));

test('a night holds several handovers: within an hour the last is corrected, later a new one begins', () => {
  const { sbard } = [
    { ...recordSbardConcern({ situation: 'Heart races' }), timestamp: at('01:10') },
    { ...recordSbardConcern({ situation: 'Her heart races' }), timestamp: at('01:40') },
    { ...recordSbardConcern({ decision: 'GP comes at 9' }), timestamp: at('03:00') },
    { ...recordSbardConcern({ assessment: undefined }), timestamp: at('03:10') },
    { ...recordSbardConcern({ situation: 'She fell' }), timestamp: at('08:10') },
    { ...recordSbardConcern({ decision: 'Ambulance' }), timestamp: at('08:20') },
  ].reduce<VisitState>(visitReducer, started);
  // The decision of 03:00 joins the first handover, which had none yet, though 80 minutes had
  // passed since 01:40. The undefined assessment at 03:10 changes nothing, not even writtenAt. At
  // 08:10 the situation is already filled and the hour is over, so a second handover begins, and
  // the decision at 08:20 completes it.
  expect(sbard).toEqual([
    { values: { situation: 'Her heart races', decision: 'GP comes at 9' }, writtenAt: at('03:00') },
    { values: { situation: 'She fell', decision: 'Ambulance' }, writtenAt: at('08:20') },
  ]);
});

/**
 * The oldest stored form, an event without a wrapper. Its methods become the completed steps in
 * the wrapped form.
 */
const bareEvent = { event_type: 'check_in', presence_verification_method: ['geo'] };
const wrapped = { event: bareEvent, is_complete: true, completed_verification_steps: ['geo'] };
/**
 * Has the shape that marks a visit of the rostering system, so the migration gives it no plan of
 * its own.
 */
const uuid = 'b3f1c9a0-7d52-4a0e-9f43-0c2d8a6be111';

/**
 * The temperature has no time on purpose: it must get the 09:00 of the migration, while the heart
 * rate keeps 01:00.
 */
const oneScore = {
  news2: { heart_rate: 135, body_temperature: 38 },
  news2Times: { heart_rate: at('01:00') },
  sbard: { situation: 'Drowsy' },
};
const scoreInList = {
  news2: [{ values: oneScore.news2, times: { heart_rate: at('01:00'), body_temperature: at('09:00') } }],
  sbard: [{ values: oneScore.sbard, writtenAt: at('09:00') }],
};

// The first column is the stored version, and just the steps above it may run. From 2, a check-in
// is wrapped and an id that is no UUID becomes the plan, while partnerVisitId disappears. From 3,
// the wrapped check-in must not be wrapped again. From 4, the plan stays null although V-1042 is
// no UUID, since that step is already behind it. From 9, only the lists are made.
test.each([
  [
    2,
    { visitId: 'V-1042', checkIn: bareEvent, partnerVisitId: 'p1' },
    { checkIn: wrapped, visitPlanId: 'V-1042' },
  ],
  [2, { visitId: uuid, checkIn: bareEvent }, { checkIn: wrapped, visitPlanId: null }],
  [2, { visitId: null }, { visitPlanId: null }],
  [3, { visitId: 'V-1042', checkIn: wrapped }, { checkIn: wrapped, visitPlanId: 'V-1042' }],
  [4, { visitId: 'V-1042', visitPlanId: null, checkIn: wrapped }, { checkIn: wrapped, visitPlanId: null }],
  [9, { visitId: 'V-1042', ...oneScore }, scoreInList],
])('a visit that format version %i stored: %j', async (version, stored, migrated) => {
  // Every row is stored with the question open, to show that it is closed whatever the version.
  // The _persist entry has to come through unchanged.
  const open = { displayRequiredCheckInPopup: true, _persist: { version } };
  jest.useFakeTimers({ now: Date.parse(at('09:00')) });
  const result = await visitStateMigration({ ...stored, ...open }, 10);
  const closed = { ...open, displayRequiredCheckInPopup: false };
  expect(result).toEqual({ visitId: stored.visitId, ...closed, ...migrated });
});

test('so do those that were put aside', async () => {
  jest.useFakeTimers({ now: Date.parse(at('09:00')) });
  // The _persist entry sits among the visits but is no visit: it must keep its form, while v1 gets
  // its lists.
  const parked = { v1: { visitId: 'v1', ...oneScore }, _persist: { version: 9 } };
  expect(await parkedVisitsMigration(parked, 10)).toEqual({
    ...parked,
    v1: { visitId: 'v1', ...scoreInList },
  });
});
