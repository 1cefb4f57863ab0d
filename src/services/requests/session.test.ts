/*
 * Plays the life of a token against the sandbox: expiry, renewal, refusal, switch of agency and
 * logout. The tests judge by two traces, the statuses of the requests that arrived and the events
 * that the app was told. A test starts from reset data and a new sign-in, and many then spoil the
 * access token while the refresh token stays good. The variables of `session.ts` live on from one
 * test to the next, so a remembered refusal or a raised session number is not undone by the reset.
 */
import eventDispatcher from '@/services/EventDispatcher';
import { secureStorage } from '@/services/secrets/secureStorage';
import { signIn, sandboxForTests } from '../../../test/signIn';
import { apiClient } from './apiClient';
import { NetworkRequestFailed } from './http';
import { requestLoginCode, requestTokenWithPassword } from './oauth';
import {
  deleteAuthenticationToken,
  endSession,
  getAuthenticationToken,
  getFreshAuthenticationToken,
  renewStoredToken,
  setAuthenticationToken,
} from './session';

const sandbox = sandboxForTests();
const events: string[] = [];

beforeAll(async () => {
  for (const name of ['unauthorized', 'invalid-token', 'need-relogin'] as const) {
    eventDispatcher.on(name, () => events.push(name));
  }
});

beforeEach(async () => {
  await sandbox.reset('day');
  await signIn(sandbox);
  // Emptied after the sign-in, so that just the events of the test itself count.
  events.length = 0;
});

/** Keeps the refresh token, so that the next request meets a 401. */
async function expireAccessToken() {
  const token = await getAuthenticationToken();
  await setAuthenticationToken({ ...token, access_token: 'expired' });
}

const sentTo = async (path: string) => (await sandbox.requests(path)).map(({ status }) => status);
const clients = () => apiClient.get<unknown[]>('/resident?status=active');

test('ten requests that meet a 401 together renew the token once', async () => {
  await expireAccessToken();
  // The delay keeps the renewal running while the other 401s come in; they find `running` set and
  // wait for the same result.
  await sandbox.rule({ path: '/oauth/token', delayMs: 100 });
  const before = (await sandbox.requests('/oauth/token')).length;

  const answers = await Promise.all(Array.from({ length: 10 }, clients));

  expect(answers.every(Array.isArray)).toBe(true);
  expect(await sandbox.requests('/oauth/token')).toHaveLength(before + 1);
  const requests = await sandbox.requests('/resident$');
  // Each of the ten is sent twice, first with the expired token and then with the renewed one.
  expect(requests.map(({ status }) => status).sort()).toEqual([
    ...Array(10).fill(200),
    ...Array(10).fill(401),
  ]);
  expect(requests[0]!.headers['cache-control']).toBe('no-store');
  expect(requests[0]!.headers['x-orvane-client-time']).toMatch(
    /^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}(Z|[+-]\d\d:\d\d)$/,
  );
  expect(events).toEqual([]);
});

test('a refused renewal asks for a new sign-in once, and never passes for a refusal of the request', async () => {
  await expireAccessToken();
  await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
  const results = await Promise.allSettled([clients(), clients(), clients()]);
  await expect(clients()).rejects.toMatchObject({ status: 401 });

  for (const result of results) expect(result).toMatchObject({ reason: { status: 401 } });
  // Four requests failed, yet one renewal was sent: `renew` remembers the refused refresh token
  // and throws the same error again without asking the service.
  expect((await sentTo('/oauth/token')).filter((status) => status === 400)).toHaveLength(1);
  // `reloginAsked` is set before the event is awaited, so the requests that shared the renewal
  // don't ask again.
  expect(events).toEqual(['need-relogin']);

  await sandbox.release();
  // The new sign-in brings another refresh token, which the remembered refusal doesn't match.
  await signIn(sandbox);
  await expect(clients()).resolves.toHaveLength(4);
});

// Neither counts as a refusal: 503 is not among the statuses of `isRefusal`, and an error made
// from a page has no status at all. Nothing is remembered, so the next request simply renews.
test.each([
  ['an overloaded service', { status: 503, body: { error: 'busy' } }],
  ["a proxy's page", { status: 401, body: '<html>Log in</html>' }],
])('%s at the renewal signs nobody out', async (_, answer) => {
  await expireAccessToken();
  await sandbox.rule({ path: '/oauth/token', ...answer, times: 1 });
  await expect(clients()).rejects.toThrow();
  expect(events).toEqual([]);
  await expect(clients()).resolves.toHaveLength(4);
});

test('what was under way at a logout is dropped', async () => {
  await expireAccessToken();
  await sandbox.rule({ path: '/oauth/token', hold: true });
  const request = clients();
  // A held request is listed with null as its status; the logout must not begin before the renewal
  // is under way.
  while (!(await sentTo('/oauth/token')).includes(null))
    await new Promise((resolve) => setTimeout(resolve, 10));
  // The session ends before the token is deleted, so the renewal that answers later fails in
  // `ensureSession` and can't write its token back.
  endSession();
  await deleteAuthenticationToken();
  await sandbox.release();

  await expect(request).rejects.toThrow(NetworkRequestFailed);
  expect(await secureStorage.getItem('token')).toBeNull();
  // The single 401 shows that the request was not sent again after the logout.
  expect(await sentTo('/resident$')).toEqual([401]);
});

test('a renewal for another agency keeps the others waiting until its token is stored', async () => {
  const { user } = await getAuthenticationToken();
  const agencyId = user.identity.user.agency_id!;
  await expireAccessToken();
  // A renewal for an agency only returns its token. Those waiting let one more task pass, in which
  // this write is queued, then read the new token and see that it is not the one refused to them.
  const switched = renewStoredToken({ agencyId }).then((token) => setAuthenticationToken(token));
  await expect(clients()).resolves.toHaveLength(4);
  await switched;
  expect((await sentTo('/oauth/token')).filter((status) => status !== 200)).toEqual([]);
  expect(events).toEqual([]);
});

test('an inactive account is announced once, and only for who was signed in', async () => {
  const [person] = Object.values((await sandbox.world()).people);
  await sandbox.change({ people: { [person!.id]: { active: false } } });
  // The first refusal notes the session number, and the other two find it noted already.
  await Promise.allSettled([clients(), clients(), clients()]);
  expect(events).toEqual(['unauthorized']);
  const phoneNumber = `+${person!.country_code}${person!.phone_number}`;
  await requestLoginCode(phoneNumber);
  // A refused sign-in just rejects: nothing in `oauth.ts` raises an event.
  await expect(requestTokenWithPassword(phoneNumber, await sandbox.code(phoneNumber))).rejects.toMatchObject({
    code: 'account_inactive',
  });
  endSession();
  expect(events).toEqual(['unauthorized']);
});

test('a token that is gone or damaged is told apart from a store that cannot be read', async () => {
  endSession(); // what is known of the token is gone, as after a restart
  await secureStorage.setItem('token', '{"access');
  // Text was found but is no JSON, so the message differs from that of a missing token; the event
  // is the same.
  await expect(clients()).rejects.toThrow('Token could not be parsed');
  await deleteAuthenticationToken();
  await expect(clients()).rejects.toThrow('Token not found');
  expect(events).toEqual(['invalid-token', 'invalid-token']);
  // A rejected read leaves `requireToken` before its event, so a locked store asks nobody to sign
  // in.
  jest.spyOn(secureStorage, 'getItem').mockRejectedValueOnce(new Error('Protected data not available yet'));
  await expect(clients()).rejects.toThrow('Protected data');
  expect(events).toHaveLength(2);
});

test('a renewed token is good also while the phone cannot store it, and is stored later', async () => {
  await expireAccessToken();
  // One write fails. The token stays in memory as `unstored`, and the next read tries to store it
  // again.
  const store = jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('Keystore error'));
  await expect(clients()).resolves.toHaveLength(4);
  await expect(clients()).resolves.toHaveLength(4);
  store.mockRestore();
  // Forgets the token in memory, so the following request proves that it reached the store.
  endSession();
  await expect(clients()).resolves.toHaveLength(4);
  expect(events).toEqual([]);
  // A refused entry would mean that the old refresh token had been used again.
  expect((await sentTo('/oauth/token')).filter((status) => status !== 200)).toEqual([]);
});

test('a token about to run out is renewed before a web page gets it', async () => {
  const first = await getAuthenticationToken();
  expect(await getFreshAuthenticationToken()).toEqual(first);
  // 600 seconds is below the 900 that `isFresh` demands, so the next token counts as about to run
  // out from the start.
  await sandbox.change({ tokens: { accessSeconds: 600 } });
  const short = await renewStoredToken();
  // Set back before the last renewal, so that its token is a long one again.
  await sandbox.change({ tokens: { accessSeconds: 3600 } });
  expect((await getFreshAuthenticationToken()).access_token).not.toBe(short.access_token);
});
