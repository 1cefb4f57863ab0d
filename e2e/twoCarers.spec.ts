/*
 * Puts two carers on two phones over one sandbox and checks what each of them learns of the
 * other's records. The tests run on a Day per phone: bringColleague assigns the second carer and
 * signs him in, and openMedication takes either of them to a MedicationRound. Results are read
 * from two sides, the events that reached the sandbox and the text that a phone shows. One carer's
 * record is polled for before the other goes on, because a step that overtakes the delivery would
 * find nothing to know.
 */
import type { Visit } from '../sandbox/world';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { type Phone, typeInto } from './Phone';

/** Gives the visit a second carer, or another one, who signs in on a phone of his own. */
async function bringColleague(day: Day, colleague: Phone, visit: Visit, changes: Partial<Visit> = {}) {
  // The world must hold a person named Tobias, as destructuring an undefined result would throw
  // here.
  const { id, phone_number } = Object.values(day.world.people).find(
    ({ firstname }) => firstname === 'Tobias',
  )!;
  // The new entry copies the first carer's assignment and replaces only the id. With `caregivers:
  // []` in the changes, Tobias takes the visit over; without it, he joins those already there. The
  // copy comes from the visit itself in both cases, so the visit needs at least one carer.
  const caregivers = [...(changes.caregivers ?? visit.caregivers), { ...visit.caregivers[0]!, id }];
  // The joined list stands after the spread so that it wins over `changes.caregivers`. The
  // assignment precedes the sign-in, and the visit is thus his before his phone first asks.
  await day.sandbox.change({ visits: { [visit.id]: { ...changes, caregivers: caregivers as never } } });
  const theirs = await day.joinedBy(colleague);
  await colleague.signIn(phone_number);
  await colleague.createPasscode('1234');
  return theirs;
}

/** From the list of visits to today's medication. */
async function openMedication(day: Day, visit: Visit) {
  await day.open(visit);
  const paired = day.button('Go to visit');
  // Either of two pages may come up. `isVisible` answers at once, so without this wait a page
  // still loading would count as one that has no "Go to visit".
  await day.page.getByTestId('Check in').or(paired).waitFor();
  const isPaired = await paired.isVisible();
  if (isPaired) await paired.tap();
  await day.checkIn();
  await day.page.getByTestId('visit-single-tasks-list-item').tap();
  if (isPaired) await day.button('Ok, I understand').tap();
  const round = new MedicationRound(day);
  await round.open();
  return round;
}

/** What the services know of doses, in the order of their arrival. */
async function dosesHeld({ sandbox }: Day) {
  const { people, tasks } = await sandbox.world();
  const { events } = await sandbox.events();
  // An empty array drops an event from the result. A check-in, for example, has no task id, looks
  // up the key 'undefined' and finds no medication.
  return events.flatMap(({ event_type, caregiver_id = '', task_instance_id }) => {
    const task = tasks[String(task_instance_id)];
    if (task?.task_type !== 'medication') return [];
    // 'regular_medication_not_taken' is cut to 'not_taken', which gives a line such as "Tobias:
    // Paracetamol not_taken".
    const outcome = event_type.replace('regular_medication_', '');
    return `${people[caregiver_id]?.firstname}: ${task.product.vtm_name} ${outcome}`;
  });
}

test('after midnight, and without a signal, a carer knows what a colleague gave the evening before', async ({
  phone,
  colleague,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '22:45', { areTasksOpen: true });
  const [late, night] = [day.visit('Ivy', '18:00'), day.visit('Ivy', '12:30')];
  // Moves the 18:00 visit so that the start at 22:45 falls inside it.
  const begins = { start_at: '2026-05-12T22:30:00+01:00', end_at: '2026-05-12T23:15:00+01:00' };
  const evening = await bringColleague(day, colleague, late, begins);
  const theirs = await openMedication(evening, late);
  await theirs.showTab('prn');
  await theirs.begin('Paracetamol');
  await theirs.answer('Medication fully taken');
  await theirs.finish('One tablet only.');
  await theirs.begin('Paracetamol');
  await theirs.answer('Medication not taken');
  await theirs.answer('Medication not administered reason - other');
  await theirs.finish('She wanted no second one.');
  const given = ['Tobias: Paracetamol taken', 'Tobias: Paracetamol not_taken'];
  await expect.poll(() => dosesHeld(day)).toEqual(given);

  // The second visit goes past midnight only after both doses have arrived, and before Mara signs
  // in.
  await sandbox.change({
    visits: { [night.id]: { start_at: '2026-05-13T00:30:00+01:00', end_at: '2026-05-13T01:15:00+01:00' } },
  });
  // 22:45 and 105 minutes make 00:30, the start of the moved night visit.
  await day.pass(105);
  await phone.signIn();
  await day.card(night).waitFor();
  // Looks for the note's text in the phone's own storage. Going offline before it is there would
  // cut off the very knowledge that the rest of the test reads.
  const known = async () => Object.values(await phone.stored()).some((entry) => entry.includes('One tablet'));
  await expect.poll(known).toBe(true);
  await phone.goOffline();
  // It is now about 00:50, some 2h 5min after the doses and 20 minutes after the last contact. The
  // patterns below leave the last digits open because the clock runs on while the test taps.
  await day.pass(20);
  const round = await openMedication(day, night);
  await round.showTab('prn');
  await round.card('Paracetamol').tap();
  const card = day.page.getByTestId('last events');
  await expect(card).toContainText(/Not taken2h \d+min ago at 22:4\dOtherShe wanted no second one\./);
  await expect(card).toContainText(/Fully taken2h \d+min ago at 22:4\dOne tablet only\./);
  await expect(card).toContainText(/Last updated 2\d minutes ago/);
});

test('what the office adds to a pack that a colleague has given is recorded by itself', async ({
  phone,
  colleague,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:02', { areTasksOpen: true });
  const visit = day.visit('George', '09:00');
  const partner = await bringColleague(day, colleague, visit);
  const theirs = await openMedication(partner, visit);
  await theirs.showTab('scheduled');
  await theirs.begin('Blister pack');
  await theirs.answer('Blister pack fully taken');
  await theirs.finish();
  // One answer for the pack yields an event for each medicine in it.
  const given = ['Tobias: Ramipril taken', 'Tobias: Aspirin taken'];
  await expect.poll(() => dosesHeld(day)).toEqual(given);

  // Aspirin's task serves as the pattern for a third one at the same time, which puts it into the
  // same pack.
  const aspirin = theirs.dose('Aspirin', '09:00');
  const product = {
    ...aspirin.product,
    id: 'b',
    full_name: 'Bisoprolol 2.5mg tablets',
    vtm_name: 'Bisoprolol',
  };
  // Ids of its own keep the copy from replacing Aspirin, and the emptied `events` make it count as
  // not yet recorded.
  const added = { ...aspirin, id: 'added', medication_schedule_id: 'added', product, events: [] };
  await sandbox.change({ tasks: { added } });
  // Mara signs in after the third medicine was added, so the card she opens has to say 2/3.
  await phone.signIn();
  const round = await openMedication(day, visit);
  await round.showTab('scheduled');
  await expect(round.card('Blister pack')).toHaveAccessibleName(/2\/3 recorded/);
  await round.card('Blister pack').tap();
  await day.page.getByTestId('medication-record-dose').last().tap();
  await round.answer('Blister pack fully taken');
  await round.finish();
  await expect(round.card('Blister pack')).toHaveAccessibleName(/Fully taken/);
  // Exactly one line may be added. Answering for the whole pack again would bring Ramipril and
  // Aspirin a second time, under Mara's name.
  await expect.poll(() => dosesHeld(day)).toEqual([...given, 'Mara: Bisoprolol taken']);
});

test('before a dose is recorded again, the question tells whose it is and what a colleague has given since', async ({
  phone,
  colleague,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  const partner = await bringColleague(day, colleague, visit);
  // Stops at the question, since Tobias goes on to confirm it and Mara cancels.
  const recordAgain = ({ page }: Day) => page.getByTestId('medication-re-administer-button').last().tap();
  await phone.signIn();
  const round = await openMedication(day, visit);
  await round.showTab('scheduled');
  await round.begin('Amlodipine');
  await round.answer('Medication fully taken');
  await round.finish();
  // Tobias can be offered to record again only once Mara's dose has arrived.
  await expect.poll(() => dosesHeld(day)).toHaveLength(1);
  await round.card('Amlodipine').tap();

  const theirs = await openMedication(partner, visit);
  await theirs.showTab('scheduled');
  await theirs.card('Amlodipine').tap();
  await recordAgain(partner);
  await partner.page.getByRole('dialog').getByRole('button', { name: 'Record again' }).tap();
  await theirs.answer('Medication fully taken');
  await theirs.finish('She had brought it up.');
  const given = ['Mara: Amlodipine taken', 'Tobias: Amlodipine taken'];
  await expect.poll(() => dosesHeld(day)).toEqual(given);

  await day.pass(5);
  await recordAgain(day);
  const question = day.page.getByRole('dialog');
  await expect(question).toContainText(/Amlodipine 5mg tablets, Morning/);
  // Requires two entries in a row: `[^,]+` lets no further comma stand between the first and the
  // second "Fully taken".
  await expect(question).toContainText(/Fully taken, [^,]+Fully taken, /);
  await day.button('Cancel').tap();
  // Read once and not polled: the cancelled question must have added nothing to the two doses.
  expect(await dosesHeld(day)).toEqual(given);
  // What he meant, his record doesn't tell.
  const toldTwice = ({ page }: Day, medicine: string) =>
    expect(page.getByRole('dialog', { name: 'This may have been given twice' })).toContainText(medicine);
  await toldTwice(day, 'Amlodipine');
  await day.button('Okay').tap();
  await day.back();

  // Without a signal neither can know of the other.
  for (const [carer, doses] of [
    [day, round],
    [partner, theirs],
  ] as const) {
    // Each carer records Metformin while cut off, so neither phone can warn beforehand.
    await carer.phone.goOffline();
    await doses.begin('Metformin');
    await doses.answer('Medication fully taken');
    await doses.finish();
    await carer.pass(2);
  }
  // The phones return one after the other. Mara's dose is awaited first, so Tobias's phone is the
  // one that meets a dose already held, and hers hears of it later.
  await phone.goOnline();
  await expect.poll(() => dosesHeld(day)).toEqual([...given, 'Mara: Metformin taken']);
  await colleague.goOnline();
  await toldTwice(partner, 'Metformin');
  await day.sleep(11);
  await toldTwice(day, 'Metformin');
});

test('whoever was given a visit that a colleague did without a signal reads that it is done', async ({
  phone,
  colleague,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:28');
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.card(visit).waitFor();
  await phone.goOffline();
  // The visit passes from Mara to Tobias while her phone is offline, so she carries on with a
  // visit that is no longer hers.
  const partner = await bringColleague(day, colleague, visit, { caregivers: [] });
  await day.open(visit);
  await day.checkIn();
  await day.pass(25);
  await day.finish();
  await phone.goOnline();
  // The world is fetched anew on each try, as the status changes only when her stored records
  // arrive.
  await expect.poll(async () => (await sandbox.world()).visits[visit.id]!.status).toBe('COMPLETED');

  await partner.sleep(27);
  // The phone has slept and asks for the passcode that bringColleague created.
  await typeInto(partner.page.getByTestId('passcode-input'), '1234');
  // Beside that of Samuel's visit.
  await expect(partner.page.getByTestId('paired-visit-icon')).toHaveCount(2);
  await partner.open(visit);
  // The name and "Done" are separate pieces on the screen; the text of a container joins them
  // without a space.
  await expect(partner.page.getByRole('dialog')).toContainText('Mara EllisonDone');
  await colleague.shot('visit-done-by-colleague');
});
