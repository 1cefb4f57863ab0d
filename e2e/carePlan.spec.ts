/*
 * Reads a client's care plan, documents and assessments under good, slow, missing and failing
 * connections. Both tests enter through a link that restarts the app on the client's details, so
 * what appears before the server answers can only come from the phone's storage. Rules on the
 * sandbox hold back or fail single requests until `release`, and the first test reads the same
 * plan three times, with a fresh answer, a pending one and none.
 */
import { Day } from './Day';
import { expect, test } from './fixtures';

test('a plan is read by category, with a document and two assessments; offline, what the phone holds', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const { care_recipient_id: ivy } = day.visit('Ivy', '07:30');
  // The match latest in the document is taken, since a text may also occur on a screen opened
  // earlier.
  const tap = (text: string) => day.page.getByRole('button').getByText(text, { exact: true }).last().tap();
  const shows = (text: string) => expect(day.page.getByText(text).last()).toBeVisible();
  const openDetails = async () => {
    // The link has its own `://` and slashes, so it is encoded to survive as one query value.
    await phone.killAndReopen(`/?link=${encodeURIComponent(`orvane://recipients/${ivy}`)}`);
    await day.page.getByTestId('button-care-plan').tap();
  };
  // Starts and ends on the client's details: the two steps back undo the two taps, so it can be
  // repeated from there.
  const readPlan = async () => {
    await tap('Care plan by category');
    await tap('Nutrition and hydration');
    await shows('Regular meals keep her blood sugar steady.');
    await shows('Porridge with honey, not too hot.');
    await shows('Low blood sugar when a meal is late');
    await day.back();
    await day.back();
  };
  await phone.signIn();
  await day.page.getByRole('tab', { name: 'Visits' }).waitFor();
  await openDetails();
  await tap('Documents');
  await tap('moving-and-handling.pdf');
  await expect(day.page.locator('iframe')).toBeVisible();
  await day.back();
  await tap('key-safe.png');
  await day.button('key-safe.png').last().tap();
  const picture = day.button('1/1').last();
  const width = async () => (await picture.boundingBox())?.width;
  // The picture first fills the phone's width of 390 pixels, and a tap enlarges it threefold to
  // 1170. Polling gives the layout time to settle.
  await expect.poll(width).toBe(390);
  await picture.tap();
  await expect.poll(width).toBe(3 * 390);
  await day.back();
  await day.back();
  await day.back();
  await readPlan();
  // While a newer plan takes its time, the one on the phone can be read.
  await sandbox.rule({ path: '/care-plan$', hold: true });
  // The restart empties the memory and the plan's request hangs, so what `readPlan` finds now was
  // stored earlier.
  await openDetails();
  await readPlan();
  await sandbox.release();
  await tap('All assessments');
  await tap('Personal care');
  await shows('What can Ivy do without help?');
  await shows('Assessor: Helen');
  await day.back();
  await tap('Waterlow');
  await shows('At risk');
  await day.back();

  await phone.goOffline();
  // The list of assessments is still open from the step before and has to notice the lost
  // connection by itself.
  await shows('Could not fetch assessments while offline.');
  await openDetails();
  await readPlan();
  await tap('Documents');
  // The documents can't be opened now, but their names stay listed.
  await shows('You need to go online to see these documents');
  await shows('key-safe.png');
});

test('a plan that could not be loaded is not taken for an empty one', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const { care_recipient_id: ivy } = day.visit('Ivy', '07:30');
  await sandbox.rule({ path: '/care-plan$', status: 500 });
  await sandbox.rule({ path: '/assessments$', status: 500 });
  await phone.signIn();
  await day.page.getByRole('tab', { name: 'Visits' }).waitFor();
  await phone.killAndReopen(`/?link=${encodeURIComponent(`orvane://recipients/${ivy}`)}`);
  await day.page.getByTestId('button-care-plan').tap();
  await day.page.getByTestId('beta-care-plan').tap();
  // An error has to be named as such: an empty plan would tell the carer that there is nothing to
  // do or to heed.
  await expect(day.page.getByText("We couldn't load the care plan.")).toBeVisible();
  await day.back();
  await day.page.getByTestId('all-assessments').tap();
  await expect(day.page.getByText("We weren't able to fetch the assessments for Ivy")).toBeVisible();

  await sandbox.release();
  // Each screen has its own `Retry`. The assessments are open, so theirs comes first; the plan is
  // then opened again and still needs one of its own.
  await day.button('Retry').tap();
  await day.page.getByText('Waterlow').waitFor();
  await day.back();
  await day.page.getByTestId('beta-care-plan').tap();
  await day.button('Retry').tap();
  await day.page.getByText('Nutrition and hydration').waitFor();
});
