/*
 * Answers reads about care recipients for the signed-in carer. Every lookup starts from the
 * recipients linked to the current membership and only then reads the sandbox world, so an
 * unlinked recipient stays hidden. Other services call requireRecipient before they touch the data
 * of one recipient.
 */
import { notFound, type Service, type SignedInCall } from '../http';
import type { Recipient } from '../world';

import { requireMe } from './people';

/**
 * A linked id that the world lacks is dropped, because flatMap flattens the empty array to
 * nothing.
 */
const linkedRecipients = ({ sandbox, membership }: SignedInCall): Recipient[] =>
  Object.keys(membership.recipients).flatMap((id) => sandbox.world.recipients[id] ?? []);

export const requireRecipient = ({ sandbox, membership, params }: SignedInCall): Recipient => {
  const id = params.recipientId ?? '';
  // An unlinked id and one that the world lacks end in the same not-found answer.
  const recipient = id in membership.recipients ? sandbox.world.recipients[id] : undefined;
  if (!recipient) throw notFound('Care recipient');
  return recipient;
};

export const recipients: Service = {
  prefix: '/core',
  signedIn: {
    'GET /resident': (call) => linkedRecipients(call).map(({ record }) => record),
    'GET /resident/:recipientId': (call) => requireRecipient(call).record,
    'GET /resident/:recipientId/settings': (call) => requireRecipient(call).settings,
    'GET /resident/:recipientId/family-members': (call) => requireRecipient(call).familyMembers,
    'GET /resident/:recipientId/carer-application/banner': (call) =>
      requireRecipient(call).banner ?? undefined,
    'GET /caregivers/:userId/care-recipient-settings': (call) => {
      requireMe(call);
      return Object.fromEntries(linkedRecipients(call).map(({ record, settings }) => [record.id, settings]));
    },
  },
};
