/*
 * Two tests of visits that run past midnight. The first records the same kinds of observation
 * twice in one visit and expects both sets to be delivered with their own times; the second gives
 * an evening visit the tasks of the next morning and checks which day the app names. fillReport
 * and escalate work through the pages, and the expected events repeat the values handed to them.
 * Hours count on from the first day's midnight: '44:00' is 20:00 on the second day, since 44 - 24
 * = 20.
 */
import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto } from './Phone';
import { Report } from './Report';
import { VisitTasks } from './VisitTasks';

test.setTimeout(300_000);

interface Records {
  note: string;
  mood: string;
  kilograms: string;
  symptom: string;
}

/** One record in each of the sections that once took the later for a correction of the earlier. */
async function fillReport(day: Day, { note, mood, kilograms, symptom }: Records, isFirst: boolean) {
  const { page } = day;
  const report = new Report(day);
  // Both are called without report in front, so they work only while Report keeps them free of an
  // unbound this.
  const { choose, submitNote } = report;
  // The first time, a section opens straight at its form; once it holds a record, the form is
  // reached by a button such as 'Add another observation'.
  const add = async (what: string) => {
    if (!isFirst) await day.button(`Add another ${what}`).last().tap();
  };
  await report.open();

  await choose('Notes');
  await add('observation');
  await submitNote(note);
  await report.finishSection();

  await choose('Toilet visits');
  await add('toilet observation');
  await choose('Toilet visit');
  await choose('Yes');
  await page.getByRole('button', { name: 'Plus' }).first().tap();
  await day.button('Add toilet observations').tap();
  await submitNote();
  await day.button('Submit toilet observation').tap();

  await choose('Mood');
  await add('observation');
  await choose(mood);
  await submitNote();
  await report.finishSection();

  await choose('Weight');
  const field = page.getByLabel(/, kg$/);
  // On the second round this shows that the 61.5 of the first was not filled in again. The check
  // for ticked boxes below does the same for 'Fever', which would otherwise be sent along with
  // 'Dry cough'.
  await expect(field).toHaveValue('');
  await typeInto(field, kilograms);
  await day.button('Submit weight observation').tap();
  await submitNote();

  await choose('Coronavirus symptoms');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await choose(symptom);
  await day.button('Add Covid-19 symptoms').tap();
  await submitNote();
  await report.finish();
}

async function escalate({ page }: Day, before: string, pulse: string, situation: string) {
  await page.getByTestId('news2-tab').tap();
  // The score read here comes from the readings before this pulse: 'n/a' the first time, then '3',
  // left by the pulse of 135.
  await expect(page.getByLabel('Current NEWS2 score').last()).toHaveText(before);
  await page.getByTestId('item_news2_heart_rate').tap();
  await expect(page.locator('input:focus')).toBeVisible();
  await page.keyboard.type(pulse);
  await page.getByText('Submit reading').last().tap();
  await page.getByTestId('Back').last().tap();
  await page.getByTestId('sbard-visit-item').tap();
  await page.getByTestId('item_sbard_situation').tap();
  await typeInto(page.locator('textarea:focus'), situation);
  await page.getByTestId('button-submit-situation').tap();
  await page.getByTestId('Back').last().tap();
}

test('a visit from eight in the evening to eight in the evening keeps both of each kind of record', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '20:05');
  const visit = day.visit('Ivy', '18:00');
  const permissions = { [AgencyPermissions.NHS_111_COVID_19_SYMPTOMS_REPORT]: false };
  await sandbox.change({
    visits: { [visit.id]: { start_at: day.at('20:00'), end_at: day.at('44:00') } },
    people: { [visit.caregivers[0]!.id]: { memberships: { [visit.agency_id]: { permissions } } } },
  });
  /** The office wants her scored, or no longer. */
  const setScored = async (isScored: boolean) => {
    await day.allow(visit, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: isScored });
    // The app is started again so that it begins with the changed permission, and the banner leads
    // back into the visit under way.
    await phone.killAndReopen();
    await day.banner().tap();
  };

  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  await day.passUntil('20:30');
  await fillReport(day, { note: 'Tired.', mood: 'Sad', kilograms: '61.5', symptom: 'Fever' }, true);
  await setScored(true);
  await day.passUntil('22:00');
  await escalate(day, 'n/a', '135', 'Her heart races.');
  await day.passUntil('32:00');
  await escalate(day, '3', '75', 'She fell.');
  await setScored(false);
  await day.passUntil('36:00');
  await fillReport(day, { note: 'Rested.', mood: 'Happy', kilograms: '64', symptom: 'Dry cough' }, false);
  await day.passUntil('44:00');
  await day.finish();

  // local is a piece of a timestamp cut off inside the minutes: '2026-05-12T20:3' admits 20:30 to
  // 20:39, and '2026-05-13T12:0' admits 12:00 to 12:09, as 36:00 is noon of the second day. The
  // mood is expected in lower case and the weight as a number, unlike the texts entered in
  // fillReport.
  const recorded = (timestamp: unknown, local: string, [note, mood, weight_kg]: [string, string, number]) => [
    { timestamp, event_type: 'general_observation', note },
    { timestamp, event_type: 'toilet_visit_recorded' },
    { timestamp, event_type: 'mood_observation', mood },
    { timestamp: expect.stringContaining(local), event_type: 'weight_observation', weight_kg },
    { timestamp: expect.stringContaining(local), event_type: 'covid_19_symptoms_observed' },
  ];
  const score = (timestamp: unknown, beats_per_minute: number, total_score: number) => [
    { timestamp, event_type: 'heart_rate_observation', beats_per_minute },
    { timestamp, event_type: 'news2_score_recorded', total_score },
  ];
  // Grouped by kind and not by time: the check-out of 44:00 stands before the score of 22:00.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      ...recorded(day.about('20:30'), '2026-05-12T20:3', ['Tired.', 'sad', 61.5]),
      ...recorded(day.about('36:00'), '2026-05-13T12:0', ['Rested.', 'happy', 64]),
      { ...checkOut, timestamp: day.about('44:00') },
      ...score(day.about('22:00'), 135, 3),
      ...score(day.about('32:00'), 75, 0),
      { timestamp: day.about('22:00'), event_type: 'sbard_concern_raised', situation: 'Her heart races.' },
      { timestamp: day.about('32:00'), event_type: 'sbard_concern_raised', situation: 'She fell.' },
      completed,
    ),
  );
});

test("a night visit stays in today's list, and its tasks and doses say of which day they are", async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '20:05', { areTasksOpen: true });
  const evening = day.visit('Ivy', '18:00');
  const morning = day.visit('Ivy', '31:30');
  const taskIds = [...evening.taskIds, ...morning.taskIds];
  const times = { start_at: day.at('20:00'), end_at: day.at('32:00') };
  // The evening visit now lasts twelve hours and holds the tasks of both visits, while the morning
  // visit is set to null. The dose planned for 31:30, which is 07:30 of the next day, is therefore
  // given within the night visit.
  await sandbox.change({ visits: { [evening.id]: { ...times, taskIds }, [morning.id]: null } });
  await phone.signIn();
  const { page } = day;
  const round = new MedicationRound(day);
  const tasks = new VisitTasks(day, evening);
  const give = async (dose: string) => {
    await round.begin(dose);
    await round.answer('Medication fully taken');
    await round.finish();
  };
  await day.open(evening);
  await day.checkIn();
  await tasks.open();
  await give('Metformin 500mg tablets, Evening');
  // Before midnight the dose of 31:30 belongs to another day and says so; after it, the same dose
  // is called plain 'Morning' below.
  await expect(round.card('Metformin 500mg tablets, Tomorrow, Morning')).toBeVisible();

  await day.passUntil('24:20');
  await day.back();
  await day.back();
  // At 24:20 the visit began yesterday, so its start carries the weekday: 12 May 2026 is a
  // Tuesday.
  await expect(page.getByRole('button', { name: /^Select visit/ }).first()).toHaveAccessibleName(/20:00 Tue/);
  await day.open(evening);
  await tasks.open();
  await day.button('View all tasks').tap();
  await page.getByText('Yesterday', { exact: true }).waitFor();
  await page.getByRole('button', { name: 'Select task session Evening' }).first().tap();
  await page.getByRole('checkbox', { name: 'Prepare supper' }).tap();
  await day.button('Finish tasks').tap();

  await day.passUntil('32:10');
  await give('Metformin 500mg tablets, Morning');
  const taken = (time: string) => ({
    event_type: 'regular_medication_taken',
    task_instance_id: round.dose('Metformin', time).id,
  });
  const supper = { event_type: 'task_completed', task_instance_id: tasks.idOf('Prepare supper') };
  await day.hasDelivered(...eventsOf(evening, checkIn, taken('18:00'), supper, taken('31:30')));
});
