/*
 * Gives doses in the app and compares the events that reach the service. The first test runs
 * twice, with and without a signal, and expects the same events both times, so doses kept on the
 * phone must arrive like those sent at once. The second test opens the history of doses, the third
 * the blister packs of two visits. MedicationRound works the pages and finds planned doses, while
 * Day holds the clock, the visits and the check of what was delivered; the plan is changed through
 * the sandbox.
 */
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import type { MedicationTask } from '../sandbox/world';

/**
 * Single doses are stamped in whole seconds and pack doses with milliseconds, and neither pattern
 * matches the other form. Both admit 07:30 to 07:39 only, so the round, begun at 07:32, must be
 * over before 07:40 on the app's clock.
 */
const local = expect.stringMatching(/^2026-05-12T07:3\d:\d\d\+01:00$/);
const localWithMillis = expect.stringMatching(/^2026-05-12T07:3\d:\d\d\.\d{3}\+01:00$/);

for (const isOffline of [false, true])
  test(`a round of medication ${isOffline ? 'without a signal, the app killed before anything is sent' : 'with a signal'}`, async ({
    phone,
    sandbox,
  }) => {
    const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
    const visit = day.visit('Ivy', '07:30');
    const round = new MedicationRound(day);
    const [amlodipine, metformin] = [round.dose('Amlodipine', '07:30'), round.dose('Metformin', '07:30')];
    const paracetamol = round.dose('Paracetamol', '00:00');
    // The order counts: below, pack[0] is the Metformin taken and pack[1] the Simvastatin not
    // taken. Only these evening doses become BLISTER; the Metformin of 07:30 stays a single dose.
    const pack = [round.dose('Metformin', '18:00'), round.dose('Simvastatin', '18:00')];
    await sandbox.change({
      tasks: Object.fromEntries(pack.map(({ id }) => [id, { type: 'BLISTER', timing_type: 'TIME_SLOT' }])),
    });
    await phone.signIn();
    await day.open(visit);
    await day.checkIn();
    await day.hasDelivered(...eventsOf(visit, checkIn));
    // The signal goes only after the check-in has arrived, which is why the list at the end holds
    // doses alone.
    if (isOffline) await phone.goOffline();
    await day.page.getByTestId('visit-single-tasks-list-item').tap();
    await round.open();

    await round.showTab('scheduled');
    await round.begin('Amlodipine');
    // The reason of an answer that was given up is not sent.
    await round.answer('Medication not observed');
    await round.answer('Medication not observed reason - hospitalised');
    // Two steps back pass the reason and return to the answers; the event expected for Amlodipine
    // has an empty note and no reason.
    await day.back();
    await day.back();
    await round.answer('Medication fully taken');
    await round.finish();

    await round.begin('Metformin');
    await round.answer('Medication not taken');
    await round.answer('Medication not administered reason - refused');
    await round.finish('She feels sick.');

    await round.showTab('prn');
    await round.begin('Paracetamol');
    await round.answer('Medication fully taken');
    await round.finish('Headache.');
    await round.card('Paracetamol').tap();
    const recorded = () => day.page.getByTestId('last events').getByText(/ago at 07:3/);
    await expect(recorded()).toHaveCount(1);
    await day.page.getByTestId('medication-record-dose').tap();
    await round.answer('Medication partially taken');
    await round.answer('Medication not administered reason - other');
    await round.finish('Half of it.', { isAsked: true });

    await round.showTab('scheduled');
    await round.begin('Blister pack');
    await round.answer('Blister pack partially taken');
    // One tap splits the pack: Simvastatin becomes the dose not taken and gets the reason and the
    // note, while Metformin is sent as taken.
    await day.page.getByRole('checkbox', { name: /Simvastatin/ }).tap();
    await round.answer('Confirm blister pack dose outcome');
    await round.answer('Medication not administered reason - missing medication');
    await round.finish('Not in the pack.', { isAsked: true });

    if (isOffline) {
      // Still offline, so the two doses of Paracetamol and the states of the cards can only come
      // from what the phone stored before it was killed.
      await phone.killAndReopen();
      await day.banner().tap();
      await day.page.getByTestId('visit-single-tasks-list-item').tap();
      await round.open();
      await round.card('Paracetamol').tap();
      await expect(recorded()).toHaveCount(2);
      await day.back();
    }
    await round.showTab('scheduled');
    await expect(round.card('Amlodipine')).toHaveAccessibleName(/Fully taken/);
    await expect(round.card('Metformin')).toHaveAccessibleName(/Not taken/);
    await expect(round.card('Blister pack')).toHaveAccessibleName(/Partially taken/);
    if (isOffline) await phone.goOnline();

    const common = {
      id: expect.any(String),
      visit_id: visit.id,
      care_recipient_id: visit.care_recipient_id,
      caregiver_id: visit.caregivers[0]!.id,
    };
    const single = ({ id, type, dose_size, product }: MedicationTask, fields: object) => ({
      ...common,
      timestamp: local,
      medication_type: type,
      task_instance_id: id,
      dose_size,
      medical_product_id: product.id,
      ...fields,
    });
    const ofPack = ({ id, timestamp }: MedicationTask, fields: object) => ({
      ...common,
      timestamp: localWithMillis,
      medication_type: 'BLISTER',
      task_instance_id: id,
      expected_dose_timestamp: timestamp,
      ...fields,
    });
    // Each as-needed dose gets an id of its own from the schedule and the UTC moment: 07:32 at
    // +01:00 gives T06:32. As fields is spread last in single, this replaces the planned id.
    const newInstance = {
      task_instance_id: expect.stringMatching(
        new RegExp(`^${paracetamol.medication_schedule_id}_2026-05-12T06:3\\d:\\d\\d\\.000Z$`),
      ),
    };
    await day.hasDelivered(
      single(amlodipine, { event_type: 'regular_medication_taken', note: '' }),
      single(metformin, {
        event_type: 'regular_medication_not_taken',
        medication_failure_reason: 'REFUSED',
        note: 'She feels sick.',
      }),
      single(paracetamol, { event_type: 'regular_medication_taken', note: 'Headache.', ...newInstance }),
      single(paracetamol, {
        event_type: 'regular_medication_partially_taken',
        medication_failure_reason: 'OTHER',
        note: 'Half of it.',
        ...newInstance,
      }),
      ofPack(pack[0]!, { event_type: 'regular_medication_taken', medication_failure_reason: null }),
      ofPack(pack[1]!, {
        event_type: 'regular_medication_not_taken',
        medication_failure_reason: 'MISSING_MEDICATION',
        note: 'Not in the pack.',
      }),
    );
  });

test('the history says when it could not be had, and reaches back as far as the carer scrolls', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
  const round = new MedicationRound(day);
  await phone.signIn();
  await day.open(day.visit('Ivy', '07:30'));
  await day.page.getByTestId('visit-single-tasks-list-item').tap();
  await round.open();
  const openHistory = () => day.page.getByTestId('medication-history-button').tap();
  // Set only after the medication page has opened, so that the failure meets the history. After
  // the release, the page is left and opened again to download anew.
  await sandbox.rule({ path: '/tasks', status: 500 });
  await openHistory();
  await expect(day.page.getByText('Download failed. Network error. Please try again')).toBeVisible();
  await sandbox.release();
  await day.back();
  await openHistory();
  await day.page.getByRole('heading', { name: '12 May 2026' }).waitFor();

  const begins = async () =>
    (await sandbox.requests('/resident/.*/tasks')).map(({ query }) => query.begin?.slice(0, 10));
  // Scrolling is repeated until older weeks are asked for: 12 May less 7 days is 5 May, less 14 is
  // 28 April. The wheel turns whatever lies under the mouse, so the mouse is moved over the list
  // first.
  await expect
    .poll(async () => {
      await day.page.mouse.move(200, 600);
      await day.page.mouse.wheel(0, 5000);
      return begins();
    })
    .toEqual(expect.arrayContaining(['2026-05-05', '2026-04-28']));
});

test("a visit's pack holds the tablets that its own plan names", async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '17:58', { areTasksOpen: true });
  const [evening, night] = [day.visit('Ivy', '18:00'), day.visit('Ivy', '12:30')];
  const round = new MedicationRound(day);
  const [metformin, simvastatin] = [round.dose('Metformin', '18:00'), round.dose('Simvastatin', '18:00')];
  // Both doses are planned for 18:00 but belong to different visits, so the pack has to go by the
  // visit's taskIds and not by the hour.
  await sandbox.change({
    tasks: Object.fromEntries(
      [metformin, simvastatin].map(({ id }) => [id, { type: 'BLISTER', timing_type: 'TIME_SLOT' }]),
    ),
    visits: {
      [evening.id]: { taskIds: [metformin.id] },
      [night.id]: { start_at: day.at('20:00'), end_at: day.at('20:30'), taskIds: [simvastatin.id] },
    },
  });
  await phone.signIn();
  const openPack = async (visit: typeof evening) => {
    await day.open(visit);
    await day.checkIn();
    await day.page.getByTestId('visit-single-tasks-list-item').tap();
    await round.card('Blister pack').tap();
  };
  const givePack = async () => {
    await day.page.getByTestId('medication-record-dose').tap();
    await round.answer('Blister pack fully taken');
    await round.finish();
    await expect(round.card('Blister pack')).toHaveAccessibleName(/Fully taken/);
    await day.toVisit();
  };
  const taken = ({ id }: { id: string }) => ({
    event_type: 'regular_medication_taken',
    task_instance_id: id,
  });
  await openPack(evening);
  // The open page follows the plan.
  const product = { ...metformin.product, id: 'b', full_name: 'Bisoprolol 2.5mg tablets' };
  // Apart from its ids, type and product the tablet is a copy of Metformin, planned time included,
  // so it falls into the same pack.
  const added = {
    ...metformin,
    id: 'added',
    type: 'BLISTER',
    medication_schedule_id: 'added',
    product,
  } as const;
  await sandbox.change({
    tasks: { added },
    visits: { [evening.id]: { taskIds: [metformin.id, added.id] } },
  });
  // Nothing is tapped meanwhile: the page has to take up the changed plan by itself.
  await day.sleep(11);
  await expect(day.page.getByText('Bisoprolol')).toBeVisible();
  await givePack();
  // One answer for the pack gives one event per tablet, the one added later included.
  await day.hasDelivered(...eventsOf(evening, checkIn, taken(metformin), taken(added)));
  await day.passUntil('18:44');
  await day.finish();
  await day.hasDelivered(...eventsOf(evening, checkOut, completed));
  await day.passUntil('20:01');
  await openPack(night);
  await givePack();
  await day.hasDelivered(...eventsOf(night, checkIn, taken(simvastatin)));
});
