/*
 * Takes in batches of events and adds them to the world that the other services read. The whole
 * batch is checked before the first event is stored, so a refused batch leaves no trace. The
 * checks go from the event's own shape to its author, recipient and visit, then to its photos,
 * task and remaining fields, and the first problem found is the one reported. Later checks cast
 * values to text on the strength of earlier ones, so their order matters.
 */
import { EventType } from '@/domain/eventTypes';
import { MedicationEventTypes } from '@/domain/medication';
import { ObservationGroupingMapping } from '@/domain/observationGroupings';

import { invalid, isIsoTime, Reply, type Service, type SignedInCall } from '../http';
import { fieldProblem } from '../eventFields';
import { asNeededTemplate, recordEvent } from '../recordEvent';
import type { CollectedEvent, World } from '../world';

/**
 * Checks the 8-4-4-4-12 shape in either letter case, not the version digit of the UUID.
 */
const uuid = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const mediaSource = /^orvane:\/\/media\/[\w-]+$/;

/**
 * These may leave the recipient out, but one that is given is still checked.
 */
const withoutRecipient: string[] = [EventType.phone_passcode_set, EventType.event_rejected];

/**
 * These name their author in user_id, where other events use caregiver_id.
 */
const linksOfPartnerVisits: string[] = [
  EventType.partner_visit_linked_to_orvane_visit,
  EventType.partner_visit_unlinked_from_orvane_visit,
];

/** Facts that make no sense outside a visit. */
const ofVisit: string[] = [
  EventType.check_in,
  EventType.check_out,
  EventType.visit_completed,
  EventType.visit_cancelled,
  EventType.sbard_concern_raised,
  EventType.news2_score_recorded,
  ...Object.values(ObservationGroupingMapping).flat(),
];

const taskEvents: string[] = [
  EventType.task_completed,
  EventType.task_completion_reverted,
  EventType.task_recorded_as_not_completed,
  EventType.task_outcome_removed,
];

/** Says what is wrong with an event, or undefined. */
const problemOf = (
  event: Record<string, unknown>,
  { me, agency, sandbox: { world } }: SignedInCall,
): string | undefined => {
  const { id, event_type, timestamp, care_recipient_id, visit_id, media } = event;
  // Looks the type up by key, while the lists above hold values, so a member of EventType needs
  // the same key and value. The own-property test refuses inherited names such as "toString".
  if (typeof event_type !== 'string' || !Object.hasOwn(EventType, event_type)) return 'unknown "event_type"';
  if (typeof id !== 'string' || !uuid.test(id)) return '"id" must be a UUID';

  // Goes by the ending of the field name, so a new "_id" or "_timestamp" field is covered without
  // a change here. Absent fields are not seen by the loop, which is why "timestamp" is asked for
  // separately below.
  for (const [field, value] of Object.entries(event)) {
    if (/(^|_)timestamp$/.test(field) && !isIsoTime(value)) {
      return `"${field}" must be an ISO 8601 time with an offset`;
    }
    const isMissing = typeof value !== 'string' || value === '';
    // A visit_id may be null or empty, which stands for an event outside a visit. Other ids must
    // be left out altogether or be a non-empty text.
    const mayBeMissing = field === 'visit_id' && !value;
    if (field.endsWith('_id') && isMissing && !mayBeMissing) return `"${field}" must be a text`;
  }
  if (timestamp === undefined) return '"timestamp" is missing';

  const author = linksOfPartnerVisits.includes(event_type) ? 'user_id' : 'caregiver_id';
  if (event[author] !== me.id) return `"${author}" must be the signed-in person`;

  if (care_recipient_id === undefined) {
    if (!withoutRecipient.includes(event_type)) return '"care_recipient_id" is missing';
  } else if (!((care_recipient_id as string) in world.recipients)) {
    return '"care_recipient_id" names nobody';
  } else if (world.recipients[care_recipient_id as string]!.record.agency_id !== agency.id) {
    return '"care_recipient_id" names a client of another agency';
  }

  if (!visit_id) {
    if (ofVisit.includes(event_type)) return '"visit_id" is missing';
  } else {
    // A visit that is neither planned nor known from an event has no recipient to compare with, so
    // the event passes and becomes the one that ties the visit to its recipient.
    const visited = recipientOfVisit(world, visit_id as string);
    if (visited && care_recipient_id && visited !== care_recipient_id) {
      return 'the visit is one of another care recipient';
    }
  }

  if (media !== undefined) {
    // Anything but a list is swapped for one item without a "src", so the same test refuses it. An
    // empty list passes.
    const items = Array.isArray(media) ? (media as { src?: unknown }[]) : [{}];
    if (items.some(({ src }) => typeof src !== 'string' || !mediaSource.test(src))) {
      return '"media" must be a list of photos, each with a "src" like "orvane://media/{file id}"';
    }
  }
  return taskProblem(event, world) ?? fieldProblem(event);
};

/**
 * Undefined means that the event fits its task, or that it names none and needs none.
 */
const taskProblem = (event: Record<string, unknown>, { tasks }: World): string | undefined => {
  const event_type = event.event_type as string;
  const instanceId = event.task_instance_id as string | undefined;
  const isTaskEvent = taskEvents.includes(event_type);
  if (event_type === EventType.task_recorded_as_not_completed && !event.reason) return '"reason" is missing';
  if (!instanceId) return isTaskEvent ? '"task_instance_id" is missing' : undefined;

  // The template lookup is tried just for ids that are not among the tasks.
  const task = tasks[instanceId] ?? asNeededTemplate(tasks, instanceId);
  if (!task) return '"task_instance_id" names no task';
  if (task.care_recipient_id !== event.care_recipient_id) return 'the task is one of another care recipient';
  // Medication events need a medication task and the four task events a regular one. For other
  // types the task's own type is expected, so the comparison below cannot fail. A medication event
  // on a regular task gives "this event does not fit a regular task".
  const expected = MedicationEventTypes.includes(event_type)
    ? 'medication'
    : isTaskEvent
      ? 'regular'
      : task.task_type;
  return task.task_type === expected ? undefined : `this event does not fit a ${task.task_type} task`;
};

/** Visits that were not planned are known from their first event on. */
const recipientOfVisit = ({ visits, events }: World, visitId: string): string | undefined =>
  visits[visitId]?.care_recipient_id ??
  events.find(({ visit_id }) => visit_id === visitId)?.care_recipient_id;

export const collect: Service = {
  prefix: '/core',
  signedInOrInactive: {
    'POST /collect': (call) => {
      const { sandbox, body } = call;
      if (!Array.isArray(body) || body.length < 1 || body.length > 10) {
        throw invalid('the body must be a list of 1 to 10 events');
      }
      // A batch counts whole or not at all.
      const events = body.map((event: Record<string, unknown> | null) => {
        // A null entry is checked as an empty object, so it is refused for its event type instead
        // of causing a crash.
        const problem = problemOf(event ?? {}, call);
        if (problem) throw invalid(`${String(event?.event_type)} ${String(event?.id)}: ${problem}`);
        return event as unknown as CollectedEvent;
      });
      for (const event of events) {
        // Looked up inside the loop, so an id that occurs twice in one batch is recorded once and
        // then noted as repeated. A batch can thus be sent again after a lost answer: the first
        // version of an event stays, and the reply is 204 either way.
        const known = sandbox.events.get(event.id);
        if (known === undefined) {
          sandbox.events.set(event.id, event);
          recordEvent(sandbox.world, event);
        } else {
          sandbox.repeatedEvents.push(event.id);
        }
      }
      return new Reply(204);
    },
  },
};
