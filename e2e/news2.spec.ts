/*
 * Plays visits to Ivy on a phone and checks what the NEWS2 screens show and which events reach the
 * sandbox. beginScoring brings a test to a checked-in visit, readings are then entered one by one,
 * and day.hasDelivered compares the outcome with a list built by eventsOf. The tests cover a full
 * set of seven readings with an escalation, a corrected reading followed by a later change, and a
 * visit that the office ends. The displayed score depends on what was entered before it, so the
 * steps can't change places.
 */
import type { Page } from '@playwright/test';
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { card, openLog, reportShows } from './careLogPages';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

/** Signs in and begins the visit to Ivy, of whom the agency wants the score alone. */
async function beginScoring(day: Day) {
  const visit = day.visit('Ivy', '12:30');
  await day.allow(visit, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true });
  await day.phone.signIn();
  await day.open(visit);
  await day.checkIn();
  return visit;
}

/**
 * Answers an item that offers choices; answer is the label of the radio button as shown.
 * Playwright refuses to tap a locator that matches several elements, hence last() on the submit
 * text.
 */
async function choose(page: Page, key: string, answer: string) {
  await page.getByTestId(`item_news2_${key}`).tap();
  await page.getByRole('radio', { name: answer }).tap();
  await page.getByText('Submit observation').last().tap();
}

test('seven readings come to a score, an escalation says why, and both are handed in', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = await beginScoring(day);
  const { page } = day;
  // A locator is looked up anew at each use, so it can be made before the tab is open and follows
  // the score as it changes.
  const score = page.getByLabel('Current NEWS2 score').last();
  /** Typed where the keyboard opens, and handed in without leaving the field. */
  const read = async (key: string, typed: string) => {
    await page.getByTestId(`item_news2_${key}`).tap();
    // Keystrokes go to whatever has the focus. Without this wait the first digits could be typed
    // before the field is ready, and be lost.
    await expect(page.locator('input:focus')).toBeVisible();
    await page.keyboard.type(typed);
    await page.getByText('Submit reading').last().tap();
  };

  await page.getByTestId('news2-tab').tap();
  await expect(score).toHaveText('n/a');
  await read('respiratory_rate', '21');
  // Above 100 and therefore refused. The field stays open for the correction below, and 960 turns
  // up in no event.
  await read('o2_saturation', '960');
  await page.getByText('Please enter a value between 0-100').waitFor();
  await typeInto(page.getByLabel('Blood oxygen saturation'), '96');
  await page.getByText('Submit reading').last().tap();
  // NEWS2 gives 2 points for 21 breaths a minute and none for a saturation of 96%.
  await expect(score).toHaveText('2');
  await page.getByTestId('button-submit-news2').tap();
  await page.getByText('2 of 7 observations have been completed.').waitFor();
  await day.button('Cancel').tap();

  await choose(page, 'inspired_oxygen', 'Air');
  await read('heart_rate', '94');
  await read('systolic_bp', '120/80');
  await choose(page, 'consciousness_level', 'Confusion');
  // The sum is 6 by now: 2 for breathing, 1 for a pulse of 94 and 3 for confusion, with nothing
  // for air, saturation and a systolic pressure of 120. The colour is still the one below 7.
  await expect(score).toHaveCSS('background-color', 'rgb(255, 185, 110)');
  // A decimal comma is accepted and becomes 38.5 in the event. This temperature adds the point
  // that makes 7 and changes the colour.
  await read('body_temperature', '38,5');
  await expect(score).toHaveText('7');
  await expect(score).toHaveCSS('background-color', 'rgb(255, 120, 104)');
  // Already where the readings are taken.
  const urgent = page.getByText(/^If the NEWS2 observation .* score of 7 or above, ring 999/).last();
  // A ratio of 1 asks for the whole text on the screen, so advice that must be scrolled to fails
  // here.
  await expect(urgent).toBeInViewport({ ratio: 1 });
  await page.getByTestId('button-submit-news2').tap();
  await page.getByText('Summary escalation guidelines').waitFor();
  await expect(urgent).toBeInViewport({ ratio: 1 });
  await page.getByTestId('button-finish-news2').tap();
  await page.getByText('Score of 7 from 7 observations').waitFor();

  await page.getByTestId('sbard-visit-item').tap();
  await page.getByTestId('item_sbard_situation').tap();
  await typeInto(page.locator('textarea:focus'), 'Drowsy since noon. NEWS2: 7');
  await page.getByTestId('button-submit-situation').tap();
  await page.getByTestId('button-submit-sbard-concern').tap();
  await day.button('Continue').tap();
  await page.getByText('1 section completed').waitFor();

  await day.pass(40);
  await day.finish();
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      checkOut,
      { event_type: 'respiratory_rate_observation', breaths_per_minute: 21 },
      { event_type: 'blood_oxygen_saturation_observation', oxygen_saturation_percent: 96 },
      { event_type: 'inspired_oxygen_observation', inspired_oxygen: 'breathing_room_air' },
      { event_type: 'heart_rate_observation', beats_per_minute: 94 },
      {
        event_type: 'blood_pressure_observation',
        systolic_blood_pressure_mmhg: 120,
        diastolic_blood_pressure_mmhg: 80,
      },
      { event_type: 'acvpu_level_of_consciousness_observation', level_of_consciousness: 'confusion' },
      { event_type: 'body_temperature_observation', temperature_degrees_celsius: 38.5 },
      { event_type: 'news2_score_recorded', completed: true, total_score: 7 },
      { event_type: 'sbard_concern_raised', situation: 'Drowsy since noon. NEWS2: 7' },
      completed,
    ),
  );
});

test('whoever was unconscious stays so in the records when she is awake half an hour later', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = await beginScoring(day);
  const { page } = day;
  const score = page.getByLabel('Current NEWS2 score').last();
  await page.getByTestId('news2-tab').tap();
  await page.getByTestId('item_news2_heart_rate').tap();
  await page.keyboard.type('180');
  await page.getByText('Submit reading').last().tap();
  await choose(page, 'consciousness_level', 'Unresponsive');
  await expect(score).toHaveText('6');
  // It was a slip.
  await day.pass(12);
  // At about 12:47 the new pulse takes the place of the old one. 180 gave 3 points and 85 gives
  // none, so the 3 for consciousness remain, and 180 is not among the events.
  await page.getByTestId('item_news2_heart_rate').tap();
  await typeInto(page.getByLabel('Heart rate', { exact: true }), '85');
  await page.getByText('Submit reading').last().tap();
  await expect(score).toHaveText('3');
  await page.getByText(/^If it's emergency .* ring 999/).waitFor();

  await day.pass(30);
  // At about 13:17 this is a new observation, not a correction: both answers are delivered with
  // their own times, and a score is recorded for each state, 3 before and 0 after.
  await choose(page, 'consciousness_level', 'Alert');
  await expect(score).toHaveText('0');
  await page.getByText(/^Before: 3 at 12:4\d$/).waitFor();
  await day.back();
  // The doctor still has to hear of it: this is the next step.
  await expect(page.getByText('SBARD', { exact: true }).last()).toHaveCSS('color', 'rgb(255, 255, 255)');
  await day.finish();
  const consciousness = 'acvpu_level_of_consciousness_observation';
  const summary = { event_type: 'news2_score_recorded' };
  // The score of 3 bears the time of the corrected pulse, while the first consciousness answer
  // keeps its own, 12:35. The clock stands near 12:47 and 13:17 at the later steps, so about has
  // to allow a few minutes.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      checkOut,
      // Once: it was not taken again.
      { event_type: 'heart_rate_observation', beats_per_minute: 85 },
      { event_type: consciousness, level_of_consciousness: 'unresponsive', timestamp: day.about('12:35') },
      { ...summary, total_score: 3, timestamp: day.about('12:45') },
      { event_type: consciousness, level_of_consciousness: 'alert', timestamp: day.about('13:15') },
      { ...summary, total_score: 0, timestamp: day.about('13:15') },
      completed,
    ),
  );
  await openLog(day);
  await card(day, /^View care log item, Ivy Marlowe, .*Today/).tap();
  await reportShows(day, ['Unresponsive', 'Alert', '85 beats/min at 12:4']);
});

test('a visit that the office ends sends its score and escalation too', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = await beginScoring(day);
  const { page } = day;
  await page.getByTestId('news2-tab').tap();
  await page.getByTestId('item_news2_heart_rate').tap();
  await page.keyboard.type('135');
  await page.getByText('Submit reading').last().tap();
  // Left without pressing the button that submits the score. The concern below is likewise saved
  // in one section but not submitted as a whole, so the end of the visit has to send both.
  await day.back();
  await page.getByTestId('sbard-visit-item').tap();
  await page.getByTestId('item_sbard_decision').tap();
  await typeInto(page.locator('textarea:focus'), 'The GP calls back.');
  await page.getByTestId('button-submit-decision').tap();
  await page.getByText('Completed', { exact: true }).waitFor();

  await day.unlink(visit);
  await phone.killAndReopen();
  await day.page.getByText('You have been unlinked from a client during a visit.').tap();
  const automatic_submission_reason = 'USER_UNLINKED_FROM_CARE_RECIPIENT';
  // completed is false because one reading of seven was taken; 135 beats a minute give the 3
  // points alone.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      { ...checkOut, automatic_submission_reason },
      { event_type: 'heart_rate_observation', beats_per_minute: 135 },
      { event_type: 'news2_score_recorded', completed: false, total_score: 3 },
      { event_type: 'sbard_concern_raised', decision: 'The GP calls back.' },
      { ...completed, automatic_submission_reason },
    ),
  );
});
