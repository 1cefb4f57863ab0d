/*
 * Types into the app's fields the way a hurried hand does, with slips, second thoughts and other
 * notations, and checks that only the final value counts. The first test goes from sign-in through
 * several sections of the report and compares everything at its end with the delivered events, so
 * each step's last value must match an entry there. The second does the same for the early-warning
 * score, where the total on the screen is the proof. Some steps type with no field tapped first,
 * which works only if the app itself has moved the focus.
 */
import type { Locator } from '@playwright/test';
import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';
import { Report } from './Report';

/** With a slip in the middle: whichever digit is tapped, the last one is taken back. */
async function typeCode(field: Locator, code: string) {
  // For 1234 the keys are 1, 2, 0, Backspace, 3, 4. The slip is 0 unless the third digit is 0
  // itself, then 1, so it is wrong in every case. The tap lands near the left edge, on an early
  // digit; if Backspace followed it there, the code would come out wrong and the next page would
  // not open.
  const { keyboard } = field.page();
  const slip = code[2] === '0' ? '1' : '0';
  await typeInto(field, code.slice(0, 2) + slip);
  await field.tap({ position: { x: 20, y: 20 } });
  await keyboard.press('Backspace');
  await keyboard.type(code.slice(2));
}

test('what is typed over an older entry is what arrives', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = day.visit('Ivy', '12:30');
  const permissions = { [AgencyPermissions.PASSCODE_VIEW]: true };
  const memberships = { [visit.agency_id]: { permissions } };
  await sandbox.change({ people: { [visit.caregivers[0]!.id]: { memberships } } });

  await phone.open();
  const { page } = day;
  const number = page.getByTestId('phone-number-input');
  await typeInto(number, '07400 123465');
  // The code is fetched for the number ending in 456, so anything left over from the first entry
  // would end the sign-in here.
  await typeInto(number, '07400 123456', { selectsFirst: true });
  await day.button('Send me a code').tap();
  const code = page.getByTestId('login-code-input');
  await code.waitFor();
  await typeCode(code, await sandbox.code('+447400123456'));
  const passcode = page.getByTestId('create-passcode-input');
  await typeInto(passcode, '1234');
  await page.getByText('Enter your passcode again').waitFor();
  await typeCode(passcode, '1234');

  await day.open(visit);
  await day.checkIn();
  const report = new Report(day);
  await report.open();

  // Each is answered, looked at once more, and typed anew.
  await report.openSection('Vital signs');
  // Submits each reading and goes back to the form after all but the last; the note then completes
  // the record. With '37', '40' that is 37, back, 40, note. The comparison is by value, so an
  // earlier reading equal to the last one would skip its step back.
  const read = async (kind: string, field: string, ...readings: string[]) => {
    await report.choose(kind);
    for (const reading of readings) {
      await typeInto(page.getByLabel(field, { exact: true }).last(), reading);
      await day.button('Submit observation').last().tap();
      if (reading !== readings.at(-1)) await day.back();
    }
    await report.submitNote();
  };
  await read('Body temperature', 'Body temperature', '37', '40');
  await report.another();
  await read('Heart rate', 'Heart rate', '80', '90');
  await report.another();
  // Both numbers go into the systolic field, and the slash has to divide them: 130 and 85 are
  // expected as separate values.
  await read('Blood pressure', 'Systolic blood pressure', '120/80', '130/85');
  await report.another();
  // With the keyboard still open, after a step.
  await report.choose('Oxygen saturation');
  // The typed 95 is raised by a step and then replaced by 97, the only one of these numbers that
  // is expected to arrive.
  await page.keyboard.type('95');
  await day.button('increase by 1% saturation').tap();
  await typeInto(page.getByLabel('Blood oxygen saturation'), '97');
  await day.button('Submit observation').last().tap();
  await report.submitNote();
  await report.finishSection();

  await report.openSection('Drinks');
  for (const answer of ['Observed', 'Oral']) await report.choose(answer);
  // Capitals, the order of the words and the trailing space must not keep "Tea with milk" from
  // being found.
  await typeInto(page.getByRole('searchbox'), 'milk TEA ');
  await report.choose('Tea with milk');
  const volume = page.getByTestId('fluid-custom-input');
  await typeInto(volume, '250');
  // Replaces 250, and the space within the number must not split it: 1500 ml is expected.
  await typeInto(volume, '1 500');
  await day.button('Add volume').tap();
  await day.button('Submit fluid intake observation').tap();

  await report.openSection('Weight');
  await page.keyboard.type('72');
  await day.button('Submit weight observation').tap();
  await report.submitNote('In slippers');
  await report.openSection('Weight');
  const weight = page.getByLabel(/, kg$/);
  await expect(weight).toHaveValue('72');
  // What is no number must block the button, and not be cut down to 7 or 725.
  await page.keyboard.type('7-25');
  await page.getByText('Please check this number').waitFor();
  await expect(day.button('Submit weight observation')).toBeDisabled();
  // A decimal comma is accepted and arrives as 80.5.
  await typeInto(weight, '80,5');
  await day.button('Submit weight observation').tap();
  // Added to the stored note, which then reads "In slippers and a coat."
  await report.submitNote(' and a coat.');
  // A wrong one needs no other in its place.
  await report.openSection('Weight');
  await phone.shot('weight');
  await day.button('Delete').tap();
  await page.getByTestId('popup-confirm').tap();
  await expect(weight).toHaveValue('');

  // Stands in the list twice: once for the 72 that 80.5 replaced, once for the 80.5 that was
  // deleted.
  const rejected = expect.objectContaining({ event_type: 'event_rejected' });
  const weighed = (weight_kg: number, note: string) =>
    eventsOf(visit, { event_type: 'weight_observation', weight_kg, note });
  await day.hasDelivered(
    expect.objectContaining({ event_type: 'phone_passcode_set' }),
    ...eventsOf(
      visit,
      checkIn,
      { event_type: 'body_temperature_observation', temperature_degrees_celsius: 40 },
      { event_type: 'heart_rate_observation', beats_per_minute: 90 },
      {
        event_type: 'blood_pressure_observation',
        systolic_blood_pressure_mmhg: 130,
        diastolic_blood_pressure_mmhg: 85,
      },
      { event_type: 'blood_oxygen_saturation_observation', oxygen_saturation_percent: 97 },
      { event_type: 'fluid_intake_observation', consumed_volume_ml: 1500 },
    ),
    ...weighed(72, 'In slippers'),
    rejected,
    ...weighed(80.5, 'In slippers and a coat.'),
    rejected,
  );
});

test('a reading of the early-warning score that is taken again replaces the one before', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await day.allow(lunch, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true });
  await phone.signIn();
  await day.open(lunch);
  await day.checkIn();
  await day.page.getByTestId('news2-tab').tap();
  // Where the keyboard opens, with the number that stands there.
  for (const reading of ['37', '40']) {
    await day.page.getByTestId('item_news2_body_temperature').tap();
    // Keys go to whatever holds the focus, so typing before the field has it would lose digits.
    await expect(day.page.locator('input:focus')).toBeVisible();
    await day.page.keyboard.type(reading);
    await day.page.getByText('Submit reading').last().tap();
  }
  // In NEWS2 a temperature of 37 scores 0 and one of 40 scores 2. The total therefore shows that
  // the second reading counts and that the two were not joined to 3740.
  await expect(day.page.getByLabel('Current NEWS2 score').last()).toHaveText('2');
});
