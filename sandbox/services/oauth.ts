/*
 * Signs people in and out: it texts codes, trades a code or refresh token for new tokens, and
 * tells whom an access token belongs to. The three grants find the person in their own way, then
 * choose an agency and meet in one function that checks the membership before it issues tokens.
 * Texted codes and refresh tokens are used up only after that has succeeded, so a refused request
 * does not cost the caller their code. The sandbox's set of voided ids takes in both spent refresh
 * tokens and ended sessions.
 */
import { permissionsUsedInTheApp, composePermission } from '@/domain/permissions';

import { type Call, invalid, objectBody, Refusal, Reply, requiredText, type Service } from '../http';
import { accountInactive, checkToken, isActive, issueTokens, whoIs } from '../tokens';
import type { Agency, Membership, Person } from '../world';

import { personOfAuthCode } from './singleSignOn';

/**
 * Compares the full international form: country code 44 and number 7400123456 match
 * "+447400123456". A person without an agency in the region of the call is not found, even if the
 * number fits.
 */
const findByPhone = ({ sandbox, region }: Call, phoneNumber: string): Person | undefined =>
  Object.values(sandbox.world.people).find(
    (person) =>
      `+${person.country_code}${person.phone_number}` === phoneNumber &&
      agenciesOf(sandbox.world.agencies, person).some((agency) => agency.region === region),
  );

/**
 * Keeps the order of the memberships, which decides the default agency at sign-in. Memberships
 * whose agency does not exist are skipped.
 */
const agenciesOf = (agencies: Record<string, Agency>, person: Person): Agency[] =>
  Object.keys(person.memberships).flatMap((id) => agencies[id] ?? []);

const requirePhoneNumber = (body: Record<string, unknown>, field: string): string => {
  const phoneNumber = requiredText(body, field);
  // A plus sign and 7 to 15 digits, the first of them not 0; spaces and dashes are refused.
  if (!/^\+[1-9]\d{6,14}$/.test(phoneNumber)) throw invalid(`"${field}" must look like "+447400123456"`);
  return phoneNumber;
};

/** The rights that the caller asked to have evaluated, as expanded strings. */
const grantedPermissions = (membership: Membership, policies: readonly string[]): string[] =>
  policies.flatMap((policy) => {
    const isGranted = (grants: Record<string, boolean>) => grants[policy] === true;
    // A right held for the whole agency is listed once, as it is, and the single recipients are
    // not looked at. Otherwise it is listed once for each recipient that grants it: two such
    // recipients give two composed strings, none gives nothing.
    if (isGranted(membership.permissions)) return policy;
    return Object.entries(membership.recipients).flatMap(([id, grants]) =>
      isGranted(grants) ? composePermission(policy, id) : [],
    );
  });

/**
 * An empty list is refused like a missing one, so a caller has to name at least one permission.
 */
const requestedPolicies = (body: Record<string, unknown>): readonly string[] => {
  const { policies } = body;
  if (
    !Array.isArray(policies) ||
    policies.length === 0 ||
    policies.some((policy) => typeof policy !== 'string')
  ) {
    throw invalid('"policies" must be a list of permissions');
  }
  if (body.permissions_format !== 'bitfield' && body.permissions_format !== 'expanded') {
    throw invalid('"permissions_format" must be "bitfield" or "expanded"');
  }
  return policies as string[];
};

const userAnswer = (
  { me, agency, membership }: { me: Person; agency: Agency; membership: Membership },
  policies: readonly string[],
) => {
  // Fields are picked by name, so memberships and settings of the person do not get into the
  // answer.
  const { id, firstname, lastname, country_code, phone_number, email, image_url } = me;
  return {
    identity: {
      user: {
        id,
        firstname,
        lastname,
        country_code,
        phone_number,
        email,
        image_url,
        agency_id: agency.id,
        agency_name: agency.name,
        agency_timezone: agency.timezone,
        agency_country: agency.country,
        intercom_user_hash_android: `hash-of-${id}`,
      },
      permissions: grantedPermissions(membership, policies),
    },
    familyMember: { id, firstname, lastname, image_url },
  };
};

const invalidGrant = (reason: string) => new Refusal(400, 'invalid_grant', reason);

/** The agency that the request names, else the given one, else the person's first in this region. */
const chooseAgency = (call: Call, person: Person, fallback?: string): Agency => {
  const { scope } = objectBody(call);
  // Limited to the region of the call, so a scope that names the person's agency in another region
  // is refused as well.
  const own = agenciesOf(call.sandbox.world.agencies, person).filter(({ region }) => region === call.region);
  if (scope === undefined) {
    // The fallback is the agency of the token being renewed. If it is no longer among the person's
    // agencies here, the first one takes its place. A scope that fits nothing is an error instead
    // and never falls back.
    const agency = own.find(({ id }) => id === fallback) ?? own[0];
    if (!agency) throw invalidGrant('The account has no agency in this region');
    return agency;
  }
  const agency = own.find(({ id }) => scope === `agency:${id}`);
  if (!agency)
    throw new Refusal(400, 'invalid_scope', '"scope" must be "agency:" and an agency of the account');
  return agency;
};

/**
 * Checks the policies, the membership and the account's state first and issues tokens last, so a
 * refusal creates none. The session is passed on when renewing and left undefined for a new
 * sign-in.
 */
const tokenAnswer = (call: Call, person: Person, agency: Agency, session?: string) => {
  const policies = requestedPolicies(objectBody(call));
  const who = whoIs(call.sandbox, { sub: person.id, agency: agency.id });
  if (!who) throw invalidGrant('The account is not linked to this agency');
  if (!isActive(who)) throw accountInactive();
  return { ...issueTokens(call.sandbox, person, agency, session), user: userAnswer(who, policies) };
};

const signInWithCode = (call: Call) => {
  const body = objectBody(call);
  const phoneNumber = requirePhoneNumber(body, 'username');
  const code = requiredText(body, 'password');
  const person = findByPhone(call, phoneNumber);
  // An unknown number and a wrong code get the same refusal.
  if (!person || call.sandbox.codes.get(phoneNumber) !== code) throw invalidGrant('Wrong code');
  const answer = tokenAnswer(call, person, chooseAgency(call, person));
  // Deleted after the answer is built: if the scope or the policies were refused, the same code
  // still works for the next try.
  call.sandbox.codes.delete(phoneNumber);
  return answer;
};

const signInWithAuthCode = (call: Call) => {
  const person = personOfAuthCode(call);
  if (!person) throw invalidGrant('The code is none, was used before, or belongs to another request');
  return tokenAnswer(call, person, chooseAgency(call, person));
};

const renew = (call: Call) => {
  // The claims can be undefined, and they can name a person who is not in the world; both end in
  // the same refusal.
  const claims = checkToken(call, requiredText(objectBody(call), 'refresh_token'), 'refresh');
  const person = claims && call.sandbox.world.people[claims.sub];
  if (!person) throw invalidGrant('The refresh token is expired, was used before, or is none');
  // Carries over the old token's agency and its session, the id that logout voids.
  const answer = tokenAnswer(call, person, chooseAgency(call, person, claims.agency), claims.session);
  // Comes last, so a renewal that fails above leaves the old refresh token unspent.
  call.sandbox.voided.add(claims.id);
  return answer;
};

export const oauth: Service = {
  prefix: '/core',
  open: {
    'POST /oauth/challenge': (call) => {
      const body = objectBody(call);
      requiredText(body, 'client_id');
      const phoneNumber = requirePhoneNumber(body, 'phone_number');
      // Checked before the code is made, so an unknown number is never sent a text.
      if (!findByPhone(call, phoneNumber)) {
        throw new Refusal(404, 'phone_number_not_found', 'This phone number is not known in this region');
      }
      call.sandbox.textCode(phoneNumber);
      return {};
    },

    'POST /oauth/token': (call) => {
      const body = objectBody(call);
      requiredText(body, 'client_id');
      switch (body.grant_type) {
        case 'password':
          return signInWithCode(call);
        case 'authorization_code':
          return signInWithAuthCode(call);
        case 'refresh_token':
          return renew(call);
        default:
          throw new Refusal(400, 'unsupported_grant_type', `Unknown "grant_type" ${String(body.grant_type)}`);
      }
    },

    'POST /oauth/tokeninfo': (call) => {
      const body = objectBody(call);
      const claims = checkToken(call, requiredText(body, 'access_token'), 'access');
      const who = claims && whoIs(call.sandbox, claims);
      if (!who) throw new Refusal(401, 'invalid_token', 'The access token is expired or is none');
      if (!isActive(who)) throw accountInactive();
      // Policies are optional here, unlike when asking for a token: without them the app's whole
      // set is evaluated. If they are given, "permissions_format" is required too.
      const policies = body.policies === undefined ? permissionsUsedInTheApp : requestedPolicies(body);
      return { user: userAnswer(who, policies) };
    },
  },
  signedInOrInactive: {
    'POST /oauth/logout': (call) => {
      const token = objectBody(call).refresh_token;
      const claims = typeof token === 'string' ? checkToken(call, token, 'refresh') : undefined;
      // Voids the session rather than the single token. A missing or invalid refresh token still
      // gets 204, so signing out twice is no error.
      if (claims) call.sandbox.voided.add(claims.session);
      return new Reply(204);
    },
  },
};
