import type { DateTime } from 'luxon';
import type { Named } from './personNames';
import type { Reachable } from './phoneNumbers';
import type { MedicationTaskInstance, RegularTaskInstance, TaskInstance } from './taskInstances';
import type { VisitStatus } from './visits';

export interface VisitCaregiver {
  user: { id: string } & Named & Reachable;
  /** When this carer started and finished; empty until then. */
  actual_start_at?: string | null;
  actual_end_at?: string | null;
  /** Names an involvement other than that of an ordinary carer of the visit. */
  interaction_type?: { label: string } | null;
}

/** A task of a visit. The service sends its whole instance; the phone keeps the instance's id only. */
export interface VisitTask {
  id: string;
  type: string;
  task_instance?: TaskInstance;
  /** The instance's id: of a medication task, of a care task. */
  administration_id?: string;
  external_task_id?: string;
  [field: string]: unknown;
}

/** A visit as it is planned. */
export interface ScheduledVisit {
  id: string;
  /** Planned here, or taken over from the agency's rostering system. */
  source: 'ORVANE' | 'PARTNER';
  /** Of the visit as a whole; `getVisitStatus` tells that of one carer. */
  status: VisitStatus;
  agency_id: string;
  care_recipient_id: string;
  careRecipient?: Named & { image_url?: string | null; timezone?: string };
  start_at: string;
  end_at: string;
  is_time_critical?: boolean;
  caregivers?: VisitCaregiver[];
  caregiver_ids?: string[];
  /** On a visit of the rostering system: the own visit that says what is to be done in it. */
  linked_orvane_visit_id?: string | null;
  tasks?: VisitTask[];
}

type Lists = 'caregivers' | 'caregiver_ids' | 'tasks';

/** For answers of the services: nothing for what is no visit, and its lists without empty places. */
export function readScheduledVisit(answer: unknown): ScheduledVisit | undefined {
  const visit = answer as ScheduledVisit | null | undefined;
  if (typeof visit?.id !== 'string' || typeof visit.care_recipient_id !== 'string') return undefined;
  const list = <Key extends Lists>(key: Key) =>
    Array.isArray(visit[key]) ? { [key]: (visit[key] as unknown[]).filter((item) => !!item) } : {};
  const { caregivers, caregiver_ids, tasks, ...fields } = visit;
  return { ...fields, ...list('caregivers'), ...list('caregiver_ids'), ...list('tasks') };
}

export const isOrvaneVisit = ({ source }: ScheduledVisit): boolean => source === 'ORVANE';
export const isPartnerVisit = ({ source }: ScheduledVisit): boolean => source === 'PARTNER';

export const isVisitMedicationTask = <Task extends { type: string }>(
  task: Task,
): task is Task & { type: 'medication_task' } => task.type === 'medication_task';
export const isVisitCareTask = <Task extends { type: string }>(
  task: Task,
): task is Task & { type: 'care_task' } => task.type === 'care_task';

/** Nothing for a task that names no instance: it counts as one that is missing on the phone. */
export const getTaskInstanceId = (
  task: Pick<VisitTask, 'task_instance' | 'administration_id' | 'external_task_id'>,
): string | undefined =>
  task.task_instance?.id || task.administration_id || task.external_task_id || undefined;

function normaliseTask(task: VisitTask): VisitTask {
  if (!task.task_instance) return task;
  if (isVisitMedicationTask(task)) {
    const { task_instance, product, events, ...kept } = task;
    return { ...kept, administration_id: task_instance.id };
  }
  if (isVisitCareTask(task)) {
    const { task_instance, completed_at, description, task_definition_id, note, ...kept } = task;
    return { ...kept, external_task_id: task_instance.id };
  }
  return task;
}

/** The details of tasks are kept in one place, with the client's other tasks. */
export const normaliseVisit = (visit: ScheduledVisit): ScheduledVisit =>
  visit.tasks ? { ...visit, tasks: visit.tasks.map(normaliseTask) } : visit;

/** A medication task joined with its instance. */
export interface PlannedMedicationTask {
  id: string;
  type: 'medication_task';
  task_instance: MedicationTaskInstance;
  product: MedicationTaskInstance['product'];
  events: MedicationTaskInstance['events'];
}

/** A care task joined with its instance. */
export interface PlannedCareTask {
  id: string;
  type: 'care_task';
  task_instance: RegularTaskInstance;
  task_definition_id: string;
  completed_at: string | null;
  note: string | null;
  description: string;
}

/** With an outcome, "not done" included; or completed without one, as other apps of the agency may report it. */
export const isCareTaskRecorded = ({ task_instance, completed_at }: PlannedCareTask): boolean =>
  !!task_instance.outcome || !!completed_at;

export type PlannedVisitTask = PlannedMedicationTask | PlannedCareTask;

/** What is to be done in a visit. */
export interface VisitPlan {
  /** The id of the own visit. */
  id: string;
  care_recipient_id: string;
  /** The planned start. */
  timestamp: DateTime;
  /** In the visit's order; a task whose instance is not on the phone is among the missing ones. */
  tasks: PlannedVisitTask[];
  missingTasks: { visitTaskId: string; taskInstanceId?: string }[];
}
