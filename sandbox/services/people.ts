/*
 * Answers questions about the signed-in person, the colleagues in their agency and the agency
 * itself. Paths carry an id although the call already knows who is asking, so the id is compared
 * with the call before anything is returned. Another person's id is refused as forbidden, and
 * another agency's id is answered as not found.
 */
import { notFound, Refusal, type Service, type SignedInCall } from '../http';

/** Most paths name the signed-in person; another person's id is a mix-up of accounts. */
export const requireMe = ({ me, params }: SignedInCall): void => {
  if (params.userId !== me.id) throw new Refusal(403, 'forbidden', 'The path names another person');
};

export const people: Service = {
  prefix: '/core',
  signedIn: {
    'GET /caregivers/:userId/should-reset-passcode': (call) => {
      // Returns nothing and throws on a mismatch, so it has to run before the answer is put
      // together.
      requireMe(call);
      return { should_reset_passcode: call.me.shouldResetPasscode };
    },
    'GET /caregivers/:userId/agencies': (call) => {
      requireMe(call);
      return Object.keys(call.me.memberships).flatMap((id) => {
        const agency = call.sandbox.world.agencies[id];
        // Leaves out agencies of other regions as well as memberships whose agency does not exist.
        return agency?.region === call.region ? { id, name: agency.name } : [];
      });
    },
    'GET /caregivers/:userId/settings': (call) => {
      requireMe(call);
      return call.me.settings;
    },
    'GET /caregivers': ({ sandbox, agency, membership }) => {
      // Looks at the permissions for the whole agency; a grant for a single recipient does not
      // count here.
      if (!membership.permissions['agency:care_managers:list']) {
        throw new Refusal(403, 'forbidden', 'This needs the permission "agency:care_managers:list"');
      }
      // Members of a care circle can have a membership in the agency too, so they are left out by
      // role.
      return Object.values(sandbox.world.people)
        .filter(({ memberships, role }) => agency.id in memberships && role !== 'ROLE_CARE_CIRCLE_MEMBER')
        .map(({ id, firstname, lastname, image_url, role, email }) => ({
          id,
          firstname,
          lastname,
          image_url,
          role,
          email,
        }));
    },
  },
};

export const agencies: Service = {
  prefix: '/core',
  signedIn: {
    'GET /agencies/:agencyId': (call) => {
      // Names the fields one by one, because the record also holds sessions, feature flags and the
      // banner, which have routes of their own.
      const { id, name, timezone, country, visit_starting_early_warning_threshold_in_seconds } =
        ownAgency(call);
      return { id, name, timezone, country, visit_starting_early_warning_threshold_in_seconds };
    },
    'GET /agencies/:agencyId/sessions': (call) => ({ sessions: ownAgency(call).sessions }),
    'GET /agencies/:agencyId/feature-flags': (call) => {
      const { featureFlags } = ownAgency(call);
      // Unknown flags are left out without an error. Asking for a and b when just a exists returns
      // a alone, and asking for none returns an empty object.
      const asked = call.query.getAll('flag').filter((flag) => flag in featureFlags);
      return Object.fromEntries(asked.map((flag) => [flag, featureFlags[flag]]));
    },
    'GET /agencies/:agencyId/carer-application/banner': (call) => ownAgency(call).banner ?? undefined,
  },
};

/** A token belongs to one agency; the data of another one takes another token. */
const ownAgency = ({ agency, params }: SignedInCall) => {
  if (params.agencyId !== agency.id) throw notFound('Agency');
  return agency;
};
