/*
 * Opens leave and timesheet, two pages in a frame, after the phone's access has ended, and expects
 * both to be signed in all the same. It then logs out and waits until no access token is left on
 * the phone. Access is ended anew before the second page, so that each has to get by without the
 * old one.
 */
import { Day } from './Day';
import { expect, test } from './fixtures';

test('leave and timesheet open signed in, also after a night, and leave no token behind', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:00');
  await phone.signIn();
  await day.button('View profile page').tap();
  // The access token has all but run out on the phone, and counts no longer at the services.
  await day.pass(2 * 24 * 60 - 10);
  await day.endAccess();

  const frame = day.page.frameLocator('iframe');
  const heading = (name: string) => day.page.getByRole('heading', { name, exact: true }).last();
  await day.button('View time off').tap();
  await expect(frame.getByText('Signed in as Mara')).toBeVisible();
  await phone.shot('leave');
  await frame.getByText('Ask for time off').tap();
  await expect(heading('Ask for time off')).toBeVisible();
  await expect(frame.getByText('Signed in as Mara')).toBeVisible();
  await day.back();
  await expect(heading('Time off')).toBeVisible();
  expect(await day.page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  await day.back();

  await day.endAccess();
  await day.button('View timesheet').tap();
  // Two days less ten minutes after the morning of May 12 it is May 14, where the month shown at
  // first ends.
  await expect(frame.getByText('2026-04-14 to 2026-05-14')).toBeVisible();
  await expect(heading('Apr 14 - May 14')).toBeVisible();
  await phone.shot('timesheet');
  await frame.getByText('Blue header').tap();
  await day.button('Select dates').tap();
  // The later day is tapped first, and the range must still run from May 4 to May 12.
  await day.page.getByTestId('calendar.day_2026-05-12').tap();
  await day.page.getByTestId('calendar.day_2026-05-04').tap();
  await phone.shot('timesheet-days');
  await day.button('Continue').tap();
  await expect(frame.getByText('2026-05-04 to 2026-05-12')).toBeVisible();
  await expect(heading('May 4 - May 12')).toBeVisible();
  await day.back();
  await day.button('Log out').tap();
  await day.page.getByLabel('Enter your full mobile number').waitFor();
  // The services are told of the logout first.
  await expect.poll(async () => (await phone.contents()).includes('access_token')).toBe(false);
});
