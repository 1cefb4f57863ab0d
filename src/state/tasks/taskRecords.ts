/*
 * Turns what a carer reports about tasks into events and queues them for the services. The reports
 * of work done first ask whether their visit is still active and then who is signed in, so that
 * nothing is queued if either fails. Unplanned work is also put into the state, from where a later
 * removal takes its ids.
 */
import { call, put, select } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { queueEventForCollection, queueEventsForCollection } from '../eventSender/eventSenderActions';
import { getCurrentUser } from '../user/userSelectors';
import { isStillActive } from '../visit/visitSteps';
import * as actions from './tasksActions';
import type { UnplannedTask } from './tasksTypes';

/**
 * Throws when nobody is signed in or the user has no agency, which ends the report before anything
 * is queued.
 */
function* getCarer() {
  const user = yield* select(getCurrentUser);
  if (!user?.agency_id) throw new ErrorWithContext('Tasks can only be recorded by a carer of an agency');
  return { caregiver_id: user.id, agency_id: user.agency_id };
}

/** One event for each task that was ticked or unticked in the list of a session. */
export function* reportTasks({ recipientId, tasks, visitId }: ActionOf<'REPORT_TASKS'>) {
  // The empty list is sorted out first, so that it raises no error even when the visit has been
  // replaced.
  if (!tasks.length || !(yield* call(isStillActive, visitId))) return;
  const { caregiver_id } = yield* call(getCarer);
  // The events share the moment of the report. A task with a completion time of 08:10 that is
  // reported at 08:20 gives a completion of 08:20.
  const timestamp = new Date().toISOString();
  const events = tasks.map((task) => ({
    id: uuid(),
    timestamp,
    task_instance_id: task.id,
    event_type: task.completed_at ? EventType.task_completed : EventType.task_completion_reverted,
    care_recipient_id: recipientId,
    caregiver_id,
    visit_id: visitId!,
    task_definition_id: task.task_definition_id,
    task_schedule_id: task.schedule_id,
    task_definition_description: task.description,
    task_schedule_note: task.note,
  }));
  yield* put(queueEventsForCollection(events));
}

/** Work that the visit's plan doesn't ask for has no instance at the services: it gets an identity here. */
export function* reportUnplannedTask({ unplannedTask, visitId }: ActionOf<'REPORT_UNPLANNED_TASK'>) {
  if (!(yield* call(isStillActive, visitId))) return;
  const carer = yield* call(getCarer);
  const { careRecipientId, code, category, note } = unplannedTask;
  const event: UnplannedTask = {
    id: uuid(),
    event_type: EventType.unplanned_task_completed,
    timestamp: new Date().toISOString(),
    ...carer,
    care_recipient_id: careRecipientId,
    visit_id: visitId,
    code,
    ...(category && { category }),
    note,
    unplanned_task_instance_id: uuid(),
  };
  // Queue and state get the same event, so the ids that a removal reads from the state are those
  // the services were sent.
  yield* put(queueEventForCollection(event));
  yield* put(actions.addUnplannedTaskToState(event));
}

/**
 * Carer, agency, visit and instance come from the record that is taken back, not from the present
 * session; only the event's own id and time are new.
 */
export function* reportUnplannedTaskRemoved({ unplannedTask }: ActionOf<'REMOVE_UNPLANNED_TASK'>) {
  const { agency_id, care_recipient_id, caregiver_id, visit_id, unplanned_task_instance_id } = unplannedTask;
  const event = {
    id: uuid(),
    event_type: EventType.unplanned_task_outcome_removed,
    timestamp: new Date().toISOString(),
    agency_id,
    care_recipient_id,
    caregiver_id,
    visit_id,
    unplanned_task_instance_id,
  };
  yield* put(queueEventForCollection(event));
}
