/*
 * Follows one message from its link to the receipt for the office. It is opened signed out, from
 * the list without a signal, and by relaunch; the '/read' requests that the sandbox has kept show
 * when and how often it counted as read. The count at the end covers the whole test.
 */
import { Day } from './Day';
import { expect, test } from './fixtures';

test('the office learns that a message was read once its text was on the screen, not before', async ({
  phone,
  sandbox,
}) => {
  const { messages } = (await Day.begin(phone, sandbox, '12:00')).world;
  const { communication_id, agency_id, message } = Object.values(messages)[0]!;
  const link = (agencyId: string) =>
    `/?link=${encodeURIComponent(`orvane://${agencyId}/notifications/${communication_id}`)}`;
  const text = () => phone.page.getByText(message).last();
  const badge = (count: number) => phone.page.getByRole('tab', { name: `Notifications, ${count}` });
  const receipts = () => sandbox.requests('/read$');

  await phone.open(link(agency_id));
  await expect(phone.page.getByText('You must be logged-in')).toBeVisible();
  await phone.signIn();
  await badge(2).click();
  await expect(text()).toBeVisible();
  await phone.shot('messages');

  await phone.goOffline();
  await text().click();
  await expect(phone.page.getByText('Notifications are unavailable while offline')).toBeVisible();
  await phone.shot('message-offline');
  // Taken from the page's own clock, to compare with the time in the receipt. The tap made offline
  // came earlier, so a receipt stamped at the tap would fail this bound.
  const reconnected = await phone.page.evaluate(() => Date.now());
  await phone.goOnline();
  await expect(phone.page.getByText('You read this message today')).toBeVisible();
  await phone.shot('message');
  const [receipt] = await receipts();
  const { read_at_on_device } = receipt!.body as { read_at_on_device: string };
  expect(Date.parse(read_at_on_device)).toBeGreaterThanOrEqual(reconnected);

  // What is being read stays, also when it can't be fetched anew.
  await phone.goOffline();
  await sandbox.rule({ method: 'GET', path: `/communications/${communication_id}$`, status: 500 });
  const asked = async () => (await sandbox.requests(`/communications/${communication_id}$`)).length;
  const before = await asked();
  await phone.goOnline();
  // Two more requests mean that at least one has failed already and another was made, so the text
  // is checked after a failure.
  await expect.poll(asked).toBeGreaterThan(before + 1);
  await expect(phone.page.getByText('You read this message today')).toBeVisible();
  await sandbox.release();

  await phone.page.getByTestId('Back').last().click();
  await expect(badge(1)).toBeVisible();
  await phone.killAndReopen(link(agency_id));
  await expect(phone.page.getByText('You read this message today')).toBeVisible();
  await phone.killAndReopen(link('another'));
  await expect(phone.page.getByText('Switch branch to see notifications from unknown agency')).toBeVisible();
  // Opening the message again, and a link of another agency, must have added no receipt.
  expect(await receipts()).toHaveLength(1);
});
