import { EventType } from '@/domain/eventTypes';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import type { MedicationEvent } from '@/domain/taskInstances';
import { normalizeCapitals } from './prescription';

type Fields = Partial<Pick<MedicationEvent, 'event_type' | 'reason' | 'medication_failure_reason'>>;

/** Why a dose was not given as planned, in the words of the choice on screen. A dose that was taken has no reason. */
export function describeReason({ event_type, reason, medication_failure_reason }: Fields): string {
  if (event_type === EventType.regular_medication_taken) return '';
  const [texts, code] =
    event_type === EventType.regular_medication_not_observed
      ? ['not_observed', reason]
      : ['not_administered', medication_failure_reason];
  if (!code) return '';
  const key = `medication.${texts}.reason_${code.toLowerCase()}` as TranslationKey;
  return i18n.t(key, { defaultValue: normalizeCapitals(code) });
}
