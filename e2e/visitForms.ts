/*
 * Describes the forms of a visit as data: how to fill one in, how to hand it in, and which event
 * must come of it. A caller can thus run through all of them in the same way and step in between
 * filling in and handing in. The three exports differ in what the client must have: planned tasks
 * and medicines, medicines outside the agency's care, or the early-warning score. `handIn` acts on
 * the page where `fillIn` stopped, so the two belong together in that order.
 */
import type { Visit } from '../sandbox/world';
import { ConcernForm } from './ConcernForm';
import type { Day } from './Day';
import { expect } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto } from './Phone';
import { Report } from './Report';
import { VisitTasks } from './VisitTasks';

/**
 * `fillIn` stops just before anything is sent. `handIn` as a rule taps twice in quick succession,
 * while `record` describes one event by the fields that matter and leaves its other fields open.
 */
export interface VisitForm {
  /** From the visit's page to the last step, where something is written. */
  fillIn(): Promise<unknown>;
  handIn(): Promise<unknown>;
  /** What the services must hear of it. */
  record: Record<string, unknown>;
}

/** Every form that a carer may fill in during a visit with tasks and medicines. */
export function formsOf(day: Day, visit: Visit): Record<string, VisitForm> {
  const report = new Report(day);
  const tasks = new VisitTasks(day, visit);
  const round = new MedicationRound(day);
  const concern = new ConcernForm(day);
  // Taken off its object, `choose` is called without `this`, so it has to remain a function that
  // doesn't need it. The same holds for `concern.submit` further down.
  const { choose } = report;
  const submitTwice = () => day.page.getByTestId('the note submit button').last().dblclick();
  // Returns a function and opens nothing until that is called. The steps are awaited one by one
  // because each works on the page that the step before has opened.
  const section =
    (name: string, ...steps: (() => Promise<unknown>)[]) =>
    async () => {
      await report.open();
      await report.openSection(name);
      for (const step of steps) await step();
    };
  // This and the next two only prepare a step. `section('Mood', tap('Sad'), write('…'))` later
  // opens the report and its section, taps Sad and then writes.
  const tap = (text: string) => () => choose(text);
  const press = (name: string) => () => day.button(name).last().tap();
  const write = (note: string) => () => report.write(note);
  // The description of the first regular task; medicines are left out. Without a regular task it
  // is undefined, and the form for a task not done then has no card to tap.
  const [task] = visit.taskIds
    .map((id) => day.world.tasks[id]!)
    .flatMap((one) => (one.task_type === 'regular' ? [one.description] : []));

  // The records hold what is sent, which can differ from what is tapped: "1 cup" has to arrive as
  // 230 ml and "Sad" as 'sad'.
  return {
    'a note with a photo': {
      fillIn: section('Notes', () => report.addPhoto(), write('He slept well.')),
      handIn: submitTwice,
      record: {
        event_type: 'general_observation',
        note: 'He slept well.',
        media: [expect.objectContaining({ type: 'image' })],
      },
    },
    'physical health': {
      fillIn: section('Physical health', write('His knee hurts.')),
      handIn: submitTwice,
      record: { event_type: 'physical_health_observation', note: 'His knee hurts.' },
    },
    mood: {
      fillIn: section('Mood', tap('Sad'), write('He misses his brother.')),
      handIn: submitTwice,
      record: { event_type: 'mood_observation', mood: 'sad', note: 'He misses his brother.' },
    },
    'a drink': {
      fillIn: section(
        'Drinks',
        tap('Observed'),
        tap('Oral'),
        tap('Water'),
        tap('Add notes'),
        tap('1 cup'),
        write('In small sips.'),
      ),
      handIn: submitTwice,
      record: { event_type: 'fluid_intake_observation', consumed_volume_ml: 230, note: 'In small sips.' },
    },
    'a meal': {
      fillIn: section('Food', tap('Observed'), tap('Meal'), () =>
        day.page.getByTestId('food-observation-proportion-75').tap(),
      ),
      handIn: submitTwice,
      record: { event_type: 'food_intake_observation', meal: 'meal', consumed_percent: 75 },
    },
    'a stoma bag': {
      fillIn: section('Toilet visits', tap('Stoma bag'), write('Changed.')),
      handIn: submitTwice,
      record: { event_type: 'stoma_bag_observation', note: 'Changed.' },
    },
    'a reading': {
      fillIn: section(
        'Vital signs',
        tap('Heart rate'),
        () => typeInto(day.page.getByLabel('Heart rate', { exact: true }).last(), '72'),
        press('Submit observation'),
        write('At rest.'),
      ),
      handIn: submitTwice,
      record: { event_type: 'heart_rate_observation', beats_per_minute: 72, note: 'At rest.' },
    },
    'the weight': {
      fillIn: section(
        'Weight',
        () => typeInto(day.page.getByLabel(/, kg$/), '81.5'),
        press('Submit weight observation'),
        write('In slippers.'),
      ),
      handIn: submitTwice,
      record: { event_type: 'weight_observation', weight_kg: 81.5, note: 'In slippers.' },
    },
    'a seizure': {
      fillIn: section('Seizures', async () => {
        // Relies on the form to put the focus into its first field.
        await typeInto(day.page.locator('textarea:focus'), 'He was reading.');
        // Five taps, for steps 1 to 5, lead to the page with the submit button.
        for (let step = 1; step < 6; step++)
          await day.page.getByTestId('footer-nav-chevron-forward').last().tap();
      }),
      handIn: () => day.page.getByTestId('footer-navigation-submit').last().dblclick(),
      record: { event_type: 'seizure_observation', observations_pre_seizure: 'He was reading.' },
    },
    symptoms: {
      fillIn: section(
        'Coronavirus symptoms',
        tap('Fever'),
        press('Add Covid-19 symptoms'),
        write('Since noon.'),
      ),
      handIn: submitTwice,
      record: { event_type: 'covid_19_symptoms_observed', note: 'Since noon.' },
    },
    'a concern': {
      // The order follows the pages of the form, with `next` between them and none after the last
      // choice. Only the first text is expected as the event's note; the one about the actions
      // isn't compared.
      async fillIn() {
        await concern.open();
        await concern.choose('Medication');
        await concern.next();
        await typeInto(concern.field('concern_what-happened-note'), 'Two tablets are missing.');
        await concern.next();
        await typeInto(concern.field('concern-actions-note'), 'Called the surgery.');
        await concern.next();
        await concern.choose('HIGH');
        await concern.next();
        await concern.choose('private');
      },
      handIn: concern.submit,
      record: { event_type: 'concern_raised', severity: 'HIGH', note: 'Two tablets are missing.' },
    },
    'a task that was not done': {
      async fillIn() {
        await tasks.open();
        await tasks.card(task!).tap();
        await day.button('Not Done').tap();
        await day.page.getByRole('radio', { name: 'Client refused' }).tap();
        await typeInto(day.page.getByTestId('outcome-note'), 'Tomorrow.');
      },
      handIn: () => day.button('Save').dblclick(),
      record: { event_type: 'task_recorded_as_not_completed', reason: 'refused', note: 'Tomorrow.' },
    },
    'a task beside the plan': {
      async fillIn() {
        await tasks.open();
        await day.button('Add an additional task').tap();
        await day.page.getByRole('combobox').tap();
        // Takes whichever task comes last in the list. The record names none, so a change to that
        // list doesn't matter here.
        await day.page.getByRole('radio').last().tap();
        await typeInto(day.page.getByLabel('Notes'), 'He asked for it.');
      },
      handIn: () => day.button('Submit').dblclick(),
      record: { event_type: 'unplanned_task_completed', note: 'He asked for it.' },
    },
    'a dose': {
      // A dose ends on the same kind of note page as the report, which is why `report.write` and
      // `submitTwice` serve here as well.
      async fillIn() {
        await tasks.open();
        await round.open();
        await round.showTab('scheduled');
        await round.begin('Ramipril');
        await round.answer('Medication not taken');
        await round.answer('Medication not administered reason - refused');
        await report.write('He feels sick.');
      },
      handIn: submitTwice,
      record: { event_type: 'regular_medication_not_taken', note: 'He feels sick.' },
    },
    'a blister pack': {
      // The record names no medicine, so it fits the event of any dose in the pack.
      async fillIn() {
        await tasks.open();
        await round.open();
        await round.showTab('scheduled');
        await round.begin('Blister pack');
        await round.answer('Blister pack fully taken');
        await report.write('With water.');
      },
      handIn: submitTwice,
      record: { event_type: 'regular_medication_taken', medication_type: 'BLISTER', note: 'With water.' },
    },
  };
}

/** Of a client whose medicines the agency does not manage. */
export const medicines = (day: Day): VisitForm => ({
  // Here the report's own section takes the place of the medication round. The event type is the
  // same as for a planned dose, told apart by the note.
  async fillIn() {
    const report = new Report(day);
    await report.open();
    await report.openSection('Medication');
    await report.choose('Regular taken');
    await report.write('All of them.');
  },
  handIn: () => day.page.getByTestId('the note submit button').last().dblclick(),
  record: { event_type: 'regular_medication_taken', note: 'All of them.' },
});

/** Of a client for whom the agency wants the early-warning score and its escalation. */
export const escalation = (day: Day): Record<string, VisitForm> => ({
  'a reading of the score': {
    async fillIn() {
      await day.page.getByTestId('news2-tab').tap();
      await day.page.getByTestId('item_news2_heart_rate').tap();
      // No field is tapped, so the page must have given its input the focus by now.
      await day.page.keyboard.type('135');
    },
    async handIn() {
      await day.page.getByText('Submit reading').last().dblclick();
      // Handing in includes the way back, as submitting leaves the carer one page deeper than
      // where the form was opened.
      await day.back();
    },
    record: { event_type: 'heart_rate_observation', beats_per_minute: 135 },
  },
  'a part of the escalation': {
    async fillIn() {
      await day.page.getByTestId('sbard-visit-item').tap();
      await day.page.getByTestId('item_sbard_situation').tap();
      // Waits on the focused text area, which the tap on the item has to open.
      await typeInto(day.page.locator('textarea:focus'), 'Her heart races.');
    },
    // As with the reading, the double tap comes first and then a single step back; a second tap
    // that also led back would leave the page one step too far.
    async handIn() {
      await day.page.getByTestId('button-submit-situation').dblclick();
      await day.back();
    },
    record: { event_type: 'sbard_concern_raised', situation: 'Her heart races.' },
  },
});
