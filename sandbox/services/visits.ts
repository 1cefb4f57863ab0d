/*
 * Answers the carer's calendar, a summary of booked hours and the visits of care recipients. All
 * routes but the one for a single visit narrow the result of visitsInWindow, which leaves out
 * deleted visits and sorts by start. Visits hold only ids of their tasks, carers and recipient,
 * and visitAnswer joins the details from the world at each request.
 */
import { invalid, notFound, Refusal, requiredTime, type Service, type SignedInCall } from '../http';
import type { TaskInstance, Visit, World } from '../world';

import { requireMe } from './people';
import { requireRecipient } from './recipients';

const visitTask = (visit: Visit, instance: TaskInstance) => {
  // Made of both ids, so one task instance has a different id in each visit: "v1" and "t1" give
  // "v1:t1".
  const id = `${visit.id}:${instance.id}`;
  if (instance.task_type === 'medication') {
    const { product, events } = instance;
    return { id, type: 'medication_task', task_instance: instance, product, events };
  }
  const { completed_at, description, task_definition_id, note } = instance;
  return {
    id,
    type: 'care_task',
    task_instance: instance,
    completed_at,
    description,
    task_definition_id,
    note,
  };
};

const visitAnswer = ({ people, recipients, tasks }: World, visit: Visit) => {
  // These two are taken out because the answer holds them in another shape; the other fields pass
  // unchanged.
  const { taskIds, caregivers, ...fields } = visit;
  const recipient = recipients[visit.care_recipient_id]?.record;
  return {
    ...fields,
    careRecipient: recipient && {
      id: recipient.id,
      firstname: recipient.firstname,
      lastname: recipient.lastname,
      image_url: recipient.image_url ?? null,
      timezone: recipient.timezone,
    },
    caregiver_ids: caregivers.map(({ id }) => id),
    caregivers: caregivers.flatMap(({ id, ...times }) => {
      const person = people[id];
      // A carer whom the world lacks is left out here but stays in caregiver_ids, so the two lists
      // may differ in length.
      if (!person) return [];
      const { firstname, lastname, phone_number, country_code } = person;
      return { user: { id, firstname, lastname, phone_number, country_code }, ...times };
    }),
    tasks: taskIds.flatMap((id) => (tasks[id] ? visitTask(visit, tasks[id]) : [])),
  };
};

/** Visits that overlap the window of the query, earliest first. */
const visitsInWindow = ({ sandbox, query }: SignedInCall): Visit[] => {
  const start = requiredTime(query, 'start').getTime();
  const end = requiredTime(query, 'end').getTime();
  if (end < start) throw invalid('"end" must not lie before "start"');
  // Touching the window is enough: for 10:00 to 12:00, a visit from 08:00 to 10:00 is kept. Times
  // are parsed before they are compared, because texts with different offsets do not sort by
  // moment.
  return Object.values(sandbox.world.visits)
    .filter((visit) => visit.status !== 'DELETED')
    .filter((visit) => Date.parse(visit.start_at) <= end && Date.parse(visit.end_at) >= start)
    .sort((one, other) => Date.parse(one.start_at) - Date.parse(other.start_at));
};

export const visits: Service = {
  prefix: '/core',
  signedIn: {
    'GET /rostering-integrations/caregivers/:userId/calendar-with-linkable-visits-across-agencies': (
      call,
    ) => {
      requireMe(call);
      const { me, sandbox, region } = call;
      const { world } = sandbox;
      // Covers all of the person's agencies in this region, whereas the summary below keeps to the
      // current agency.
      const mine = visitsInWindow(call).filter(
        ({ agency_id }) => agency_id in me.memberships && world.agencies[agency_id]?.region === region,
      );
      const isForMe = ({ caregivers }: Visit) => caregivers.some(({ id }) => id === me.id);
      // Own visits without a carer of their own are there to be linked to the partner visits of the same client.
      const isLinkable = (visit: Visit) =>
        visit.source === 'ORVANE' &&
        visit.caregivers.length === 0 &&
        mine.some(
          (other) => other.source === 'PARTNER' && other.care_recipient_id === visit.care_recipient_id,
        );
      // No visit can be in both lists, since the first needs a carer and the second needs none.
      return {
        visits_to_execute: mine.filter(isForMe).map((visit) => visitAnswer(world, visit)),
        linkable_visits: mine.filter(isLinkable).map((visit) => visitAnswer(world, visit)),
      };
    },

    'GET /rostering-integrations/caregivers/:userId/visit-bookings-summary': (call) => {
      requireMe(call);
      const mine = visitsInWindow(call).filter(
        ({ caregivers, agency_id, status }) =>
          agency_id === call.agency.id &&
          status !== 'CANCELLED' &&
          caregivers.some(({ id }) => id === call.me.id),
      );
      // The whole length counts, even where a visit reaches beyond the window. Visits of 45 and 90
      // minutes make 135 minutes, thus 2.25 hours, and no visits make 0.
      const minutes = mine.map(
        ({ start_at, end_at }) => (Date.parse(end_at) - Date.parse(start_at)) / 60_000,
      );
      return {
        totalPlannedHours: minutes.reduce((sum, one) => sum + one, 0) / 60,
        // Visits are stored with the offset of their own place, so their text begins with the local date.
        daysWithVisitBookings: Object.fromEntries(mine.map(({ start_at }) => [start_at.slice(0, 10), true])),
      };
    },

    'GET /resident/:recipientId/visits': (call) => {
      const { record } = requireRecipient(call);
      const status = call.query.get('status');
      return visitsInWindow(call)
        .filter(
          (visit) => visit.care_recipient_id === record.id && (status === null || visit.status === status),
        )
        .map((visit) => visitAnswer(call.sandbox.world, visit));
    },

    'GET /resident/:recipientId/visits/:visitId': (call) => {
      const { world } = call.sandbox;
      // The recipient is compared with the path instead of going through requireRecipient, which
      // knows only the links of the current membership and would refuse a recipient of another
      // agency.
      const visit = world.visits[call.params.visitId ?? ''];
      // Visits of the carer's other agencies can be refreshed too.
      if (
        !visit ||
        visit.care_recipient_id !== call.params.recipientId ||
        !(visit.agency_id in call.me.memberships)
      ) {
        throw notFound('Visit');
      }
      return visitAnswer(world, visit);
    },

    'GET /residents/visits': (call) => {
      // Empty entries fall away: "a,,b" gives two ids, and a missing parameter gives none.
      const ids = (call.query.get('care_recipient_ids') ?? '').split(',').filter(Boolean);
      if (ids.length === 0) throw invalid('"care_recipient_ids" must name a care recipient');
      // One unlinked id refuses the whole request; it is not silently skipped.
      const unlinked = ids.find((id) => !(id in call.membership.recipients));
      if (unlinked) throw new Refusal(403, 'forbidden', `${unlinked} is not linked to the account`);
      return visitsInWindow(call)
        .filter(({ care_recipient_id }) => ids.includes(care_recipient_id))
        .map((visit) => visitAnswer(call.sandbox.world, visit));
    },
  },
};
