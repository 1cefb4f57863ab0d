/*
 * Small helpers for coded terms, task instances and visit events, which do not depend on one
 * another.
 */
import type { CodeableConcept } from '@/domain/codeableConcepts';
import { EventType } from '@/domain/eventTypes';
import { SNOMED_CT_SYSTEM } from '@/domain/snomed';
import { TaskType } from '@/domain/tasks';
import { getVisitEvent } from '@/domain/visitEvents';
import type { EventRecord } from '@/i18n/times/agencyTimes';

export const NHS_DATA_DICTIONARY_ADDRESS_ASSOCIATION_TYPE_SYSTEM =
  'https://www.datadictionary.nhs.uk/attributes/address_association_type';

export function codeableConceptToCode(
  { coding }: CodeableConcept,
  system = SNOMED_CT_SYSTEM,
): string | undefined {
  // One coding must meet both conditions: an entry of the right system without a string code is
  // passed over, and a later one may still be found. Without `coding` the result is undefined.
  return coding?.find((one) => one.system === system && typeof one.code === 'string')?.code;
}

export class SnomedConcept {
  constructor(
    readonly id: string,
    readonly fully_specified_name: string,
    readonly preferred_term: string,
  ) {}
}

/**
 * Also narrows the type, and keeps whatever other fields the caller's own task type has.
 */
export const isRegularTaskInstance = <Task extends { task_type?: string }>(
  taskInstance: Task,
): taskInstance is Task & { task_type: 'regular' } => taskInstance.task_type === TaskType.regular;

export const firstCheckInTimestamp = (visit: { visit_events: readonly EventRecord[] }): string | undefined =>
  getVisitEvent(visit, EventType.check_in)?.timestamp;
