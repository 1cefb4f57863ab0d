import { codeableConceptToString } from '@/domain/codeableConcepts';
import {
  MedicationScheduleType,
  MedicationTimingType,
  type MedicationSupportType,
} from '@/domain/medication';
import { getMedicationTimeSlotWithSplitNight, type SplitNightSlot } from '@/domain/medicationTimeSlots';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { formatTimeForNotices, getTime, isDateToday } from '@/i18n/times/deviceDates';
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

const slotTexts = {
  NIGHT_AFTERMIDNIGHT: 'tasks.sessions.night_after_midnight',
  ANYTIME: 'tasks.sessions.anytime',
  MORNING: 'tasks.sessions.morning',
  LUNCH: 'tasks.sessions.lunch',
  AFTERNOON: 'tasks.sessions.afternoon',
  EVENING: 'tasks.sessions.evening',
  NIGHT_BEFOREMIDNIGHT: 'tasks.sessions.night_before_midnight',
} satisfies Record<SplitNightSlot, TranslationKey>;
export const titleOfSlot = (slot: SplitNightSlot): TranslationKey => slotTexts[slot];

/**
 * "Evening", "18:00", "Yesterday, Morning": the same medicine may be on the list several times, and the history leads to
 * the doses of other days. As-needed ones are planned for no time.
 */
export function plannedTimeOf(dose?: MedicationTaskInstance): string {
  if (!dose || dose.type === MedicationScheduleType.PRN) return '';
  const { timestamp, timing_type } = dose;
  const day = isDateToday(timestamp) ? '' : formatTimeForNotices(timestamp, 'dd MMMM yyyy');
  const isExact = timing_type === MedicationTimingType.EXACT_TIME;
  const time = isExact ? getTime(timestamp) : i18n.t(titleOfSlot(getMedicationTimeSlotWithSplitNight(dose)));
  return [day, time].filter(Boolean).join(', ');
}

/** Nothing where neither the prescription nor the product names one. */
export const routeOf = ({ route, product }: MedicationTaskInstance): string =>
  route ? codeableConceptToString(route) : product.route;

/** Each in a paragraph of its own. */
export const conceptsToText = (concepts: MedicationTaskInstance['reason'] = []): string =>
  concepts.map((concept) => codeableConceptToString(concept)).join('\n\n');
