/*
 * Plays a carer's day against a sandbox and checks what each attempt to start, resume or leave a
 * visit leads to: a popup, a page, a change of the active visit, or none of these. Each test
 * begins a VisitDay, at times with a callback that alters the sandbox's world, then taps visits,
 * presses buttons and moves the clock. Popup, screens and active visit are read back from the same
 * day object, so the order of taps and clock changes matters. Some tests also count the
 * START_VISIT actions, which shows that a refused or resumed attempt began nothing new.
 */
import { Settings } from 'luxon';
import { setTime } from '../../../test/basics/setTime';
import { sandboxForTests } from '../../../test/signIn';
import { VisitDay } from '../../../test/VisitDay';
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { isPartnerVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { getVisitStatus } from '@/domain/visits';
import { formOpened } from '@/services/phone/openForms';
import { getAgencySettings } from '../agencySettings/agencySettingsSteps';
import { getAgencyVisitTimeThreshold } from '../agencySettings/agencySettingsSelectors';
import { types as oAuth } from '../oAuth/oAuthActions';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { refreshUser } from '../user/userActions';
import { getEnrichedOngoingVisits } from '../visit/enrichedVisitsSelectors';
import {
  addObservation,
  attemptStartVisit,
  continueVisit,
  forceAutomaticVisitSubmission,
  clearVisit,
  recordNews2VitalSigns,
  startVisit,
  types,
} from '../visit/visitActions';
import { getOngoingVisit } from '../visit/visitSelectors';
import {
  getAllVisits,
  getLastVisitsSynchronisationTime,
  getScheduledVisit,
  getVisitsToExecute,
} from '../visits/visitsSelectors';

const sandbox = sandboxForTests();
let day: VisitDay;

afterEach(() => day.end());

/**
 * The day is looked up at the time of the call, since it is not assigned yet when this module is
 * read.
 */
const dispatch: VisitDay['phone']['dispatch'] = (action) => day.phone.dispatch(action);
/**
 * The null visit id makes this an unplanned attempt; the given visit only supplies the client.
 */
const startUnplanned = ({ care_recipient_id }: ScheduledVisit) =>
  dispatch(attemptStartVisit(care_recipient_id, day.me, null));

/** The first person's rights in their first agency. */
const grant = (permissions: Partial<Record<AgencyPermissions, boolean>>) => async () => {
  // Read when the returned function is called, either by VisitDay.begin or later within a test,
  // because the ids are known only from the sandbox's world. Person and agency are simply the
  // first entries.
  const [person] = Object.values((await sandbox.world()).people);
  const agencyId = Object.keys(person!.memberships)[0]!;
  await sandbox.change({ people: { [person!.id]: { memberships: { [agencyId]: { permissions } } } } });
};

/**
 * Reads the sandbox and not the phone, so it also works in the callbacks of VisitDay.begin, where
 * day is not assigned yet.
 */
async function visitToGeorge() {
  const { recipients, visits } = await sandbox.world();
  return Object.values(visits).find(
    ({ care_recipient_id, start_at }) =>
      recipients[care_recipient_id]!.record.firstname === 'George' && start_at.startsWith('2026-05-12'),
  )!;
}

test('one client at a time: every other start leads back to the visit in progress', async () => {
  day = await VisitDay.begin(sandbox, grant({ [AgencyPermissions.MULTI_CLIENT_CHECK_IN]: false }));
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  // Opened, but nothing recorded: another one takes its place.
  day.tap(george);
  day.tap(edith);
  day.checkIn();
  day.tap(george);
  expect(day.popup.title).toBe(
    'You have to finish or cancel your visit with Edith before starting a new visit with George.',
  );
  day.press('Go to visit');
  expect([day.screen, day.active.visitId]).toEqual([
    ['VisitPage', { careRecipientId: edith.care_recipient_id }],
    edith.id,
  ]);
  startUnplanned(edith);
  // Two starts were made, George's first and then Edith's. Going back by the button, and the
  // unplanned attempt for Edith while her visit runs, add none.
  expect([day.active.visitId, day.phone.count(types.START_VISIT)]).toEqual([edith.id, 2]);
  day.setClock('09:30');
  day.checkOut();
  // Checked out but not completed, Edith's visit still stands in George's way, and the popup says
  // what it lacks.
  day.tap(george);
  expect(day.popup.subtitle).toBe('Visit with Edith Fenwick, 09:00-09:30\nOnly the report is missing.');
});

test.each([true, false])(
  "a forgotten visit is not taken for the client's next one; several clients at once: %s",
  async (isAllowed) => {
    day = await VisitDay.begin(sandbox, grant({ [AgencyPermissions.MULTI_CLIENT_CHECK_IN]: isAllowed }));
    const [morning, lunch] = [day.visitOf('Ivy', 'T07:30'), day.visitOf('Ivy', 'T12:30')];
    day.tap(morning);
    day.checkIn();
    day.setClock('12:35');
    // The base for the counts below: the popup adds no screen, then the confirm and the two
    // answers "07:30-08:15" account for the three that make opened + 3.
    const opened = day.screens.length;
    day.tap(lunch);
    expect(day.screens).toHaveLength(opened);
    expect(day.popup.title).toBe(
      'You have to finish your visit with Ivy before starting a new visit with Ivy.',
    );
    day.press('confirm');
    expect([day.screen, day.active.visitId]).toEqual([
      ['VisitPage', { careRecipientId: morning.care_recipient_id }],
      morning.id,
    ]);
    // At 12:35 the lunch visit of 12:30 is due, so even a tap on the morning visit is met with a
    // question, which its time answers.
    day.tap(morning);
    day.press('07:30-08:15');
    startUnplanned(morning);
    day.press('07:30-08:15');
    expect([day.popup.displayGenericPopup, day.screens.length]).toEqual([false, opened + 3]);
  },
);

test('a check-in to the wrong visit is taken back, and the visit begins anew later', async () => {
  day = await VisitDay.begin(sandbox);
  const [morning, edith] = [day.visitOf('Ivy', 'T07:30'), day.visitOf('Edith')];
  day.tap(morning);
  day.checkIn();
  // Kept now because the active visit is gone after the cancellation, while the id is needed to
  // check what was sent.
  const { event } = day.active.checkIn!;
  await day.sent();
  await day.restart();
  day.tap(edith);
  expect(day.popup.subtitle).toBe('Visit with Ivy Marlowe, 07:30-08:15');
  day.press('Cancel check-in');
  day.press('confirm');
  expect(getOngoingVisit(day.phone.state)).toBeNull();
  // Looks the visit up afresh on every call, since morning was taken before the check-in.
  const statusOf = () => getVisitStatus(day.visitOf('Ivy', 'T07:30'), day.me);
  expect(statusOf()).toBe('SCHEDULED');
  // Exactly two events: the check-in stays sent, and a second one rejects it by its id.
  // toMatchObject compares the length of arrays too, so a further event would fail here.
  expect(await day.sent()).toMatchObject([{ id: event.id }, { rejected_event_id: event.id }]);
  // Asked once more after a fetch, so that the service's copy does not bring the check-in back.
  await day.fetch();
  expect(statusOf()).toBe('SCHEDULED');

  day.setClock('09:30');
  day.tap(morning);
  day.checkIn();
  // The new check-in bears its own time, 09:30, and not that of the cancelled one.
  expect(day.active.checkIn?.event.timestamp).toBe(day.at('09:30').toUTC().toISO());
  expect(statusOf()).toBe('IN_PROGRESS');
});

// Planned from 12:30 to 13:00, the visit can be cancelled at 12:59 but no longer at 13:00. A
// recorded note ends that earlier: at 12:35 the time alone would still allow it.
test.each([
  ['until its planned end', '12:59', '', true],
  ['once it may have taken place', '13:00', '', false],
  ['once something was recorded', '12:35', 'Well', false],
])('whether a check-in at 12:30 can be taken back %s', async (_, time, note, isOffered) => {
  day = await VisitDay.begin(sandbox);
  const lunch = day.visitOf('Ivy', 'T12:30');
  day.setClock('12:30');
  day.tap(lunch);
  day.checkIn();
  if (note) dispatch(addObservation({ event_type: 'general_observation', note }, lunch.id));
  day.setClock(time);
  day.tap(day.visitOf('Edith'));
  expect(day.popup.title).toContain(
    isOffered ? 'You have to finish or cancel your visit' : 'You have to finish your visit',
  );
  // The popup has a list of actions only when cancelling is among the choices.
  expect(!!day.popup.actions).toBe(isOffered);
});

test("who opens a forgotten visit when the client's next one is due says which of the two is meant", async () => {
  day = await VisitDay.begin(sandbox);
  const [lunch, supper] = [day.visitOf('Ivy', 'T12:30'), day.visitOf('Ivy', 'T18:00')];
  day.setClock('12:30');
  day.tap(lunch);
  day.checkIn();
  dispatch(addObservation({ event_type: 'general_observation', note: 'Well' }, lunch.id));
  // With supper at 18:00, 17:29 is 31 minutes ahead and raises no question; at 17:30 the distance
  // is 30 minutes and the question comes.
  day.setClock('17:29');
  day.tap(lunch);
  expect(day.popup.displayGenericPopup).toBe(false);
  day.setClock('17:30');
  dispatch(continueVisit(day.active));
  expect(day.popup).toMatchObject({
    title: 'Which visit do you mean?',
    subtitle: 'Visit with Ivy Marlowe, 12:30-13:00\nThis visit is still in progress.',
  });
  // Choosing supper does not start it: lunch is still open, so the answer runs into the popup that
  // asks to finish that one first.
  day.press('Today, 18:00-18:45');
  expect(day.popup.title).toContain('You have to finish your visit with Ivy');
  const opened = day.screens.length;
  day.press('confirm');
  expect([day.popup.displayGenericPopup, day.screens.length]).toEqual([false, opened + 1]);
  // Lunch is still the active visit; the second pair only shows that supper is a visit with an id.
  expect([day.active.visitId, supper.id]).toEqual([lunch.id, expect.any(String)]);
});

test('who came late, when the next visit was due, knows which one is meant', async () => {
  day = await VisitDay.begin(sandbox);
  const lunch = day.visitOf('Ivy', 'T12:30');
  // Supper was already due at 18:00 when lunch was checked in at 18:03, so the choice was made
  // then and is not asked for at 18:20. In the test before, supper came due after the check-in.
  day.setClock('18:03');
  day.tap(lunch);
  day.checkIn();
  day.setClock('18:20');
  dispatch(continueVisit(day.active));
  expect([day.popup.displayGenericPopup, day.active.visitId]).toEqual([false, lunch.id]);
});

test("last evening's visit that nobody had planned is not taken for this morning's", async () => {
  day = await VisitDay.begin(sandbox);
  const edith = day.visitOf('Edith');
  const morning = day.at('08:50').plus({ days: 1 });
  // Waits until visits for the next morning are loaded; without them there would be no other visit
  // to confuse this one with, and no question to expect.
  await day.phone.until((state) => getVisitsToExecute(state, morning).length > 0);
  day.setClock('20:00');
  startUnplanned(edith);
  day.press('Start unscheduled visit');
  day.checkIn();
  dispatch(addObservation({ event_type: 'general_observation', note: 'Well' }, day.active.visitId));
  dispatch(continueVisit(day.active));
  expect(day.popup.displayGenericPopup).toBe(false);
  setTime(morning.toMillis());
  dispatch(continueVisit(day.active));
  // A visit from another day is named with its date, and this unplanned one has a start, 20:00,
  // but no end.
  expect(day.popup).toMatchObject({
    title: 'Which visit do you mean?',
    subtitle: 'Visit with Edith Fenwick, Tuesday 12 May, 20:00\nThis visit is still in progress.',
  });
});

test('several clients share a home: one visit each, and a popup leads into the very visit that it names', async () => {
  day = await VisitDay.begin(sandbox);
  const [edith, george, ivy] = [day.visitOf('Edith'), day.visitOf('George'), day.visitOf('Ivy')];
  day.tap(edith);
  day.checkIn();
  day.tap(george);
  // A note without a check-in is enough for George's visit to count as begun: it is the one that
  // stands in Ivy's way below, though its state is still not_started at the end.
  dispatch(addObservation({ event_type: 'general_observation', note: 'Well' }, george.id));

  day.tap(ivy);
  expect(day.popup.title).toContain('your visit with George before starting a new visit with Ivy');
  day.press('confirm');
  expect(day.active.visitId).toBe(george.id);

  // Edith's visit was put aside; a second one for her must not begin, nor George's be shown as hers.
  startUnplanned(edith);
  expect(day.popup.title).toContain('your visit with Edith before starting a new visit with Edith');
  day.press('Go to visit');
  expect([day.active.visitId, day.screen]).toEqual([
    edith.id,
    ['VisitPage', { careRecipientId: edith.care_recipient_id }],
  ]);
  // Exactly two visits are open, which shows that the refused attempt for Edith made no second
  // one. Each keeps its own state: hers has the check-in, George's has none.
  expect(getEnrichedOngoingVisits(day.phone.state)).toMatchObject([
    { id: george.id, type: 'scheduled', state: 'not_started', careRecipient: { firstname: 'George' } },
    { id: edith.id, state: 'checked_in', startAt: edith.start_at, checkedInAt: expect.any(String) },
  ]);
});

test('a visit to the second client that is unplanned, or planned for later, is only begun knowingly', async () => {
  const supperId = '6f1d3c52-7a0e-4c7b-9a54-0f7d1f6c2b14';
  day = await VisitDay.begin(sandbox, async () => {
    // The added visit copies George's first one and differs in id and times, so he has two planned
    // on that day.
    const visit = await visitToGeorge();
    const [start_at, end_at] = ['2026-05-12T18:00:00+01:00', '2026-05-12T18:45:00+01:00'];
    await sandbox.change({ visits: { [supperId]: { ...visit, id: supperId, start_at, end_at } } });
  });
  day.tap(day.visitOf('Edith'));
  day.checkIn();
  startUnplanned(day.visitOf('George'));
  expect(day.popup.subtitle).toContain('You have 2 visits planned with George today');
  day.press('Cancel');
  day.tap(day.visitOf('George', 'T18:00'));
  // The warning about the time holds beside a running visit too. Once it is confirmed, the visit
  // at 18:00 must be active and not George's earlier one.
  expect(day.popup.title).toContain('scheduled more than 30 minutes away from now');
  day.press('confirm');
  expect(day.active.visitId).toBe(supperId);
});

test('the second client of a home gets a plan too, which the carer chooses when none is known', async () => {
  const planId = '6f1d3c52-7a0e-4c7b-9a54-0f7d1f6c2b13';
  day = await VisitDay.begin(sandbox, async () => {
    const visit = await visitToGeorge();
    // The plan keeps George's times but has no caregivers, while the visit itself becomes one of
    // source PARTNER without tasks. The two are not linked, so the carer has to choose.
    const plan = { ...visit, id: planId, caregivers: [] };
    await sandbox.change({ visits: { [visit.id]: { source: 'PARTNER', taskIds: [] }, [planId]: plan } });
  });
  const [edith, plan] = [day.visitOf('Edith'), getScheduledVisit(day.phone.state, planId)!];
  const ofGeorge = getAllVisits(day.phone.state).filter(
    ({ care_recipient_id }) => care_recipient_id === plan.care_recipient_id,
  );
  // Both of George's visits start at the same time, so a lookup by name and time could not tell
  // them apart.
  const george = ofGeorge.find(isPartnerVisit)!;
  day.tap(edith);
  day.checkIn();
  day.tap(george);
  const [screen, params] = day.screen!;
  expect([screen, day.active.visitId]).toEqual(['SelectVisitPlan', edith.id]);

  // Takes the place of the choice on the screen. The options that came with the screen are kept,
  // so that questions answered before it are not asked again, and the chosen plan goes in as the
  // fourth argument.
  const options = { ...(params!.visitValidationOptions as object), skip_visit_plan_selection: true };
  dispatch(attemptStartVisit(plan.care_recipient_id, day.me, george.id, planId, options));
  day.checkIn();
  expect(day.active).toMatchObject({ visitId: george.id, visitPlanId: planId });
  expect(await day.sent()).toContainEqual(
    expect.objectContaining({ partner_visit_id: george.id, orvane_visit_id: planId }),
  );

  // Edith's visit is untouched by George's choice: it is its own plan, with the same id for both.
  day.tap(edith);
  expect(day.active).toMatchObject({ visitId: edith.id, visitPlanId: edith.id });
});

test('what was put aside can be gone on with when the agency no longer allows several visits', async () => {
  day = await VisitDay.begin(sandbox);
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  day.tap(edith);
  day.checkIn();
  dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
  day.tap(george);
  dispatch(addObservation({ event_type: 'general_observation', note: 'Well' }, george.id));
  // Changes the sandbox only. The phone learns of it through refreshUser, so the test waits until
  // the right is gone from its state.
  await grant({ [AgencyPermissions.MULTI_CLIENT_CHECK_IN]: false })();
  dispatch(refreshUser());
  await day.phone.until((state) => !isGranted(state, AgencyPermissions.MULTI_CLIENT_CHECK_IN));

  const reason = AutomaticVisitSubmissionReason.USER_UNLINKED_FROM_CARE_RECIPIENT;
  // Ends George's visit alone. Edith's does not become active by that, hence the null, yet her
  // check-in and the heart rate of 71 must be there once she is tapped.
  dispatch(forceAutomaticVisitSubmission(reason, george.id));
  expect(getOngoingVisit(day.phone.state)).toBeNull();
  day.tap(edith);
  expect(day.active).toMatchObject({
    visitId: edith.id,
    checkIn: { is_complete: true },
    news2: [{ values: { heart_rate: 71 }, times: {} }],
  });
});

test.each(['the office moves her to another address', 'the agency no longer allows several visits'])(
  'either of two open visits can be gone on with when %s',
  async (change) => {
    day = await VisitDay.begin(sandbox);
    const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
    for (const visit of [edith, george]) {
      day.tap(visit);
      day.checkIn();
    }
    if (change.includes('address')) {
      // The clients that come with tomorrow's visits were asked for before the change.
      await day.phone.until((state) => !!getLastVisitsSynchronisationTime(state, '2026-05-13'));
      const address = { formatted_address: '9 Mill Lane, Leeds' };
      await sandbox.change({ recipients: { [edith.care_recipient_id]: { record: { address } } } });
      await day.fetch();
      expect(getRecipientById(day.phone.state, edith.care_recipient_id)).toMatchObject({ address });
    } else {
      await grant({ [AgencyPermissions.MULTI_CLIENT_CHECK_IN]: false })();
      dispatch(refreshUser());
      await day.phone.until((state) => !isGranted(state, AgencyPermissions.MULTI_CLIENT_CHECK_IN));
    }
    // The loop ends with George's visit active, so the unplanned attempt after it really has to
    // switch back to Edith's.
    for (const visit of [edith, george]) {
      day.tap(visit);
      expect(day.active.visitId).toBe(visit.id);
    }
    // From her page, which knows of no visit, a question leads into the one that is open.
    startUnplanned(edith);
    day.press('Go to visit');
    expect(day.active.visitId).toBe(edith.id);
  },
);

test('after a look at the visit of a third client the one that was left for it comes back', async () => {
  const { VISITS_WARN_UNSCHEDULED_VISIT } = AgencyPermissions;
  day = await VisitDay.begin(sandbox, grant({ [VISITS_WARN_UNSCHEDULED_VISIT]: false }));
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  day.tap(edith);
  day.checkIn();
  day.tap(george);
  day.checkIn();
  // Sent as the finished action and not as an attempt, so none of the checks run. The last
  // argument is the visit being left, George's; clearing Ivy's must bring back that one and not
  // Edith's, which was put aside earlier.
  dispatch(startVisit(day.visitOf('Ivy').care_recipient_id, day.me, null, null, day.active));
  dispatch(clearVisit());
  expect(day.active.visitId).toBe(george.id);
});

test('questions are asked one after the other, and none of them twice', async () => {
  day = await VisitDay.begin(sandbox);
  const samuel = day.visitOf('Samuel');
  day.tap(samuel);
  expect(day.popup).toMatchObject({
    title: 'This is a paired visit',
    content: { kind: 'pairedVisit', visitId: samuel.id },
    dismissOnTouchOutside: true,
  });
  // Each answer sends the attempt again, and the checks start over. Were the first answer lost,
  // the paired popup would return here in place of the warning about the time.
  day.press('confirm');
  expect(day.popup.title).toBe(
    'You have selected a visit that’s scheduled more than 30 minutes away from now',
  );
  expect(day.popup.subtitle).toMatch(/^Visit with Samuel Okafor, \d\d:\d\d-\d\d:\d\d\n/);
  day.press('confirm');
  expect(day.active).toMatchObject({ visitId: samuel.id, visitPlanId: samuel.id });
});

// 13:00 is exactly 30 minutes before 13:30 and still warns; 13:01 leaves 29 minutes and does not.
test.each([
  ['13:00', true],
  ['13:01', false],
])('a visit at 13:30 that is started at %s', async (time, isWarned) => {
  day = await VisitDay.begin(sandbox);
  day.setClock(time);
  day.tap(day.visitOf('Samuel'));
  // Answers the question about the paired visit, which comes before the one about the time.
  day.press('confirm');
  expect(day.popup.displayGenericPopup).toBe(isWarned);
});

test('an unplanned visit is only begun knowingly', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  startUnplanned(ivy);
  expect(day.popup).toMatchObject({
    title: 'Start unscheduled visit?',
    subtitle: 'You have 3 visits planned with Ivy today at 7:30am, 12:30pm, and 6pm.',
  });
  day.press('Start unscheduled visit');
  // The visit has no plan and gets an id of its own, so its records are not filed under the
  // planned visit.
  expect(day.active).toMatchObject({ careRecipientId: ivy.care_recipient_id, visitPlanId: null });
  expect(day.active.visitId).not.toBe(ivy.id);
});

test("a phone on the other side of the world knows the agency's day", async () => {
  day = await VisitDay.begin(sandbox);
  // 18:05 on 12 May at an offset of +01:00 is already 03:05 on 13 May in Sydney, so a count by the
  // phone's own day would look at the wrong date.
  Settings.defaultZone = 'Australia/Sydney';
  day.setClock('18:05');
  startUnplanned(day.visitOf('Ivy'));
  // Put back before the expectation, since a failure there would leave the zone set for the tests
  // that follow.
  Settings.defaultZone = 'system';
  expect(day.popup.subtitle).toContain('You have 3 visits planned with Ivy today');
});

test('a visit of another agency needs a switch, for which the phone must be online', async () => {
  day = await VisitDay.begin(sandbox);
  const nora = day.visitOf('Nora');
  day.phone.connect(false);
  day.tap(nora);
  expect(day.popup.title).toBe('Unable to switch agencies in offline mode');
  day.press('confirm');
  day.phone.connect(true);
  day.tap(nora);
  expect(day.popup.subtitle).toBe('You need to switch to Harbour Lane Care to view or start this visit.');
  day.press('confirm');
  expect(day.phone.seen).toContainEqual({
    type: oAuth.SELECT_AGENCY,
    agency: expect.objectContaining({ id: nora.agency_id }),
  });
  expect(day.phone.count(types.START_VISIT)).toBe(0);
});

test('a completed visit is not begun again while its report waits, nor any visit under another client', async () => {
  day = await VisitDay.begin(sandbox);
  const [edith, ivy] = [day.visitOf('Edith'), day.visitOf('Ivy')];
  day.setClock('09:00');
  day.tap(edith);
  day.checkIn();
  // The check-in must reach the service before /collect begins to answer 503; the check-out after
  // that cannot.
  await day.sent();
  await sandbox.rule({ path: '/collect', status: 503, body: {} });
  day.checkOut();
  dispatch({ type: types.COMPLETE_VISIT });
  // The service's copy has a start and no end.
  await day.fetch();
  // Completed on the phone, the visit is not opened again: the tap leads to the client's page,
  // which is given no visit.
  day.tap(edith);
  expect(day.screen).toEqual([
    'CareRecipient',
    { careRecipientId: edith.care_recipient_id, fullname: expect.stringContaining('Edith'), visitId: null },
  ]);

  // Ivy's visit is asked for under Edith's id. The count stays at the one start made at 09:00.
  dispatch(attemptStartVisit(edith.care_recipient_id, day.me, ivy.id));
  expect(day.phone.count(types.START_VISIT)).toBe(1);
});

test('where the agency wants it, the care log is read before a visit', async () => {
  day = await VisitDay.begin(sandbox, grant({ [AgencyPermissions.VIEW_LOG_BEFORE_VISIT]: true }));
  const ivy = day.visitOf('Ivy');
  day.tap(ivy);
  expect(day.screen).toEqual([
    'CareRecipient',
    { careRecipientId: ivy.care_recipient_id, fullname: 'Ivy Marlowe', visitId: ivy.id },
  ]);
  // The option passes over the step that led to the client's page; without it the attempt would
  // lead there again.
  const options = { skip_navigate_to_care_recipient: true };
  dispatch(attemptStartVisit(ivy.care_recipient_id, day.me, ivy.id, null, options));
  expect(day.active.visitId).toBe(ivy.id);
});

test('a visit that the carer may not start says so, with and without the care log before it', async () => {
  day = await VisitDay.begin(sandbox);
  const ivy = day.visitOf('Ivy');
  const { people } = await sandbox.world();
  const recipients = { [ivy.care_recipient_id]: { 'cr:{{id}}:visit:start': false } };
  const memberships = { [ivy.agency_id]: { recipients } };
  await sandbox.change({ people: { [Object.keys(people)[0]!]: { memberships } } });
  dispatch(refreshUser());
  const { VISIT_START } = RecipientPermissionTemplate;
  await day.phone.until((state) => !isGranted(state, VISIT_START, ivy.care_recipient_id));
  for (const options of [{}, { skip_navigate_to_care_recipient: true }]) {
    dispatch(attemptStartVisit(ivy.care_recipient_id, day.me, ivy.id, null, options));
    expect(day.popup.title).toBe("You aren't allowed to start visits with Ivy");
    // Closed in each round, so that the title found in the second cannot be left over from the
    // first.
    day.press('confirm');
  }
  expect(day.phone.count(types.START_VISIT)).toBe(0);
});

test('an agency without a list of visits warns of none', async () => {
  day = await VisitDay.begin(sandbox, grant({ [AgencyPermissions.VISITS_LIST]: false }));
  startUnplanned(day.visitOf('Ivy'));
  expect(day.popup.displayGenericPopup).toBe(false);
});

// Seconds are divided by 60, so 90 becomes 1.5 without rounding. Zero is treated like a missing
// value and gives 30, not a threshold of no minutes.
test.each([
  [900, 15],
  [90, 1.5],
  [0, 30],
  [undefined, 30],
])('an agency that lets its carers start %s seconds early: %s minutes', async (seconds, minutes) => {
  day = await VisitDay.begin(sandbox);
  const body = { visit_starting_early_warning_threshold_in_seconds: seconds };
  await sandbox.rule({ path: '/agencies/[^/]+$', status: 200, body });
  await day.phone.run(getAgencySettings);
  expect(getAgencyVisitTimeThreshold(day.phone.state)).toBe(minutes);
});

test('another visit takes the place of a half-written form only after a question', async () => {
  day = await VisitDay.begin(sandbox);
  const [edith, george] = [day.visitOf('Edith'), day.visitOf('George')];
  day.tap(edith);
  day.checkIn();
  const hasClosed = formOpened(() => true, 'Ramipril 5mg capsules');
  day.tap(george);
  expect([day.active.visitId, day.popup.title]).toEqual([edith.id, 'Leave without saving?']);
  expect(day.popup.subtitle).toMatch(/^Edith .*\nRamipril 5mg capsules\n/);
  // Staying leaves no answer behind: the next tap on George asks again, and only the confirm lets
  // his visit take over.
  day.press('dismiss');
  expect(day.active.visitId).toBe(edith.id);
  day.tap(george);
  day.press('confirm');
  expect(day.active.visitId).toBe(george.id);
  hasClosed();
});
