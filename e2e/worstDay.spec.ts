/*
 * Plays one long working day on a phone against the sandbox: two visits begun online, their
 * records and a shift check-in made offline, then a session that cannot be renewed, a sign-in by
 * code, and a third visit. What `record` returns becomes the expectation of later steps, and
 * `hasArrived` compares it with the sandbox's events, with a list that grows as the day goes on.
 * The order of steps matters, since each builds on what the phone and the sandbox hold by then.
 */
import { RecipientPermissionTemplate as Rights } from '../src/domain/permissions';
import type { Visit } from '../sandbox/world';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto } from './Phone';
import { escalation, formsOf, medicines, type VisitForm } from './visitForms';

// Ten minutes replace the three that playwright.config.ts allows a test.
test.setTimeout(600_000);

test('an hour without a signal, the app killed in every form, a refused record and a sign-in that ran out', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05', { areTasksOpen: true });
  const ramipril = new MedicationRound(day).dose('Ramipril', '09:00');
  const lunch = day.visit('Ivy', '12:30');
  const { agency_id, care_recipient_id: ivy, caregivers } = lunch;
  const recipients = {
    [day.visit('Edith', '09:00').care_recipient_id]: { [Rights.MEDICATION_VIEW]: false },
    [ivy]: { [Rights.NEWS2_SCORES_RECORD]: true },
  };
  await sandbox.change({
    // What is planned for the others was done by somebody else.
    visits: { [day.visit('Edith', '09:00').id]: { taskIds: [] }, [lunch.id]: { taskIds: [] } },
    tasks: { [ramipril.id]: { type: 'SCHEDULED' } },
    people: { [caregivers[0]!.id]: { memberships: { [agency_id]: { recipients } } } },
  });

  /** Each form is lost once with the app, and filled in anew. */
  const record = async (forms: Record<string, VisitForm>) => {
    for (const [name, { fillIn, handIn }] of Object.entries(forms)) {
      await test.step(name, async () => {
        await fillIn();
        // The first filling exists only to be lost. Only the second is handed in, so a form still
        // counts as one record in `hasArrived`.
        await day.loseHalfWritten();
        await day.toVisit();
        await fillIn();
        await handIn();
        await day.toVisit();
      });
    }
    // Keeps the order of the keys, which is the order of handing in; `[reading, handover]` below
    // relies on it.
    return Object.values(forms).map((form) => form.record);
  };
  /** Of each visit exactly this has arrived, in the order of recording. */
  const hasArrived = async (...visits: [Visit, ...Record<string, unknown>[]][]) => {
    const count = visits.reduce((sum, [, ...records]) => sum + records.length, 0);
    const events = async () => (await sandbox.events()).events;
    // The total covers all visits, so a doubled event, or one of a visit not listed, fails too.
    // The first call expects 1 + 1 = 2.
    await expect.poll(async () => (await events()).length).toBe(count);
    for (const [visit, ...records] of visits) {
      const ofVisit = (await events()).filter(({ visit_id }) => visit_id === visit.id);
      expect(ofVisit).toEqual(eventsOf(visit, ...records));
    }
  };

  const shift = Object.values(day.world.shifts).find(
    ({ name, start }) => name === 'Early shift' && start.startsWith('2026-05-12'),
  )!;
  const openShifts = () => day.page.getByRole('tab', { name: 'Shifts' }).tap();
  const beginShift = async () => {
    await openShifts();
    await day.page.getByTestId(`shift-${shift.id}`).tap();
    await day.page.getByTestId('check-in-item').tap();
  };

  const { edith, george } = await day.beginBoth();
  await hasArrived([edith, checkIn], [george, checkIn]);
  await day.back();
  await openShifts();
  // The shift must be on the page before the signal goes, because `beginShift` runs offline.
  await day.page.getByTestId(`shift-${shift.id}`).waitFor();
  await phone.goOffline();
  await day.toVisit();
  const ofGeorge = await record(formsOf(day, george));
  await day.switchTo('Edith Fenwick');
  const ofEdith = await record({ medicines: medicines(day) });
  // These 40 and the 20 after the shift check-in make up the hour.
  await day.pass(40);
  await day.finish();
  await day.toVisit();
  await day.finish();
  await beginShift();
  // Drops the check-in before it is confirmed. The second attempt is confirmed with a double tap,
  // and the count of 204 answers below shows that just one came of it all.
  await phone.killAndReopen();
  await beginShift();
  await day.button("Yes, I'm sure").dblclick();
  await expect(day.page.getByTestId('check-in-item')).toContainText('Checked in at');
  await day.pass(20);

  await day.endAccess();
  // Set before the phone is online, or the session could be renewed. Without `times` the rule
  // lasts until `release`, which must come before the new sign-in asks for a token.
  await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
  await phone.goOnline();
  await day.page.getByText('Your session has expired.').waitFor();
  await day.page.getByText("The office doesn't know of your concern yet.").waitFor();
  await sandbox.release();
  // The service stumbles over one record, until the app is opened again.
  const [refused] = ofGeorge.filter(({ event_type }) => event_type === 'mood_observation');
  // Only requests whose body holds the note of the mood record are refused; the rest go through.
  await phone.context.route('**/collect', (route) =>
    route.request().postData()?.includes(String(refused!.note))
      ? route.fulfill({ status: 400, json: { error: 'x' } })
      : route.continue(),
  );
  await day.button('Send me a code').tap();
  const code = day.page.getByTestId('login-code-input');
  await code.waitFor();
  const { country_code, phone_number } = Object.values(day.world.people)[0]!;
  await typeInto(code, await sandbox.code(`+${country_code}${phone_number}`));
  const accepted = ofGeorge.filter((one) => one !== refused);
  const visitOfEdith = [edith, checkIn, ...ofEdith, checkOut, completed] as const;
  await hasArrived([...visitOfEdith], [george, checkIn, ...accepted, checkOut, completed]);
  await phone.context.unrouteAll();
  await phone.killAndReopen();
  // The refused record now stands last, behind the completion of its visit.
  await hasArrived([...visitOfEdith], [george, checkIn, ...accepted, checkOut, completed, refused!]);
  const photos = async () =>
    Object.values((await sandbox.world()).files).map((file) => [file.care_recipient_id, file.complete]);
  // Exactly one complete file may exist, although the forms were filled in twice.
  await expect.poll(photos).toEqual([[george.care_recipient_id, true]]);
  const shiftTimes = await sandbox.requests(`/${shift.id}/check-in$`);
  expect(shiftTimes.filter(({ status }) => status === 204)).toHaveLength(1);

  await day.pass(120);
  await day.open(lunch);
  await day.checkIn();
  const [reading, handover] = await record(escalation(day));
  await day.pass(30);
  await day.finish();
  // No form returns the score, so it is written out here.
  const score = { event_type: 'news2_score_recorded', total_score: 3 };
  await hasArrived(
    [...visitOfEdith],
    [george, checkIn, ...accepted, checkOut, completed, refused!],
    [lunch, checkIn, checkOut, reading!, score, handover!, completed],
  );
});
