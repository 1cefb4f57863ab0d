import { EventType } from '@/domain/eventTypes';
import { textOrElse } from '@/i18n/texts/textOrElse';
import type { MedicationEvent } from '@/domain/taskInstances';
import { normalizeCapitals } from './prescription';

type Fields = Partial<Pick<MedicationEvent, 'event_type' | 'reason' | 'medication_failure_reason'>>;

export const nameOfReason = (choice: 'not_observed' | 'not_administered', code?: string | null): string =>
  code ? textOrElse(`medication.${choice}.reason_${code.toLowerCase()}`, normalizeCapitals(code)) : '';

/** Why a dose was not given as planned, in the words of the choice on screen. A dose that was taken has no reason. */
export function describeReason({ event_type, reason, medication_failure_reason }: Fields): string {
  if (event_type === EventType.regular_medication_taken) return '';
  return event_type === EventType.regular_medication_not_observed
    ? nameOfReason('not_observed', reason)
    : nameOfReason('not_administered', medication_failure_reason);
}
