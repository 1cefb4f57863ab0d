/*
 * Plays visits on a phone against a sandbox of the services, and checks what the carer sees and
 * which events arrive. Each test begins its own VisitDay in the shared variable day, opens a
 * visit, dispatches actions with the clock set by hand, and reads screens, popups and state from
 * day. What the office changes goes through sandbox.change and is noticed when the phone asks
 * again, for example by day.fetch. day.sent gives the events that came through since the day
 * began, so its order and its gaps show what was sent once, late or not at all. afterEach ends the
 * day, so the tests can't overlap.
 */
import { DateTime } from 'luxon';
import type { EventMedia } from '@/domain/media';
import { setTime } from '../../../test/basics/setTime';
import { sandboxForTests } from '../../../test/signIn';
import { VisitDay } from '../../../test/VisitDay';
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import { NetworkStateValues } from '@/domain/networkState';
import { AgencyPermissions, type Permission, RecipientPermissionTemplate } from '@/domain/permissions';
import type { PlannedCareTask, ScheduledVisit } from '@/domain/scheduledVisits';
import { SettingType } from '@/domain/settings';
import { compareClocks } from '@/services/requests/servicesClock';
import { getResidentSettingsSuccess } from '../careRecipientSettings/careRecipientSettingsActions';
import { reportError } from '../errorStore/errorStoreActions';
import { updateNetworkState } from '../networkState/networkStateActions';
import { getLogoutObstacle } from '../logoutObstacle';
import { getRecipientTasks } from '../tasks/tasksSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { attemptDeactivateAccount, refreshUser } from '../user/userActions';
import {
  attemptGetVisits,
  refreshVisitSuccess,
  reportVisitTaskCompletions,
  unlinkPartnerVisitFromOrvaneVisit,
} from '../visits/visitsActions';
import { getVisitPlan } from '../visits/visitPlanSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { getWhatBecameOf } from './plannedTimesSelectors';
import { findStartedOngoingVisitWithUnlinkedClient } from './startedVisitsSelectors';
import { stripVisitObservations } from './stripVisitObservations';
import * as actions from './visitActions';
import type { PresenceVerification, VisitValidationOptions } from './visitTypes';

const sandbox = sandboxForTests();
let day: VisitDay;

afterEach(() => day.end());

/**
 * Looks day up at the moment of the call: when the module loads it has no value yet, and each test
 * puts a new one in. Binding day.phone.dispatch here would fail.
 */
const dispatch: VisitDay['phone']['dispatch'] = (action) => day.phone.dispatch(action);
const {
  MEDICATION_VIEW,
  NEWS2_SCORES_RECORD,
  TASKS_VIEW,
  VISIT_CHECK_IN,
  VISIT_DURATION_DISCREPANCY_JUSTIFY,
  VISIT_WITH_GEO,
  VISIT_WITH_OTP,
  VISIT_WITH_QR,
} = RecipientPermissionTemplate;

/** Grants, or with false takes away, rights of the first person of the world. */
async function grant(permissions: Partial<Record<Permission, boolean>>, firstname?: string) {
  const { people, recipients } = await sandbox.world();
  const [person] = Object.values(people);
  const client = Object.values(recipients).find(({ record }) => record.firstname === firstname)?.record;
  // With a first name the rights go below that client, in the agency the client belongs to.
  // Without one they go to the membership itself, in the first agency of the person, and so count
  // as rights of the agency.
  const agencyId = client?.agency_id ?? Object.keys(person!.memberships)[0]!;
  const change = client ? { recipients: { [client.id]: permissions } } : { permissions };
  await sandbox.change({ people: { [person!.id]: { memberships: { [agencyId]: change } } } });
}

const ids = ({ id, care_recipient_id }: ScheduledVisit) => ({
  id: expect.any(String),
  visit_id: id,
  caregiver_id: day.me,
  care_recipient_id,
});

// Ivy's visits need no check-in here, so that completeVisit hands the report in at once. The same
// steps run twice, and what differs is the sending: the first report gets through, the second
// meets a 503.
test('a report is called submitted only while records get through', async () => {
  day = await VisitDay.begin(sandbox, () => grant({ [VISIT_CHECK_IN]: false }, 'Ivy'));
  const submit = (time: string) => {
    day.tap(day.visitOf('Ivy', time));
    dispatch(actions.completeVisit());
    return day.phone.state.snackbar?.message;
  };
  expect(submit('T07:30')).toBe('Your report has been successfully submitted.');
  await day.sent();
  day.setClock('12:31');
  await sandbox.rule({ path: '/core/collect', status: 503, body: {} });
  day.tap(day.visitOf('Ivy', 'T12:30'));
  dispatch(actions.addObservation({ event_type: 'general_observation', note: 'She ate well.' }));
  // The failed attempt has to be in the state before the report is handed in, as submit reads the
  // message right after its dispatch and the phone can only go by what it knows then.
  await day.phone.until(({ eventSender }) => eventSender.failedAttempts.length > 0);
  expect(submit('T12:30')).toBe("Visit data will be posted when you're back online.");
});

test('only of a concern that has arrived the carer is told that the office knows', async () => {
  day = await VisitDay.begin(sandbox);
  day.setClock('12:31');
  day.tap(day.visitOf('Ivy', 'T12:30'));
  day.checkIn();
  // Waits for another snackbar object, not for another text, so that the same message twice in a
  // row is still noticed. The default waits with until; later is used for an answer that is held
  // back.
  const toldAfterRaising = async (when: 'until' | 'later' = 'until') => {
    const before = day.phone.state.snackbar;
    dispatch(actions.addObservation({ event_type: 'concern_raised', severity: 'HIGH' }));
    await day.phone[when](({ snackbar }) => snackbar !== before);
    return day.phone.state.snackbar;
  };
  const unknown = { message: expect.stringContaining("the office doesn't know"), error: true };
  // A weak signal may do.
  dispatch(updateNetworkState(NetworkStateValues.TryingToConnect));
  const known = { message: 'An alert has been raised.', error: false };
  expect(await toldAfterRaising()).toMatchObject(known);
  // Held, the request neither succeeds nor fails. The carer is then told that the office doesn't
  // know, and after the release the good news still follows.
  await sandbox.rule({ path: '/core/collect', hold: true });
  expect(await toldAfterRaising('later')).toMatchObject(unknown);
  await sandbox.release();
  // Whoever was told that nobody knows hears of it, however late.
  await day.phone.until(({ snackbar }) => snackbar?.message === known.message);
  day.phone.connect(false);
  expect(await toldAfterRaising()).toMatchObject(unknown);
});

test('a visit offline, with the app killed in between: the services get exactly what was done', async () => {
  day = await VisitDay.begin(sandbox);
  day.phone.connect(false);
  day.setClock('12:31');
  const lunch = day.visitOf('Ivy', 'T12:30');
  const { care_recipient_id: client, id: visitId } = lunch;
  day.tap(lunch);
  day.checkIn();
  const media: EventMedia[] = [
    { type: 'image', local_src: 'file:///a.jpg', src: 'orvane://media/a', mime_type: 'image/jpeg' },
  ];
  dispatch(actions.addObservation({ event_type: 'general_observation', note: 'Bruise', media }, visitId));
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 71 }));
  dispatch(actions.recordSbardConcern({ situation: 'Drowsy' }));
  expect(day.phone.state.mediaSender.a).toMatchObject({
    visit_id: visitId,
    care_recipient_id: client,
    observation_id: day.active.observations[0]!.id,
  });

  // Product analytics hears how far the visit has come, and nothing that was recorded.
  expect(JSON.parse(JSON.stringify(stripVisitObservations(day.active)))).toEqual({
    visitId,
    visitPlanId: visitId,
    careRecipientId: client,
    careGiverId: day.me,
    observations: [day.active.observations[0]!.id],
    checkIn: { is_complete: true, completed_verification_steps: ['none'] },
  });

  // The report can't be submitted before the tasks have an outcome.
  day.setClock('13:20');
  // The same reading, 49 minutes after the first at 12:31, adds nothing: the list at the end holds
  // one heart rate and one score, both of 12:31.
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 71 }));
  dispatch(actions.completeVisit(visitId));
  expect(day.popup).toMatchObject({
    title: "It looks like some tasks haven't been recorded",
    confirmText: 'View tasks',
    dismissText: 'Cancel',
  });
  day.press('confirm');
  expect(day.screen).toEqual([
    'VisitSingleTasksList',
    { recipientId: client, visitId, visitPlanId: visitId },
  ]);
  const plan = getVisitPlan(day.phone.state, client, visitId, getRecipientTasks(day.phone.state, client));
  // Each task of the plan gets an outcome at 13:20, so the next completeVisit is no longer stopped
  // by the popup about tasks. What remains is the question about the length: 12:31 to 13:20 is 49
  // minutes, 19 more than the 30 planned.
  const done = (plan!.tasks as PlannedCareTask[]).map((task) => ({
    ...task,
    completed_at: day.at('13:20').toISO(),
  }));
  dispatch(reportVisitTaskCompletions(client, visitId, done));
  dispatch(actions.completeVisit(visitId));
  const [name, question] = day.screen!;
  expect([name, question]).toEqual(['JustifyVisitDiscrepancy', { visitId, durationDiscrepancy: 19 }]);

  // The waiting check-out has to come back from the disk. The last attempt gives the reason and
  // nothing else, yet the event keeps 13:20 as its time, and automatic_visit_submission from
  // before the restart.
  await day.restart();
  day.phone.connect(false);
  // However long the reason takes.
  day.setClock('13:55');
  dispatch(actions.attemptCheckOut({ visit_duration_discrepancy_reason: 'Slow eater' }, visitId));
  expect(day.screen).toEqual(['Home', undefined]);
  expect(day.phone.state.visit.visitId).toBeNull();
  expect(day.phone.state.snackbar?.message).toBe("Visit data will be posted when you're back online.");

  day.phone.connect(true);
  const at = (time: string) => day.at(time).toUTC().toISO();
  const own = ids(lunch);
  // The order counts. Heart rate, score and concern were recorded at 12:31 but leave after the
  // check-out, with the finished report, and keep their own time; visit_completed bears 13:55,
  // when the reason was given. Task events are left out of the comparison.
  expect((await day.sent()).filter(({ event_type }) => event_type !== 'task_completed')).toEqual([
    { ...own, event_type: 'check_in', timestamp: at('12:31'), presence_verification_method: ['none'] },
    { ...own, event_type: 'general_observation', timestamp: at('12:31'), note: 'Bruise', media },
    {
      ...own,
      event_type: 'check_out',
      timestamp: at('13:20'),
      automatic_visit_submission: true,
      visit_duration_discrepancy_reason: 'Slow eater',
    },
    expect.objectContaining({ ...own, event_type: 'heart_rate_observation', timestamp: at('12:31') }),
    expect.objectContaining({
      ...own,
      event_type: 'news2_score_recorded',
      timestamp: at('12:31'),
      total_score: 0,
    }),
    { ...own, event_type: 'sbard_concern_raised', timestamp: at('12:31'), situation: 'Drowsy' },
    { ...own, event_type: 'visit_completed', timestamp: at('13:55') },
  ]);
});

// Edith's visit stays open among the inactive ones while George's is active, so an action has to
// find the visit it was meant for. The doubled taps are on purpose: each visit may send one
// check_in and one check_out.
test('two clients in one house: late taps, late answers and foreign records never reach the other visit', async () => {
  day = await VisitDay.begin(sandbox);
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  const note = (text: string, visit: ScheduledVisit) =>
    dispatch(actions.addObservation({ event_type: 'general_observation', note: text }, visit.id));
  day.tap(edith);
  day.checkIn();
  day.tap(george);
  day.checkIn();
  day.checkIn();
  note('George is shaved', george);
  // Edith's check-in is on the disk only now, and leads nobody back to her.
  const opened = day.screens.length;
  await day.phone.until(() => day.screens.length > opened);
  expect(day.screens.slice(opened)).toEqual([['VisitPage', { careRecipientId: george.care_recipient_id }]]);

  // Written for Edith while George's visit is the active one.
  note('Edith slept well', edith);
  dispatch(
    actions.addObservations([
      { event_type: 'general_observation', note: 'Ate', care_recipient_id: edith.care_recipient_id },
    ]),
  );
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 71 }, edith.id));
  dispatch(actions.recordSbardConcern({ situation: 'Drowsy' }, edith.id));
  // One error for each record meant for Edith: the note, the observation with her client id, the
  // vital signs and the concern. None of the four is in the list of sent events.
  expect(day.phone.count(reportError.type)).toBe(4);

  // Edith's saved visit is spread over the active one, so that her fields win where both visits
  // have them.
  dispatch(actions.continueVisit({ ...day.active, ...day.phone.state.inactiveOngoingVisits[edith.id] }));
  expect(day.active.visitId).toBe(edith.id);
  day.checkOut();
  day.checkOut();
  dispatch(actions.completeVisit(edith.id));
  // With Edith's report handed in, George's visit moves up to be active again. The three
  // dispatches that follow still name Edith; his visit must stay checked in and not checked out.
  expect(day.active.visitId).toBe(george.id);
  dispatch(actions.completeVisit(edith.id));
  dispatch(actions.attemptCheckOut({ automatic_visit_submission: true }, edith.id));
  dispatch(actions.attemptCheckIn({}, edith.id));
  expect(day.active).toMatchObject({ visitId: george.id, checkIn: { is_complete: true } });
  expect(day.active.checkOut).toBeUndefined();

  // George is unlinked from the carer: the banner submits his report.
  await sandbox.change({
    people: {
      [day.me]: { memberships: { [george.agency_id]: { recipients: { [george.care_recipient_id]: null } } } },
    },
  });
  await day.fetch();
  const unlinked = findStartedOngoingVisitWithUnlinkedClient(day.phone.state)!;
  const reason = AutomaticVisitSubmissionReason.USER_UNLINKED_FROM_CARE_RECIPIENT;
  dispatch(actions.forceAutomaticVisitSubmission(reason, unlinked.visitId));
  note('After the end', george);
  // The fifth error comes from the note to George's closed visit, so the three late actions for
  // Edith raised none.
  expect(day.phone.count(reportError.type)).toBe(5);

  const record = (type: string, visit: ScheduledVisit, fields = {}) => ({
    ...ids(visit),
    event_type: type,
    ...fields,
  });
  expect(await day.sent()).toMatchObject([
    record('check_in', edith),
    record('check_in', george),
    record('general_observation', george, { note: 'George is shaved' }),
    record('check_out', edith),
    record('visit_completed', edith),
    record('check_out', george, { automatic_submission_reason: reason }),
    record('visit_completed', george, { automatic_submission_reason: reason }),
  ]);
});

test('a closed account submits every visit in progress with what it holds, also where nobody checks in', async () => {
  day = await VisitDay.begin(sandbox, () => grant({ [VISIT_CHECK_IN]: false }, 'George'));
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  day.tap(edith);
  day.checkIn();
  dispatch(actions.recordSbardConcern({ decision: 'Call the surgery' }));
  day.tap(george);
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 71 }));
  const reason = AutomaticVisitSubmissionReason.USER_MADE_INACTIVE;
  dispatch(attemptDeactivateAccount(reason));
  const sent = (await day.sent()).map((event) => [
    event.event_type,
    event.visit_id,
    event.automatic_submission_reason,
  ]);
  // The active visit goes first, then the inactive one. George's has no check_out since there was
  // no check_in, and the reason is on the events that end a visit, not on the records that were
  // waiting.
  expect(sent).toEqual([
    ['check_in', edith.id, undefined],
    ['heart_rate_observation', george.id, undefined],
    ['news2_score_recorded', george.id, undefined],
    ['visit_completed', george.id, reason],
    ['check_out', edith.id, reason],
    ['sbard_concern_raised', edith.id, undefined],
    ['visit_completed', edith.id, reason],
  ]);
});

// The columns are the time of the last record, whether the check-out was proved, and the end
// expected. A proved time stands. Otherwise the later of last record and planned end counts: 09:10
// against 09:30 gives 09:30, and 10:20 against 09:30 gives 10:20. A time after now isn't taken, so
// at 09:12 with an end planned for 09:30 the end is 09:12.
test.each([
  ['the proved leaving', '09:50', true, '09:50'],
  ['the planned end, which comes after the last record', '09:10', false, '09:30'],
  ['the last record, which comes after the planned end', '10:20', false, '10:20'],
  ['now, before the planned end', '', false, '09:12'],
])('a visit that nobody ends has as its end %s', async (_, recordedAt, isProved, leftAt) => {
  day = await VisitDay.begin(sandbox, () =>
    grant({ [VISIT_WITH_GEO]: isProved, [VISIT_DURATION_DISCREPANCY_JUSTIFY]: isProved }, 'Edith'),
  );
  const edith = day.visitOf('Edith');
  day.setClock('09:00');
  day.tap(edith);
  // Both ways are given at once, so that one attempt completes the check-in whether or not the row
  // grants VISIT_WITH_GEO.
  const proof = { presence_verification_method: ['geo' as const, 'none' as const] };
  dispatch(actions.attemptCheckIn({ presence_verification: proof }));
  if (recordedAt) day.setClock(recordedAt);
  if (isProved) {
    const geo = { geo_verified: true, geo_timestamp: day.at(recordedAt).toUTC().toISO()! };
    const presence_verification: PresenceVerification = { presence_verification_method: ['geo'], geo };
    const settings = [{ type: SettingType.VISIT_DURATION_DISCREPANCY_THRESHOLD, value: '15' }];
    dispatch(getResidentSettingsSuccess(edith.care_recipient_id, settings));
    // It waits for its reason.
    dispatch(actions.attemptCheckOut({ presence_verification, skip_visit_task_validation: true }));
  } else if (recordedAt) dispatch(actions.recordSbardConcern({ situation: 'Drowsy' }));
  // The time becomes 09:12, on the next day where something was recorded and on the same day where
  // nothing was. In the last row now is the expected end; in the others it lies a day off, so that
  // it can't pass for the right one.
  jest.setSystemTime(
    day
      .at('09:12')
      .plus({ days: recordedAt ? 1 : 0 })
      .toMillis(),
  );
  // The office has taken the client, and the visit, from the carer.
  await sandbox.change({ visits: { [edith.id]: null } });
  await day.fetch();
  const reason = AutomaticVisitSubmissionReason.USER_UNLINKED_FROM_CARE_RECIPIENT;
  dispatch(actions.forceAutomaticVisitSubmission(reason, edith.id));
  const checkOut = (await day.sent()).find(({ event_type }) => event_type === 'check_out');
  expect(checkOut).toMatchObject({
    automatic_submission_reason: reason,
    timestamp: day.at(leftAt).toUTC().toISO(),
  });
});

test('a visit whose client was taken away ends when the phone learned of it, however late it is handed in', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy', 'T12:30');
  day.setClock('12:30');
  day.tap(ivy);
  day.checkIn();
  await day.sent();
  const { people } = await sandbox.world();
  const memberships = { [ivy.agency_id]: { recipients: { [ivy.care_recipient_id]: null } } };
  await sandbox.change({ people: { [Object.keys(people)[0]!]: { memberships } } });
  // The fetch at 12:36 tells the phone about the loss, and this time must be kept for the end,
  // although the report is handed in almost eight hours later.
  day.setClock('12:36');
  await day.fetch();
  day.setClock('20:30');
  const reason = AutomaticVisitSubmissionReason.USER_UNLINKED_FROM_CARE_RECIPIENT;
  dispatch(actions.forceAutomaticVisitSubmission(reason, ivy.id));
  // The check_in that was sent earlier is still first in the list and is dropped. The time is
  // compared to the minute and in UTC: 12:36 in British summer time is 11:36.
  const [, ...ends] = await day.sent();
  const timestamp = expect.stringContaining('2026-05-12T11:36');
  expect(ends).toMatchObject([
    { event_type: 'check_out', timestamp },
    { event_type: 'visit_completed', timestamp },
  ]);
});

test('a second phone goes on with the visit from its beginning', async () => {
  day = await VisitDay.begin(sandbox, async () => {
    const [person] = Object.values((await sandbox.world()).people);
    // The start known to the services belongs to one carer. The visit looked for has this person
    // as its first carer; the others are passed along unchanged, so that the visit keeps them.
    const { id, caregivers } = Object.values((await sandbox.world()).visits).find(
      (visit) => visit.start_at.includes('2026-05-12T07:30') && visit.caregivers[0]?.id === person!.id,
    )!;
    const [carer, ...others] = caregivers;
    const actual_start_at = '2026-05-12T07:31:00+01:00';
    await sandbox.change({ visits: { [id]: { caregivers: [{ ...carer, actual_start_at }, ...others] } } });
  });
  day.tap(day.visitOf('Ivy', 'T07:30'));
  // The arrival is that of the first phone, 07:31, taken over when the visit is started. As the
  // services know it already, check_out is the one event that follows from here.
  expect(day.active.checkIn).toMatchObject({
    is_complete: true,
    event: { timestamp: '2026-05-12T07:31:00+01:00' },
  });
  day.checkOut();
  expect(day.screen![1]).toMatchObject({ durationDiscrepancy: expect.any(Number) });
  dispatch(actions.attemptCheckOut({ visit_duration_discrepancy_reason: 'She fell' }));
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual(['check_out']);
});

test('a visit that was finished on another phone is closed without a second end, and its records arrive', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  day.checkIn();
  dispatch(actions.recordSbardConcern({ situation: 'Drowsy' }));
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 135 }));
  // More than an hour later it is another score.
  day.setClock('09:55');
  dispatch(actions.recordNews2VitalSigns({ heart_rate: 71 }));
  await day.sent();
  const { caregivers } = (await sandbox.world()).visits[ivy.id]!;
  const actual_end_at = day.at('10:00').toISO()!;
  const finished = caregivers.map((carer) => ({ ...carer, actual_end_at }));
  await sandbox.change({ visits: { [ivy.id]: { caregivers: finished } } });
  day.setClock('10:05');
  await day.fetch();
  expect(day.active).toBeNull();
  expect(day.popup.title).toBe('This visit has been ended');
  // There is no check_out and no visit_completed, as the visit got its end elsewhere and a second
  // one would contradict it. The concern, which otherwise leaves with the finished report, arrives
  // all the same.
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual([
    'check_in',
    ...['heart_rate_observation', 'news2_score_recorded'],
    ...['heart_rate_observation', 'news2_score_recorded'],
    'sbard_concern_raised',
  ]);
});

test('in the morning the phone knows that the visit of the evening was finished on another one', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  day.checkIn();
  await day.sent();
  const actual_end_at = day.at('09:35').toISO()!;
  const caregivers = (await sandbox.world()).visits[ivy.id]!.caregivers.map((carer) => ({
    ...carer,
    actual_end_at,
  }));
  // The access token has to last past the night: 2 times 86,400 seconds are two days, and the
  // phone asks again the next morning at 07:00.
  await sandbox.change({ tokens: { accessSeconds: 2 * 86_400 }, visits: { [ivy.id]: { caregivers } } });
  const morning = day.at('07:00').plus({ days: 1 });
  setTime(morning.toMillis());
  // The visits are asked for with the new day, yet the visit still open from the day before must
  // close.
  dispatch(attemptGetVisits(morning));
  await day.phone.until(() => !day.active);
  expect(day.popup.title).toBe('This visit has been ended');
});

test.each([
  ['was cancelled', { status: 'CANCELLED' as const }],
  ['was given to somebody else', { caregivers: [] }],
])('a visit that %s can no longer be begun, nor from a page that was open', async (_, change) => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  await sandbox.change({ visits: { [ivy.id]: change } });
  await day.fetch();
  expect(day.active).toBeNull();
  expect(day.popup.title).toBe('This visit is no longer planned for you');
  day.press('confirm');
  // From the client's page, which still names the visit.
  const options = { skip_navigate_to_care_recipient: true };
  // The fetch has closed the visit, but a page opened earlier can still try to start it by its id.
  // That start has to be refused as well, with a popup and no active visit.
  dispatch(actions.attemptStartVisit(ivy.care_recipient_id, day.me, ivy.id, null, options));
  expect([day.active, day.popup.displayGenericPopup]).toEqual([null, true]);
});

test('a visit that the office takes from the plan closes as soon as its own page hears of it', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  // No fetch here: the refreshed visit alone, with the status DELETED, must lead to the closing. A
  // second tap on the same visit is then refused with the same popup.
  dispatch(refreshVisitSuccess({ ...ivy, status: 'DELETED' }));
  await day.phone.until(() => !day.active);
  expect(day.popup.title).toBe('This visit is no longer planned for you');
  day.press('confirm');
  day.tap(ivy);
  expect([day.active, day.popup.title]).toEqual([null, 'This visit is no longer planned for you']);
});

test.each([
  ['was cancelled', { status: 'CANCELLED' as const }],
  ['was taken from the plan', { status: 'DELETED' as const }],
  ['was given to somebody else', { caregivers: [] }],
])('who is in a visit that %s goes on, and checks out without an answer for each task', async (_, change) => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  day.checkIn();
  await day.sent();
  // The tasks must be loaded first. Without them the check-out would have nothing to ask about,
  // and the popup expected below would not come.
  await day.phone.until((state) => getRecipientTasks(state, ivy.care_recipient_id).length > 0);
  day.setClock('09:35');
  dispatch(actions.attemptCheckOut(undefined, ivy.id));
  expect(day.popup.title).toMatch(/activities/);
  day.press('dismiss');
  await sandbox.change({ visits: { [ivy.id]: change } });
  await day.fetch();
  // After a restart the phone must still know that the visit was taken away. That is what lets
  // completeVisit pass without the popup about the tasks, which are as open as before.
  await day.restart();
  expect(getWhatBecameOf(day.phone.state, day.active)).toBe('taken away');
  dispatch(actions.completeVisit(ivy.id));
  expect(day.popup.displayGenericPopup).toBe(false);
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual([
    'check_in',
    'check_out',
    'visit_completed',
  ]);
});

test('a half-done check-in is no arrival: it holds nobody, and is never handed in', async () => {
  day = await VisitDay.begin(sandbox, () => grant({ [VISIT_WITH_GEO]: true, [VISIT_WITH_QR]: true }, 'Ivy'));
  const [morning, lunch] = [day.visitOf('Ivy', 'T07:30'), day.visitOf('Ivy', 'T12:30')];
  const reason = AutomaticVisitSubmissionReason.USER_MADE_INACTIVE;
  const geo = { geo_verified: true, geo_timestamp: day.at('08:50').toUTC().toISO()! };
  day.tap(morning);
  const presence_verification: PresenceVerification = { presence_verification_method: ['geo'], geo };
  // One of two proofs: geo is done and qr is missing, so the check-in is not complete. That is why
  // it doesn't hold up the logout, and why the forced submission sends nothing for this visit.
  dispatch(actions.attemptCheckIn({ presence_verification }, morning.id));
  expect(getLogoutObstacle(day.phone.state)).toBeNull();
  dispatch(actions.forceAutomaticVisitSubmission(reason));

  // Whoever comes back to it soon goes on with it.
  day.tap(morning);
  expect(day.active.checkIn?.completed_verification_steps).toEqual(['geo']);
  day.setClock('12:30');
  day.tap(lunch);
  // Begins the lunch check-in without any proof. The concern recorded next gives the visit
  // something to hand in, so it ends with sbard_concern_raised and visit_completed, but without
  // check_in or check_out.
  dispatch(actions.attemptCheckIn(undefined, lunch.id));
  dispatch(actions.recordSbardConcern({ situation: 'Nobody opens' }));
  dispatch(actions.forceAutomaticVisitSubmission(reason));
  expect((await day.sent()).map(({ event_type, visit_id }) => [event_type, visit_id])).toEqual([
    ['sbard_concern_raised', lunch.id],
    ['visit_completed', lunch.id],
  ]);
});

test('presence is proved in every way that applies, one after the other, and goes on where it was left', async () => {
  day = await VisitDay.begin(sandbox, async () => {
    await grant({ [VISIT_WITH_GEO]: true, [VISIT_WITH_OTP]: true, [VISIT_WITH_QR]: true }, 'Ivy');
    const ivy = Object.values((await sandbox.world()).recipients).find(
      ({ record }) => record.firstname === 'Ivy',
    )!;
    const otp_device = { id: 'd1', secret: 'KVKFKRCPNZQUYMLX' };
    await sandbox.change({ recipients: { [ivy.record.id]: { record: { otp_device } } } });
  });
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  // Builds a proof whose keys follow from the method, for example otp with otp_timestamp and
  // otp_verified, and sets the clock to the same time.
  const prove = (method: 'geo' | 'otp' | 'qr', time: string): PresenceVerification => {
    day.setClock(time);
    return {
      presence_verification_method: [method],
      [method]: { [`${method}_timestamp`]: day.at(time).toUTC().toISO(), [`${method}_verified`]: true },
    };
  };
  const asked = () => day.screen![0];
  dispatch(actions.attemptCheckIn());
  const steps = [asked()];
  dispatch(actions.attemptCheckIn({ presence_verification: prove('geo', '09:00') }, ivy.id));
  steps.push(asked());
  await day.restart();
  // An attempt without a proof asks for the next one that is missing. Geo was given before the
  // restart, so the answer is otp again and not geo.
  dispatch(actions.attemptCheckIn(undefined, ivy.id));
  steps.push(asked());
  dispatch(actions.attemptCheckIn({ presence_verification: prove('otp', '09:02') }, ivy.id));
  steps.push(asked());
  dispatch(actions.attemptCheckIn({ presence_verification: prove('qr', '09:03') }, ivy.id));
  // Before it is on the disk, no page calls it recorded.
  steps.push(asked());
  await day.phone.until(() => asked() === 'VisitPage');

  day.setClock('09:45');
  day.checkOut();
  steps.push(asked());
  dispatch(actions.attemptCheckOut({ presence_verification: prove('qr', '09:46') }, ivy.id));
  steps.push(asked());
  dispatch(actions.attemptCheckOut({ presence_verification: prove('otp', '09:47') }, ivy.id));
  steps.push(asked());
  dispatch(actions.attemptCheckOut({ presence_verification: prove('geo', '09:48') }, ivy.id));
  const [geo, otp, qr] = ['GeolocationPage', 'OTPPresenceVerification', 'QRPresenceVerification'];
  // Arriving asks for geo, otp and qr, leaving for the same in reverse. Of the three qr in a row,
  // the second is read before the check-in is on the disk, and the third is the first question of
  // the check-out.
  expect(steps).toEqual([geo, otp, otp, qr, qr, qr, otp, geo]);
  // An arrival counts from its first proof, 09:00, and a leaving from its last, 09:48, so the time
  // spent on proving lies within the visit.
  expect(await day.sent()).toMatchObject([
    {
      event_type: 'check_in',
      timestamp: day.at('09:00').toUTC().toISO(),
      presence_verification_method: ['geo', 'otp', 'qr'],
      geo_verified: true,
      otp_verified: true,
      qr_verified: true,
    },
    {
      event_type: 'check_out',
      timestamp: day.at('09:48').toUTC().toISO(),
      presence_verification_method: ['qr', 'otp', 'geo'],
    },
  ]);
});

test('a proved check-out that waits for its reason outlives the app, until care goes on', async () => {
  day = await VisitDay.begin(sandbox, () => grant({ [VISIT_WITH_GEO]: true, [VISIT_WITH_QR]: true }, 'Ivy'));
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  dispatch(
    actions.attemptCheckIn({ presence_verification: { presence_verification_method: ['geo', 'qr'] } }),
  );
  const asked: unknown[] = [];
  const attempt = (time: string, options?: VisitValidationOptions) => {
    day.setClock(time);
    dispatch(actions.attemptCheckOut(options, ivy.id));
    asked.push(day.screen![0]);
  };
  const prove = (method: 'geo' | 'qr', time: string) =>
    attempt(time, {
      presence_verification: {
        presence_verification_method: [method],
        [method]: { [`${method}_timestamp`]: day.at(time).toUTC().toISO() },
      },
    });
  attempt('09:58', { skip_visit_task_validation: true });
  prove('qr', '09:59');
  await day.restart();
  attempt('10:00');
  prove('geo', '10:00');
  await day.restart();
  attempt('10:37');
  // Asked again at 10:37, the check-out still has the time of its last proof, 10:00: proofs and
  // time have survived the restart.
  expect(day.active.checkOut?.event.timestamp).toBe(day.at('10:00').toUTC().toISO());
  // A new observation means that care goes on, so the proved check-out no longer counts: the
  // attempt at 10:39 asks for qr again and then for geo. The event gets 10:40, the time of the new
  // last proof, not 10:42, when the reason was given.
  dispatch(actions.addObservation({ event_type: 'general_observation', note: 'She fell' }, ivy.id));
  attempt('10:39', { automatic_visit_submission: true });
  prove('qr', '10:40');
  prove('geo', '10:40');
  attempt('10:42', { visit_duration_discrepancy_reason: 'She fell' });
  const [geo, qr, justify] = ['GeolocationPage', 'QRPresenceVerification', 'JustifyVisitDiscrepancy'];
  // Geo twice and justify twice in a row show that the restarts lose nothing; the second qr is the
  // new beginning after the observation. The last attempt leads to Home, as the one at 10:39 had
  // asked for the report to be handed in too.
  expect(asked).toEqual([qr, geo, geo, justify, justify, qr, geo, justify, 'Home']);
  const [, checkOut] = (await day.sent()).filter(({ event_type }) => /^check_/.test(event_type));
  expect(checkOut).toMatchObject({
    timestamp: day.at('10:40').toUTC().toISO(),
    qr_timestamp: day.at('10:40').toUTC().toISO(),
    visit_duration_discrepancy_reason: 'She fell',
  });
});

test('where the place of the home is not known, no position is asked for', async () => {
  day = await VisitDay.begin(sandbox, async () => {
    await grant({ [VISIT_WITH_GEO]: true }, 'Ivy');
    const { recipients } = await sandbox.world();
    const ivy = Object.values(recipients).find(({ record }) => record.firstname === 'Ivy')!.record;
    // The right to geo stays, but there is no place to compare a position with. As no other way is
    // granted, a plain confirmation is asked for.
    const address = { coordinates: { latitude: null, longitude: null } };
    await sandbox.change({ recipients: { [ivy.id]: { record: { address } } } });
  });
  day.tap(day.visitOf('Ivy'));
  dispatch(actions.attemptCheckIn());
  expect(day.screen![0]).toBe('CheckInConfirmation');
});

// Ivy's visit is planned for 45 minutes, with an allowance of 15 either way. From 09:00 to 10:00
// is 60, just within it; 10:00:30 gives 60.5 - 45 = 15.5; 09:29 gives 29 - 45 = -16; 08:15 lies 45
// minutes before the start and gives -45 - 45 = -90.
test.each([
  ['a visit as long as planned and the allowance', '10:00', undefined],
  ['one that is longer still', '10:00:30', 15.5],
  ['one that is too short', '09:29', -16],
  ['one that ends before it began, as the clock was set back', '08:15', -90],
])('%s: a check-out at %s', async (_, time, durationDiscrepancy) => {
  day = await VisitDay.begin(sandbox);
  day.tap(day.visitOf('Ivy'));
  day.setClock('09:00');
  dispatch(
    actions.attemptCheckIn({ presence_verification: { presence_verification_method: ['geo', 'none'] } }),
  );
  day.setClock(time);
  day.checkOut();
  expect(day.screen![1]?.durationDiscrepancy).toBe(durationDiscrepancy);
  expect(day.active.checkOut?.is_complete).toBe(durationDiscrepancy === undefined);
});

test('of two carers either may check out although tasks are open, and is asked once', async () => {
  day = await VisitDay.begin(sandbox);
  day.setClock('13:30');
  const samuel = day.visitOf('Samuel');
  day.tap(samuel);
  day.press('confirm');
  // The action carries the page the carer wanted and its parameters, and confirm leads there with
  // both unchanged.
  dispatch(actions.validateDoubleUpVisit(samuel.id, 'TodaysMedication', { recipientId: 'r1' }));
  expect(day.popup.title).toBe('Only one carer is required to record medications and tasks');
  day.press('confirm');
  expect(day.screen).toEqual(['TodaysMedication', { recipientId: 'r1' }]);

  dispatch(actions.promptCheckIn());
  expect(day.active.displayRequiredCheckInPopup).toBe(true);
  const presence_verification: PresenceVerification = {
    presence_verification_method: ['geo'],
    geo: { geo_verified: true, geo_timestamp: day.at('13:30').toUTC().toISO()! },
  };
  dispatch(actions.attemptCheckIn({ presence_verification }, samuel.id));
  day.setClock('14:15');
  dispatch(actions.attemptCheckOut(undefined, samuel.id));
  expect(day.popup).toMatchObject({
    title: 'Have all tasks been completed?',
    confirmText: 'Yes, check out',
    dismissText: 'View tasks',
  });
  // The yes is remembered: the page for the proof comes next, and the attempt with the proof
  // completes the check-out without the popup showing again.
  day.press('confirm');
  expect(day.screen![0]).toBe('GeolocationPage');
  dispatch(actions.attemptCheckOut({ presence_verification }, samuel.id));
  expect(day.popup.displayGenericPopup).toBe(false);
  expect(day.active.checkOut?.is_complete).toBe(true);
});

test('who turns back from handing in the report and then only checks out goes on with the report', async () => {
  day = await VisitDay.begin(sandbox);
  day.setClock('13:30');
  const samuel = day.visitOf('Samuel');
  day.tap(samuel);
  day.press('confirm');
  const presence_verification: PresenceVerification = { presence_verification_method: ['geo'] };
  dispatch(actions.attemptCheckIn({ presence_verification }, samuel.id));
  day.setClock('14:15');
  dispatch(actions.completeVisit(samuel.id));
  day.press('confirm');
  expect(day.screen![0]).toBe('GeolocationPage');

  // completeVisit wanted check-out and report together, but the carer left the page of the proof.
  // This plain attempt takes that wish back, so the proof completes the check-out alone:
  // visit_completed isn't sent and the visit remains open.
  dispatch(actions.attemptCheckOut(undefined, samuel.id));
  dispatch(actions.attemptCheckOut({ presence_verification }, samuel.id));
  expect(day.active.checkOut?.is_complete).toBe(true);
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual(['check_in', 'check_out']);
});

test('who is there for something else checks out without questions', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  const { caregivers } = (await sandbox.world()).visits[ivy.id]!;
  // The label is set on each carer of the visit, this one included. For a Visitor completeVisit
  // goes straight through, without a question about tasks or about the length.
  await sandbox.change({
    visits: {
      [ivy.id]: {
        caregivers: caregivers.map((carer) => ({ ...carer, interaction_type: { label: 'Visitor' } })),
      },
    },
  });
  await day.fetch();
  day.tap(ivy);
  day.checkIn();
  dispatch(actions.completeVisit(ivy.id));
  expect(day.popup.displayGenericPopup).toBe(false);
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual([
    'check_in',
    'check_out',
    'visit_completed',
  ]);
});

test('what was checked in is checked out, also when the right to it has gone meanwhile', async () => {
  day = await VisitDay.begin(sandbox);
  const edith = day.visitOf('Edith');
  day.tap(edith);
  day.checkIn();
  await grant({ [VISIT_CHECK_IN]: false }, 'Edith');
  dispatch(refreshUser());
  await day.phone.until((state) => !isGranted(state, VISIT_CHECK_IN, edith.care_recipient_id));
  // With a check-in on record the check-out is still made, unlike in a visit begun without the
  // right, which ends with visit_completed alone. The extra checkOut after it sends nothing more.
  dispatch(actions.completeVisit(edith.id));
  day.checkOut();
  expect((await day.sent()).map(({ event_type }) => event_type)).toEqual([
    'check_in',
    'check_out',
    'visit_completed',
  ]);
});

test('a check-in on another day is asked about once; just after midnight it is still the same visit', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy', 'T18:00');
  dispatch(actions.startVisit(ivy.care_recipient_id, day.me, ivy.id, ivy.id));
  const askedAt = (time: string) => {
    jest.setSystemTime(Date.parse(time));
    dispatch(actions.attemptCheckIn(undefined, ivy.id));
    return day.popup.displayGenericPopup;
  };
  // The calls run from left to right and each moves the clock: no question at midnight exactly,
  // one a minute later.
  expect([askedAt('2026-05-13T00:00:00+01:00'), askedAt('2026-05-13T00:01:00+01:00')]).toEqual([false, true]);
  // Somebody takes over a visit of 24 hours half-way.
  day.press('dismiss');
  // Now the visit runs until 18:00 on the next day, so 14:00 there lies within its planned time
  // and needs no question. Afterwards the shorter visit is put back, and a minute later the
  // question comes.
  dispatch(refreshVisitSuccess({ ...ivy, end_at: '2026-05-13T18:00:00+01:00' }));
  expect(askedAt('2026-05-13T14:00:00+01:00')).toBe(false);
  dispatch(refreshVisitSuccess(ivy));
  askedAt('2026-05-13T14:01:00+01:00');
  expect(day.popup.title).toBe(
    'You’re checking in to a visit that was scheduled for Tuesday 12 May at 18:00',
  );
  day.press('Continue to check-in to visit');
  expect(day.screen![0]).toBe('CheckInConfirmation');
  day.checkIn();
  expect(day.active.checkIn?.is_complete).toBe(true);
});

test("a phone that is a day ahead doesn't check in to tomorrow's visit without a question", async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  dispatch(actions.startVisit(ivy.care_recipient_id, day.me, ivy.id, ivy.id));
  const isAskedWhenServicesTell = (date: DateTime) => {
    // Moves the services, not the phone: a response whose date header is a day behind tells the
    // phone that its own clock runs a day ahead. With the header at the phone's time the same
    // attempt asks nothing.
    compareClocks(new Response('', { headers: { date: date.toHTTP()! } }));
    dispatch(actions.attemptCheckIn(undefined, ivy.id));
    return day.popup.displayGenericPopup;
  };
  expect(isAskedWhenServicesTell(DateTime.now().minus({ days: 1 }))).toBe(true);
  expect(day.popup.title).toContain('scheduled for Tuesday 12 May');
  day.press('dismiss');
  expect(isAskedWhenServicesTell(DateTime.now())).toBe(false);
});

test('who declines a check-in on another day has opened no visit', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy', 'T18:00');
  dispatch(actions.startVisit(ivy.care_recipient_id, day.me, ivy.id, ivy.id));
  jest.setSystemTime(Date.parse('2026-05-13T09:00:00+01:00'));
  dispatch(actions.attemptCheckIn(undefined, ivy.id));
  // The visit was started before the question came, so declining has to clear it as well as lead
  // to Home.
  day.press("Go to today's visits");
  expect([day.active, day.screen![0]]).toEqual([null, 'Home']);
});

// The last column is the page that the popup leads to; empty means that the check-out completes at
// once, without a question. In the last row the tasks are hidden but the doses are not, so the
// doses are still asked for.
test.each([
  ['the care log is on paper', {}, [{ type: SettingType.DISABLE_CARE_LOG, value: true }], ''],
  ['only the score is recorded', { [NEWS2_SCORES_RECORD]: true }, [], ''],
  ['the carer sees neither', { [TASKS_VIEW]: false, [MEDICATION_VIEW]: false }, [], ''],
  ['the carer sees medication alone', { [TASKS_VIEW]: false }, [], 'TodaysMedication'],
])('the check-out asks for tasks and doses that the visit offers: %s', async (_, rights, settings, asked) => {
  day = await VisitDay.begin(sandbox, () => grant(rights, 'Ivy'));
  const ivy = day.visitOf('Ivy');
  dispatch(getResidentSettingsSuccess(ivy.care_recipient_id, settings));
  day.tap(ivy);
  day.checkIn();
  dispatch(actions.attemptCheckOut(undefined, ivy.id));
  expect(!!day.active.checkOut?.is_complete).toBe(!asked);
  if (!asked) return;
  expect(day.popup.confirmText).toBe('View medications');
  day.press('confirm');
  expect(day.screen![0]).toBe(asked);
});

test('a visit of the rostering system is linked to the plan that was chosen, and unlinked again', async () => {
  day = await VisitDay.begin(sandbox, async () => {
    await grant({ [AgencyPermissions.PARTNER_VISITS_LIST]: true });
    const lunches = Object.values((await sandbox.world()).visits).filter(({ start_at }) =>
      start_at.startsWith('2026-05-12T12:30'),
    );
    await sandbox.change({
      visits: Object.fromEntries(lunches.map(({ id }) => [id, { source: 'PARTNER' }])),
    });
  });
  const [morning] = [day.phone.state.visits.visitsPerDay['2026-05-12']!.visits[0]!];
  day.setClock('12:30');
  const partner = day.visitOf('Ivy', 'T12:30');
  day.tap(partner);
  // The options are split off from the parameters because the page has to hand them back: the
  // start that follows repeats them and adds skip_visit_plan_selection, which says that the plan
  // has been chosen.
  const [name, { visitValidationOptions, ...parameters }] = day.screen as [string, Record<string, object>];
  expect([name, parameters]).toEqual([
    'SelectVisitPlan',
    { careRecipientId: morning.care_recipient_id, visitId: partner.id },
  ]);
  const chosen = { ...visitValidationOptions, skip_visit_plan_selection: true };
  dispatch(actions.attemptStartVisit(morning.care_recipient_id, day.me, partner.id, morning.id, chosen));
  expect(day.popup.title).toContain('more than 30 minutes away from your visit');
  day.press('confirm');
  day.checkIn();
  expect(getScheduledVisit(day.phone.state, partner.id)?.linked_orvane_visit_id).toBe(morning.id);
  // Names the visit and the plan it is linked to; the reducer compares both with the active visit
  // before it sets visitPlanId to null.
  dispatch(unlinkPartnerVisitFromOrvaneVisit(partner.id, morning.id, morning.care_recipient_id));
  expect(day.active.visitPlanId).toBeNull();

  // The fields that both link events share. They name the carer as user_id and carry two visit
  // ids, so ids() doesn't fit; the linked event adds the times and carers of the partner visit.
  const link = {
    id: expect.any(String),
    timestamp: day.at('12:30').toUTC().toISO(),
    orvane_visit_id: morning.id,
    partner_visit_id: partner.id,
    care_recipient_id: morning.care_recipient_id,
    user_id: day.me,
  };
  const { start_at, end_at, caregiver_ids } = partner;
  expect(await day.sent()).toEqual([
    expect.objectContaining({ ...ids(partner), event_type: 'check_in' }),
    { ...link, event_type: 'partner_visit_linked_to_orvane_visit', start_at, end_at, caregiver_ids },
    { ...link, event_type: 'partner_visit_unlinked_from_orvane_visit' },
  ]);
});

test('observations are taken back, after a question where one is wanted', async () => {
  day = await VisitDay.begin(sandbox);
  day.tap(day.visitOf('Ivy'));
  day.checkIn();
  const moods = (['happy', 'sad'] as const).map((mood) => ({
    event_type: 'mood_observation' as const,
    mood,
  }));
  dispatch(actions.addObservations([...moods, { event_type: 'general_observation', note: 'Calm' }]));
  const [happy, sad, calm] = day.active.observations;
  dispatch(actions.clearObservations('mood_observation', ({ mood }) => mood === 'happy'));
  // Without a filter this means all moods that are left, and here only after a yes: until confirm
  // is pressed, sad and calm are both still there, while happy went at once.
  dispatch(actions.clearObservations('mood_observation', undefined, { requireConfirmation: true }));
  expect(day.active.observations).toEqual([sad, calm]);
  day.press('confirm');
  expect(day.active.observations).toEqual([calm]);
  // Taking back sends an event_rejected that names the observation by its id, in the order of
  // removal. The note stays, so nothing is rejected for it.
  const rejected = (await day.sent()).filter(({ event_type }) => event_type === 'event_rejected');
  expect(rejected).toMatchObject([{ rejected_event_id: happy!.id }, { rejected_event_id: sad!.id }]);
});
