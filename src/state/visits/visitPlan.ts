/*
 * Turns a visit and the instances on the phone into a plan. Each task is looked up by its instance
 * id and joined through a memoized function; tasks without a fitting instance are left out of the
 * plan's tasks, then listed and reported as missing.
 */
import { weakMapMemoize } from 'reselect';
import {
  getTaskInstanceId,
  isVisitCareTask,
  isVisitMedicationTask,
  type PlannedVisitTask,
  type ScheduledVisit,
  type VisitPlan,
  type VisitTask,
} from '@/domain/scheduledVisits';
import type { TaskInstance } from '@/domain/taskInstances';
import { fromISO } from '@/i18n/times/dates';
import { reportOnce } from '@/services/vendors/reportOnce';

/**
 * The key may be undefined, so that a task without an instance id can be looked up like the others
 * and finds nothing.
 */
type InstancesById = ReadonlyMap<string | undefined, TaskInstance>;

/** The same task stays the same object until its instance changes, so that a long list need not be drawn anew. */
const joinTask = weakMapMemoize(joinTaskAnew);

function joinTaskAnew(task: VisitTask, instance: TaskInstance | undefined): PlannedVisitTask | undefined {
  const { administration_id, external_task_id, ...fields } = task;
  // The instance and the task must be of the same kind. A medication instance under a care task
  // passes both checks by and counts as missing.
  if (instance?.task_type === 'medication' && isVisitMedicationTask(fields)) {
    const { product, events } = instance;
    return { ...fields, task_instance: instance, product, events };
  }
  if (instance?.task_type === 'regular' && isVisitCareTask(fields)) {
    const { task_definition_id, completed_at = null, note, description } = instance;
    return { ...fields, task_instance: instance, task_definition_id, completed_at, note, description };
  }
  return undefined;
}

function getMissingTaskInstances(
  visit: ScheduledVisit,
  joined: PlannedVisitTask[],
): VisitPlan['missingTasks'] {
  const tasks = visit.tasks ?? [];
  // A task yields at most one joined task, so equal lengths mean that nothing is missing.
  if (tasks.length === joined.length) return [];
  const joinedIds = new Set(joined.map(({ id }) => id));
  const missing = tasks
    .filter(({ id }) => !joinedIds.has(id))
    .map((task) => ({ visitTaskId: task.id, taskInstanceId: getTaskInstanceId(task) }));
  if (missing.length) {
    reportOnce('Some task instances were not found for this visit', {
      visit_id: visit.id,
      care_recipient_id: visit.care_recipient_id,
      missing_tasks: missing,
    });
  }
  return missing;
}

/** Joins the tasks of an own visit with their instances. */
export function orvaneVisitToVisitPlan(visit: ScheduledVisit, instances: InstancesById): VisitPlan {
  // The empty array makes flatMap drop a task that could not be joined.
  const tasks = (visit.tasks ?? []).flatMap(
    (task) => joinTask(task, instances.get(getTaskInstanceId(task))) ?? [],
  );
  return {
    id: visit.id,
    care_recipient_id: visit.care_recipient_id,
    timestamp: fromISO(visit.start_at),
    tasks,
    missingTasks: getMissingTaskInstances(visit, tasks),
  };
}
