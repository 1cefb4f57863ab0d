/*
 * Tests what surrounds the services: rules that replace or hold an answer, calls from another
 * origin, the exported web app, and the worlds themselves. Each test has its own client, and
 * afterEach closes whichever client is current at the end.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { isValidPhoneNumber } from 'libphonenumber-js';

import { TestClient } from './TestClient';
import { buildWorld, worldNames, type WorldName } from './worlds/buildWorld';

let client: TestClient;
beforeEach(async () => {
  client = await TestClient.start();
});
afterEach(() => client.close());

test('rules answer in place of a service, or hold a request that is served later though its caller has gone', async () => {
  await client.signIn();
  // With `times: 1` the rule is used up by the first request, so the second reaches the service.
  const rule = { method: 'GET', path: '/resident$', status: 503, body: '<h1>Busy</h1>', times: 1 };
  await client.control('POST', 'rules', rule);
  expect(await client.send('GET', '/core/resident')).toMatchObject({ status: 503, answer: '<h1>Busy</h1>' });
  expect((await client.send('GET', '/core/resident')).status).toBe(200);

  await client.control('POST', 'rules', { path: '/collect', hold: true });
  const { id } = client.token.user.identity.user;
  const event = {
    id: 'b6a7a3c5-9f0e-4a57-8c53-0d8c0a3f7a11',
    event_type: 'phone_passcode_set',
    timestamp: new Date().toISOString(),
    caregiver_id: id,
  };
  const app = new AbortController();
  // Not awaited here, because the answer is held back until the rules are deleted.
  const delivery = client.send('POST', '/core/collect', { body: [event], signal: app.signal });
  const collected = async () => (await client.get('/_control/requests?path=collect'))[0];
  // Waits until the server has recorded the request, which it does after reading the whole body.
  // An abort before that could leave nothing to serve.
  while (!(await collected())) await new Promise((resolve) => setTimeout(resolve, 5));
  // The status stays null while the request is held, and its event has not reached the world.
  expect(await collected()).toMatchObject({ method: 'POST', status: null, body: [event] });
  expect((await client.get('/_control/events')).events).toEqual([]);

  app.abort();
  await expect(delivery).rejects.toThrow('aborted');
  // Deleting the rules lets the held request go on. It is served although the connection is gone,
  // so its event appears.
  await client.control('DELETE', 'rules');
  expect((await client.get('/_control/events')).events).toEqual([event]);

  const misspelt = await client.control('POST', 'rules', { path: '/collect', delay: 10 });
  expect(misspelt).toMatchObject({ status: 400, answer: { error: 'Unknown field "delay" in the rule' } });
});

test('the app may call from another origin', async () => {
  const { status, headers } = await client.send('OPTIONS', '/core/resident', {
    headers: {
      Origin: 'http://localhost:8081',
      'Access-Control-Request-Headers': 'authorization,x-orvane-client-time',
    },
  });
  expect(status).toBe(204);
  expect(headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(headers.get('access-control-allow-headers')).toBe('authorization,x-orvane-client-time');
});

test('an exported app is served beside the services', async () => {
  // The app lies one folder down, so that secret.txt sits just outside the served folder.
  const staticDir = join(mkdtempSync(join(tmpdir(), 'app-')), 'app');
  const hashed = 'index-0123456789abcdef0123456789abcdef.js';
  mkdirSync(staticDir);
  writeFileSync(join(staticDir, 'index.html'), '<p>The app</p>');
  writeFileSync(join(staticDir, hashed), 'start()');
  writeFileSync(join(staticDir, '../secret.txt'), 'secret');
  // The first client has no static folder. It must be closed before it is replaced, since
  // afterEach sees only the new one.
  await client.close();
  client = await TestClient.start({ staticDir });

  // An address without a file of its own gets the app's page, which the browser must check again
  // each time; a missing script further down gets 404.
  const page = await client.send('GET', '/visits/today');
  expect(page.answer).toBe('<p>The app</p>');
  expect(page.headers.get('cache-control')).toBe('no-cache');
  const script = await client.send('GET', `/${hashed}`, { headers: { 'Accept-Encoding': 'gzip, br' } });
  expect(script.answer).toBe('start()');
  expect(script.headers.get('content-encoding')).toBe('br');
  expect(script.headers.get('cache-control')).toContain('immutable');
  expect((await client.send('GET', '/missing.js')).status).toBe(404);
  // Parsing the URL does not resolve "..%2F" as a step up, so the path arrives at the file server
  // as it was sent.
  expect((await client.send('GET', '/..%2Fsecret.txt')).status).toBe(404);
  expect((await client.send('GET', '/core/nothing')).status).toBe(404);
});

test('the worlds hold what they promise', () => {
  // On this day the clocks go back in Britain and Germany, so the local day has 25 hours.
  const now = new Date('2026-10-25T12:00:00Z');
  for (const name of worldNames as WorldName[]) {
    const { people, visits, tasks } = buildWorld(name, now);
    for (const { country_code, phone_number } of Object.values(people)) {
      expect(isValidPhoneNumber(`+${country_code}${phone_number}`)).toBe(true);
    }
    // The id is passed in an array, as toHaveProperty would read dots in a plain string as a path.
    for (const id of Object.values(visits).flatMap(({ taskIds }) => taskIds))
      expect(tasks).toHaveProperty([id]);
  }
  const large = buildWorld('large', now);
  expect(Object.keys(large.recipients)).toHaveLength(200);
  expect(Object.keys(large.tasks)).toHaveLength(6045);
  // The same name and moment must give equal worlds, so nothing in them may hang on chance or on
  // the real clock.
  expect(buildWorld('day', now)).toEqual(buildWorld('day', now));
});
