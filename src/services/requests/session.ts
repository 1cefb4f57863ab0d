import eventDispatcher from '@/services/EventDispatcher';
import { HttpError } from '@/services/HttpError';
import { secureStorage } from '@/services/secrets/secureStorage';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { decodeToken } from '@/utils/decodeToken';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { inTurn } from '@/utils/inTurn';
import { isObject } from '@/utils/isObject';
import { parseJson } from '@/utils/parseJson';
import { msPerDay } from '@/utils/timeUnits';
import { NetworkRequestFailed } from './http';
import { refreshToken, type TokenResponse } from './oauth';

const renewBeforeExpiryInMs = 900_000;

/** Raised by every logout: what was begun under an earlier number is dropped. */
let session = 0;
let inactiveSession: number | undefined;

export const currentSession = () => session;

/** As last read or written: a carer of many clients has a long token, and decrypting it takes its time. */
let known: TokenResponse | undefined;

/** A renewed token that the phone could not store yet. The one before is worth nothing any more. */
let unstored: TokenResponse | undefined;

/** The first step of every logout. */
export const endSession = () => {
  session += 1;
  known = undefined;
};

/** Fails like a lost connection, which nothing reports or shows. */
export function ensureSession(startedIn: number) {
  if (startedIn !== session) throw new Error(NetworkRequestFailed);
}

/** Tells the app once per session that a service refuses the account. */
export function announceInactiveAccount(error: unknown) {
  const isInactive =
    error instanceof HttpError &&
    (error.status === 403 || error.status === 404) &&
    error.code === 'account_inactive';
  if (!isInactive || inactiveSession === session) return;
  inactiveSession = session;
  void eventDispatcher.dispatch('unauthorized', {});
}

/** Reads, writes and deletions of the token. */
const access = inTurn();

function parseToken(text: string): TokenResponse | undefined {
  const token = parseJson(text);
  return isObject(token) ? (token as unknown as TokenResponse) : undefined;
}

const readToken = () =>
  access(async () => {
    if (known && known === unstored) await storeRenewedToken(known);
    if (known) return { token: known };
    const text = await secureStorage.getItem('token');
    known = parseToken(text ?? '');
    return { token: known, isMissing: text === null };
  });

async function storeToken(token: TokenResponse) {
  known = undefined;
  await secureStorage.setItem('token', JSON.stringify(token));
  known = token;
}

async function storeRenewedToken(token: TokenResponse) {
  try {
    await storeToken(token);
    unstored = undefined;
  } catch (error) {
    if (token !== unstored) captureException(error);
    known = unstored = token;
  }
}

/** The stored token, or nothing when there is no usable one. */
export const readStoredToken = async () => (await readToken()).token;

/** The stored token as it is, perhaps expired. A read that fails rejects and changes nothing. */
export async function getAuthenticationToken(): Promise<TokenResponse> {
  const { token, isMissing } = await readToken();
  if (token) return token;
  void eventDispatcher.dispatch('invalid-token', {});
  throw new ErrorWithContext(isMissing ? 'Token not found' : 'Token could not be parsed');
}

export const setAuthenticationToken = (token: TokenResponse): Promise<void> =>
  access(() => storeToken(token));

export const deleteAuthenticationToken = (): Promise<void> =>
  access(() => {
    known = undefined;
    return secureStorage.deleteItem('token');
  });

/** Asks the carer to sign in again, for the token that can't be renewed any more. */
export async function triggerRelogin(token?: TokenResponse): Promise<void> {
  const expiry = decodeToken(token?.refresh_token)?.exp;
  if (expiry !== undefined) {
    const properties = {
      token_expiration: expiry,
      expiration_in_days: (expiry * 1000 - Date.now()) / msPerDay,
    };
    void AnalyticsService.trackV2('Trigger Relogin', properties);
  }
  await eventDispatcher.dispatch('need-relogin', {});
}

interface Renewal {
  /** The token that a service has just refused. */
  usedAccessToken?: string;
  /** Renews for another agency; the result is only returned, the caller stores it. */
  agencyId?: string;
  /** What to renew instead of the stored token. */
  token?: TokenResponse;
  askRelogin?: boolean;
}

interface Renewed {
  token: TokenResponse;
  isNew: boolean;
}

let running: { forAgency: boolean; result: Promise<Renewed> } | undefined;
let refused: { token: TokenResponse; error: unknown; reloginAsked: boolean } | undefined;

const credentialOf = (token: TokenResponse) => token.refresh_token ?? token.access_token;

const isRefusal = (error: unknown) =>
  error instanceof HttpError &&
  [400, 401, 403].includes(error.status ?? 0) &&
  error.code !== 'account_inactive';

async function renew({ usedAccessToken, agencyId, token }: Renewal, startedIn: number): Promise<Renewed> {
  const current = token ?? (await getAuthenticationToken());
  if (usedAccessToken && current.access_token !== usedAccessToken) return { token: current, isNew: false };
  if (refused && credentialOf(refused.token) === credentialOf(current)) throw refused.error;
  try {
    const renewed = await refreshToken(current, agencyId);
    if (!agencyId) {
      await access(async () => {
        ensureSession(startedIn);
        await storeRenewedToken(renewed);
      });
    }
    return { token: renewed, isNew: true };
  } catch (error) {
    ensureSession(startedIn);
    announceInactiveAccount(error);
    // A token that cannot be renewed has run out for good once a service refuses it. Another agency may refuse a carer
    // whose sign-in is as good as ever.
    if (!agencyId && (isRefusal(error) || (usedAccessToken && !current.refresh_token))) {
      refused = { token: current, error, reloginAsked: false };
    }
    throw error;
  }
}

async function failRenewal(error: unknown, { askRelogin = true }: Renewal): Promise<never> {
  if (askRelogin && refused && refused.error === error && !refused.reloginAsked) {
    refused.reloginAsked = true;
    await triggerRelogin(refused.token);
  }
  throw error;
}

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/** The one way to renew: a service may accept a refresh token once only, so two renewals never overlap. */
export async function renewStoredToken(renewal: Renewal = {}): Promise<TokenResponse> {
  const startedIn = session;
  const forAgency = Boolean(renewal.agencyId);
  for (;;) {
    const joined = running;
    if (!joined) break;
    if (forAgency || joined.forAgency) {
      await joined.result.catch(() => undefined);
      // Whoever switches the agency stores the new token or ends the session right after its renewal.
      await nextTask();
      ensureSession(startedIn);
    } else {
      const { token, isNew } = await joined.result.catch((error) => failRenewal(error, renewal));
      if (isNew || token.access_token !== renewal.usedAccessToken) return token;
    }
  }
  const result = renew(renewal, startedIn).finally(() => {
    running = undefined;
  });
  running = { forAgency, result };
  const { token } = await result.catch((error) => failRenewal(error, renewal));
  return token;
}

/** Whether the access token is good for a while, or can't be renewed anyway. */
export function isFresh({ access_token, refresh_token }: TokenResponse): boolean {
  const expiry = (decodeToken(access_token)?.exp ?? 0) * 1000;
  return expiry >= Date.now() + renewBeforeExpiryInMs || !refresh_token;
}

/** The stored token, renewed first when it is about to run out: for pages that hand it to a web view. */
export async function getFreshAuthenticationToken({ askRelogin = true } = {}): Promise<TokenResponse> {
  const token = await getAuthenticationToken();
  return isFresh(token) ? token : renewStoredToken({ usedAccessToken: token.access_token, askRelogin });
}

/** For a page in a web view. A token that can't be renewed now goes as it is: the page says what is wrong. */
export const getTokenForPage = (): Promise<TokenResponse> =>
  getFreshAuthenticationToken().catch(getAuthenticationToken);
