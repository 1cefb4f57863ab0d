/*
 * Checks the care log as a carer and as a family member see it: paging through a long list,
 * filtering by days, and showing the kinds of record. Reports are events put into the sandbox's
 * world, and a day's reports are read back from the page as text. `chooseDays` works on a log that
 * is already open, so each test calls `openLog` first. The clock stands at 12:35 in every test,
 * and the expected dates and counts rest on that and on the sandbox's data.
 */
import { randomUUID } from 'node:crypto';
import type { CollectedEvent } from '../sandbox/world';
import { card, openLog, reportShows } from './careLogPages';
import { Day } from './Day';
import { expect, test } from './fixtures';

async function chooseDays({ page }: Day, first: string, last: string) {
  await page.getByLabel(/^Filter - /).tap();
  // `isVisible` below answers at once without waiting, so the filter has to be on the screen
  // before it is asked.
  await page.getByLabel('Select dates').waitFor();
  const clear = page.getByText('Clear', { exact: true });
  // Days chosen earlier are cleared first, else the two taps below would add to an old range
  // rather than start a new one.
  if (await clear.isVisible()) await clear.tap();
  await page.getByLabel('Select dates').tap();
  // A range takes two taps, so a single day is tapped twice, as with 8 May below.
  for (const date of [first, last]) await page.getByTestId(`calendar.day_${date}`).tap();
  await page.getByLabel('Apply care log filters').tap();
}

/** A report of Ivy's that can be told from others by its number. */
function numberedReport(day: Day, number: number, time: number): CollectedEvent[] {
  // Ivy's lunch visit only lends its client and carer. The visit's id is made from the number, so
  // every report belongs to a visit of its own.
  const { care_recipient_id, caregivers } = day.visit('Ivy', '12:30');
  const event = {
    timestamp: new Date(time).toISOString(),
    visit_id: `visit ${number}`,
    care_recipient_id,
    caregiver_id: caregivers[0]!.id,
  };
  // Two events make one report: the observation carries the text by which it is recognised, and
  // the completion closes the same visit.
  return [
    { ...event, id: randomUUID(), event_type: 'general_observation', note: `Report ${number}.` },
    { ...event, id: randomUUID(), event_type: 'visit_completed' },
  ];
}

test('ten pages of reports, none missing or double, while new ones arrive', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const noon = Date.parse(day.at('12:00'));
  const count = 200;
  // One report a minute, going back from noon: Report 0 is from 12:00 and Report 199, the oldest,
  // from 08:41.
  const reports = Array.from({ length: count }, (_, age) => numberedReport(day, age, noon - age * 60_000));
  const events = reports.flat();
  await sandbox.change({ events });
  await phone.signIn();
  await openLog(day);
  // The first rows are drawn before the others.
  await day.page.getByText('Report 9.').waitFor({ state: 'attached' });

  const seen = new Set<string>();
  // Scrolling goes on until the oldest report has been seen. The limit of 200 steps turns a list
  // that stops loading into a failure instead of an endless loop.
  for (let step = 0; !seen.has(`Report ${count - 1}.`); step += 1) {
    expect(step, 'the list comes to its end').toBeLessThan(200);
    // At steps 5, 15, 25 and so on a newer report arrives, such as Report 1005 at five seconds
    // past noon. It pushes the older ones down, so pages counted by position would repeat or skip
    // a row at their borders.
    if (step % 10 === 5) {
      events.push(...numberedReport(day, 1000 + step, noon + step * 1000));
      await sandbox.change({ events });
    }
    const view = await day.page.evaluate(async () => {
      // The list has no name to go by here; it is the first `div` that scrolls and holds more than
      // two screens of content.
      const list = Array.from(document.querySelectorAll('div')).find(
        (one) => getComputedStyle(one).overflowY === 'auto' && one.scrollHeight > one.clientHeight * 2,
      )!;
      // Four fifths of a screen at a time, so that neighbouring views overlap and no row slips
      // through between them.
      list.scrollBy(0, list.clientHeight * 0.8);
      const { top, height } = list.getBoundingClientRect();
      // If the topmost element in the middle of the list is the list itself, no row has been drawn
      // there yet. The loop waits 150 ms at least once, and up to 100 times while it stays blank.
      const isBlank = () => document.elementFromPoint(180, top + height / 2) === list;
      // A busy computer draws the next rows later.
      for (let tries = 0; tries === 0 || (isBlank() && tries < 100); tries++)
        await new Promise((resolve) => setTimeout(resolve, 150));
      // Only elements without children count. A parent's `textContent` includes that of its
      // children, so one note would otherwise be found several times.
      const notes = Array.from(list.querySelectorAll('div'), (one) =>
        one.childElementCount ? '' : one.textContent,
      );
      return {
        notes: notes.filter((text) => /^Report \d+\.$/.test(text ?? '')) as string[],
        isBlank: isBlank(),
      };
    });
    // Doubles are looked for within one view only, since the overlap shows the same reports again
    // in the next.
    expect(new Set(view.notes).size).toBe(view.notes.length);
    expect(view.isBlank).toBe(false);
    view.notes.forEach((note) => seen.add(note));
  }
  // Names the missing reports on failure. Those that arrived during the scrolling are not asked
  // for, as they came in above the place already reached.
  expect(Array.from({ length: count }, (_, age) => `Report ${age}.`).filter((one) => !seen.has(one))).toEqual(
    [],
  );
});

test('a filter shows the reports of its days, and never those of others', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  await phone.signIn();
  await openLog(day);
  await day.page.getByText('No updates today').waitFor();
  await chooseDays(day, '2026-05-10', '2026-05-11');
  await day.page.getByText('Showing 12 updates 10 May - 11 May').waitFor();

  await sandbox.rule({ path: 'care-log', status: 500 });
  await chooseDays(day, '2026-05-08', '2026-05-08');
  await day.button('Retry').waitFor();
  // The reports and the count of 10 and 11 May must be gone although nothing has replaced them;
  // left standing, they would pass for those of 8 May.
  await expect(card(day, /^View care log item/)).toBeHidden();
  await expect(day.page.getByText(/^Showing/)).toBeHidden();
  await sandbox.release();
  await day.button('Retry').tap();
  await day.page.getByText('Showing 6 updates 8 May').waitFor();
});

test('a report shows every kind of record', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  await phone.signIn();
  await openLog(day);
  // The SBARD counts as a concern, too.
  await day.page.getByLabel('Concerns: 2', { exact: true }).waitFor();
  await card(day, /^View care log item, Edith Fenwick/).tap();
  const texts = [
    'Total visit time:',
    '11 May 26 at 12:00 pm',
    'This note has been edited. Edit history is available in the Halvery.',
    'Left her lunch',
    'Drank 5~10 ml every 3~4 hours',
    'Took 2*500mg paracetamol at 8, then 1*500mg at noon.',
    'NEWS2™️ score, 11 May, ',
    '4 of 7 observations completed',
    '97% (scale 1)',
    'Concern raised using SBARD, 11 May, ',
    'She breathes fast.',
    'Symptoms: Fever, dry cough and tiredness',
    'Do they have a new cough?',
    'Skin integrity',
    '250ml caffeinated drink - Observed',
    '1 breakfast - Observed',
    '75% - More than half',
    'Her knee hurts when she stands up.',
    'Urine - 2 visits',
    '300ml observed in catheter bag',
    'Dry incontinence pad observed',
    'Stoma bag status added',
    'Happy',
    'A little forgetful this morning.',
    'Blood glucose - 5.5 mmol/litre',
    'Urine ketones - 0.5 mmol/litre',
    'Heart rate - 72 beats/minute',
    'Blood pressure - 120/80 mmHg',
    'Weight - 61.5kg',
    '2 minutes and 30 seconds',
    'A kind of record that this version does not know.',
    'Levothyroxine 50microgram tablets',
    'Bodymap and instructions',
    'Heel (left)',
    'Help with compression stockings',
    'Walk around the garden',
    'Client refused',
  ];
  await reportShows(day, texts);
  // Looks for the entity spelled out as text, which would show if a note's markup were printed
  // without being decoded.
  await expect(day.page.getByText('&nbsp;')).toHaveCount(0);
  await day.button('Task instructions').tap();
  await day.page.getByText('With the frame.').waitFor();
});

test.describe('a family member', () => {
  test.use({ world: 'member' });

  test('sees the visits that were, by days, and those that come', async ({ phone, sandbox }) => {
    // The world is named twice: the fixture gets it through `test.use`, and `Day` has to be told
    // the same one.
    const day = await Day.begin(phone, sandbox, '12:35', { world: 'member' });
    await phone.signIn();
    await phone.createPasscode('1234');
    await day.button('Continue').tap();
    await day.page.getByText('Live care reports').first().waitFor();
    await day.button('Continue').tap();
    await openLog(day);
    await card(day, /^View care log item/).waitFor();
    await chooseDays(day, '2026-05-11', '2026-05-11');
    await day.page.getByText('Showing 2 updates').waitFor();
    await day.page.getByRole('tab', { name: 'Upcoming visits' }).tap();
    await day.page.getByText('Wednesday, 13 May 09:00').waitFor();
    // The reports of past visits must not remain visible under the other tab.
    await expect(card(day, /^View care log item/)).toBeHidden();
  });
});
