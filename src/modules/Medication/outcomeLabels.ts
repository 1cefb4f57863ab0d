/*
 * Turns event types into the translated label and the icon that cards show. A dose is looked up
 * directly, while a pack is first reduced to one event type and then takes the same lookup, apart
 * from an additional dose.
 */
import { EventType } from '@/domain/eventTypes';
import { getBlisterPackOutcome } from '@/domain/medicationOutcomes';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { doseOutcomes } from '@/i18n/texts/doseOutcomes';
import { reportOnce } from '@/services/vendors/reportOnce';
import type { OutcomeIcon } from './StatusInfo';

export interface LabelWithIcon {
  label: string;
  icon: OutcomeIcon;
}

/**
 * Partial, so that the compiler makes a lookup by a plain string allow for undefined.
 */
const icons: Partial<Record<string, OutcomeIcon>> = {
  [EventType.regular_medication_taken]: 'taken',
  [EventType.regular_medication_partially_taken]: 'partiallyTaken',
  [EventType.regular_medication_maybe_taken]: 'partiallyTaken',
  [EventType.regular_medication_not_taken]: 'notTaken',
  [EventType.regular_medication_not_observed]: 'notObserved',
  [EventType.no_medication_observation_received]: 'notTaken',
};

/** What became of a dose, by the type of its latest event. */
export function getMedicationLabelWithIcon(eventType: string): LabelWithIcon | undefined {
  // Both tables must know the type. If either lacks it the result is undefined, which a card can
  // spread without gaining a label.
  const [key, icon] = [doseOutcomes[eventType], icons[eventType]];
  return key && icon && { label: i18n.t(key), icon };
}

export function getBlisterPackLabelWithIcon(
  events: readonly MedicationEvent[],
  medicines: readonly MedicationTaskInstance[],
): LabelWithIcon | undefined {
  const eventType = getBlisterPackOutcome(events, medicines);
  if (eventType !== EventType.additional_medication_taken) return getMedicationLabelWithIcon(eventType ?? '');
  reportOnce('This code path should not happen', { eventType });
  return { label: 'Additional taken', icon: 'warning' };
}
