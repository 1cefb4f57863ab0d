/*
 * Starts a sandbox and talks to it over HTTP, both through the service's own paths and through the
 * control calls. All requests go through `send`, which adds the token that `signIn` stored last.
 * Signing in takes three calls in a fixed order: the challenge, the control call that reads the
 * code, and the token request.
 */
import { permissionsUsedInTheApp } from '@/domain/permissions';

import { startSandbox } from './server';
import type { World } from './world';

interface Options {
  body?: unknown;
  headers?: Record<string, string>;
  signal?: AbortSignal;
}

/** Speaks to a sandbox of its own as the app does. */
export class TestClient {
  /**
   * Empty until `signIn` succeeds, so earlier requests carry a bearer header without a token.
   */
  token = { access_token: '', refresh_token: '', user: { identity: { user: { id: '', agency_id: '' } } } };

  private constructor(
    readonly url: string,
    readonly close: () => Promise<void>,
    readonly log: string[],
  ) {}

  static async start(options: Partial<Parameters<typeof startSandbox>[0]> = {}): Promise<TestClient> {
    const log: string[] = [];
    // `options` comes last and may replace the port or the log; with a `log` of its own, the
    // client's list stays empty.
    const { url, close } = await startSandbox({ port: 0, log: (line) => log.push(line), ...options });
    return new TestClient(url, close, log);
  }

  send = async (method: string, path: string, { body, headers, signal }: Options = {}) => {
    const response = await fetch(this.url + path, {
      method,
      headers: {
        'Content-Type': 'application/json',
        'X-Orvane-Client-Time': new Date().toISOString(),
        Authorization: `Bearer ${this.token.access_token}`,
        ...headers,
      },
      signal,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // Read as text first, because an answer such as 204 has no body that could be parsed as JSON.
    const text = await response.text();

    const answer: any = response.headers.get('content-type')?.includes('json') ? JSON.parse(text) : text;
    return { status: response.status, answer, headers: response.headers };
  };

  get = async (path: string) => (await this.send('GET', path)).answer;
  control = (method: string, path: string, body?: unknown) =>
    this.send(method, `/_control/${path}`, { body });
  world = (): Promise<World> => this.get('/_control/world');

  requestToken = (fields: Record<string, unknown>, region = '') =>
    this.send('POST', `${region}/core/oauth/token`, {
      body: {
        client_id: 'app',
        policies: permissionsUsedInTheApp,
        permissions_format: 'bitfield',
        ...fields,
      },
    });

  async signIn(phoneNumber = '+447400123456', region = '') {
    const body = { client_id: 'app', phone_number: phoneNumber };
    await this.send('POST', `${region}/core/oauth/challenge`, { body });
    const { code } = await this.get(`/_control/code?phone=${encodeURIComponent(phoneNumber)}`);
    const grant = { grant_type: 'password', username: phoneNumber, password: code };
    const { status, answer } = await this.requestToken(grant, region);
    // A refused sign-in leaves the former token in use.
    if (status === 200) this.token = answer;
    return { status, answer };
  }
}
