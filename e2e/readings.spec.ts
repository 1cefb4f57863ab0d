/*
 * Enters care observations through the phone's screens and compares the events that reach the
 * sandbox with an expected list. `Day.begin` sets the clock, `Report.begin` yields a visit and its
 * report, and the readings are then entered through that report or directly on the page.
 * `hasDelivered` closes the entry and waits for the result, with `eventsOf` joining the visit to
 * the event bodies. The expected lists open with a check-in that comes with the opening helpers,
 * as no test here taps for it.
 */
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';
import { Report } from './Report';

test('every kind of reading arrives as it was taken', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  // Called without the report in front, so `choose` must not rely on a `this` given by the call.
  // The same holds for the methods unpacked on the next line.
  const tap = report.choose;
  const { read, another, readAll, submitNote: submit } = report;

  await tap('Vital signs');
  // Corrected at once, and handed in with the keyboard still open.
  await tap('Heart rate');
  const beats = day.page.getByLabel('Heart rate', { exact: true }).last();
  await typeInto(beats, '72');
  // Typing has to replace what stands in the field: the event expected below has 172, where
  // appending would give 72172.
  await typeInto(beats, '172');
  await day.button('Submit observation').last().tap();
  // The reading and its note are handed in separately. No text is given here, and the event is
  // expected with an empty note.
  await submit();
  await another();
  // One text carries both pressures: '120/80' must arrive as 120 systolic and 80 diastolic. The
  // third argument becomes the note.
  await read('Blood pressure', '120/80', 'Sitting, left arm.');
  await another();
  await read('Respiratory rate', '18');
  await another();
  await read('Oxygen saturation', '97');
  await another();
  await tap('Body temperature');
  // A comma is taken as the decimal sign, so this is 36.9. One tap on the decrease button makes it
  // the 36.8 of the expected event.
  await typeInto(day.page.getByLabel('Body temperature', { exact: true }).last(), '36,9');
  await day.button('decrease by 0.1°C').tap();
  await day.button('Submit observation').last().tap();
  await submit();
  await another();
  await read('Exhaled CO₂', '5.1');
  await report.finishSection();

  await tap('Blood tests');
  // No `finishSection` follows, as the next step picks another section at once: `readAll` has to
  // end where sections are chosen. The values try the edges of number input: 0 must arrive as a
  // number and not as a missing value, and '2,8' as 2.8.
  await readAll(
    ['Blood glucose', '5.55', 'Before lunch.'],
    ['Blood ketones', '0'],
    ['International normalized ratio (INR)', '2,8'],
  );
  await tap('Urine tests');
  await readAll(['Urine ketones', '0.5']);

  // The section's name goes into the note, so a note filed under the wrong section would show in
  // the comparison.
  for (const section of ['Physical health', 'Mental health']) {
    await tap(section);
    await submit(`${section}: as always.`);
    await report.finishSection();
  }

  // The events stand in the order of entry. Glucose keeps both decimals, 5.55, although its
  // `value_precision` is 1 like that of the readings with one decimal.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      { event_type: 'heart_rate_observation', beats_per_minute: 172, note: '' },
      {
        event_type: 'blood_pressure_observation',
        systolic_blood_pressure_mmhg: 120,
        diastolic_blood_pressure_mmhg: 80,
        note: 'Sitting, left arm.',
      },
      { event_type: 'respiratory_rate_observation', breaths_per_minute: 18 },
      { event_type: 'blood_oxygen_saturation_observation', oxygen_saturation_percent: 97 },
      { event_type: 'body_temperature_observation', temperature_degrees_celsius: 36.8, value_precision: 1 },
      { event_type: 'exhaled_carbon_dioxide_observation', co2_partial_pressure_kpa: 5.1, value_precision: 1 },
      {
        event_type: 'blood_glucose_observation',
        glucose_mmol_per_litre: 5.55,
        value_precision: 1,
        note: 'Before lunch.',
      },
      { event_type: 'blood_ketones_observation', ketones_mmol_per_litre: 0, value_precision: 1 },
      {
        event_type: 'blood_coagulation_time_inr_observation',
        international_normalized_ratio: 2.8,
        value_precision: 1,
      },
      { event_type: 'urine_ketones_observation', ketones_mmol_per_litre: 0.5, value_precision: 1 },
      { event_type: 'physical_health_observation', note: 'Physical health: as always.' },
      { event_type: 'mental_health_observation', note: 'Mental health: as always.' },
    ),
  );
});

// Entering a weight twice is expected to give three events: the first weight, a rejection that
// names it, and the new weight.
test('a weight replaces the one before, in whatever unit it is told', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  const tap = report.choose;
  const addWeight = () => day.button('Submit weight observation').tap();

  await tap('Weight');
  await typeInto(day.page.getByLabel(/, kg$/), '72,5');
  await addWeight();
  await report.write('In slippers.');
  await report.submitNote();

  await tap('Weight');
  // The form opens with the earlier weight filled in, and the comma typed before is shown as a
  // point.
  await expect(day.page.getByLabel(/, kg$/)).toHaveValue('72.5');
  await tap('Stone/Pound');
  // A fraction of a stone brings up the request to check the number, so the test waits for that
  // text before it goes on.
  await typeInto(day.page.getByLabel(/, st$/), '10.5');
  await day.page.getByText('Please check this number').waitFor();
  // Gives the pounds field something to lose. Without it, the check for an empty field below would
  // prove nothing.
  await typeInto(day.page.getByLabel(/, lb$/), '7');
  // The unit that is chosen already: both fields start anew.
  await tap('Stone/Pound');
  await expect(day.page.getByLabel(/, lb$/)).toHaveValue('');
  // 10 st 7 lb is 10 × 14 + 7 = 147 lb, and 147 × 0.45359237 = 66.68 kg, which is expected as
  // 66.7.
  await typeInto(day.page.getByLabel(/, st$/), '10');
  await typeInto(day.page.getByLabel(/, lb$/), '7');
  await addWeight();
  // Nothing is written this time, yet the second event is expected with 'In slippers.' too: the
  // note carries over to the new weight.
  await report.submitNote();

  // The day starts at 12:35, and the pattern takes 12:30 to 12:39, so that the seconds the test
  // itself needs do not matter.
  const timestamp = expect.stringMatching(/^2026-05-12T12:3\d:\d\d\+01:00$/);
  const weight = { event_type: 'weight_observation', timestamp, note: 'In slippers.' };
  await day.hasDelivered(
    ...eventsOf(visit, checkIn, { ...weight, weight_kg: 72.5 }),
    expect.objectContaining({ event_type: 'event_rejected' }),
    ...eventsOf(visit, { ...weight, weight_kg: 66.7 }),
  );
  // Picks by position, leaving out the check-in. It has to come after `hasDelivered`: with both
  // events absent, the two ids would be undefined and count as equal.
  const [, first, rejection] = (await sandbox.events()).events as Record<string, string>[];
  expect(rejection?.rejected_event_id).toBe(first?.id);
});

test('a seizure, told in six steps on the morning when the clocks change', async ({ phone, sandbox }) => {
  // At one o'clock it is two.
  const day = await Day.begin(phone, sandbox, '12:35', { date: '2026-03-29' });
  const { visit, report } = await Report.begin(day);
  const tap = report.choose;
  const { page } = day;
  // Called five times to get through the six steps. The second and the fifth are passed over
  // without an entry, and the expected event has no field for them.
  const next = () => page.getByTestId('footer-nav-chevron-forward').last().tap();
  const openCalendar = () => page.getByRole('button', { name: /^Select dates/ }).tap();
  // Finds the field by its focus, so each step with a text must have put the focus there by
  // itself.
  const write = (text: string) => typeInto(page.locator('textarea:focus'), text);

  await tap('Seizures');
  await write('She was tired.');
  // Nobody drops what was written by mistake.
  await day.back();
  // Going back with text in the field asks first. After Cancel the text must still be there, as
  // the event is expected with 'She was tired.'
  await day.button('Cancel').tap();
  await next();
  await next();
  await page.getByLabel('Minutes').selectOption('02');
  await page.getByLabel('Seconds').selectOption('30');
  await next();
  await write('She slept.');
  await next();
  await next();
  // Moves the date to the day before the change and back again, across two offsets. The minutes
  // are not chosen at all: the 35 of the expected 09:35 matches the 12:35 at which the day starts.
  await openCalendar();
  await page.getByTestId('calendar.day_2026-03-28').tap();
  await page.getByLabel('Hours', { exact: true }).selectOption('09');
  await openCalendar();
  await page.getByTestId('calendar.day_2026-03-29').tap();
  const submit = page.getByTestId('footer-navigation-submit');
  // Last evening's time, with today's date.
  await page.getByLabel('Hours', { exact: true }).selectOption('23');
  await page.getByText('The date and time must be in the past.').waitFor();
  await expect(submit).toBeDisabled();
  await page.getByLabel('Hours', { exact: true }).selectOption('09');
  // The second tap must not file a second record: the list below has a single seizure.
  await submit.dblclick();

  await tap('Seizure');
  await page.getByText('"She was tired."').waitFor();
  await day.back();
  // Another one, begun by mistake.
  await day.button('Add another observation').tap();
  // Nothing was entered in this one, and leaving it must send no event.
  await day.back();
  await day.button('Go back').tap();
  await report.finishSection();
  await day.hasDelivered(
    ...eventsOf(visit, checkIn, {
      event_type: 'seizure_observation',
      started_at: '2026-03-29T09:35:00.000+01:00',
      duration: 'PT2M30S',
      observations_pre_seizure: 'She was tired.',
      observations_post_seizure: 'She slept.',
    }),
  );
});
