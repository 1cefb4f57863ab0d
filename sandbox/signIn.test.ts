/*
 * Exercises sign-in from the outside through TestClient: the texted code, inactive accounts,
 * renewal and logout, revocation and expiry, and single sign-on. Each test has a client of its own
 * and changes the world through control requests where it needs another state. A test that goes on
 * with renewed tokens puts the answer into client.token before its next request.
 */
import { createHash } from 'node:crypto';

import { TestClient } from './TestClient';

let client: TestClient;
beforeEach(async () => {
  client = await TestClient.start();
});
afterEach(() => client.close());

/**
 * Hands back the answer whether the renewal worked or not, so that tests can look at refusals too.
 */
const renew = (refresh_token: string, scope?: string) =>
  client.requestToken({ grant_type: 'refresh_token', refresh_token, scope });

test('a carer signs in with the texted code, once', async () => {
  const { answer } = await client.signIn();
  expect(answer.user.identity.user).toMatchObject({ firstname: 'Mara', agency_timezone: 'Europe/London' });
  expect(answer.user.identity.permissions).toContain('agency:visits:execute');
  expect(client.log[0]).toMatch(/^Code for \+447400123456: \d{6}$/);
  // The sign-in has used the code up, so none is left to fetch. "%2B" is the plus sign, which a
  // query would otherwise read as a space.
  expect((await client.send('GET', '/_control/code?phone=%2B447400123456')).status).toBe(404);

  const wrong = { grant_type: 'password', username: '+447400123456', password: '000000' };
  expect((await client.requestToken(wrong)).status).toBe(400);
});

// Each row holds the title, the region prefix, the number and the expected status. The second row
// takes a number that can sign in without the prefix, so its 404 comes from the region.
test.each([
  ['an unknown number', '', '+447400123499', 404],
  ['a number of the other region', '/de', '+447400123456', 404],
  ['a number that is not in the international form', '', '07400 123456', 400],
])('%s gets no code', async (_, region, phone_number, status) => {
  const body = { client_id: 'app', phone_number };
  expect((await client.send('POST', `${region}/core/oauth/challenge`, { body })).status).toBe(status);
});

test('an inactive account is refused, but may still deliver what was recorded', async () => {
  expect((await client.signIn('+447400123458')).answer.error.code).toBe('account_inactive');

  // The first account was inactive from the start. This one signs in while active and is switched
  // off afterwards, so its token was issued properly and only the account has changed.
  await client.signIn();
  const { id } = client.token.user.identity.user;
  await client.control('PATCH', 'world', { people: { [id]: { active: false } } });
  // The token still counts, and signIn looks at the account after the token, hence this code and
  // not "unauthorized".
  expect((await client.send('GET', '/core/resident')).answer.error.code).toBe('account_inactive');
  const event = {
    id: 'b6a7a3c5-9f0e-4a57-8c53-0d8c0a3f7a11',
    event_type: 'phone_passcode_set',
    timestamp: new Date().toISOString(),
    caregiver_id: id,
  };
  expect((await client.send('POST', '/core/collect', { body: [event] })).status).toBe(204);
});

test('a refresh token works once, also for another agency, and not after a logout', async () => {
  await client.signIn();
  // Kept aside because it is used twice: the first renewal succeeds and the second must fail.
  const first = client.token.refresh_token;
  const second = (await renew(first)).answer;
  expect(second.user.identity.user.agency_id).toBe(client.token.user.identity.user.agency_id);
  expect((await renew(first)).answer.error.code).toBe('invalid_grant');

  const agencies = await client.get(`/core/caregivers/${client.token.user.identity.user.id}/agencies`);
  // A scope of "agency:" and an id moves the session to that agency. It needs the second refresh
  // token, since the first is spent.
  const third = (await renew(second.refresh_token, `agency:${agencies[1].id}`)).answer;
  expect(third.user.identity.user.agency_id).toBe(agencies[1].id);

  client.token = third;
  // The same person has one linked recipient at this agency, as the links belong to the membership
  // and not to the person.
  expect(await client.get('/core/resident')).toHaveLength(1);
  await client.send('POST', '/core/oauth/logout', { body: { refresh_token: third.refresh_token } });
  // Logout was given only the refresh token, yet the access token ends too: both carry the same
  // session, which checkToken looks up among the voided ones.
  expect((await client.send('GET', '/core/resident')).status).toBe(401);
  expect((await renew(third.refresh_token)).status).toBe(400);
});

test('a token counts only in its region, while it lasts, and beside the time of the client', async () => {
  await client.signIn();
  expect((await client.send('GET', '/core/resident')).status).toBe(200);
  // The same token fails under the other prefix because its region claim does not match.
  expect((await client.send('GET', '/de/core/resident')).status).toBe(401);
  const headers = { 'X-Orvane-Client-Time': 'yesterday' };
  expect((await client.send('GET', '/core/resident', { headers })).status).toBe(400);

  // One millisecond ahead, since checkToken refuses only tokens issued before the limit. A token
  // issued at 1000 with the limit at 1000 would still count; with 1001 it does not.
  const revoked = { accessRevokedBefore: new Date(Date.now() + 1).toISOString() };
  await client.control('PATCH', 'world', { tokens: revoked });
  expect((await client.send('GET', '/core/resident')).status).toBe(401);
  // Lets the clock pass the limit, or the renewed token could itself be issued before it and be
  // refused.
  await new Promise((resolve) => setTimeout(resolve, 2));
  // The old refresh token still works, because the limit applies to access tokens alone.
  client.token = (await renew(client.token.refresh_token)).answer;
  expect((await client.send('GET', '/core/resident')).status).toBe(200);

  // A lifetime of minus one second makes the next access token expired at birth, so the test need
  // not wait.
  await client.control('PATCH', 'world', { tokens: { accessSeconds: -1 } });
  client.token = (await renew(client.token.refresh_token)).answer;
  expect((await client.send('GET', '/core/resident')).status).toBe(401);
});

test('single sign-on gives the code only to the app that asked for it', async () => {
  const verifier = 'a-secret-that-only-the-app-knows';
  const redirect_uri = 'orvane://sso/azure/login';
  const request = new URLSearchParams({
    response_type: 'code',
    client_id: 'app',
    redirect_uri,
    state: 'xyz',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    prompt: 'select_account',
  });
  // Each attempt opens the page anew, because an exchange uses up its code even when the verifier
  // is wrong.
  const signInWith = async (code_verifier: string) => {
    const page: string = await client.get(`/core/oauth/authorize?${request}`);
    // The page escapes the ampersand between code and state. It is the only one in the link, so a
    // single replacement restores the address.
    const link = /href="([^"]+)">Mara/.exec(page)?.[1]?.replace('&#38;', '&') ?? '';
    expect(link).toMatch(/^orvane:.*state=xyz$/);
    const code = new URL(link).searchParams.get('code');
    return client.requestToken({ grant_type: 'authorization_code', code, redirect_uri, code_verifier });
  };
  expect((await signInWith('a guess')).status).toBe(400);
  expect((await signInWith(verifier)).answer.user.identity.user.firstname).toBe('Mara');
});
