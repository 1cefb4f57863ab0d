import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { ErrorWithContext } from '@/utils/ErrorWithContext';

/** Who recorded something, when and in which visit. */
export interface Recording {
  /** With the offset of the agency's zone. */
  timestamp: string;
  caregiver_id: string;
  care_recipient_id: string;
  visit_id: string;
}

const ofCompletion = (event_type: EventType, recording: Recording, task: PlannedCareTask) => ({
  id: uuid(),
  timestamp: recording.timestamp,
  task_instance_id: task.task_instance.id,
  event_type,
  care_recipient_id: recording.care_recipient_id,
  caregiver_id: recording.caregiver_id,
  visit_id: recording.visit_id,
  task_definition_id: task.task_definition_id,
  task_definition_description: task.description,
  task_schedule_note: task.note,
});

const noteOf = ({ task_instance: { outcome_reason_note: note } }: PlannedCareTask) => (note ? { note } : {});

const createTaskCompleted = (recording: Recording, task: PlannedCareTask) => ({
  ...ofCompletion(EventType.task_completed, recording, task),
  ...noteOf(task),
});

/** The task holds its new state: a time, or none when the tick was taken back. */
export const createTaskCompletionEvent = (recording: Recording, task: PlannedCareTask) =>
  task.completed_at || task.task_instance.completed_at
    ? createTaskCompleted(recording, task)
    : ofCompletion(EventType.task_completion_reverted, recording, task);

/** The task's instance holds its new outcome, or none when it was taken back. */
export function createTaskOutcomeEvent(recording: Recording, agency_id: string, task: PlannedCareTask) {
  const { task_instance: instance } = task;
  const ofOutcome = {
    agency_id,
    care_recipient_id: recording.care_recipient_id,
    caregiver_id: recording.caregiver_id,
    task_instance_id: instance.id,
    task_schedule_id: instance.schedule_id,
    visit_id: recording.visit_id,
  };
  const { timestamp } = recording;
  switch (instance.outcome) {
    case 'completed':
      return createTaskCompleted(recording, task);
    case null:
      return { id: uuid(), timestamp, event_type: EventType.task_outcome_removed, ...ofOutcome };
    case 'not_completed':
      if (!instance.outcome_reason) throw new ErrorWithContext('No reason was given for this outcome');
      return {
        id: uuid(),
        timestamp,
        event_type: EventType.task_recorded_as_not_completed,
        ...ofOutcome,
        task_definition_description: instance.description,
        task_schedule_note: instance.note,
        reason: instance.outcome_reason,
        ...noteOf(task),
      };
    default:
      throw new ErrorWithContext('Unsupported outcome action');
  }
}
