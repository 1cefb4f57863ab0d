/*
 * Follows a family member from the first sign-in through the welcome pages, past and upcoming
 * visits, and a restart. The order matters: the passcode chosen at the start opens the app again
 * at the end.
 */
import { Day } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

test('a family member is welcomed once, and sees who came and who comes next', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:00', { world: 'member' });
  await phone.signIn();
  const { page } = phone;
  const heading = (name: string) => page.getByRole('heading', { name });
  const tab = (name: string) => page.getByRole('tab', { name });
  const goOn = () => page.getByRole('button', { name: 'Continue' }).click();
  await phone.createPasscode('1234');
  await expect(heading('Welcome Joan')).toBeVisible();
  await phone.shot('welcome');
  await goOn();
  await expect(heading('Live care reports')).toBeVisible();
  await goOn();
  await expect(tab('Help')).toBeVisible();
  // Asked repeatedly, as the tabs may still be filling in. The badge and its label are separate
  // lines, hence "1\nNotifications".
  await expect
    .poll(() => page.getByRole('tab').allInnerTexts())
    .toEqual(['Care Recipients', 'Visits', 'Help', '1\nNotifications']);

  await tab('Visits').click();
  await page
    .getByLabel(/^View care log item/)
    .first()
    .click();
  await expect(heading('Visit time')).toBeVisible();
  await page.getByTestId('Back').last().click();

  await tab('Upcoming visits').click();
  // Matches a day and time such as "Tuesday, 12 May 09:00".
  const visits = page.getByText(/^\w+day, \d+ \w+ \d\d:\d\d$/);
  await expect(visits.first()).toBeVisible();
  await phone.shot('upcoming-visits');
  // The two keep the order of the world's recipients, and the request must join their ids in that
  // same order.
  const [edith, george] = Object.values(day.world.recipients).filter(
    ({ record }) => record.lastname === 'Fenwick',
  );
  const [asked] = await sandbox.requests('/residents/visits$');
  expect(asked?.query).toMatchObject({ care_recipient_ids: `${edith!.record.id},${george!.record.id}` });
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: `${george!.record.firstname} Fenwick` }).click();
  await expect(visits.first()).toBeVisible();

  // After a restart the passcode leads straight to Home, with no welcome in between.
  await phone.killAndReopen();
  await typeInto(phone.page.getByTestId('passcode-input'), '1234');
  await expect(phone.page.getByRole('heading', { name: 'Home' })).toBeVisible();
});
