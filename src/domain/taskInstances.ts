import { isObject } from '@/utils/isObject';
import type { BodySiteEntry } from './bodySites';
import type { CodeableConcept } from './codeableConcepts';
import type { MedicationScheduleType, MedicationTimingType, MedicationSupportType } from './medication';
import type { ReceivedFields } from './recordedEvents';
import {
  type RegularTaskImportance,
  type RegularTaskOutcome,
  type RegularTaskOutcomeReason,
  TimeSlot,
} from './tasks';

/** One occurrence of a care-plan task for a client, as the services send it. */
interface TaskOccurrence {
  id: string;
  care_recipient_id: string;
  /** The planned time, with its offset. */
  timestamp: string;
  time_slot: TimeSlot;
}

export interface RegularTaskInstance extends TaskOccurrence {
  task_type: 'regular';
  schedule_id: string;
  task_definition_id: string;
  description: string;
  note: string | null;
  importance: RegularTaskImportance;
  completed_at: string | null;
  completed_by: { id: string } | null;
  outcome: RegularTaskOutcome | null;
  outcome_reason: RegularTaskOutcomeReason | null;
  outcome_reason_note: string | null;
  outcome_recorded_at: string | null;
  outcome_recorded_by: { id: string } | null;
}

/** What was recorded about a dose. */
export interface MedicationEvent extends ReceivedFields<
  'regular_medication_not_taken',
  'reason' | 'medication_failure_reason' | 'note'
> {
  id: string;
  event_type: string;
  timestamp: string;
  task_instance_id: string;
  /** Not of a medicine in a pack. */
  dose_size?: string | null;
  [field: string]: unknown;
}

export interface MedicationTaskInstance extends TaskOccurrence {
  task_type: 'medication';
  type: MedicationScheduleType;
  medication_schedule_id: string;
  timing_type: MedicationTimingType;
  /** An iCalendar recurrence rule. */
  rrule: string;
  events: MedicationEvent[];
  product: { id: string; full_name: string; vtm_name: string; route: string };
  route?: CodeableConcept;
  dose_size: string;
  dose_range?: { text: string };
  support_type: MedicationSupportType;
  timing?: { repeat: { period: number; period_unit: string } };
  max_dose_per_period?: {
    text?: string;
    numerator?: { value: number };
    denominator?: { value: number; unit: string };
  };
  reason?: CodeableConcept[];
  as_needed?: CodeableConcept;
  communication_requirements?: string;
  concerns_to_raise_with_prescriber?: CodeableConcept[];
  body_sites?: BodySiteEntry[];
  note?: string;
}

export type TaskInstance = RegularTaskInstance | MedicationTaskInstance;

/** How much it was: the office may have changed the dose since. */
export const getRecordedDoseSize = (
  record: Pick<MedicationEvent, 'dose_size'>,
  { dose_size }: Pick<MedicationTaskInstance, 'dose_size'>,
): string => record.dose_size || dose_size;

/** Stands where the services name nothing. */
export const unnamed = '–';

const slots: readonly unknown[] = Object.values(TimeSlot);

/** A dose stays on the lists whatever its record lacks: nobody gives a medicine that is not there. */
function readDose(dose: MedicationTaskInstance): MedicationTaskInstance {
  const events: unknown[] = Array.isArray(dose.events) ? dose.events : [];
  const product: Partial<MedicationTaskInstance['product']> = isObject(dose.product) ? dose.product : {};
  const full_name = product.full_name || product.vtm_name || unnamed;
  return {
    ...dose,
    dose_size: String(dose.dose_size ?? ''),
    events: events.filter(isObject) as unknown as MedicationEvent[],
    product: { ...product, full_name } as MedicationTaskInstance['product'],
  };
}

/** For answers of the services: nothing for what is no task or has no readable time. */
function readTaskInstance(entry: unknown): TaskInstance | undefined {
  if (!isObject(entry) || typeof entry.id !== 'string' || typeof entry.care_recipient_id !== 'string')
    return undefined;
  if (typeof entry.timestamp !== 'string' || Number.isNaN(Date.parse(entry.timestamp))) return undefined;
  const time_slot = slots.includes(entry.time_slot) ? entry.time_slot : TimeSlot.ANYTIME;
  const instance = { ...entry, time_slot } as unknown as TaskInstance;
  if (instance.task_type === 'medication') return readDose(instance);
  return instance.task_type === 'regular' ? instance : undefined;
}

/** One odd entry must not take the others away. */
export const readTaskInstances = (list: readonly unknown[]): TaskInstance[] =>
  list.flatMap((entry) => readTaskInstance(entry) ?? []);
