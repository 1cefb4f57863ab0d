import { codeableConceptToString } from '@/domain/codeableConcepts';
import type { MedicationSupportType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { capitalise } from '@/utils/capitalise';

/** "Nausea and vomiting" for a code like NAUSEA_AND_VOMITING. */
export const normalizeCapitals = (text?: string | null): string =>
  capitalise((text ?? '').replaceAll('_', ' ').toLowerCase());

const supportTexts = {
  ADMINISTER: 'medication.support.administer',
  ASSIST: 'medication.support.assist',
  PROMPT: 'medication.support.prompt',
} satisfies Record<MedicationSupportType, TranslationKey>;

/** What the carer is to do, as the prescription has it. */
export function directionsOf({ support_type }: MedicationTaskInstance): string {
  const key: TranslationKey | undefined = supportTexts[support_type];
  return key ? i18n.t(key) : normalizeCapitals(support_type);
}

/** Nothing where neither the prescription nor the product names one. */
export const routeOf = ({ route, product }: MedicationTaskInstance): string =>
  route ? codeableConceptToString(route) : product.route;

/** Each in a paragraph of its own. */
export const conceptsToText = (concepts: MedicationTaskInstance['reason'] = []): string =>
  concepts.map((concept) => codeableConceptToString(concept)).join('\n\n');
