import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Report } from './Report';

const system = 'http://snomed.info/sct';

test('what went in, as the services get it', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const report = new Report(day);
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(lunch);
  await day.checkIn();
  await report.open();

  await report.openSection('Drinks');
  await report.choose('Observed');
  await report.choose('Oral');
  await day.page.getByRole('searchbox').fill('TEA with');
  await report.choose('Tea with milk');
  await day.page.getByTestId('fluid-custom-input').pressSequentially('-12,5');
  await day.page.getByTestId('fluids_add_230').tap();
  await day.button('Add volume').tap();
  await day.page.getByTestId('the note submit button').last().dblclick();
  // The next one begins empty.
  await day.button('Add another fluid observation').tap();
  await report.choose('Not observed');
  await report.choose('PEG tube');
  await report.choose('Water');
  await expect(day.page.getByTestId('fluid-custom-input')).toHaveValue('');
  await day.button('Add volume').tap();
  await report.write('Left at the bedside.');
  await report.submitNote();
  await day.button('Submit fluid intake observation').tap();
  await day.page.getByText('0.243 litres in total').waitFor();

  const local = expect.stringMatching(/^2026-05-12T12:3\d:\d\d\+01:00$/);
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
    ),
  );
});
