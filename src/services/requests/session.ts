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

let agencyOfApp: () => string | undefined = () => undefined;

/** Tells whose records the app holds, whatever the token says. */
export const followAgencyOfApp = (read: typeof agencyOfApp) => {
  agencyOfApp = read;
};

/**
 * The agency for which a token has to be renewed first: a switch away from it was cut off, and what the app holds and
 * records is still that agency's.
 */
function agencyToReturnTo({ user, switchedFrom }: TokenResponse) {
  const own = agencyOfApp();
  return own && own === switchedFrom && own !== user?.identity?.user?.agency_id ? own : undefined;
}

/** The stored token, or nothing when there is no usable one. */
export const readStoredToken = async () => (await readToken()).token;

async function requireToken(): Promise<TokenResponse> {
  const { token, isMissing } = await readToken();
  if (token) return token;
  void eventDispatcher.dispatch('invalid-token', {});
  throw new ErrorWithContext(isMissing ? 'Token not found' : 'Token could not be parsed');
}

/** The stored token as it is, perhaps expired. A read that fails rejects and changes nothing. */
export async function getAuthenticationToken(): Promise<TokenResponse> {
  const token = await requireToken();
  if (!agencyToReturnTo(token)) return token;
  return renewStoredToken({ usedAccessToken: token.access_token }).catch((error: unknown) => {
    // How a renewal was refused says nothing about the request that it is for: a 400 would have its data thrown away.
    throw error instanceof HttpError ? new Error(NetworkRequestFailed, { cause: error }) : error;
  });
}

export const setAuthenticationToken = (token: TokenResponse): Promise<void> =>
  access(() => storeToken(token));

/** That of a sign-in. On a full phone it holds until the app ends: nobody could get in to be told of it. */
export const keepSignIn = (token: TokenResponse): Promise<void> => access(() => storeRenewedToken(token));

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
  /** Renews for this agency; the result is only returned, the caller stores it. */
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
  const current = token ?? (await requireToken());
  const ownAgency = agencyToReturnTo(current);
  if (!ownAgency && usedAccessToken && current.access_token !== usedAccessToken)
    return { token: current, isNew: false };
  if (refused && credentialOf(refused.token) === credentialOf(current)) throw refused.error;
  try {
    const renewed = await refreshToken(current, agencyId ?? ownAgency);
    if (!agencyId) {
      await access(async () => {
        ensureSession(startedIn);
        await storeRenewedToken(renewed);
      });
    }
    return { token: renewed, isNew: true };
  } catch (error) {
    ensureSession(startedIn);
    // Another agency may refuse a carer whose sign-in is as good as ever.
    if (agencyId) throw error;
    announceInactiveAccount(error);
    // A token that cannot be renewed has run out for good once a service refuses it.
    if (isRefusal(error) || (usedAccessToken && !current.refresh_token)) {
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
async function renewInTurn(
  renewal: Renewal,
  prepare?: (token: TokenResponse) => Promise<TokenResponse>,
): Promise<TokenResponse> {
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
  const result = renew(renewal, startedIn)
    .then(async (renewed) => (prepare ? { ...renewed, token: await prepare(renewed.token) } : renewed))
    .finally(() => {
      running = undefined;
    });
  running = { forAgency, result };
  const { token } = await result.catch((error) => failRenewal(error, renewal));
  return token;
}

export const renewStoredToken = (renewal: Renewal = {}): Promise<TokenResponse> => renewInTurn(renewal);

/**
 * Begins a switch to another agency, which the caller completes at once by ending the session. The token before may be
 * worth nothing any more, so the new one is stored first. Until the other agency's records are there, nobody else gets it;
 * if they can't be had, it is renewed for the agency that the app is still in.
 */
export async function renewForSwitch<Records>(
  agencyId: string,
  fetchRecords: (token: TokenResponse) => Promise<Records>,
): Promise<{ token: TokenResponse; records: Records }> {
  const startedIn = session;
  let records: Records;
  const token = await renewInTurn({ agencyId }, async (renewed) => {
    const kept = { ...renewed, switchedFrom: agencyOfApp() };
    await access(async () => {
      ensureSession(startedIn);
      await storeRenewedToken(kept);
    });
    records = await fetchRecords(kept);
    ensureSession(startedIn);
    // Tries once more to store it.
    await readToken();
    if (unstored) throw new ErrorWithContext('The new sign-in could not be stored');
    return kept;
  });
  return { token, records: records! };
}

/** Who has refused a switch: that agency, or the services the whole sign-in. For the latter a new one is asked. */
export async function whoRefused(error: unknown): Promise<'agency' | 'services' | undefined> {
  if (error instanceof HttpError && error.code === 'account_inactive') return 'agency';
  if (!isRefusal(error)) return undefined;
  return renewStoredToken().then(
    () => 'agency',
    (own) => (isRefusal(own) ? 'services' : undefined),
  );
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
