/*
 * Asks the sign-in service for login codes, tokens, token details and logouts. Each request goes
 * through `post`, which picks the address by region. The three grants share `requestToken`, which
 * adds client, agency and rights and accepts no answer without a user and an access token. Nothing
 * is stored here: callers keep the result.
 */
import { permissionsUsedInTheApp } from '@/domain/permissions';
import type { SignedInUser } from '@/domain/user';
import { textSetting } from '@/services/envConfig';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { callService, type ServiceCall } from './http';
import { getRegionSpecificConfig, type Region } from './region';

export enum PermissionFormat {
  Expanded = 'expanded',
  Bitfield = 'bitfield',
}

/**
 * The service's answer, apart from `switchedFrom`, which `renewForSwitch` adds before it stores
 * the token. The next renewal returns an object without that field.
 */
export interface TokenResponse {
  access_token: string;
  /** Absent after a sign-in by link: such a token is never renewed. */
  refresh_token?: string;
  token_type?: string;
  expires_in?: number;
  user: SignedInUser;
  /** The agency that the app was in when this token was obtained for another one. */
  switchedFrom?: string;
}

/**
 * Without a configured secret the field is left out altogether, not sent empty.
 */
function client() {
  const secret = textSetting('OAUTH_CLIENT_SECRET');
  return { client_id: textSetting('OAUTH_CLIENT_ID'), ...(secret && { client_secret: secret }) };
}

const rights = { policies: permissionsUsedInTheApp, permissions_format: PermissionFormat.Bitfield };

/**
 * An agency "a7" gives the scope "agency:a7"; without one no scope is sent.
 */
const agencyScope = (agencyId: string | undefined) => (agencyId ? { scope: `agency:${agencyId}` } : {});

interface Options extends Pick<ServiceCall, 'accessToken'> {
  region?: Region;
}

/**
 * The region is taken out of the options because it only selects the address. Left undefined, it
 * becomes the region of the settings.
 */
const post = (path: string, body: object, { region, ...options }: Options = {}) =>
  callService({ base: getRegionSpecificConfig('API_URL', region), path, method: 'post', body, ...options });

/**
 * Checks the user's id and nothing else; the remaining fields are merely asserted by the type. An
 * empty success, which arrives as a bare response, fails here too.
 */
function withUser<Answer extends Partial<TokenResponse>>(
  answer: unknown,
): Answer & Pick<TokenResponse, 'user'> {
  const token = answer as Answer & Pick<TokenResponse, 'user'>;
  if (!token?.user?.identity?.user?.id) throw new ErrorWithContext('The sign-in service named no user');
  return token;
}

function asToken(answer: unknown): TokenResponse {
  const token = withUser<TokenResponse>(answer);
  if (!token.access_token) throw new ErrorWithContext('The sign-in service gave no token');
  return token;
}

const requestToken = async (grant: object, agencyId?: string, options?: Options) =>
  asToken(
    await post('/oauth/token', { ...client(), ...grant, ...agencyScope(agencyId), ...rights }, options),
  );

/** Phone numbers travel as "+447400123456". */
export const requestLoginCode = (phoneNumber: string) =>
  post('/oauth/challenge', { ...client(), phone_number: phoneNumber });

/**
 * The texted code travels as the password of the grant.
 */
export const requestTokenWithPassword = (phoneNumber: string, code: string, agencyId?: string) =>
  requestToken({ grant_type: 'password', username: phoneNumber, password: code }, agencyId);

export interface AuthCode {
  code: string;
  codeVerifier: string;
  redirectUri: string;
}

/**
 * Code, verifier and redirect address must come from the same authorization attempt.
 */
export const requestTokenWithAuthCode = ({ code, codeVerifier, redirectUri }: AuthCode, agencyId?: string) =>
  requestToken(
    { grant_type: 'authorization_code', code, redirect_uri: redirectUri, code_verifier: codeVerifier },
    agencyId,
  );

/** What proves a sign-in to the services. */
export type Credentials = Pick<TokenResponse, 'access_token' | 'refresh_token'>;

export async function refreshToken(
  { refresh_token }: Credentials,
  agencyId?: string,
  region?: Region,
): Promise<TokenResponse> {
  // Fails before anything is sent, and not as an `HttpError`, so `isRefusal` doesn't take it for
  // the service's refusal.
  if (!refresh_token) throw new ErrorWithContext('Refresh token not found');
  const renewed = await requestToken({ grant_type: 'refresh_token', refresh_token }, agencyId, { region });
  // An answer may leave out the refresh token; the one just used is then kept, or the next renewal
  // would have none.
  return { ...renewed, refresh_token: renewed.refresh_token || refresh_token };
}

/** Whose token it is; with `withRights` also what that person may do. */
export const requestTokenInfo = async (accessToken: string, { withRights }: { withRights: boolean }) =>
  withUser<Partial<TokenResponse>>(
    await post('/oauth/tokeninfo', { access_token: accessToken, ...(withRights && rights) }),
  );

/**
 * The region has no default here, so the caller must name it. After a sign-in by link
 * `refresh_token` is undefined and drops out of the JSON.
 */
export const requestLogout = ({ access_token, refresh_token }: Credentials, region: Region) =>
  post('/oauth/logout', { ...client(), refresh_token }, { accessToken: access_token, region });
