import { codeableConceptToString } from '@/domain/codeableConcepts';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { capitalise } from '@/utils/capitalise';

/** "Nausea and vomiting" for a code like NAUSEA_AND_VOMITING. */
export const normalizeCapitals = (text?: string | null): string =>
  capitalise((text ?? '').replaceAll('_', ' ').toLowerCase());

/** Nothing where neither the prescription nor the product names one. */
export const routeOf = ({ route, product }: MedicationTaskInstance): string =>
  route ? codeableConceptToString(route) : product.route;

/** Each in a paragraph of its own. */
export const conceptsToText = (concepts: MedicationTaskInstance['reason'] = []): string =>
  concepts.map((concept) => codeableConceptToString(concept)).join('\n\n');
