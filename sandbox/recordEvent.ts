import { EventType } from '@/domain/eventTypes';
import { MedicationEventTypes } from '@/domain/medication';
import { noOutcome } from '@/domain/taskEvents';
import type { RegularTaskInstance } from '@/domain/taskInstances';

import type { CollectedEvent, MedicationTask, Visit, World } from './world';

/** Changes the world as the services do when an event has reached them. */
export const recordEvent = (world: World, event: CollectedEvent): void => {
  world.events.push(event);
  const { event_type, timestamp, caregiver_id = '' } = event;

  if (MedicationEventTypes.includes(event_type)) {
    const task = doseTask(world, event);
    if (task) task.events.push(event);
    return;
  }

  switch (event_type) {
    case EventType.check_in:
    case EventType.visit_completed:
      for (const visit of visitsOf(world, event)) recordTimes(world, visit, event);
      break;

    case EventType.task_completed:
      amendTask(world, event, {
        ...noOutcome,
        completed_at: timestamp,
        completed_by: { id: caregiver_id },
        outcome: 'completed',
        outcome_recorded_at: timestamp,
        outcome_recorded_by: { id: caregiver_id },
      });
      break;
    case EventType.task_recorded_as_not_completed:
      amendTask(world, event, {
        ...noOutcome,
        outcome: 'not_completed',
        outcome_reason: event.reason as RegularTaskInstance['outcome_reason'],
        outcome_reason_note: typeof event.note === 'string' ? event.note : null,
        outcome_recorded_at: timestamp,
        outcome_recorded_by: { id: caregiver_id },
      });
      break;
    case EventType.task_completion_reverted:
    case EventType.task_outcome_removed:
      amendTask(world, event, noOutcome);
      break;

    case EventType.event_rejected:
      takeBackArrival(
        world,
        world.events.find(({ id }) => id === event.rejected_event_id),
      );
      for (const task of Object.values(world.tasks)) {
        if (task.task_type === 'medication') {
          task.events = task.events.filter(({ id }) => id !== event.rejected_event_id);
        }
      }
      break;

    case EventType.partner_visit_linked_to_orvane_visit:
      linkPartnerVisit(world, event, String(event.orvane_visit_id));
      break;
    case EventType.partner_visit_unlinked_from_orvane_visit:
      linkPartnerVisit(world, event, null);
      break;

    case EventType.phone_passcode_set: {
      const person = world.people[caregiver_id];
      if (person) person.shouldResetPasscode = false;
      break;
    }
  }
};

/** The planned dose that the event is about. Each as-needed dose is an instance of its own, made when it is given. */
const doseTask = ({ tasks }: World, event: CollectedEvent): MedicationTask | undefined => {
  const id = String(event.task_instance_id);
  const known = tasks[id];
  if (known) return known.task_type === 'medication' ? known : undefined;
  const template = asNeededTemplate(tasks, id);
  if (!template) return undefined;
  const dose = { ...template, id, timestamp: event.timestamp, events: [] };
  tasks[id] = dose;
  return dose;
};

/** The ids of as-needed doses begin with the id of their schedule. */
export const asNeededTemplate = (tasks: World['tasks'], doseId: string): MedicationTask | undefined =>
  Object.values(tasks).find(
    (task): task is MedicationTask =>
      task.task_type === 'medication' &&
      task.type === 'PRN' &&
      doseId.startsWith(task.medication_schedule_id),
  );

/** The visit itself, and the partner visits that stand for it. */
const visitsOf = ({ visits }: World, { visit_id }: CollectedEvent): Visit[] =>
  Object.values(visits).filter((visit) => visit.id === visit_id || visit.linked_orvane_visit_id === visit_id);

/** A check-in that was none leaves the visit as it was planned. */
const takeBackArrival = (world: World, event?: CollectedEvent) => {
  if (event?.event_type !== EventType.check_in) return;
  for (const visit of visitsOf(world, event)) {
    for (const carer of visit.caregivers)
      if (carer.id === event.caregiver_id && carer.actual_start_at === event.timestamp)
        carer.actual_start_at = null;
    if (!visit.caregivers.some(({ actual_start_at }) => actual_start_at)) visit.status = 'SCHEDULED';
  }
};

const recordTimes = (
  world: World,
  visit: Visit,
  { event_type, timestamp, caregiver_id = '' }: CollectedEvent,
) => {
  let carer = visit.caregivers.find(({ id }) => id === caregiver_id);
  if (!carer) {
    carer = { id: caregiver_id, actual_start_at: null, actual_end_at: null, interaction_type: null };
    visit.caregivers.push(carer);
  }
  // A carer without the right to check in only ever completes the visit.
  carer.actual_start_at ??= timestamp;
  if (event_type === EventType.visit_completed) carer.actual_end_at ??= timestamp;
  // What the office has cancelled stays so, although somebody came.
  if (visit.status === 'CANCELLED') return;
  // A second carer who never came does not keep the visit open.
  const isOpen = visit.caregivers.some(
    ({ actual_start_at, actual_end_at }) => actual_start_at && !actual_end_at,
  );
  visit.status = isOpen ? 'IN_PROGRESS' : 'COMPLETED';
};

const amendTask = ({ tasks }: World, event: CollectedEvent, change: Partial<RegularTaskInstance>): void => {
  const task = tasks[String(event.task_instance_id)];
  if (task?.task_type === 'regular') Object.assign(task, change);
};

const linkPartnerVisit = ({ visits }: World, event: CollectedEvent, orvaneVisitId: string | null): void => {
  const visit = visits[String(event.partner_visit_id)];
  if (visit) visit.linked_orvane_visit_id = orvaneVisitId;
};
