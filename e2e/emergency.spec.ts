/*
 * Plays one visit to a client who has fallen, up to the records that reach the office. A concern
 * is raised at once, then a NEWS2 score and an SBARD are written, and the visit is finished
 * without a connection. The steps share one Day and must keep their order, because each moves the
 * clock on and the timestamps are compared with it at the end.
 */
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { ConcernForm } from './ConcernForm';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

test('an emergency: a hurried finger skips no question, and the office has each record with its own time', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  const form = new ConcernForm(day);

  await test.step('the phone ends the app during the call to 999, and says so', async () => {
    await form.open();
    await form.choose('Accident');
    await phone.show('hidden');
    // Waits for the stored key before the app is ended; ending it sooner could leave nothing for
    // the next start to tell of.
    await expect.poll(async () => Object.keys(await phone.stored())).toContain('halfWritten/left');
    await phone.killAndReopen();
    await day.page.getByText('What you were writing was not kept').waitFor();
    await day.button('Okay').tap();
    await day.banner().tap();
  });

  await test.step('the office hears of the fall at once', async () => {
    const { page } = day;
    // Counts along with the form. The first call expects "2/10"; if the second tap had gone
    // through to the next question, the form would show "3/10". Nine calls lead to "10/10", and
    // the last question is then submitted.
    let step = 1;
    /** The next step may have its answer already, and has its own "Next" under the same finger. */
    const next = async () => {
      await phone.tapTwice(form.field('footer-nav-chevron-forward'));
      step++;
      await expect(form.field('progress-position')).toHaveText(`${step}/10`);
    };
    await form.open();
    await form.choose('Accident');
    await next();
    await form.choose('concern-type-picker');
    await page.getByRole('radio', { name: 'Slip, trip, fall' }).tap();
    await typeInto(form.field('concern-before-note'), 'She got up alone.');
    await next();
    await typeInto(form.field('concern-describe-note'), 'Ivy fell.');
    await next();
    await typeInto(form.field('concern-after-note'), 'Her wrist hurts.');
    await next();
    await typeInto(form.field('concern-actions-note'), 'Called 999.');
    await next();
    await form.choose('HIGH');
    // Who may read it is preset, and asked all the same; so is when it happened.
    await next();
    await next();
    await form.choose('careRecipient-checkbox');
    await next();
    // The clock stands shortly after 12:35, so choosing 03 sets the time of the fall apart from
    // the time of the report. The record must hold both: concern_timestamp at 03 and timestamp at
    // 12.
    await page.getByLabel('Hours', { exact: true }).selectOption('03');
    await next();
    await typeInto(form.field('accident-location-note'), 'Bathroom');
    await phone.tapTwice(form.field('footer-navigation-submit'));
    await page.getByText('An alert has been raised.').waitFor();
    await day.hasDelivered(
      ...eventsOf(visit, checkIn, {
        event_type: 'concern_raised',
        timestamp: expect.stringMatching(/^2026-05-12T12:/),
        severity: 'HIGH',
        privacy: 'private',
        concern_timestamp: expect.stringMatching(/^2026-05-12T03:/),
      }),
    );
  });

  // From now on the office wants her scored.
  await day.allow(visit, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true });
  await phone.killAndReopen();
  await day.banner().tap();
  const { page } = day;
  // A locator is looked up anew at each use, so this one serves both the score and the SBARD.
  const unknownToOffice = page.getByText("The office doesn't know yet").last();

  await test.step('a score keeps its total while a reading waits for another', async () => {
    await day.passUntil('12:45');
    await page.getByTestId('news2-tab').tap();
    const submit = (what: string) => phone.tapTwice(page.getByText(`Submit ${what}`, { exact: true }).last());
    const score = page.getByLabel('Current NEWS2 score').last();
    for (const [key, typed] of [
      ['respiratory_rate', '26'],
      ['heart_rate', '135'],
      ['systolic_bp', '85/50'],
    ]) {
      await page.getByTestId(`item_news2_${key}`).tap();
      // The keyboard types into whatever has the focus, so the digits would be lost if they came
      // before the input had it.
      await expect(page.locator('input:focus')).toBeVisible();
      await page.keyboard.type(typed!);
      await submit('reading');
    }
    await page.getByTestId('item_news2_consciousness_level').tap();
    await page.getByRole('radio', { name: 'Confusion' }).tap();
    await submit('observation');
    // On the NEWS2 chart a respiratory rate of 26, a pulse of 135, a systolic pressure of 85 and
    // new confusion give 3 points each: 4 × 3 = 12.
    await expect(score).toHaveText('12');

    await page.getByTestId('item_news2_o2_saturation').tap();
    await page.keyboard.type('90');
    await page.getByText('Scale 2').tap();
    await day.button('Record using scale 2').tap();
    await submit('reading');
    // On scale 2 a saturation of 90 lies within 88 to 92 and gives no points, so the total stays
    // 12. Scale 1 would have given 3 more.
    await expect(score).toHaveText('12');
    await expect(score).toHaveCSS('background-color', 'rgb(255, 120, 104)');
    await page.getByTestId('button-submit-news2').tap();
    await day.button('Continue').tap();
    await unknownToOffice.waitFor();
    await page.getByTestId('button-finish-news2').tap();
  });

  await test.step('an SBARD has the time at which it was written', async () => {
    await day.passUntil('12:55');
    await page.getByTestId('sbard-visit-item').tap();
    await page.getByTestId('item_sbard_situation').tap();
    await typeInto(page.locator('textarea:focus'), 'She fell at 3. NEWS2: 12');
    await phone.tapTwice(page.getByTestId('button-submit-situation'));
    await page.getByTestId('button-submit-sbard-concern').tap();
    await day.button('Continue').tap();
    await unknownToOffice.waitFor();
  });

  // No events are named here: the pages have just said that the office doesn't know yet, and the
  // score and the SBARD are listed only after the check-out.
  await day.hasDelivered();
  await day.passUntil('13:10');
  // Finishing offline is what brings up the notice; it has to go by itself once the phone is
  // online again.
  await phone.goOffline();
  await day.finish();
  const notice = page.getByText("The office hasn't received your NEWS2 or SBARD yet");
  await notice.waitFor();
  await phone.goOnline();
  await expect(notice).toBeHidden();
  const scored = { timestamp: day.about('12:40') };
  // Of "85/50" the systolic 85 is looked for. The score has 12 points but is not completed, as no
  // temperature was entered.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      { ...checkOut, timestamp: day.about('13:10') },
      { ...scored, event_type: 'respiratory_rate_observation', breaths_per_minute: 26 },
      { ...scored, event_type: 'blood_oxygen_saturation_observation', oxygen_saturation_percent: 90 },
      { ...scored, event_type: 'heart_rate_observation', beats_per_minute: 135 },
      { ...scored, event_type: 'blood_pressure_observation', systolic_blood_pressure_mmhg: 85 },
      {
        ...scored,
        event_type: 'acvpu_level_of_consciousness_observation',
        level_of_consciousness: 'confusion',
      },
      { ...scored, event_type: 'news2_score_recorded', completed: false, total_score: 12 },
      {
        event_type: 'sbard_concern_raised',
        timestamp: day.about('12:50'),
        situation: 'She fell at 3. NEWS2: 12',
      },
      completed,
    ),
  );
});
