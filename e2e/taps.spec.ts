/*
 * Taps twice in quick succession where the first tap opens something new under the finger, and
 * checks that the second has no effect there. This is shown both by the page, which must stay at
 * the question, and by the delivered events, which must not contain a step the carer did not
 * choose.
 */
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Report } from './Report';

test('a hurried second tap answers no question that the first one has opened', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  const { page } = day;
  // Goes back page by page until the text is in sight. isVisible answers at once without waiting.
  const backTo = async (place: string) => {
    while (!(await page.getByText(place, { exact: true }).last().isVisible())) await day.back();
  };

  // Each time the next page has an answer under the same finger.
  for (const [section, answer, question, next] of [
    ['Toilet visits', 'Incontinence pad', 'Dry', 'Is there anything else to add?'],
    ['Drinks', 'Observed', 'PEG tube', 'Common drinks'],
  ] as const)
    for (const pause of [80, 400]) {
      await report.openSection(section);
      await phone.tapTwice(page.getByText(answer, { exact: true }).last(), pause);
      await page.getByText(question).waitFor();
      await expect(page.getByText(next)).toHaveCount(0);
      await backTo(section);
    }

  await backTo('Check out');
  await day.pass(30);
  await page.getByText('Check out', { exact: true }).tap();
  // "Submit report" comes to lie under this button.
  await phone.tapTwice(day.button('Yes, check me out'), 400);
  await page.getByText('Checked out at').waitFor();
  // No completion may be among these events, as the report is handed in only by the step below.
  await day.hasDelivered(...eventsOf(visit, checkIn, checkOut));
  await day.submitReport();
  await day.hasDelivered(...eventsOf(visit, completed));
});

test('a hurried second tap on the choice between two visits hands in neither', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const { edith, george } = await day.beginBoth();
  await day.banner().tap();
  await day.page.getByTestId('visit-picker-popup').getByText('Edith').tap();
  await phone.tapTwice(day.button('Select'), 600);
  await day.page.getByText('Edith Fenwick').last().waitFor();
  await expect(day.page.getByTestId('the submit report button')).toBeVisible();
  // The chosen visit's page is open, but its submit button must not have taken the second tap and
  // asked for confirmation.
  await expect(day.page.getByText('Are you sure you want to complete')).toHaveCount(0);
  await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn));
});
