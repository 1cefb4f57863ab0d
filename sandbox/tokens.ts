import { randomUUID } from 'node:crypto';

import { type Call, Refusal, type SignedInCall } from './http';
import type { Sandbox } from './sandbox';
import type { Agency, Membership, Person, Region } from './world';

interface Claims {
  kind: 'access' | 'refresh';
  id: string;
  /** The same for all tokens that descend from one sign-in. */
  session: string;
  sub: string;
  agency: string;
  region: Region;
  /** Milliseconds: two renewals may fall into one second. */
  issuedAt: number;
  exp: number;
  scope?: string;
}

// Nothing is signed: the sandbox stands on the developer's machine and believes whoever speaks to it. Tokens hold
// all that it must know, so that a restart of the sandbox signs nobody out.
const write = (claims: Claims): string =>
  `${encode({ alg: 'none' })}.${encode(claims)}.${Buffer.from('sandbox').toString('base64url')}`;

const encode = (value: unknown): string => Buffer.from(JSON.stringify(value)).toString('base64url');

const read = (token: string): Claims | undefined => {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()) as Claims;
  } catch {
    return undefined;
  }
};

export const issueTokens = (
  sandbox: Sandbox,
  person: Person,
  agency: Agency,
  session: string = randomUUID(),
) => {
  const { accessSeconds, refreshSeconds } = sandbox.world.tokens;
  const issuedAt = sandbox.now().getTime();
  const now = Math.floor(issuedAt / 1000);
  const shared = { session, sub: person.id, agency: agency.id, region: agency.region, issuedAt };
  return {
    access_token: write({
      ...shared,
      kind: 'access',
      id: randomUUID(),
      exp: now + accessSeconds,
      scope: person.scopes.join(' '),
    }),
    refresh_token: write({ ...shared, kind: 'refresh', id: randomUUID(), exp: now + refreshSeconds }),
    token_type: 'Bearer',
    expires_in: accessSeconds,
  };
};

/** The claims of a token that counts here and now, else undefined. */
export const checkToken = (
  { sandbox, region }: Pick<Call, 'sandbox' | 'region'>,
  token: string,
  kind: Claims['kind'],
): Claims | undefined => {
  const claims = read(token);
  const revokedBefore = kind === 'access' ? Date.parse(sandbox.world.tokens.accessRevokedBefore ?? '') : NaN;
  const valid =
    claims?.kind === kind &&
    claims.region === region &&
    claims.exp * 1000 > sandbox.now().getTime() &&
    !(claims.issuedAt < revokedBefore) &&
    !sandbox.voided.has(claims.id) &&
    !sandbox.voided.has(claims.session);
  return valid ? claims : undefined;
};

export const whoIs = (
  { world }: Sandbox,
  claims: Pick<Claims, 'sub' | 'agency'>,
): { me: Person; agency: Agency; membership: Membership } | undefined => {
  const me = world.people[claims.sub];
  const agency = world.agencies[claims.agency];
  const membership = me?.memberships[claims.agency];
  return me && agency && membership && { me, agency, membership };
};

export const isActive = ({ me, membership }: { me: Person; membership: Membership }) =>
  me.active && !membership.isClosed;

export const accountInactive = () => new Refusal(403, 'account_inactive', 'This account is inactive');

const bearerOf = ({ headers }: Call): string => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '';

/** For pages that have one address for every region. */
export const signInFromAnyRegion = (call: Call): SignedInCall =>
  signIn({ ...call, region: read(bearerOf(call))?.region ?? call.region }, false);

export const signIn = (call: Call, allowInactive: boolean): SignedInCall => {
  const claims = checkToken(call, bearerOf(call), 'access');
  const who = claims && whoIs(call.sandbox, claims);
  if (!who) throw new Refusal(401, 'unauthorized', 'No valid access token for this region');
  if (!isActive(who) && !allowInactive) throw accountInactive();
  return { ...call, ...who };
};
