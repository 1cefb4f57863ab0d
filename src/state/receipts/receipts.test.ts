/*
 * Follows one receipt through a phone that is offline, logged out, killed and started again, then
 * used by another carer before the first one returns. It has to reach the service once, with the
 * time of the first reading.
 */
import { communicationQueryKey } from '@/services/records/communications';
import { queryClient } from '@/services/requests/queryClient';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { loginSuccess, logout } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';
import { messageRead } from './receiptsActions';
import { receiptsSaga } from './receiptsSaga';

const sandbox = sandboxForTests();

test('a receipt outlives the app and a logout, and tells the office when the message was shown', async () => {
  await sandbox.reset('day');
  let phone = await openSignedIn(sandbox, receiptsSaga);
  const { user } = phone.state.user;
  const { id: me, agency_id: agencyId = '' } = getCurrentUser(phone.state)!;
  const { messages } = await sandbox.world();
  const message = Object.values(messages).find(
    ({ read_by, recipients }) => me in recipients && !read_by[me],
  )!;
  const { communication_id } = message;
  phone.connect(false);
  const readAt = '2026-05-12T11:36:00.500Z';
  phone.dispatch(messageRead({ communication_id, agencyId, me, readAt }));
  // A second reading of the same message: the reducer keeps the first, so `readAt` stays 11:36.
  phone.dispatch(messageRead({ communication_id, agencyId, me, readAt: new Date().toISOString() }));
  phone.dispatch(logout(true));
  await phone.persistor.flush();
  phone.kill();

  phone = await TestPhone.start(receiptsSaga);
  const { identity } = user!;
  const other = { ...identity!, user: { ...identity!.user, id: 'somebody else' } };
  phone.dispatch(loginSuccess({ ...user!, identity: other } as never));
  phone.connect(true);
  await phone.persistor.flush();
  // The phone is online, but the waiting receipt names another carer and must not go out under
  // this sign-in.
  expect(await sandbox.requests('/read$')).toEqual([]);

  phone.dispatch(logout(true));
  // Gives the sender a cached message to mark as read.
  queryClient.setQueryData(communicationQueryKey(communication_id), message);
  phone.dispatch(loginSuccess(user as never));
  await phone.until(({ receipts }) => !receipts.waiting.length);
  const read = async () => (await sandbox.world()).messages[communication_id]!.read_by[me];
  expect(await read()).toBe(readAt);
  expect(await sandbox.requests('/read$')).toHaveLength(1);
  // The cached time is in the agency's timezone: 11:36 UTC is 12:36 at +01:00.
  expect(queryClient.getQueryData(communicationQueryKey(communication_id))).toMatchObject({
    read_by: { [me]: '2026-05-12T12:36:00.500+01:00' },
  });
  phone.kill();
});
