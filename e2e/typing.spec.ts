import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';
import { Report } from './Report';

test('what is typed over an older entry is what arrives', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await day.allow(lunch, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true });
  const { visit, report } = await Report.begin(day);
  const { page } = day;

  await report.openSection('Weight');
  const weight = page.getByLabel(/, kg$/);
  await page.keyboard.type('72'); // where the keyboard opens
  await day.button('Submit weight observation').tap();
  await report.submitNote();
  await report.openSection('Weight');
  await expect(weight).toHaveValue('72');
  await page.keyboard.type('7-25');
  await page.getByText('Please check this number').waitFor();
  await typeInto(weight, '80,5');
  await day.button('Submit weight observation').tap();
  await report.submitNote();

  await report.openSection('Drinks');
  for (const answer of ['Observed', 'Oral', 'Water']) await report.choose(answer);
  const volume = page.getByTestId('fluid-custom-input');
  await typeInto(volume, '250');
  await typeInto(volume, '1 500');
  await day.button('Add volume').tap();
  await day.button('Submit fluid intake observation').tap();

  await day.back();
  await page.getByTestId('news2-tab').tap();
  const read = async (key: string, field: string, ...readings: string[]) => {
    for (const reading of readings) {
      await page.getByTestId(`item_news2_${key}`).tap();
      await typeInto(page.getByLabel(field), reading);
      await page.getByText('Submit reading').last().tap();
    }
  };
  await read('body_temperature', 'Body temperature', '37', '40');
  await read('heart_rate', 'Heart rate', '80', '90');
  await read('systolic_bp', 'Systolic blood pressure', '120/80', '130/85');
  // Without a tap into the field, and after a step.
  await page.getByTestId('item_news2_o2_saturation').tap();
  await page.keyboard.type('95');
  await day.button('increase by 1% saturation').tap();
  await typeInto(page.getByLabel('Blood oxygen saturation'), '97');
  await page.getByText('Submit reading').last().tap();
  await day.back();

  await day.pass(40);
  await day.finish();
  const { events } = await sandbox.events();
  const sent = events.filter(
    ({ event_type }) => !['weight_observation', 'event_rejected'].includes(event_type),
  );
  expect(events.filter(({ event_type }) => event_type === 'weight_observation').at(-1)).toMatchObject({
    weight_kg: 80.5,
  });
  expect(sent).toEqual(
    eventsOf(
      visit,
      checkIn,
      { event_type: 'fluid_intake_observation', consumed_volume_ml: 1500 },
      checkOut,
      { event_type: 'blood_oxygen_saturation_observation', oxygen_saturation_percent: 97 },
      { event_type: 'heart_rate_observation', beats_per_minute: 90 },
      {
        event_type: 'blood_pressure_observation',
        systolic_blood_pressure_mmhg: 130,
        diastolic_blood_pressure_mmhg: 85,
      },
      { event_type: 'body_temperature_observation', temperature_degrees_celsius: 40 },
      { event_type: 'news2_score_recorded' },
      completed,
    ),
  );
});
