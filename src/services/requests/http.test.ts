/*
 * Sends service calls over HTTP to a sandbox server that is started once and whose rules decide
 * the answers. What a test sets is released after it, so no rule reaches the next one. The cases
 * follow an answer through `readAnswer`, from refusals and proxy pages to empty, late and endless
 * bodies.
 */
import { HttpError } from '@/services/HttpError';
import { SandboxControl } from '../../../e2e/SandboxControl';
import { startSandbox } from '../../../sandbox/server';
import { buildPath, callService, NetworkRequestFailed, type ServiceCall } from './http';

let sandbox: SandboxControl;
let close: () => Promise<void>;

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the address is known only once the server runs.
  const server = await startSandbox({ port: 0, log: () => undefined });
  close = server.close;
  sandbox = new SandboxControl(server.url);
});
afterAll(() => close());
afterEach(() => sandbox.release());

/**
 * The base ends with a slash and the path begins with one; `sendCall` drops the first, which gives
 * "/core/resident/3f2a/visits".
 */
const call = (options?: Partial<ServiceCall>) =>
  callService({ base: `${sandbox.url}/core/`, path: '/resident/3f2a/visits?start=1', ...options });

async function failure(status: number, body: unknown, options?: Partial<ServiceCall>): Promise<HttpError> {
  await sandbox.rule({ path: '.', status, body });
  // A call that succeeds leaves undefined here, so the check below fails instead of passing
  // unnoticed.
  const error = await call(options).then(
    () => undefined,
    (reason: unknown) => reason,
  );
  expect(error).toBeInstanceOf(HttpError);
  return error as HttpError;
}

// The code may stand inside `error`, beside it, or be the text of `error` itself; a `code` of its
// own wins over that text.
test.each([
  [
    403,
    { error: { code: 'account_inactive', message: 'No' } },
    { status: 403, code: 'account_inactive', message: 'No' },
  ],
  [
    403,
    { statusCode: 403, error: 'Forbidden', code: 'x', message: 'Not yours' },
    { status: 403, code: 'x', message: 'Not yours' },
  ],
  [
    400,
    { error: 'invalid_grant' },
    { status: 400, code: 'invalid_grant', message: 'Something went wrong (400).' },
  ],
  // What a proxy says must not count as the service's own refusal.
  [400, '<html>', { status: undefined, message: 'Something went wrong (400).', response: { status: 400 } }],
  [200, '<html>Free Wi-Fi</html>', { status: undefined, message: 'Something went wrong (200).' }],
])('an answer %s %j', async (status, body, expected) => {
  const error = await failure(status, body);
  expect(error).toMatchObject(expected);
  // Id and query are replaced, so failures of one endpoint share a fingerprint whoever the
  // resident is.
  expect(error.fingerprint).toEqual(['/resident/:id/visits?:query']);
});

test('an error keeps no answer of the sign-in service', async () => {
  const error = await failure(400, { error: 'x', access_token: 'secret' }, { path: '/oauth/token' });
  expect(JSON.stringify(error)).not.toContain('secret');
});

test('an empty success is a success, and so is any text where nobody reads it', async () => {
  await sandbox.rule({ path: '.', status: 204, times: 1 });
  expect(await call()).toMatchObject({ status: 204 });
  await sandbox.rule({ path: '.', status: 200, body: 'text' });
  expect(await call({ jsonHandling: false })).toMatchObject({ status: 200 });
});

test('the page of a public Wi-Fi is no success, not even where a success is not read', async () => {
  // With `jsonHandling` off the body of a success is read only if its type is text/html; the
  // leading "<" then makes it an error.
  const error = await failure(200, '<!DOCTYPE html><html>Free Wi-Fi</html>', { jsonHandling: false });
  expect(error.status).toBeUndefined();
});

test('no answer in time, or no connection, reads the same', async () => {
  await sandbox.rule({ path: '.', hold: true });
  await expect(call({ timeoutInMs: 50 })).rejects.toThrow(NetworkRequestFailed);
  await expect(call({ base: 'http://127.0.0.1:1' })).rejects.toThrow(NetworkRequestFailed);
});

test('an answer whose body never ends is given up, and the next request goes through', async () => {
  const endless = {
    status: 200,
    headers: new Headers(),
    // The head has arrived, so the time limit has to cover the reading of the body as well as the
    // fetch.
    text: () => new Promise(() => undefined),
  } as Response;
  // Mocked for one call: the request after it reaches the sandbox again.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(endless);
  await expect(call({ timeoutInMs: 50 })).rejects.toThrow(NetworkRequestFailed);
  await sandbox.rule({ path: '.', status: 200, body: [] });
  expect(await call()).toEqual([]);
});

test('no id reaches another path', () => {
  expect(buildPath`/resident/${'../agencies/1?x'}/settings`).toBe('/resident/..%2Fagencies%2F1%3Fx/settings');
  // Encoding leaves ".." unchanged, unlike the slashes above, so `buildPath` has to refuse it.
  expect(() => buildPath`/resident/${'..'}/settings`).toThrow();
});
