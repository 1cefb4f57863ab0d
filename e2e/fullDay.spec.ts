/*
 * Works through a carer's day of six visits and then reads the log of it back. Each visit records
 * tasks, doses, drinks or readings through the page helpers, all on one Day whose clock is moved
 * on in between. The log is compared with a table of texts that have to match what the visits
 * entered, so a changed answer in a visit needs a changed row in the table. The steps can't be
 * reordered: the clock only goes forward, and the table counts a client's visits from the latest.
 */
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit } from '../sandbox/world';
import { openLog, reportShows } from './careLogPages';
import { ConcernForm } from './ConcernForm';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto } from './Phone';
import { Report } from './Report';
import { VisitTasks } from './VisitTasks';

// Ten minutes in milliseconds, for one test that plays a whole day.
test.setTimeout(600_000);

/**
 * Answers the four questions of a skin concern and submits it. Its type and both notes are looked
 * for in the breakfast row of the log.
 */
async function raiseConcern(day: Day) {
  const form = new ConcernForm(day);
  await form.open();
  await form.choose('Skin integrity');
  await form.next();
  await typeInto(form.field('concern_what-happened-note'), 'Her heel is red.');
  await form.next();
  await typeInto(form.field('concern-actions-note'), 'Laid it on a pillow.');
  await form.next();
  await form.choose('MEDIUM');
  await form.next();
  await form.submit();
}

/** Everything that the report can hold, one of each kind. */
async function fillReport(day: Day) {
  const { page, phone } = day;
  const report = new Report(day);
  // These are called without the report in front, so in Report they mustn't depend on being called
  // as its methods.
  const { choose, readAll, submitNote } = report;
  // Each answer opens the question for the next one, so the order of the arguments is the path
  // through the form.
  const choices = async (...answers: string[]) => {
    for (const answer of answers) await choose(answer);
  };
  await report.open();

  await choose('Notes');
  await report.addPhoto();
  await submitNote('She slept well.');
  await report.finishSection();

  await choose('NHS coronavirus symptom checker');
  // The checker is a page within the page, so its buttons are found only through the frame.
  const checker = page.frameLocator('iframe');
  await checker.getByText('Start').waitFor();
  // Fires the timers due within 20 seconds without waiting that long.
  await phone.context.clock.runFor(20_000);
  await checker.getByText('Start').tap();
  await day.button('Submit Covid-19 symptoms').tap();
  await day.button('Yes, submit').tap();
  await submitNote('She coughed once.');

  await choices('Drinks', 'Observed', 'Oral', 'Tea', '1 cup');
  await day.button('Submit fluid intake observation').tap();

  await choices('Food', 'Observed', 'Meal');
  await page.getByTestId('food-observation-proportion-75').tap();
  await submitNote('Porridge.');
  await day.button('Submit food intake observation').tap();

  await choose('Physical health');
  await submitNote('Her knee hurts.');
  await report.finishSection();

  await choices('Toilet visits', 'Toilet visit', 'Yes');
  // One tap on the first counter is what the log later tells as "Urine - 1 visit".
  await page.getByRole('button', { name: 'Plus' }).first().tap();
  await day.button('Add toilet observations').tap();
  await submitNote();
  // Looked up anew at each tap, so it can be kept here and used after each kind of toilet visit.
  const addToiletVisit = day.button('Add another toilet observation');
  await addToiletVisit.tap();
  await choose('Catheter');
  await typeInto(page.getByTestId('catheter-ml'), '300');
  await day.button('Submit catheter observation').tap();
  await submitNote();
  await addToiletVisit.tap();
  await choices('Incontinence pad', 'Dry');
  await submitNote();
  await addToiletVisit.tap();
  await choose('Stoma bag');
  await submitNote('Changed.');
  await day.button('Submit toilet observation').tap();

  await choices('Mood', 'Happy');
  await submitNote('She sang.');
  await report.finishSection();

  await choose('Mental health');
  await submitNote('A little forgetful.');
  await report.finishSection();

  await choose('Blood tests');
  // Each list holds the name of a reading, its value and, if there is one, a note, as with the
  // blood pressure below.
  await readAll(
    ['Blood glucose', '5.5'],
    ['Blood ketones', '0.4'],
    ['International normalized ratio (INR)', '2.8'],
  );
  await choose('Urine tests');
  await readAll(['Urine ketones', '0.5']);
  await choose('Vital signs');
  await readAll(
    ['Heart rate', '72'],
    ['Blood pressure', '120/80', 'Sitting, left arm.'],
    ['Respiratory rate', '18'],
    ['Oxygen saturation', '97'],
    ['Body temperature', '36.8'],
    ['Exhaled CO₂', '5.1'],
  );

  await choose('Weight');
  // The label is found by its ending, the unit, whatever words stand before it.
  await typeInto(page.getByLabel(/, kg$/), '61.5');
  await day.button('Submit weight observation').tap();
  await submitNote();

  await choose('Seizures');
  const next = () => page.getByTestId('footer-nav-chevron-forward').last().tap();
  await typeInto(page.locator('textarea:focus'), 'She was reading.');
  await next();
  // Passes a question without an answer, as do the three steps after the minutes.
  await next();
  // Only the minutes are chosen; the log is expected to say "2 minutes and 0 seconds".
  await page.getByLabel('Minutes').selectOption('02');
  for (let step = 0; step < 3; step++) await next();
  await page.getByTestId('footer-navigation-submit').tap();
  await report.finishSection();
  await report.finish();
}

/**
 * What "Tea" and "1 cup" become in the log. Five of the six rows hold it; Samuel's visit records
 * no drink.
 */
const tea = '230ml Tea - Observed';

/** What the log must tell: whose report, the how many-th from the latest on, and its words. */
const reports: [client: string, place: number, texts: string[]][] = [
  ['Ivy Marlowe', 0, [tea, 'Metformin 500mg tablets', 'Simvastatin 20mg tablets', 'Prepare supper']],
  ['Samuel Okafor', 0, ['1 of 7 observations completed', '135 beats/min', 'The GP calls back.']],
  ['Ivy Marlowe', 1, [tea, 'Prepare a hot lunch', 'Offer a drink']],
  [
    'Edith Fenwick',
    0,
    [tea, 'Zinc and castor oil ointment', 'Heel (left)', 'Help with compression stockings'],
  ],
  [
    'George Fenwick',
    0,
    [tea, 'Ramipril 5mg capsules', 'Aspirin 75mg dispersible tablets', 'Help with shaving'],
  ],
  [
    'Ivy Marlowe',
    2,
    [
      ...[
        'Total visit time:',
        'She slept well.',
        '"She coughed once."',
        'Skin integrity',
        'Her heel is red.',
        'Laid it on a pillow.',
        tea,
      ],
      ...[
        '1 meal - Observed',
        '75% - More than half',
        'Her knee hurts.',
        'Urine - 1 visit',
        'Stoma bag status added',
      ],
      ...['300ml observed in catheter bag', 'Dry incontinence pad observed', 'Happy', 'A little forgetful.'],
      ...[
        'Blood glucose - 5.5 mmol/litre',
        'Blood ketones - 0.4 mmol/litre',
        'Urine ketones - 0.5 mmol/litre',
      ],
      ...[
        'International normalized ratio (INR) - 2.8',
        'Heart rate - 72 beats/minute',
        'Oxygen saturation - 97%',
      ],
      ...['Blood pressure - 120/80 mmHg', 'Respiratory rate - 18 breaths/minute', 'Exhaled CO₂ - 5.1 kPa'],
      ...['Body temperature - 36.8 ℃', 'Weight - 61.5kg', '2 minutes and 0 seconds', '"She was reading."'],
      ...[
        'Partially taken',
        '"Half of it."',
        'Not taken',
        'Reason: Refused',
        'Fully taken',
        'Amlodipine 5mg tablets',
      ],
      ...['Help with washing and dressing', 'Hair care', 'Not completed tasks', 'The sun blinds her.'],
    ],
  ],
];

test('six visits, in one of them every kind of record: the log tells all of it', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
  const round = new MedicationRound(day);
  const report = new Report(day);
  // Records a dose that needs one answer and no note. Doses that were refused or partly taken are
  // spelled out in the breakfast step, because they also ask for a reason.
  const take = async (medicine: string, outcome = 'Medication fully taken') => {
    await round.begin(medicine);
    await round.answer(outcome);
    await round.finish();
  };
  const drinkTea = async () => {
    await report.open();
    for (const answer of ['Drinks', 'Observed', 'Oral', 'Tea', '1 cup']) await report.choose(answer);
    await day.button('Submit fluid intake observation').tap();
    await report.finish();
  };
  // Looked up by first name and planned time. Ivy has three visits, so her name alone would not
  // tell them apart.
  const visits = {
    breakfast: day.visit('Ivy', '07:30'),
    edith: day.visit('Edith', '09:00'),
    george: day.visit('George', '09:00'),
    lunch: day.visit('Ivy', '12:30'),
    samuel: day.visit('Samuel', '13:30'),
    supper: day.visit('Ivy', '18:00'),
  };
  /** With nothing under way, which would run out of time and go again. */
  const pass = async (minutes: number) => {
    // Waits until the phone has nothing left to send, and only then moves the clock.
    await expect.poll(phone.unsent).toEqual([]);
    await day.pass(minutes);
  };
  /** From the doses to the visit. */
  const backToVisit = async () => {
    await day.back();
    await day.back();
  };
  /** Checks in, and ticks these tasks; the list stays open. */
  const begin = async (visit: Visit, ...done: string[]) => {
    // Handed back to the caller, so that a visit can go on to refuse or add tasks on the same open
    // list.
    const tasks = new VisitTasks(day, visit);
    await day.open(visit);
    await day.checkIn();
    await tasks.open();
    for (const task of done) await tasks.tick(task);
    return tasks;
  };
  await phone.signIn();

  await test.step('breakfast, with every kind of record', async () => {
    const tasks = await begin(visits.breakfast, 'Help with washing and dressing', 'Prepare breakfast');
    await tasks.refuse('Open the curtains', 'Client refused', 'The sun blinds her.');
    await tasks.add('Hair care', 'She asked for it.');
    await round.open();
    await round.showTab('scheduled');
    await take('Amlodipine');
    await round.begin('Metformin');
    // A dose that was not taken asks for the reason before it can be finished; the partly taken
    // one below does the same.
    await round.answer('Medication not taken');
    await round.answer('Medication not administered reason - refused');
    await round.finish('She feels sick.');
    await round.showTab('prn');
    await round.begin('Paracetamol');
    await round.answer('Medication partially taken');
    await round.answer('Medication not administered reason - other');
    await round.finish('Half of it.');
    await backToVisit();
    await fillReport(day);
    await raiseConcern(day);
    await pass(35);
    await day.finish();
  });

  await test.step('a couple in one house', async () => {
    // The day began at 07:32, and 35 and 50 minutes make it about 08:57, just before the visits at
    // 09:00.
    await pass(50);
    await begin(visits.edith, 'Help with compression stockings', 'Check the skin on both heels');
    // The task list is one page nearer to the visit than the doses are, so here the two steps back
    // go past the visit, and George's can be opened while Edith's is still running.
    await backToVisit();
    await begin(visits.george, 'Help with shaving');
    await round.open();
    await round.showTab('scheduled');
    // The whole pack gets one answer with wording of its own, while George's row in the table
    // looks for two medicines by name.
    await take('Blister pack', 'Blister pack fully taken');
    await backToVisit();
    await drinkTea();
    await pass(35);
    await day.finish();
    // George's visit is finished, and the banner leads back to Edith's, which was left checked in.
    await day.banner().tap();
    await new VisitTasks(day, visits.edith).open();
    await round.open();
    await round.showTab('scheduled');
    await take('Levothyroxine');
    await round.card('Zinc').tap();
    // The ointment goes on two places. Each "Next" must bring the following one fully into view
    // before the dose can be recorded.
    for (const site of ['Heel (left)', 'Heel (right)']) {
      await day.button('Next').last().tap();
      await expect(day.page.getByText(site, { exact: true })).toBeInViewport({ ratio: 1 });
    }
    await day.button('Record dose').last().tap();
    await round.answer('Medication fully taken');
    await round.finish();
    await backToVisit();
    await drinkTea();
    await day.finish();
  });

  await test.step('lunch', async () => {
    // From about 09:32, 160 minutes lead to about 12:12, ahead of the visit at 12:30.
    await pass(160);
    await begin(visits.lunch, 'Prepare a hot lunch', 'Offer a drink');
    // One step back is enough from the task list; the doses were not opened.
    await day.back();
    await drinkTea();
    await pass(25);
    await day.finish();
  });

  await test.step('an early-warning score, where the agency wants nothing else', async () => {
    // Samuel's visit is left with the score and the SBARD: no tasks are ticked and no report is
    // written.
    await day.allow(visits.samuel, {
      [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true,
      [RecipientPermissionTemplate.VISIT_WITH_GEO]: false,
    });
    await pass(35);
    // What is under way when the app ends goes again.
    await expect.poll(phone.unsent).toEqual([]);
    await phone.killAndReopen();
    await day.open(visits.samuel);
    await day.button('Go to visit').tap();
    await day.checkIn();
    await day.page.getByTestId('news2-tab').tap();
    await day.page.getByTestId('item_news2_heart_rate').tap();
    // The only reading entered, which the log tells as "1 of 7 observations completed".
    await day.page.keyboard.type('135');
    await day.page.getByText('Submit reading').last().tap();
    await day.back();
    await day.page.getByTestId('sbard-visit-item').tap();
    await day.page.getByTestId('item_sbard_decision').tap();
    await typeInto(day.page.locator('textarea:focus'), 'The GP calls back.');
    await day.page.getByTestId('button-submit-decision').tap();
    await day.page.getByText('Completed', { exact: true }).waitFor();
    await day.back();
    await pass(35);
    // Nobody asks about tasks that the visit doesn't show.
    await day.finish();
  });

  await test.step('supper', async () => {
    // From about 13:47, 235 minutes lead to about 17:42, ahead of the supper at 18:00.
    await pass(235);
    await begin(visits.supper, 'Prepare supper', 'Check that doors and windows are shut');
    await round.open();
    await round.showTab('scheduled');
    // That of the evening: the morning's has an outcome.
    await take('Metformin 500mg tablets, \\w+$');
    await take('Simvastatin');
    await backToVisit();
    await drinkTea();
    await pass(35);
    await day.finish();
  });

  await test.step('the log', async () => {
    await openLog(day);
    await day.page.getByText('6 updates today').waitFor();
    // The place counts from the latest: for Ivy 0 is supper, 1 is lunch and 2 is breakfast. Each
    // report is closed again, so that the next one can be found in the list.
    for (const [client, place, texts] of reports) {
      await day.page
        .getByLabel(new RegExp(`^View care log item, ${client}`))
        .nth(place)
        .tap();
      await reportShows(day, texts);
      await day.back();
    }
    // Over the whole day, the restart included, no event may have reached the services twice.
    expect((await sandbox.events()).repeated).toEqual([]);
  });
});
