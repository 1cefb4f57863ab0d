/*
 * Goes through whole visits with key presses and checks where the focus lands after each step. The
 * first test asks the page itself which element has the focus, and now and then sets the focus by
 * hand to shorten the way. The second hands scripts to a Reader, with a key, a typed text or the
 * word news on the left and what is to be heard on the right. Each step starts from where the one
 * before it left the focus, so a line that is added, dropped or moved changes the meaning of those
 * after it.
 */
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Reader } from './Reader';

test('by keyboard alone: each page begins at its title, and the way back ends where it began', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35', { areTasksOpen: true });
  // Taken off its object, button is called without day in front of it, so it must not come to
  // depend on its this.
  const { button } = day;
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  const { page } = phone;
  // Playwright matches a name given as a string anywhere in the heading and in any case, so the
  // beginning of a long title is enough.
  const title = (name: string) => page.getByRole('heading', { name });
  // The keys go one by one to whatever has the focus at that moment, which is why each press is
  // awaited before the next.
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };

  await day.card(visit).focus();
  await press('Enter');
  await expect(title('Visit with Ivy Marlowe')).toBeFocused();
  await page.getByTestId('Check in').focus();
  await press('Enter');
  await expect(title('Are you sure you want to check-in')).toBeFocused();
  // The first stop after the title is the button that confirms the check-in. Afterwards the focus
  // must be back on the item that opened the question.
  await press('Tab', 'Enter');
  await expect(page.getByTestId('Check in')).toBeFocused();

  // One Tab from the check-in item leads to the task list, the item that the last check of this
  // test comes back to.
  await press('Tab', 'Enter');
  await expect(title("Ivy's tasks and medication")).toBeFocused();
  // The name is anchored at its start and leaves its end open, as the outcome is added to it once
  // the task is recorded.
  const task = page.getByRole('button', { name: /^Care task card, Offer a drink/ });
  await task.focus();
  await press('Enter');
  await expect(button('Not Done')).toBeFocused();
  // Enter presses Not Done, two Tabs pass Done and enter the reasons, and the arrows only move the
  // focus. It takes the Space to check the reason.
  await press('Enter', 'Tab', 'Tab', 'ArrowUp', 'ArrowUp', 'Space');
  await expect(page.getByRole('radio', { name: 'Not enough time' })).toBeChecked();
  await button('Save').focus();
  await press('Enter');
  await expect(page.getByRole('button', { name: /Offer a drink.*Not Done/ })).toBeVisible();

  await page.getByTestId('Back').last().focus();
  await press('Enter');
  await expect(page.getByTestId('visit-single-tasks-list-item')).toBeFocused();
});

test('a visit with a cream, a reading and a seizure, by keyboard alone: what is heard at each step', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05', { areTasksOpen: true });
  const visit = day.visit('Edith', '09:00');
  await phone.signIn();
  const reader = await Reader.begin(phone.page);

  // From here on every line counts on the focus of the line above, also across the calls of
  // follow: the next script begins on the task list's title, where this one ends.
  await reader.follow(`
    Tab…       Select visit, Edith Fenwick, 09:00-09:30, Willowbrook Home Care, button
    Enter      Visit with Edith Fenwick, heading
    Tab…       Check-in list item, Check in, button
    Enter      Are you sure you want to check-in and start a visit with Edith?, heading
    Tab        Confirm standard check-in, Yes, check me in, button
    Enter      Check-in list item, Checked in at …, Done, button
    Tab        View VP visit task list, Tasks and medications, button
    Enter      Edith's tasks and medication, heading
  `);
  // A task that was not done counts as recorded too, so the news goes from 1/4 to 2/4. The
  // additional task raises both numbers, as it is new and done at once: 3/5. After each Save the
  // focus moves on to a card that is still to be recorded, which spares the carer the way through
  // the list.
  await test.step('three tasks', () =>
    reader.follow(`
      Tab        Care task card, Help with compression stockings, Morning, essential, button
      Enter      Help with compression stockings, dialog: Not Done, button
      Tab        Done, button
      Enter      Done, button, pressed
      Tab…       Save, button
      Enter      Care task card, Check the skin on both heels, Morning, button
      news       1/4 recorded

      Enter      Check the skin on both heels, dialog: Not Done, button
      Enter      Not Done, button, pressed
      Tab…       What stopped you from completing it?, radiogroup: Not needed, radio
      ArrowDown  Client refused, radio
      Space      Please give more details (Optional), textbox
      "Later."   Please give more details (Optional), textbox, Later.
      Shift+Tab  Client refused, radio, checked
      Tab…       Check the skin on both heels, dialog: Save, button
      Enter      Regular medication card, Levothyroxine 50microgram tablets, Morning, button
      news       2/4 recorded

      Tab…       Add an additional task, button
      Enter      Add an additional task, heading
      Tab        Choose task, combobox, Select a task...
      Enter      Choose task, radiogroup: Select a task..., radio, checked
      ArrowDown  Other task, radio
      Space      Choose task, combobox, Other task
      Tab        Notes, textbox
      "Tea."     Notes, textbox, Tea.
      Tab        Submit, button
      Enter      Add an additional task, button
      news       3/5 recorded
    `));
  // The cream has two places, the left heel and the right, and Next leads from one to the other.
  // The way back and forth between them must lose nothing, and the two places together still make
  // one dose. After the tablet the focus goes to the cream's card; after the cream it goes to the
  // title of the list.
  await test.step('a tablet and a cream', () =>
    reader.follow(`
      Tab…       Regular medication card, Levothyroxine 50microgram tablets, Morning, button
      Enter      Levothyroxine 50microgram tablets, heading
      Tab        Record scheduled dose, Record dose, button
      Enter      Was the Levothyroxine administered?, heading
      Tab        Medication fully taken, button
      Enter      Add your notes, heading
      Tab        Add your notes, textbox
      Tab        Submit note, Continue without notes, button
      Enter      Regular medication card, Zinc and castor oil ointment, Morning, button
      news       Levothyroxine 50microgram tablets, Morning Dose recorded.

      Enter      Zinc and castor oil ointment, heading
      Tab        Next, button
      Enter      Zinc and castor oil ointment, Heel (left), heading
      Tab        Next, button
      Enter      Zinc and castor oil ointment, Heel (right), heading
      Shift+Tab  Edith Fenwick … Zinc and castor oil ointment, Heel (right) …, generic
      Shift+Tab  Navigate back, button
      Enter      Zinc and castor oil ointment, Heel (left), heading
      Tab        Next, button
      Enter      Zinc and castor oil ointment, Heel (right), heading
      Tab        Record dose, button
      Enter      Was the Zinc administered?, heading
      Tab        Medication fully taken, button
      Enter      Add your notes, heading
      Tab…       Submit note, Continue without notes, button
      Enter      Edith's tasks and medication, heading
      news       Zinc and castor oil ointment, Morning Dose recorded.
      Tab…       Navigate back, button
      Enter      View VP visit task list, Tasks and medications, button
    `));
  // The 18 that is typed here is expected below as breaths_per_minute 18, a number and no longer
  // text. The notes are passed over, so the event is expected without a word about them.
  await test.step('a reading', () =>
    reader.follow(`
      Tab        Visit care log, button
      Enter      What happened during your visit with Edith?, heading
      Tab…       Care log item None reported, Vital signs, button
      Enter      Add vital sign to report, heading
      Tab…       Select item, Respiratory rate, button
      Enter      breaths per minute, textbox
      "18"       breaths per minute, textbox, 18
      Tab…       Submit observation, button
      Enter      Is there anything else to add?, heading
      Tab…       Submit note, Continue without notes, button
      Enter      Add vital sign to report, heading
      Tab…       Submit observations, Finish vital signs observations, button
      Enter      Care log item Respiratory rate observation recorded, Vital signs, button
    `));
  // One ArrowDown takes the minutes from 00 to 01 and the seconds stay at 00, which makes the
  // duration PT1M. Only the first question gets a text; the later ones can be left empty and must
  // not stop the carer from going on. The date and the hour are already filled in from the day's
  // clock, which began at 09:05.
  await test.step('a seizure', () =>
    reader.follow(`
      Tab        Care log item None reported, Seizures, button
      Enter      What happened before the seizure?, textbox
      "Tired."   What happened before the seizure?, textbox, Tired.
      Tab        Navigate to next, Seizure description, button
      Enter      Describe the seizure., textbox
      Tab        Navigate to previous, button
      Tab        Navigate to next, Seizure duration, button
      Enter      How long did the seizure last for?, heading
      Tab        How long did the seizure last for?, group: Minutes, combobox, 00
      ArrowDown  Minutes, combobox, 01
      Tab        Seconds, combobox, 00
      Tab…       Navigate to next, What happened after, button
      Enter      What happened after the seizure?, textbox
      Tab…       Navigate to next, Actions, button
      Enter      What actions did you take?, textbox
      Tab…       Navigate to next, When, button
      Enter      When did the seizure take place?, heading
      Tab        Select dates, Today, 12 May 2026, button
      Tab        Select time, group: Hours, combobox, 09
      Tab…       Submit, button
      Enter      Add seizure observation to report, heading
      Tab…       Submit observations, Finish recording seizures, button
      Enter      Care log item Seizure recorded, Seizures, button
      Tab…       Finish observation reporting, Finish reporting, button
      Enter      Visit care log, Done, button
    `));
  // The question about the check-out opens with the focus on Cancel, so an Enter too many doesn't
  // end the visit. It takes a Tab to reach the answer that does.
  await reader.follow(`
    Tab        Check-out list item, Check out, button
    Enter      Are you sure you want to check out?, dialog: Cancel, button
    Tab        Yes, check me out, button
    Enter      Check-out list item, Checked out at …, Done, button
    Tab        Submit report, button
  `);
  // The clock is put on in minutes, so this is a single second between the check-out and the
  // handing in of the report.
  await day.pass(1 / 60);
  await reader.follow(`
    Enter      Select visit, Edith Fenwick, 09:00-09:30, Done, Willowbrook Home Care, button
    news       Your report has been successfully submitted.
  `);

  // Expected twice in a row, once for the tablet and once for the cream.
  const dose = { event_type: 'regular_medication_taken' };
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      { event_type: 'task_completed' },
      { event_type: 'task_recorded_as_not_completed', note: 'Later.' },
      { event_type: 'unplanned_task_completed', note: 'Tea.' },
      dose,
      dose,
      { event_type: 'respiratory_rate_observation', breaths_per_minute: 18 },
      { event_type: 'seizure_observation', duration: 'PT1M', observations_pre_seizure: 'Tired.' },
      checkOut,
      completed,
    ),
  );
});
