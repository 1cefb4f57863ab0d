/*
 * Takes the world of `dayWorld` and adds a family member who may view the clients named Fenwick.
 * Her rights are set per agency and per client, and the last two messages are addressed to her
 * too. The result is a new outer object that shares its contents with the old one; she is put
 * first in `people`, and a key that is spread in again keeps its first place.
 */
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';

import type { World } from '../world';

import { addPerson } from './builders';
import { dayWorld } from './day';

/** The same agency, seen by the daughter of the two clients who live together. */
export const memberWorld = (now: Date): World => {
  const world = dayWorld(now);
  const parents = Object.values(world.recipients).filter(({ record }) => record.lastname === 'Fenwick');
  const joan = addPerson(world, {
    firstname: 'Joan',
    lastname: 'Fenwick',
    phone_number: '7400123460',
    role: 'ROLE_CARE_CIRCLE_MEMBER',
    scopes: [],
  });
  for (const { record } of parents) {
    // Created once per agency: with a plain assignment the second parent would wipe out the first
    // one's entry in `recipients`.
    joan.memberships[record.agency_id] ??= {
      permissions: {
        [AgencyPermissions.CARE_MANAGERS_LIST]: true,
        [AgencyPermissions.GENERAL_COMMUNICATIONS_VIEW]: true,
        [AgencyPermissions.VISITS_ACTUAL_TIMES_VIEW]: true,
      },
      recipients: {},
    };
    const membership = joan.memberships[record.agency_id];
    if (membership) {
      membership.recipients[record.id] = {
        [RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW]: true,
        [RecipientPermissionTemplate.TAMSEL_VIEW_CARE_RECIPIENT_ROTA]: true,
        [RecipientPermissionTemplate.CARE_PLAN_VIEW]: true,
      };
    }
  }
  for (const message of Object.values(world.messages).slice(-2)) message.recipients[joan.id] = true;
  // Whoever signs in first is the person whom the world is about.
  return { ...world, name: 'member', people: { [joan.id]: joan, ...world.people } };
};
