import envConfig from '@/services/envConfig';
import { requestLoginCode, requestTokenWithPassword } from '@/services/requests/oauth';
import { setAuthenticationToken } from '@/services/requests/session';
import { loginSuccess } from '@/state/user/userActions';
import { SandboxControl } from '../e2e/SandboxControl';
import { startSandbox } from '../sandbox/server';
import { TestPhone } from './TestPhone';

/** A sandbox of the test's own, to which the services' clients speak from now on. */
export async function startServices() {
  const { url, close } = await startSandbox({ port: 0, log: () => undefined });
  Object.assign(envConfig, {
    API_URL: `${url}/core`,
    CAREGIVERS_API_URL: `${url}/caregivers`,
    SHIFTS_URL: `${url}/shifts`,
    OAUTH_CLIENT_ID: 'test',
  });
  return { sandbox: new SandboxControl(url), close };
}

/** The same for all tests of a file, from the first to the last; to be called outside them. */
export function sandboxForTests() {
  const sandbox = new SandboxControl('');
  let close: () => Promise<void>;
  beforeAll(async () => {
    const services = await startServices();
    Object.assign(sandbox, { url: services.sandbox.url });
    ({ close } = services);
  });
  afterAll(() => close());
  return sandbox;
}

/** Signs in as the first person of the world; the token lies on the phone afterwards. */
export async function signIn(sandbox: SandboxControl) {
  const [person] = Object.values((await sandbox.world()).people);
  const phoneNumber = `+${person!.country_code}${person!.phone_number}`;
  await requestLoginCode(phoneNumber);
  const token = await requestTokenWithPassword(phoneNumber, await sandbox.code(phoneNumber));
  await setAuthenticationToken(token);
  return token;
}

/** The store of an app in which the first person of the world is signed in, with some of its workers. */
export async function openSignedIn(sandbox: SandboxControl, ...workers: Parameters<typeof TestPhone.start>) {
  const { user } = await signIn(sandbox);
  const phone = await TestPhone.start(...workers);
  phone.dispatch(loginSuccess(user));
  return phone;
}
