import { EventType } from '@/domain/eventTypes';
import type { TranslationKey } from '../i18n';

/** What became of a dose, by the type of its record. */
export const doseOutcomes: Partial<Record<string, TranslationKey>> = {
  [EventType.regular_medication_taken]: 'medication.medication_card.fully_taken',
  [EventType.regular_medication_partially_taken]: 'medication.medication_card.partially_taken',
  [EventType.regular_medication_maybe_taken]: 'medication.medication_card.partially_taken',
  [EventType.regular_medication_not_taken]: 'medication.medication_card.not_taken',
  [EventType.regular_medication_not_observed]: 'medication.medication_card.not_observed',
  [EventType.no_medication_observation_received]: 'medication.medication_card.not_recorded',
};
