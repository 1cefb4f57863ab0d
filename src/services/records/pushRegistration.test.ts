/*
 * Runs the registration against a sandbox server and reads back which requests arrived, and in
 * what order. The single test is a chain: each step starts from the token, the stored flag and the
 * request log that the step before left behind.
 */
import { Platform } from 'react-native';
import { getPushToken } from '@/services/phone/pushToken';
import { secureStorage } from '@/services/secrets/secureStorage';
import { signIn, sandboxForTests } from '../../../test/signIn';
import { registerPushToken } from './pushRegistration';

jest.mock('@/services/phone/pushToken', () => ({ getPushToken: jest.fn() }));

const sandbox = sandboxForTests();

beforeAll(async () => {
  Object.assign(Platform, { OS: 'android' });
  await signIn(sandbox);
});

const givePushToken = (token: string | null) => jest.mocked(getPushToken).mockResolvedValue(token);

/**
 * Shortens a request to its last path segment and its token, such as "register one", so that order
 * and content are compared together.
 */
async function sent() {
  const requests = await sandbox.requests('/notifications/');
  return requests.map(
    ({ path, body }) => `${path.split('/').pop()} ${(body as { device_token: string }).device_token}`,
  );
}

test('a device is registered once for each token and sign-in', async () => {
  givePushToken('one');
  await sandbox.rule({ path: '/register', status: 503, body: { error: 'busy' }, times: 1 });
  await registerPushToken();
  await registerPushToken();
  await registerPushToken();
  // Three calls make two requests: the first meets the 503, the second succeeds, the third finds
  // the flag set.
  expect(await sent()).toEqual(['register one', 'register one']);

  givePushToken('two');
  await registerPushToken();
  expect((await sent()).slice(2)).toEqual(['deregister one', 'register two']);

  // The token is unchanged, so it is registered again without being deregistered first.
  await secureStorage.setItem('isDeviceIdRegistered', 'false');
  await registerPushToken();
  expect((await sent()).slice(4)).toEqual(['register two']);

  jest.mocked(getPushToken).mockRejectedValueOnce(new Error('no connection'));
  await registerPushToken();
  expect(await sent()).toHaveLength(5);

  givePushToken(null);
  await registerPushToken();
  expect((await sent()).slice(5)).toEqual(['deregister two']);
});
