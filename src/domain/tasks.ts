/*
 * Holds the fixed values that tasks are described with, as const objects paired with a type of the
 * same name, so that one import serves as both value and type. The guard at the end narrows a task
 * by its task_type.
 */
import type { ValueOf } from '@/utils/ValueOf';

/**
 * readTaskInstance compares with the literal texts, so a kind added here is still dropped there
 * until it gets a branch of its own.
 */
export const TaskType = {
  regular: 'regular',
  medication: 'medication',
} as const;
export type TaskType = ValueOf<typeof TaskType>;

export const RegularTaskImportance = {
  ESSENTIAL: 'essential',
  STANDARD: 'standard',
} as const;
export type RegularTaskImportance = ValueOf<typeof RegularTaskImportance>;

export const RegularTaskOutcome = {
  COMPLETED: 'completed',
  NOT_COMPLETED: 'not_completed',
} as const;
export type RegularTaskOutcome = ValueOf<typeof RegularTaskOutcome>;

export const RegularTaskOutcomeReason = {
  COMPLETED_BY_FAMILY_FRIEND: 'completed_by_family_friend',
  VISIT_DID_NOT_HAPPEN: 'visit_did_not_happen',
  OTHER: 'other',
  NOT_ENOUGH_TIME: 'not_enough_time',
  NOT_NEEDED: 'not_needed',
  NOT_OBSERVED: 'not_observed',
  REFUSED: 'refused',
} as const;
export type RegularTaskOutcomeReason = ValueOf<typeof RegularTaskOutcomeReason>;

/**
 * taskInstances.ts accepts exactly these values: a slot that is not listed here is read as
 * ANYTIME.
 */
export const TimeSlot = {
  ANYTIME: 'ANYTIME',
  MORNING: 'MORNING',
  LUNCH: 'LUNCH',
  AFTERNOON: 'AFTERNOON',
  EVENING: 'EVENING',
  NIGHT: 'NIGHT',
} as const;
export type TimeSlot = ValueOf<typeof TimeSlot>;

export const DayOfWeek = {
  MONDAY: 'MONDAY',
  TUESDAY: 'TUESDAY',
  WEDNESDAY: 'WEDNESDAY',
  THURSDAY: 'THURSDAY',
  FRIDAY: 'FRIDAY',
  SATURDAY: 'SATURDAY',
  SUNDAY: 'SUNDAY',
} as const;
export type DayOfWeek = ValueOf<typeof DayOfWeek>;

/**
 * The intersection keeps the caller's own type while narrowing it. A task without a task_type
 * gives false.
 */
export const isMedicationTaskInstance = <Task extends { task_type?: string }>(
  taskInstance: Task,
): taskInstance is Task & { task_type: 'medication' } => taskInstance.task_type === TaskType.medication;
