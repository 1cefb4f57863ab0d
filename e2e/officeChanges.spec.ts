/*
 * Changes a visit from the office's side through the sandbox while the phone has it open, and
 * checks that the carer's work still arrives and that times stay sensible. beginNote leaves
 * unfinished input on the phone, and enterEnd has the office enter an end meanwhile. The tests
 * then finish on the phone and compare screen texts and delivered events. The office's change has
 * to fall before the last step on the phone, since that overlap is what is tested.
 */
import type { Visit } from '../sandbox/world';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import type { Phone } from './Phone';
import { Report } from './Report';
import type { SandboxControl } from './SandboxControl';
import { VisitTasks } from './VisitTasks';

/** In Ivy's morning visit, half-way through a note. */
async function beginNote(phone: Phone, sandbox: SandboxControl) {
  const day = await Day.begin(phone, sandbox, '07:31');
  const visit = day.visit('Ivy', '07:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  const report = new Report(day);
  await report.open();
  await report.openSection('Notes');
  await report.write('Slept badly.');
  return { day, visit, report };
}

/** The office does, while the phone lies in a pocket. */
async function enterEnd(day: Day, visit: Visit) {
  const [carer] = visit.caregivers;
  // The end still lies ahead when it is entered at 07:31; the sleep below carries the clock past
  // it, to about 08:11.
  const times = { actual_start_at: day.at('07:31'), actual_end_at: day.at('08:00') };
  // The caregivers go in as a whole list, so the entry is copied and the two times are laid over
  // it. The visit must have a caregiver.
  await day.sandbox.change({ visits: { [visit.id]: { caregivers: [{ ...carer!, ...times }] } } });
  // Started before the sleep and awaited after it: a response that came during the sleep would
  // otherwise be missed.
  const isTold = day.page.waitForResponse(/calendar-with-linkable-visits/);
  await day.sleep(40);
  await isTold;
}

const note = { event_type: 'general_observation', note: 'Slept badly.' };

test('a note is handed in before the visit closes whose end the office has entered', async ({
  phone,
  sandbox,
}) => {
  const { day, visit, report } = await beginNote(phone, sandbox);
  await enterEnd(day, visit);
  await report.submitNote();
  await day.page.getByText('has been ended').waitFor();
  await phone.shot('visit-ended');
  // Neither check-out nor completion is in the list, since the office has entered the end itself.
  await day.hasDelivered(...eventsOf(visit, checkIn, note));
});

test('a dose that was only chosen is recorded before its visit closes', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:31', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  await new VisitTasks(day, visit).open();
  const round = new MedicationRound(day);
  await round.begin('Metformin');
  await round.answer('Medication fully taken');
  await enterEnd(day, visit);
  await round.finish();
  await day.page.getByText('has been ended').waitFor();
  await expect(day.page.getByRole('tab', { name: 'Visits' })).toBeVisible();
  await day.hasDelivered(...eventsOf(visit, checkIn, { event_type: 'regular_medication_taken' }));
});

test('a note that is finished and handed in the next morning makes no visit of a whole day', async ({
  phone,
  sandbox,
}) => {
  const { day, visit, report } = await beginNote(phone, sandbox);
  await day.unlink(visit);
  // 1410 minutes from 07:31 lead to about 07:01 the next day, with the note still open. A
  // check-out stamped then would make a visit of nearly 24 hours.
  await day.sleep(23.5 * 60);
  await report.write(' Woke at six.');
  await report.submitNote();
  await day.hasDelivered(...eventsOf(visit, checkIn, { ...note, note: 'Slept badly. Woke at six.' }));
  await phone.killAndReopen();
  const line = day.page.getByText('You have been unlinked from a client during a visit.');
  await expect(line.locator('..')).toContainText('End of the visit: Tuesday 12 May, 08:15');
  await phone.shot('client-unlinked');
  await line.tap();
  const timestamp = day.at('08:15');
  // This list goes on from the previous one and names just the two new events. Both carry the
  // 08:15 that the notice announced, not the time of the tap.
  await day.hasDelivered(...eventsOf(visit, { ...checkOut, timestamp }, { ...completed, timestamp }));
});

test('a visit that was moved to the evening while its page is open does not begin at noon', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:28');
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(visit);
  const [start_at, end_at] = [day.at('20:00'), day.at('20:30')];
  await sandbox.change({ visits: { [visit.id]: { start_at, end_at } } });
  // The clock moves to 12:45, past the old start, and the open page has to show the new one by
  // itself.
  await day.sleep(17);
  await expect(day.page.getByText('20:00').last()).toBeVisible();
  await day.page.getByTestId('Check in').tap();
  // From 12:45 to 20:00 are 435 minutes, so the app asks before it starts the visit.
  await expect(day.page.getByRole('dialog')).toContainText('minutes away from now');
  await day.button('Start visit plan').tap();
  await day.checkIn();
});

test('a visit that the office takes away while it runs says so, and goes on', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:31');
  const visit = day.visit('Ivy', '07:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  // Waited for before the cancellation, so that the check-in is delivered while the visit is still
  // planned.
  await day.hasDelivered(...eventsOf(visit, checkIn));
  await sandbox.change({ visits: { [visit.id]: { status: 'CANCELLED' } } });
  await day.sleep(40);
  await day.page.getByText('no longer planned for you').last().waitFor();
  await day.back();
  await expect(day.card(visit)).toContainText('no longer planned for you');
  await phone.shot('visit-taken-away');
  await day.open(visit);
  await day.finish();
  await day.hasDelivered(...eventsOf(visit, checkOut, completed));
});
