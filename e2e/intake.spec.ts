/*
 * Reports a lunch visit through the phone's pages and compares what reaches the services with the
 * events that the carer's answers should give. Each test begins the day at 12:35, begins a report,
 * fills its sections by taps and typing, and ends in hasDelivered. The expected events come from
 * eventsOf, with the check-in first and the rest in the order in which they were reported. Page
 * texts awaited on the way, such as totals and counts, hold the next step back until they show.
 */
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { changeSettings } from './changeSettings';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';
import { Report } from './Report';

const system = 'http://snomed.info/sct';

test('what went in and what came out, as the services get it', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit: lunch, report } = await Report.begin(day);

  await report.openSection('Drinks');
  await report.choose('Observed');
  await report.choose('Oral');
  await typeInto(day.page.getByRole('searchbox'), 'TEA with');
  await report.choose('Tea with milk');
  // A decimal comma has to be understood: 12,5 and the 230 of the button make 242.5 ml, shown
  // later as 0.243 litres. The second drink adds nothing to that total.
  await typeInto(day.page.getByTestId('fluid-custom-input'), '12,5');
  await day.page.getByTestId('fluids_add_230').tap();
  // A double tap must still give one record, as the expected list holds this drink once.
  await day.button('Add volume').dblclick();
  // The next one begins empty.
  await day.button('Add another fluid observation').tap();
  await report.choose('Not observed');
  await report.choose('PEG tube');
  await report.choose('Water');
  await expect(day.page.getByTestId('fluid-custom-input')).toHaveValue('');
  // With the field left empty, the volume goes out as 0 and not as a missing value.
  await day.button('Add volume').tap();
  await report.write('Left at the bedside.');
  await report.submitNote();
  await day.button('Submit fluid intake observation').tap();
  await day.page.getByText('0.243 litres in total').waitFor();

  await report.openSection('Food');
  await report.choose('Observed');
  await report.choose('Meal');
  // Nothing eaten is an answer too: it must arrive as consumed_percent 0 and not be taken for no
  // choice.
  await day.page.getByTestId('food-observation-proportion-0').tap();
  await day.page.getByTestId('the note submit button').last().dblclick();
  await day.page.getByText('0% - None').waitFor();
  await day.button('Submit food intake observation').tap();

  await report.openSection('Toilet visits');
  await report.choose('Toilet visit');
  await report.choose('No');
  // Two taps on the first Plus and one on the last make urine 2 and bowel 1. The one form goes out
  // as two events, both with observed false because of the No above.
  await day.page.getByRole('button', { name: 'Plus' }).first().tap();
  await day.page.getByRole('button', { name: 'Plus' }).first().tap();
  await day.page.getByRole('button', { name: 'Plus' }).last().tap();
  await day.button('Add toilet observations').tap();
  await report.submitNote();
  await day.page.getByText('2 urine visits, Not observed').waitFor();
  // A locator looks its element up at each use, so this one can be tapped again after every
  // record.
  const add = day.button('Add another toilet observation');
  await add.tap();
  await report.choose('Catheter');
  // Litres and millilitres are added up: 1.25 × 1000 + 1250 = 2500 ml, the figure awaited below.
  await typeInto(day.page.getByTestId('catheter-litres'), '1.25');
  await typeInto(day.page.getByTestId('catheter-ml'), '1250');
  await day.button('Submit catheter observation').tap();
  await report.submitNote();
  await add.tap();
  await report.choose('Incontinence pad');
  await report.choose('Dry');
  await report.submitNote();
  await add.tap();
  await report.choose('Stoma bag');
  await report.write('Changed.');
  await report.submitNote();
  await day.page.getByText('2500ml observed').waitFor();
  await day.button('Submit toilet observation').tap();
  await day.page.getByText('Multiple updates added').waitFor();

  // Fluid and food events carry local time with its offset, the toilet, catheter, pad and stoma
  // events UTC with milliseconds, one hour behind. Both patterns take the minutes 30 to 39, so the
  // reports must be made before the day's clock reaches 12:40.
  const local = expect.stringMatching(/^2026-05-12T12:3\d:\d\d\+01:00$/);
  const utc = expect.stringMatching(/^2026-05-12T11:3\d:\d\d\.\d{3}Z$/);
  const toilet = { event_type: 'toilet_visit_recorded', timestamp: utc };
  const drink = { event_type: 'fluid_intake_observation', timestamp: local };
  await day.hasDelivered(
    ...eventsOf(
      lunch,
      checkIn,
      {
        ...drink,
        observed: true,
        route: { coding: [{ code: '26643006', display: 'Oral', system }] },
        fluid: 'caffeinated',
        fluid_code: { coding: [{ code: '226474002', display: 'Tea with milk', system }] },
        consumed_volume_ml: 242.5,
      },
      {
        ...drink,
        observed: false,
        route: { coding: [{ code: '225691000001105', display: 'PEG tube', system }] },
        fluid: 'regular',
        fluid_code: { coding: [{ code: '11713004', display: 'Water', system }] },
        consumed_volume_ml: 0,
        note: 'Left at the bedside.',
      },
      {
        event_type: 'food_intake_observation',
        timestamp: local,
        observed: true,
        meal: 'meal',
        consumed_percent: 0,
        note: '',
      },
      { ...toilet, observed: false, visit_type: 'urine', visit_count: 2, note: '' },
      { ...toilet, observed: false, visit_type: 'bowel', visit_count: 1, note: '' },
      { event_type: 'catheter_observation', timestamp: utc, volume_ml: 2500, note: '' },
      { event_type: 'incontinence_pad_observation', timestamp: utc, pad_condition: 'dry' },
      { event_type: 'stoma_bag_observation', timestamp: utc, note: 'Changed.' },
    ),
  );
});

test('a cup of tea takes five taps; whoever wants a note is asked for it', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  const tea = ['Observed', 'Oral', 'Tea', '1 cup'];
  // The last choice, 1 cup, has to hand the drink in by itself: no submit button is tapped before
  // the next drink is added.
  for (const choice of ['Drinks', ...tea]) await report.choose(choice);
  const add = day.button('Add another fluid observation');
  await add.tap();
  // The slice drops 1 cup from the end so that Add notes comes before it: Observed, Oral, Tea, Add
  // notes, 1 cup.
  for (const choice of [...tea.slice(0, -1), 'Add notes', '1 cup']) await report.choose(choice);
  await report.write('With honey.');
  await report.submitNote();
  await add.waitFor();
  const cup = { event_type: 'fluid_intake_observation', consumed_volume_ml: 230 };
  const [checkedIn, first, second] = eventsOf(visit, checkIn, cup, { ...cup, note: 'With honey.' });
  await day.hasDelivered(checkedIn, first, second);
});

test('where the agency wants to know more of each visit to the toilet, and manages no medicines', async ({
  phone,
  sandbox,
}) => {
  await changeSettings(phone, { CONFIG_CAT_KEY: 'configcat-proxy/sandbox' });
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  // Without the right to view medicines, the Medication section of the report must still take what
  // the carer says about them.
  await day.allow(lunch, { [RecipientPermissionTemplate.MEDICATION_VIEW]: false });
  await sandbox.change({ flags: { toilet_visit_flow: true } });
  const { report } = await Report.begin(day);

  await report.openSection('Toilet visits');
  await report.choose('Toilet visit');
  await report.choose('Yes');
  // This No is about urine and gives no event of its own. Its note joins the bowel event, after
  // the text that is written later: "Type 4. Normal.", then on a new line "No urine passed: Not
  // since the morning."
  await report.choose('No');
  await report.write('Not since the morning.');
  await day.button('Submit note').last().tap();
  await report.choose('Yes');
  await day.button('Submit note').last().tap();
  await report.choose('Type 4');
  await report.write('Normal.');
  await day.button('Submit note').last().dblclick();
  await day.page.getByText('1 bowel visit').last().waitFor();
  await day.button('Submit toilet observation').tap();

  await report.openSection('Medication');
  await report.choose('Regular not taken');
  await report.write('Asleep.');
  await report.submitNote();
  await report.openSection('Medication');
  await report.choose('Regular taken');
  await report.submitNote();
  await day.page.getByText('Fully taken').waitFor();

  const rejected = expect.objectContaining({ event_type: 'event_rejected' });
  const visit = { event_type: 'toilet_visit_recorded', observed: true, visit_type: 'bowel', visit_count: 1 };
  // Taken apart so that the rejection, which eventsOf doesn't make here, can be put between the
  // medication not taken and the one taken.
  const [checkedIn, toilet, refused, taken] = eventsOf(
    lunch,
    checkIn,
    { ...visit, note: 'Type 4. Normal.\nNo urine passed: Not since the morning.' },
    { event_type: 'regular_medication_not_taken', note: 'Asleep.' },
    { event_type: 'regular_medication_taken' },
  );
  await day.hasDelivered(checkedIn, toilet, refused, rejected, taken);
});
