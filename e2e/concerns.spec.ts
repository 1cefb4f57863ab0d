/*
 * Walks a carer through the app's concern report in a browser and compares the events that reach
 * the sandbox with what was entered. Tests start a `Day`, check in to one visit or to two at once,
 * and fill the form page by page through `ConcernForm`; `hasDelivered` then names the check-ins
 * along with the concern, since a report is opened within a running visit. Between them they cover
 * the long and the short flow, an agency with the structured questions switched off, and
 * interruptions while a report is half-written. `missingTablets` serves both as input and as
 * expectation.
 */
import type { BodySiteType } from '../src/domain/bodySites';
import { AgencyPermissions } from '../src/domain/permissions';
import { bodySitesById } from '../src/i18n/texts/bodyMap';
import { ConcernForm } from './ConcernForm';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

/**
 * Goes from the signed-out app to an open, empty form. The report hangs on the visit that is
 * running, so the check-in comes before `form.open()`, and every delivery expected after `begin`
 * includes a check-in too. Whatever a test wants changed in the sandbox before the app loads its
 * data has to be changed before this is called, as signing in happens here.
 */
async function begin(day: Day) {
  const visit = day.visit('Ivy', '12:30');
  await day.phone.signIn();
  await day.open(visit);
  await day.checkIn();
  const form = new ConcernForm(day);
  await form.open();
  return { visit, form };
}

/**
 * The tests pick a site by its label or button; the expected address comes from the app's own
 * table. An id that the table lacks throws here, before anything is compared.
 */
const site = (id: BodySiteType, note: string) => ({ body_site: bodySitesById[id]!.snomed_uri, note });

test('an accident with two sites and the people who were there reaches the office once', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, form } = await begin(day);
  const { page } = day;

  await form.choose('Accident');
  await form.next();
  await form.choose('concern-type-picker');
  await page.getByRole('radio', { name: 'Slip, trip, fall' }).tap();
  await typeInto(form.field('concern-before-note'), 'The floor was wet.');
  await form.next();
  await typeInto(form.field('concern-describe-note'), 'Ivy slipped.');
  await form.next();
  await typeInto(form.field('concern-after-note'), 'She is shaken.');

  await form.choose('body-map-button');
  await form.choose('site-button-view:front');
  await form.region('Knee (front, left)');
  await form.describeSite('Grazed.');
  // A hand is a view of its own, opened from that of the whole body.
  await form.choose('Next-Without');
  await form.choose('site-button-view:front');
  await form.region('Hand (left)');
  await page.getByRole('checkbox', { name: 'Select all' }).tap();
  await form.describeSite('Swollen.');
  // Looked up again, the knee still has its note.
  await form.choose('Next-Without');
  // Part of the label, in lower case, must be enough to find `Knee (front, left)`.
  await typeInto(page.getByRole('searchbox'), 'knee (front, l');
  await form.choose('site-button-FRONT_LEFT_KNEE');
  await form.choose('Next');
  await expect(page.locator('textarea').last()).toHaveValue('Grazed.');
  await form.choose('Next');
  // Still two: looking up the knee again opens the site already added and does not add a third.
  await page.getByText('2 body sites added').waitFor();
  await form.choose('Next');
  // The body map was opened from the middle of this page, so the note typed before must still be
  // there on return.
  await expect(form.field('concern-after-note')).toHaveValue('She is shaken.');
  await form.next();

  await typeInto(form.field('concern-actions-note'), 'Cooled it.');
  await form.next();
  await form.choose('HIGH');
  await form.next();
  // The privacy page is passed without a choice, which is why the event below says `private`.
  await form.next();
  await form.choose('caregiver-checkbox');
  await form.choose('other-individual-checkbox');
  await typeInto(form.field('other-note'), 'The neighbour.');
  // That was a mistake.
  await form.choose('other-individual-checkbox');
  // The expected list holds the carer and the client alone: unticking the third person also drops
  // the note typed for them.
  await form.choose('careRecipient-checkbox');
  await form.next();
  await page.getByRole('button', { name: /^Select dates/ }).tap();
  await page.getByTestId('calendar.day_2026-05-11').tap();
  // The minutes stay as the form proposes them. The phone's clock began at 12:35, so choosing 18
  // gives a time such as 18:35, which the pattern `18:3\d` below accepts.
  await page.getByLabel('Hours', { exact: true }).selectOption('18');
  await form.next();
  await typeInto(form.field('accident-location-note'), 'Bathroom');
  await form.submit();

  await page.getByText('An alert has been raised.').waitFor();
  await day.hasDelivered(...eventsOf(visit, checkIn), {
    id: expect.any(String),
    event_type: 'concern_raised',
    timestamp: expect.stringMatching(/^2026-05-12T12:\d\d:\d\d\+01:00$/),
    visit_id: visit.id,
    caregiver_id: visit.caregivers[0]!.id,
    care_recipient_id: visit.care_recipient_id,
    concern_category: 'accident',
    concern_type: 'slip_trip_fall',
    before_concern_note: 'The floor was wet.',
    note: 'Ivy slipped.',
    after_concern_note: 'She is shaken.',
    actions_taken: 'Cooled it.',
    body_sites: [site('FRONT_LEFT_KNEE', 'Grazed.'), site('LEFT_HAND', 'Swollen.')],
    severity: 'HIGH',
    privacy: 'private',
    individuals_involved: [
      { type: 'user', id: visit.caregivers[0]!.id },
      { type: 'care_recipient', id: visit.care_recipient_id },
    ],
    concern_timestamp: expect.stringMatching(/^2026-05-11T18:3\d:00\.000\+01:00$/),
    location_description: 'Bathroom',
  });
});

test('a sore in the shorter flow, after a category that was chosen by mistake', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, form } = await begin(day);
  await form.choose('Other');
  await form.next();
  await typeInto(form.field('the description text input'), 'A sore');
  // Back to the choice of category. `A sore` was typed under the wrong one and must not turn up in
  // the event.
  await day.back();
  await form.choose('Skin integrity');
  // Five pages are left in this flow: category, what happened, actions, severity and privacy. The
  // count has to follow the new category, not the one given up.
  await expect(form.field('progress-position')).toHaveText('1/5');
  await form.next();
  await typeInto(form.field('concern_what-happened-note'), 'Her heel is red.');
  // Nobody leaves by mistake.
  await day.button('Cancel concern report').last().tap();
  // This `Cancel` answers the question whether to leave, and turns it down. The form stays on its
  // page with the note, so `next` can carry on from there.
  await day.button('Cancel').tap();
  await form.next();
  await typeInto(form.field('concern-actions-note'), 'Laid it on a pillow.');
  await form.next();
  await form.choose('MEDIUM');
  await form.next();
  await form.choose('public');
  await form.submit();
  await day.hasDelivered(...eventsOf(visit, checkIn), {
    id: expect.any(String),
    event_type: 'concern_raised',
    timestamp: expect.any(String),
    visit_id: visit.id,
    caregiver_id: visit.caregivers[0]!.id,
    care_recipient_id: visit.care_recipient_id,
    concern_category: 'skin_integrity',
    note: 'Her heel is red.',
    actions_taken: 'Laid it on a pillow.',
    severity: 'MEDIUM',
    privacy: 'public',
  });
});

test('an agency without the structured questions asks for a note at the end', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { agency_id, caregivers } = day.visit('Ivy', '12:30');
  const permissions = { [AgencyPermissions.ACCIDENT_INCIDENT_OPTIMISATION]: false };
  // Switches the questions off for this carer in this agency. It has to come before `begin`, which
  // signs in; that is also why the visit is looked up once more above, as `begin` returns it too
  // late.
  await sandbox.change({
    people: { [caregivers[0]!.id]: { memberships: { [agency_id]: { permissions } } } },
  });
  const { visit, form } = await begin(day);
  await form.choose('Skin integrity');
  await form.choose('Next');
  // No privacy is chosen anywhere in this walk, yet the event carries `private`, the value the
  // form starts with.
  await form.choose('LOW');
  await form.choose('Next');
  await form.choose('Next');
  // Added and taken away again.
  await form.choose('Next');
  await form.choose('site-button-view:back');
  await form.region('Upper back');
  await form.choose('Next');
  await form.choose('Next');
  await day.button('Edit, Upper back').tap();
  await typeInto(day.page.locator('textarea').last(), 'Sore.');
  await day.back();
  await day.button('Discard changes').tap();
  await day.page.getByText('1 body sites added').waitFor();
  // Discarding concerns the edit, not the site: the count above still says one, while the unsaved
  // note is gone.
  await expect(day.page.getByText('Sore.')).toHaveCount(0);
  await day.button('Delete, Upper back').tap();
  // With the one site deleted the way on is again the button for no sites, and the event carries
  // an empty `body_sites` list.
  await form.choose('Next-Without');
  await typeInto(form.field('the note text input'), 'Dry skin.');
  // Two quick presses, of which the second must not raise another concern: one is expected below.
  await form.field('the note submit button').dblclick();
  await day.hasDelivered(
    ...eventsOf(visit, checkIn, {
      event_type: 'concern_raised',
      concern_category: 'skin_integrity',
      severity: 'LOW',
      privacy: 'private',
      body_sites: [],
      note: 'Dry skin.',
    }),
  );
});

/**
 * `reportMissingTablets` types the two notes from here and uses `severity` and `privacy` as the
 * names of the options to choose, so a change here alters what is entered and what is expected
 * together. The category is the exception: the form is given its label, `Medication`.
 */
const missingTablets = {
  event_type: 'concern_raised',
  concern_category: 'medication',
  note: 'Two tablets are missing.',
  actions_taken: 'Called the surgery.',
  severity: 'HIGH',
  privacy: 'private',
};

/**
 * Stops on the last page with everything filled in but nothing sent, and hands the form back, so
 * that a test can disturb the report before it calls `submit`.
 */
async function reportMissingTablets(day: Day) {
  const form = new ConcernForm(day);
  await form.open();
  await form.choose('Medication');
  await form.next();
  await typeInto(form.field('concern_what-happened-note'), missingTablets.note);
  await form.next();
  await typeInto(form.field('concern-actions-note'), missingTablets.actions_taken);
  await form.next();
  await form.choose(missingTablets.severity);
  await form.next();
  await form.choose(missingTablets.privacy);
  return form;
}

test('whoever picks the other client, but stays with the concern, goes on with its visit', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const { edith, george } = await day.beginBoth();
  const form = await reportMissingTablets(day);
  await day.switchTo('Edith Fenwick');
  await day.button('Stay').tap();
  await expect(day.page.getByText('George Fenwick').last()).toBeVisible();
  await form.submit();
  await day.page.getByText('An alert has been raised.').waitFor();
  // The concern stands among George's events. Had the attempted switch changed the visit beneath
  // the form, it would carry Edith's instead.
  await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn, missingTablets));
});

test('a visit that the carer has to end is not ended over a half-written concern', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const { edith, george } = await day.beginBoth();
  await day.unlink(george);
  // Keeps the news of the unlinking from the app after its restart. Without the hold it could
  // arrive before the concern is half-written, and there would be nothing to interrupt.
  await sandbox.rule({ path: '/core/resident$', hold: true });
  await phone.killAndReopen();
  await day.switchTo('George Fenwick');
  const form = await reportMissingTablets(day);
  await sandbox.release();

  // Tapped twice: first over the open form, where `Stay` keeps the report, then after it is sent,
  // when the visit really ends.
  const end = () => day.page.getByText('You have been unlinked from a client during a visit.').last().tap();
  await end();
  await day.button('Stay').tap();
  await form.submit();
  await day.page.getByText('An alert has been raised.').waitFor();
  await end();
  await expect(day.page.getByRole('tab', { name: 'Visits' })).toBeVisible();
  // George's check-out and completion come from ending the visit through that message; the test
  // does not check out by hand. Edith's visit runs on, so she has a check-in and nothing more.
  await day.hasDelivered(
    ...eventsOf(edith, checkIn),
    ...eventsOf(george, checkIn, missingTablets, checkOut, completed),
  );
});
