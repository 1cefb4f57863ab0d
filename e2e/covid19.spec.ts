/*
 * Reports Covid-19 symptoms during a visit, once through the NHS checker in its iframe and once
 * through the app's own list, which steps in when the checker cannot be started. Sandbox rules on
 * the checker's start address decide the way: a held answer leaves time to cancel, a 500 brings up
 * the list. `Report` works the pages, the phone's clock is moved by hand, and `hasDelivered`
 * compares the events at the end.
 */
import { snomedConceptUri } from '../src/domain/snomed';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Report } from './Report';

/**
 * Fits the hour from 12:00 in British summer time. Both tests start at 12:35, so the phone's clock
 * may run on for less than 25 minutes.
 */
const timestamp = expect.stringMatching(/^2026-05-12T12:\d\d:\d\d\+01:00$/);

test('the symptom checker, cancelled while it loads, opens again as if nothing had been', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  const { page } = day;
  const form = page.frameLocator('iframe');
  const cancel = page.getByLabel('Cancel reporting Covid-19 symptoms').last();

  await sandbox.rule({ method: 'GET', path: '/nhs111/orvane/start', hold: true });
  await report.openSection('NHS coronavirus symptom checker');
  // Waits until the request is really out; cancelling sooner would not be cancelling while it
  // loads.
  await expect.poll(async () => (await sandbox.requests('/nhs111/')).length).toBe(1);
  await phone.context.clock.runFor(4_000);
  await cancel.tap();
  // Released after the cancelling, so that the late answer meets a checker that is already closed
  // and must not disturb the second opening.
  await sandbox.release();
  await report.openSection('NHS coronavirus symptom checker');
  await form.getByText('Start').waitFor();
  await phone.context.clock.runFor(20_000);
  // Loading the page and waiting 20 seconds must not count as an answer: the button to submit
  // appears once the checker itself has been started.
  await expect(day.button('Submit Covid-19 symptoms')).toBeHidden();
  await form.getByText('Start').tap();
  await day.button('Submit Covid-19 symptoms').tap();
  await day.button('Yes, submit').tap();
  // The phone's back button must not begin the checker anew. That of the browser would turn the checker's own pages.
  await page.getByText('Is there anything else to add?').waitFor();
  await page.evaluate(() => window.dispatchEvent(new PopStateEvent('popstate')));
  await report.write('She coughed all morning.');
  await report.submitNote();
  await page.getByText('What happened').first().waitFor();

  const [note, done] = ['nhs_covid_19_assessment_note_added', 'nhs_covid_19_assessment_completed'];
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      { event_type: note, timestamp, note: 'She coughed all morning.' },
      { event_type: done, timestamp },
    ),
  );
});

test('without the checker the symptoms are recorded, and another answer takes their place', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  const addSymptoms = () => day.button('Add Covid-19 symptoms').tap();
  await sandbox.rule({ method: 'GET', path: '/nhs111/orvane/start', status: 500 });
  const openSymptoms = async () => {
    await report.openSection('NHS coronavirus symptom checker');
    await day.button('Go to orvane symptom checker').tap();
  };

  await openSymptoms();
  await report.choose('Sore throat');
  await report.choose('Fever');
  await addSymptoms();
  await report.write('Since yesterday.');
  await day.back();
  await day.button('Finished').tap();

  await openSymptoms();
  // The two ticks from the first round are still set. `None of the above` then has to clear both,
  // as the empty list in the last event shows.
  await expect(day.page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await report.choose('None of the above');
  await addSymptoms();
  // Nothing is typed this time: the note of the first round is still in the field and goes out
  // again.
  await report.submitNote();

  const event_type = 'covid_19_symptoms_observed';
  const symptoms = ['162397003', '386661006'].map(snomedConceptUri);
  const note = 'Since yesterday.';
  // A changed answer does not overwrite the first event. Three follow the check-in: the
  // observation with two symptoms, a rejection, and a new observation with none.
  await day.hasDelivered(
    ...eventsOf(visit, checkIn, { event_type, timestamp, symptoms, note }),
    expect.objectContaining({ event_type: 'event_rejected' }),
    ...eventsOf(visit, { event_type, timestamp, symptoms: [], note }),
  );
});
