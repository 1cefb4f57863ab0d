import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { isDoseOfSchedule } from './asNeededDoses';
import { EventType } from './eventTypes';
import { MedicationEventTypes, MedicationScheduleType } from './medication';
import type { ReceivedFields } from './recordedEvents';
import type {
  MedicationEvent,
  MedicationTaskInstance,
  RegularTaskInstance,
  TaskInstance,
} from './taskInstances';
import type { RegularTaskOutcomeReason } from './tasks';

/** What a carer recorded about a task that was planned. */
export const regularTaskEventNames = [
  EventType.task_completed,
  EventType.task_completion_reverted,
  EventType.task_recorded_as_not_completed,
  EventType.task_outcome_removed,
] as const satisfies readonly EventType[];
export type RegularTaskEventType = (typeof regularTaskEventNames)[number];

/** What a carer recorded, as far as it says something about a task or a dose. */
export interface TaskEvent
  extends
    ReceivedFields<
      'task_recorded_as_not_completed' | 'regular_medication_taken',
      'task_instance_id' | 'note'
    >,
    ReceivedFields<
      'task_recorded_as_not_completed' | 'regular_medication_taken' | 'event_rejected',
      'reason'
    >,
    ReceivedFields<'event_rejected', 'rejected_event_id'> {
  id: string;
  event_type: string;
  timestamp: string;
  caregiver_id?: string;
  care_recipient_id?: string;
}

type Typed = Pick<TaskEvent, 'event_type'>;

export const isRegularTaskEvent = ({ event_type }: Typed): boolean =>
  (regularTaskEventNames as readonly string[]).includes(event_type);

export const isMedicationObservation = ({ event_type }: Typed): boolean =>
  MedicationEventTypes.includes(event_type);

/** Whether tasks or doses may look different after the event. */
export const changesTasks = (event: Typed): boolean =>
  isRegularTaskEvent(event) ||
  isMedicationObservation(event) ||
  event.event_type === EventType.event_rejected;

export const noOutcome = {
  completed_at: null,
  completed_by: null,
  outcome: null,
  outcome_reason: null,
  outcome_reason_note: null,
  outcome_recorded_at: null,
  outcome_recorded_by: null,
} satisfies Partial<RegularTaskInstance>;

export function amendRegularTaskWithEvent(
  taskInstance: RegularTaskInstance,
  event: TaskEvent,
): RegularTaskInstance {
  const { event_type, timestamp, caregiver_id: id = '', reason = null, note = null } = event;
  const recorded = { outcome_recorded_at: timestamp, outcome_recorded_by: { id } };
  switch (event_type) {
    case EventType.task_completed: {
      const completed = { completed_at: timestamp, completed_by: { id }, outcome: 'completed' } as const;
      return { ...taskInstance, ...noOutcome, ...completed, ...recorded };
    }
    case EventType.task_recorded_as_not_completed: {
      const outcome_reason = reason as RegularTaskOutcomeReason | null;
      const why = { outcome: 'not_completed', outcome_reason, outcome_reason_note: note } as const;
      return { ...taskInstance, ...noOutcome, ...why, ...recorded };
    }
    case EventType.task_completion_reverted:
    case EventType.task_outcome_removed:
      return { ...taskInstance, ...noOutcome };
    default:
      throw new ErrorWithContext('Cannot perform this action', { event_type });
  }
}

/** Every as-needed instance of a schedule tells of all its doses: the next one may only follow after a while. */
export const isDoseOf = (
  { id, type, medication_schedule_id }: MedicationTaskInstance,
  event: TaskEvent,
): boolean =>
  event.task_instance_id === id ||
  (type === MedicationScheduleType.PRN && isDoseOfSchedule(event.task_instance_id, medication_schedule_id));

function amendDoses(instance: MedicationTaskInstance, event: TaskEvent): MedicationTaskInstance {
  const { events } = instance;
  const isListed = (eventId?: string | null) => events.some(({ id }) => id === eventId);
  if (event.event_type === EventType.event_rejected) {
    const { rejected_event_id } = event;
    if (!isListed(rejected_event_id)) return instance;
    return { ...instance, events: events.filter(({ id }) => id !== rejected_event_id) };
  }
  // The services may have told of a dose already whose delivery the phone believes to have failed.
  if (!isMedicationObservation(event) || !isDoseOf(instance, event) || isListed(event.id)) return instance;
  return { ...instance, events: [...events, event as MedicationEvent] };
}

const amendTask = (instance: TaskInstance, event: TaskEvent): TaskInstance => {
  if (instance.task_type === 'medication') return amendDoses(instance, event);
  return event.task_instance_id === instance.id && isRegularTaskEvent(event)
    ? amendRegularTaskWithEvent(instance, event)
    : instance;
};

/**
 * The tasks as they stand after the events, which come in the order in which they happened. What no event concerns
 * stays the same object, the list included.
 */
export function amendTasksFromEvents(
  events: readonly TaskEvent[],
  taskInstances: readonly TaskInstance[],
): readonly TaskInstance[] {
  const recipients = new Set(taskInstances.map(({ care_recipient_id }) => care_recipient_id));
  // Only records that were taken back name no client.
  const relevant = events.filter(
    (event) => changesTasks(event) && (!event.care_recipient_id || recipients.has(event.care_recipient_id)),
  );
  if (!relevant.length) return taskInstances;
  const amended = taskInstances.map((instance) => relevant.reduce(amendTask, instance));
  return amended.some((instance, index) => instance !== taskInstances[index]) ? amended : taskInstances;
}
