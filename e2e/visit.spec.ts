/*
 * Follows visits from check-in to the submitted report, through lost signals, restarts, double
 * taps, two clients at once and a check-in to the wrong visit. Nearly every test has the same
 * shape: a Day begins at a set time, the carer's taps move the visit on, `pass` moves the clock by
 * minutes, and `hasDelivered` compares the events that arrived. The expected events are built from
 * `checkIn`, `checkOut` and `completed`, which a test extends where a time or a reason matters.
 * The steps depend on their order, as a visit must be checked in to before it can be checked out
 * of or submitted.
 */
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

test('a visit from the list to the submitted report', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(lunch);
  await day.page.getByTestId('item-visit-care-log').tap();
  await day.page.getByText('You need to check-in to perform this action').waitFor();
  await day.button('Cancel').tap();
  await day.checkIn();
  // One second, since `pass` counts in minutes.
  await day.pass(1 / 60);
  // The second tap does not answer the question that the first one raised.
  await day.page.getByTestId('the submit report button').dblclick();
  // Cancel can be tapped only if the question is still open, which shows that the second tap
  // didn't answer it.
  await day.button('Cancel').tap();

  await day.pass(5);
  // It is about 12:40 and the visit is planned until 13:00, so the app asks for a reason.
  await day.checkOut();
  await day.page.getByText('Why was your visit shorter than expected?').waitFor();
  // The question before it has given the keyboard back.
  await expect(day.page.getByTestId('the note text input')).toBeFocused();
  await typeInto(day.page.getByTestId('the note text input'), 'Her daughter had cooked already.');
  await day.button('Submit note').tap();
  // Matches any minute from 12:40 to 12:49, as the clock keeps running during the steps.
  await day.page.getByText('Checked out at 12:4').waitFor();
  await day.submitReport();
  await day.page.getByText('Your report has been successfully submitted.').waitFor();
  await expect(day.page.getByTestId(`visit-${lunch.id}`).getByTestId('checked-icon')).toBeVisible();

  const visit_duration_discrepancy_reason = 'Her daughter had cooked already.';
  // The reason travels on the check-out and is no event of its own.
  await day.hasDelivered(
    ...eventsOf(
      lunch,
      { ...checkIn, timestamp: day.about('12:35') },
      { ...checkOut, timestamp: day.about('12:40'), visit_duration_discrepancy_reason },
      completed,
    ),
  );
});

test('the same without a signal, and the app killed a tenth of a second after each record shows', async ({
  phone,
  sandbox,
}) => {
  // The screen already shows the record when this is called. One that was shown but not written to
  // storage within the tenth of a second would be gone after the restart.
  const killSoon = async () => {
    await phone.page.waitForTimeout(100);
    await phone.kill();
    await phone.open();
  };
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  // The list must have loaded before the signal goes, as the phone has nothing else to work from.
  await day.page.getByTestId(`visit-${lunch.id}`).waitFor();
  await phone.goOffline();
  // A first restart with nothing recorded yet: the visits themselves have to come out of storage.
  await phone.killAndReopen();
  await day.open(lunch);
  await day.checkIn();
  await killSoon();
  await day.pass(30);
  // The banner is the way back into the visit after a restart, and it can be there only if the
  // check-in survived.
  await day.banner().tap();
  await day.checkOut();
  await day.page.getByText('Checked out at').waitFor();
  await killSoon();
  await day.banner().tap();
  await day.submitReport();
  await expect(day.page.getByTestId(`visit-${lunch.id}`).getByTestId('checked-icon')).toBeVisible();
  await killSoon();
  // Nothing may have got out while offline; otherwise the delivery below would not prove that the
  // records outlived the restarts.
  expect((await sandbox.events()).events).toEqual([]);
  await phone.goOnline();
  await day.hasDelivered(...eventsOf(lunch, checkIn, checkOut, completed));
  // A restarted app could send a stored record a second time, which would be listed here.
  expect((await sandbox.events()).repeated).toEqual([]);
});

test('two clients in one house: nothing lands with the other, whatever is tapped twice', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const { edith, george } = await day.beginBoth();
  // 09:05 and 40 minutes make 09:45, the planned end that the banner below shows for George's
  // visit.
  await day.pass(40);

  // Back to Edith, whose visit was put aside.
  await day.switchTo('Edith Fenwick');
  await day.page.getByTestId('care-recipient-content-wrapper').getByText('Edith Fenwick').waitFor();
  await day.checkOut();
  await day.page.getByText('Checked out at').waitFor();
  await day.pass(1 / 60);
  // No question comes up this time, so the first tap submits and the second falls on whatever page
  // follows.
  await day.page.getByTestId('the submit report button').dblclick();
  await day.page.getByText('Your report has been successfully submitted.').waitFor();
  // The second tap opened none of the tabs that had come into its place.
  await expect(day.page.getByRole('tab', { name: 'Visits' })).toHaveAttribute('aria-selected', 'true');
  await expect(day.banner()).toHaveText('Visit in progress09:00-\u206009:45');

  await day.hasDelivered(
    ...eventsOf(edith, checkIn),
    ...eventsOf(george, checkIn),
    ...eventsOf(edith, checkOut, completed),
  );

  // The office takes George from the carer while the visit goes on.
  await day.unlink(george);
  await phone.killAndReopen();
  await day.page.getByText('You have been unlinked from a client during a visit.').tap();
  const automatic_submission_reason = 'USER_UNLINKED_FROM_CARE_RECIPIENT';
  // Nobody tapped a check-out for George. The app ends the visit by itself, and both of its events
  // have to carry the reason.
  await day.hasDelivered(
    ...eventsOf(
      george,
      { ...checkOut, automatic_submission_reason },
      { ...completed, automatic_submission_reason },
    ),
  );
  await expect(day.banner()).toBeHidden();
});

test('a check-out waits only where the phone lacks a record, and never reaches the next client', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05', { areTasksOpen: true });
  const { edith, george } = await day.beginBoth();
  // A colleague may have recorded what is missing, but the services don't answer.
  await sandbox.rule({ path: 'tasks', hold: true });
  await day.pass(40);
  await day.checkOut();
  // A locator is looked up anew at each use, so this one also serves on George's page.
  const row = day.page.getByTestId('Check out').last();
  await row.getByRole('progressbar').waitFor();
  await phone.shot('check-out-waits');
  // Whoever goes on meanwhile hears at once what is missing.
  const { clock } = phone.context;
  // With the clock stopped, the message below can't come from a timeout that ran out. The time is
  // taken from the page, whose clock differs from the runner's, and lies slightly ahead because
  // the clock can't be paused in the past.
  await clock.pauseAt(await day.page.evaluate(() => Date.now() + 100));
  await day.back();
  await day.page.getByText(/It looks like some .* recorded/).waitFor();
  await clock.resume();
  await day.button('Cancel').tap();
  await day.open(george);
  await day.checkOut();
  await row.getByRole('progressbar').waitFor();
  // George's check-out is still waiting when Edith's page opens. During the minute that passes,
  // its question must not come up over her visit.
  await day.switchTo('Edith Fenwick');
  await day.pass(1);
  await expect(day.page.getByTestId('care-recipient-content-wrapper').last()).toContainText('Edith Fenwick');
  await expect(day.page.getByRole('dialog')).toBeHidden();
  await sandbox.release();
  await day.switchTo('George Fenwick');
  await day.checkOut();
  await day.page.getByText(/It looks like some .* recorded/).waitFor();
  // Only the two check-ins: no check-out that waited or was cancelled may have been recorded.
  await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn));
});

test('a visit of the rostering system follows the plan that the carer chooses', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '15:35');
  const tea = day.visit('Nora', '15:30');
  const { visits } = day.world;
  const mara = tea.caregivers[0]!.id;
  // The plan is a visit of its own in the world, matched by source, client and start. The starts
  // are compared as text, so both must be written in the same form.
  const plan = Object.values(visits).find(
    ({ source, start_at, care_recipient_id }) =>
      source === 'ORVANE' && start_at === tea.start_at && care_recipient_id === tea.care_recipient_id,
  )!;
  await day.withoutCodes(tea);
  await phone.signIn();
  await day.open(tea);
  await day.button('Switch agency').tap();
  await expect(day.page.getByTestId(`visit-${tea.id}`).getByTestId('chevron-icon')).toBeVisible();
  await day.open(tea);
  await day.page.getByTestId(`visit-plan-${plan.id}`).tap();
  await day.checkIn();
  // Shared by both events, so that the unlinking has to name the same pair as the linking.
  const link = {
    partner_visit_id: tea.id,
    orvane_visit_id: plan.id,
    care_recipient_id: tea.care_recipient_id,
    user_id: mara,
  };
  const linked = { event_type: 'partner_visit_linked_to_orvane_visit', caregiver_ids: [mara], ...link };
  await day.hasDelivered(...eventsOf(tea, checkIn), expect.objectContaining(linked));

  // The way back leads to the list, not to the choice of a plan.
  await day.back();
  await day.open(tea);
  await day.button('Unselect visit plan').tap();
  await day.button('Exit visit plan').tap();
  await day.button("Yes, I'm sure").tap();
  await expect(day.button('Unselect visit plan')).toBeHidden();
  const unlinked = { event_type: 'partner_visit_unlinked_from_orvane_visit', ...link };
  await day.hasDelivered(expect.objectContaining(unlinked));
});

test('a message covers no button, and a touch on it reaches none', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  await phone.signIn();
  await day.open(day.visit('Ivy', '12:30'));
  await day.checkIn();
  // Set only after the check-in, which still needs the tasks to answer. Leaving the visit and
  // entering it again then brings up the message.
  await sandbox.rule({ path: 'tasks', status: 500 });
  await day.back();
  await day.banner().tap();
  const message = day.page.getByRole('alert');
  // The lower edge in pixels. It is polled because the message may still be moving, while the
  // button is measured once.
  const bottomOf = async () => (await message.boundingBox())!.y + (await message.boundingBox())!.height;
  const button = await day.page.getByTestId('the submit report button').boundingBox();
  await expect.poll(bottomOf).toBeLessThanOrEqual(button!.y);
  // The tap must end at the message; if it went through to the submit button, a dialog would open.
  await message.tap();
  await expect(day.page.getByRole('dialog')).toBeHidden();
});

test('a check-in to the wrong visit is taken back before the right one begins, and the visit begun anew', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:31');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(lunch);
  await expect(day.page.getByText('12:30-\u206013:00').last()).toBeVisible();
  await day.checkIn();
  await day.back();
  await expect(day.banner()).toContainText('12:30-\u206013:00');
  await day.open(day.visit('Samuel', '13:30'));
  await phone.shot('check-in-to-take-back');
  // The first button stands on Samuel's page and opens a question that names Ivy's visit; the
  // second, the last in the document, confirms it.
  await day.button('Cancel check-in').tap();
  await day.page.getByText('Visit with Ivy Marlowe, 12:30-\u206013:00').waitFor();
  await phone.shot('take-back-check-in');
  await day.button('Cancel check-in').last().tap();
  await day.page.getByRole('tab', { name: 'Visits' }).waitFor();
  await expect(day.banner()).toBeHidden();
  // 12:31 and 15 minutes make 12:46, which tells the second check-in from the first.
  await day.pass(15);
  await day.open(lunch);
  await day.checkIn();
  await day.page.getByText('Checked in at 12:4').waitFor();
  // The events are in order of arrival, so the mistaken check-in is still the first. The rejection
  // has to cite its id, or the wrong check-in would be the one taken back.
  const [wrong] = (await sandbox.events()).events;
  await day.hasDelivered(
    ...eventsOf(lunch, checkIn),
    expect.objectContaining({ event_type: 'event_rejected', rejected_event_id: wrong!.id }),
    ...eventsOf(lunch, { ...checkIn, timestamp: day.about('12:46') }),
  );
});

test("last night's visit is not taken for this morning's, and ends when it was to end", async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '18:05');
  const supper = day.visit('Ivy', '18:00');
  await phone.signIn();
  await day.open(supper);
  await day.checkIn();
  await day.back();
  // The next morning, at breakfast.
  await day.pass(13.5 * 60);
  await expect(day.banner()).toContainText('Tuesday 12 May, 18:00-\u206018:45');
  await day.banner().tap();
  await day.page.getByText('Which visit do you mean?').waitFor();
  await phone.shot('which-visit');
  // The name of this button has a plain hyphen, without the invisible character that the visible
  // text contains.
  await day.button('Tuesday 12 May, 18:00-18:45').tap();
  await day.page.getByText('Checked in at 18:0').waitFor();
  await expect(day.page.getByTestId('visit-page-heading').last()).toContainText(
    'Tuesday 12 May, 18:00-\u206018:45',
  );
  await phone.shot('visit-of-yesterday');

  // The phone hears of this in the morning, yet the check-out is expected at 18:45, the planned
  // end, and not at the time of the restart.
  await day.unlink(supper);
  await phone.killAndReopen();
  await day.page.getByText('You have been unlinked from a client during a visit.').tap();
  await day.hasDelivered(
    ...eventsOf(supper, checkIn, { ...checkOut, timestamp: day.at('18:45') }, completed),
  );
});
