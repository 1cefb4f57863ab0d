import { generateMedicationTaskInstanceId } from '@/domain/asNeededDoses';
import {
  type DoseOutcome,
  type MedicationNotFullyAdministeredReasons,
  type MedicationNotObservedReasons,
  MedicationScheduleType,
} from '@/domain/medication';
import type { BlisterDose, SingleDose } from '@/domain/recordedEvents';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { fromISO, getNow } from '@/i18n/times/dates';
import { localTimestamp, readTime } from '@/i18n/times/agencyTimes';
import type { Observation } from '@/state/visit/visitActions';

/** What the screens of both flows fill in. A reason stays when the carer goes back and chooses another outcome. */
export interface DoseValues {
  /** ISO 8601: when the carer said what became of the dose. The reason and the note may take their time. */
  answeredAt?: string;
  /** As it was shown then, of a single medicine: the office may change it before the note is written. */
  dose_size?: string;
  /** Why nobody saw whether it was taken. */
  reason?: keyof typeof MedicationNotObservedReasons;
  /** Why it was not fully taken. */
  medication_failure_reason?: MedicationNotFullyAdministeredReasons;
  note?: string;
}

export interface SingleDoseValues extends DoseValues {
  administered?: DoseOutcome;
}

export interface PackValues extends DoseValues {
  /** By the id of the medicine's instance. */
  administered: Partial<Record<string, DoseOutcome>>;
}

export const sameForAll = (
  medications: readonly MedicationTaskInstance[],
  outcome: DoseOutcome,
): PackValues['administered'] => Object.fromEntries(medications.map(({ id }) => [id, outcome]));

/** Only the reason that belongs to the outcome. */
function reasonFor(outcome: DoseOutcome, { reason, medication_failure_reason }: DoseValues) {
  if (outcome === 'regular_medication_taken') return {};
  if (outcome === 'regular_medication_not_observed') return reason ? { reason } : {};
  return medication_failure_reason ? { medication_failure_reason } : {};
}

/** What a note is about: what became of the dose, and why. */
export function answersOf({ administered = {}, ...reasons }: SingleDoseValues | PackValues): string {
  const outcomes = typeof administered === 'string' ? [administered] : Object.values(administered);
  return JSON.stringify([administered, outcomes.map((outcome) => outcome && reasonFor(outcome, reasons))]);
}

/** An as-needed dose has no instance before it is given. */
export function buildObservations(
  medication: MedicationTaskInstance,
  { administered, answeredAt, dose_size = medication.dose_size, note = '', ...reasons }: SingleDoseValues,
): Observation[] {
  if (!administered) return [];
  const { id, type, medication_schedule_id, care_recipient_id, product } = medication;
  const timestamp = localTimestamp(answeredAt);
  const dose: SingleDose = {
    medication_type: type,
    task_instance_id:
      type === MedicationScheduleType.PRN
        ? generateMedicationTaskInstanceId(medication_schedule_id, fromISO(timestamp))
        : id,
    dose_size,
    medical_product_id: product.id,
    ...reasonFor(administered, reasons),
    note,
  };
  const medicine = product.full_name;
  return [{ event_type: administered, timestamp, care_recipient_id, medicine, ...dose } as Observation];
}

/** One record for each medicine of the pack. A medicine that was taken has no part in what is said of the others. */
export function buildPackObservations(
  medications: readonly MedicationTaskInstance[],
  { administered, answeredAt, note, ...reasons }: PackValues,
): Observation[] {
  const timestamp = (readTime(answeredAt) ?? getNow()).toISO();
  const isTaken = ({ id }: MedicationTaskInstance) => administered[id] === 'regular_medication_taken';
  const areAllTaken = medications.every(isTaken);
  return medications.flatMap((medication) => {
    const { id, care_recipient_id, product, timestamp: expected_dose_timestamp } = medication;
    const event_type = administered[id];
    if (!event_type) return [];
    const hasNote = note !== undefined && (areAllTaken || !isTaken(medication));
    const dose: BlisterDose = {
      medication_type: 'BLISTER',
      task_instance_id: id,
      expected_dose_timestamp,
      ...(isTaken(medication) ? { medication_failure_reason: null } : reasonFor(event_type, reasons)),
      ...(hasNote && { note }),
    };
    return { event_type, timestamp, care_recipient_id, medicine: product.full_name, ...dose } as Observation;
  });
}
