import { codeableConceptToString } from '@/domain/codeableConcepts';
import { MedicationScheduleType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { formatTimeForNotices, isDateToday } from '@/i18n/deviceDates';
import { capitalise } from '@/utils/capitalise';

/** "Nausea and vomiting" for a code like NAUSEA_AND_VOMITING. */
export const normalizeCapitals = (text?: string | null): string =>
  capitalise((text ?? '').replaceAll('_', ' ').toLowerCase());

/** For a dose of another day than today: the history leads to those, too. As-needed ones belong to no day. */
export const otherDayOf = (dose?: MedicationTaskInstance): string =>
  !dose || dose.type === MedicationScheduleType.PRN || isDateToday(dose.timestamp)
    ? ''
    : formatTimeForNotices(dose.timestamp, 'dd MMMM yyyy');

/** Nothing where neither the prescription nor the product names one. */
export const routeOf = ({ route, product }: MedicationTaskInstance): string =>
  route ? codeableConceptToString(route) : product.route;

/** Each in a paragraph of its own. */
export const conceptsToText = (concepts: MedicationTaskInstance['reason'] = []): string =>
  concepts.map((concept) => codeableConceptToString(concept)).join('\n\n');
