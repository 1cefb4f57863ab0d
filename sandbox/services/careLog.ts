/*
 * Turns the flat list of recorded events into visit reports, built anew for each request and
 * stored nowhere. Events are grouped by visit, a group becomes one report once it holds a visit
 * event, and the reports are sorted latest first. The three routes share one paging function and
 * differ in the predicate they hand to it. Private concerns are dropped and photo addresses filled
 * in after the page is cut, on copies, so the world itself stays as it was.
 */
import { type CodeableConcept, codeableConceptToString } from '@/domain/codeableConcepts';
import { EventType } from '@/domain/eventTypes';
import { AgencyPermissions } from '@/domain/permissions';

import { invalid, requiredTime, type Service, type SignedInCall } from '../http';
import type { CollectedEvent, Person, Recipient, World } from '../world';

import { requireRecipient } from './recipients';

const pageSize = 20;

/**
 * The last of these events gives a report its id, timestamp and care recipient. A visit that has
 * none of them, say just an observation, gets no report.
 */
const visitEventTypes: string[] = [
  EventType.check_in,
  EventType.check_out,
  EventType.visit_check_in_timestamp_overridden,
  EventType.visit_check_out_timestamp_overridden,
  EventType.visit_completed,
  EventType.visit_cancelled,
];
/**
 * Observations are defined by exclusion from this list and the one above. A new task event type
 * that is not added here would therefore turn up among the observations.
 */
const taskTypes: string[] = [
  EventType.task_completed,
  EventType.task_completion_reverted,
  EventType.task_recorded_as_not_completed,
  EventType.task_outcome_removed,
  EventType.unplanned_task_completed,
  EventType.unplanned_task_outcome_removed,
];
const isObservation = ({ event_type }: CollectedEvent) =>
  ![...visitEventTypes, ...taskTypes, EventType.event_rejected].includes(event_type);

/** The reports of visits that have begun, latest first. */
const visitReports = (world: World): Report[] => {
  // Collected over the whole list before grouping starts, because a rejection comes after the
  // event that it withdraws. Events that reject nothing put undefined into the set, which equals
  // no event id.
  const rejected = new Set(world.events.map(({ rejected_event_id }) => rejected_event_id));
  const byVisit = new Map<string, CollectedEvent[]>();
  for (const event of world.events) {
    if (!event.visit_id || rejected.has(event.id)) continue;
    const ofVisit = byVisit.get(event.visit_id) ?? [];
    // Appending keeps the events of a visit in the order of the world's list. Both the choice of
    // the latest visit event and the rule that the last task record counts depend on that order.
    byVisit.set(event.visit_id, [...ofVisit, event]);
  }
  // An undefined report becomes an empty list, which flatMap drops, so visits that have not begun
  // leave no gap.
  return [...byVisit.values()]
    .flatMap((events) => reportOf(world, events) ?? [])
    .sort((one, other) => Date.parse(other.timestamp) - Date.parse(one.timestamp));
};

/** Undefined while nobody has begun the visit. */
const reportOf = ({ people, recipients, tasks }: World, events: CollectedEvent[]) => {
  const ofType = (...types: string[]) => events.filter(({ event_type }) => types.includes(event_type));
  // Last by position in the list, not by comparing timestamps.
  const latest = ofType(...visitEventTypes).at(-1);
  const recipient = recipients[latest?.care_recipient_id ?? '']?.record;
  if (!latest?.visit_id || !recipient) return undefined;

  // Whoever recorded an event of the visit counts as one of its caregivers, even without having
  // checked in.
  const authors = new Set(events.map(({ caregiver_id = '' }) => caregiver_id));
  const observations = events.filter(isObservation);
  // Medication tasks are listed in the report if an observation of this visit names them; a
  // planned dose that nobody recorded stays out.
  const doses = new Set(observations.map(({ task_instance_id }) => task_instance_id));
  // Of several records about one task the last one counts.
  const outcomes = new Map(
    events
      .filter((event) => event.task_instance_id && !isObservation(event))
      .map((event) => [event.task_instance_id, event]),
  );
  // With task_completed and then task_completion_reverted for one task, the map holds just the
  // reverted event, so the task appears neither under tasks nor under uncompleted_tasks.
  const outcomesOf = (type: string) => [...outcomes.values()].filter(({ event_type }) => event_type === type);

  return {
    id: latest.visit_id,
    event_type: 'visit_report',
    timestamp: latest.timestamp,
    visit_id: latest.visit_id,
    care_recipient: person(recipient),
    caregivers: Object.values(people)
      .filter(({ id }) => authors.has(id))
      .map((one) => ({ ...person(one), role: one.role })),
    visit_events: ofType(...visitEventTypes),
    observations,
    tasks: [...outcomesOf(EventType.task_completed), ...unplannedTasks(events)],
    uncompleted_tasks: outcomesOf(EventType.task_recorded_as_not_completed),
    medication_task_instances: Object.values(tasks).filter(
      (task) => task.task_type === 'medication' && doses.has(task.id),
    ),
  };
};

/**
 * Picks four fields by name, so the rest of a person or recipient record stays out of the report.
 */
const person = ({ id, firstname, lastname, image_url }: Recipient['record'] | Person) => ({
  id,
  firstname,
  lastname,
  image_url,
});

/**
 * A removal hides the completion with the same unplanned_task_instance_id wherever the two stand
 * in the list, whereas for planned tasks the last record decides.
 */
const unplannedTasks = (events: CollectedEvent[]) => {
  const removed = events
    .filter(({ event_type }) => event_type === EventType.unplanned_task_outcome_removed)
    .map(({ unplanned_task_instance_id }) => unplanned_task_instance_id);
  return events
    .filter(({ event_type }) => event_type === EventType.unplanned_task_completed)
    .filter(({ unplanned_task_instance_id }) => !removed.includes(unplanned_task_instance_id))
    .map((event) => ({
      ...event,
      task_definition_description: codeableConceptToString(event.code as CodeableConcept),
    }));
};

type Report = NonNullable<ReturnType<typeof reportOf>>;

const pageOf = (call: SignedInCall, isWanted: (report: Report) => boolean): Report[] => {
  const { sandbox, membership, query } = call;
  // A missing parameter is null, which Number turns into 0, so it is refused by the lower bound.
  const page = Number(query.get('page'));
  if (!Number.isInteger(page) || page < 1) throw invalid('"page" must be a number from 1');
  // Giving one bound makes the other one be read as required too. With neither, the infinite
  // bounds let all dates through.
  const hasRange = query.has('begin') || query.has('end');
  const begin = hasRange ? requiredTime(query, 'begin').getTime() : -Infinity;
  const end = hasRange ? requiredTime(query, 'end').getTime() : Infinity;

  // All filters run before the slice, so a page is short only at the end of the list. Page 2 is
  // slice(20, 40), and a page past the end is an empty list. Both time bounds are inclusive.
  return visitReports(sandbox.world)
    .filter(({ care_recipient }) => care_recipient.id in membership.recipients)
    .filter(({ timestamp }) => Date.parse(timestamp) >= begin && Date.parse(timestamp) <= end)
    .filter(isWanted)
    .slice((page - 1) * pageSize, page * pageSize)
    .map((report) => ({
      ...report,
      observations: report.observations
        .filter((event) => mayRead(call, event))
        .map((event) => withPhotos(call, event)),
    }));
};

/**
 * Restricts nothing but private concerns, which are shown to their author and to holders of the
 * viewing permission.
 */
const mayRead = ({ me, membership }: SignedInCall, { event_type, privacy, caregiver_id }: CollectedEvent) =>
  event_type !== EventType.concern_raised ||
  privacy !== 'private' ||
  caregiver_id === me.id ||
  !!membership.permissions[AgencyPermissions.PRIVATE_CONCERNS_VIEW];

/** A photo that has arrived is named by its address; one that has not keeps the sender's own reference. */
const withPhotos = ({ sandbox, baseUrl }: SignedInCall, event: CollectedEvent): CollectedEvent => {
  if (!Array.isArray(event.media)) return event;
  const media = (event.media as { src: string }[]).map((item) => {
    const id = item.src.replace('orvane://media/', '');
    return sandbox.world.files[id]?.complete ? { ...item, src: `${baseUrl}/store/media/${id}` } : item;
  });
  // Returns a copy, since the event belongs to the world and later requests must still find the
  // sender's reference in it.
  return { ...event, media };
};

export const careLog: Service = {
  prefix: '/core',
  signedIn: {
    'GET /care-log': (call) => pageOf(call, () => true),
    'GET /resident/:recipientId/care-log': (call) => {
      const { record } = requireRecipient(call);
      return pageOf(call, ({ care_recipient }) => care_recipient.id === record.id);
    },
    'GET /caregivers/:caregiverId/care-log': (call) =>
      pageOf(call, ({ caregivers }) => caregivers.some(({ id }) => id === call.params.caregiverId)),
  },
};
