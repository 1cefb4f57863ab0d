/*
 * Builds the events that tell of a care task's tick or outcome, without sending them. The caller
 * first puts the new state into the task; the functions read it from there to choose the event
 * type, and add who, when and in which visit from the recording. Each call gives the event a new
 * id, so building twice makes two distinct events.
 */
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import type { RecordedEvent } from '@/domain/recordedEvents';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import type { RegularTaskEventType } from '@/domain/taskEvents';
import { ErrorWithContext } from '@/utils/ErrorWithContext';

type TaskReport = RecordedEvent<RegularTaskEventType>;

/** Who recorded something, when and in which visit. */
export interface Recording {
  /** With the offset of the agency's zone. */
  timestamp: string;
  caregiver_id: string;
  care_recipient_id: string;
  visit_id: string;
}

/**
 * These fields are shared by a completion and its reversal. Description and note come from the
 * planned task here, whereas a "not completed" event reads them from the instance.
 */
const ofCompletion = (recording: Recording, task: PlannedCareTask) => ({
  id: uuid(),
  ...recording,
  task_instance_id: task.task_instance.id,
  task_definition_id: task.task_definition_id,
  task_definition_description: task.description,
  task_schedule_note: task.note,
});

/**
 * Without a note, or with an empty one, the event has no `note` member at all.
 */
const noteOf = ({ task_instance: { outcome_reason_note: note } }: PlannedCareTask) => (note ? { note } : {});

const createTaskCompleted = (recording: Recording, task: PlannedCareTask) => ({
  ...ofCompletion(recording, task),
  event_type: EventType.task_completed,
  ...noteOf(task),
});

/** The task holds its new state: a time, or none when the tick was taken back. */
export const createTaskCompletionEvent = (recording: Recording, task: PlannedCareTask): TaskReport =>
  task.completed_at || task.task_instance.completed_at
    ? createTaskCompleted(recording, task)
    : { ...ofCompletion(recording, task), event_type: EventType.task_completion_reverted };

/** The task's instance holds its new outcome, or none when it was taken back. */
export function createTaskOutcomeEvent(
  recording: Recording,
  agency_id: string,
  task: PlannedCareTask,
): TaskReport {
  const { task_instance: instance } = task;
  const ofOutcome = {
    id: uuid(),
    ...recording,
    agency_id,
    task_instance_id: instance.id,
    task_schedule_id: instance.schedule_id,
  };
  switch (instance.outcome) {
    // This gives the same kind of event as a tick, built by the same function.
    case 'completed':
      return createTaskCompleted(recording, task);
    // Only null means that the outcome was taken back. An undefined outcome ends in the default
    // case and throws.
    case null:
      return { ...ofOutcome, event_type: EventType.task_outcome_removed };
    // A reason is required: without one the function throws and no event is made.
    case 'not_completed':
      if (!instance.outcome_reason) throw new ErrorWithContext('No reason was given for this outcome');
      return {
        ...ofOutcome,
        event_type: EventType.task_recorded_as_not_completed,
        task_definition_description: instance.description,
        task_schedule_note: instance.note,
        reason: instance.outcome_reason,
        ...noteOf(task),
      };
    default:
      throw new ErrorWithContext('Unsupported outcome action');
  }
}
