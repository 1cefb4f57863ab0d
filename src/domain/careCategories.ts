/*
 * Sorts the kinds of scheduled task under the headings of a care plan, and ties each heading to a
 * clinical concept and a needs assessment. The table at the end is built once, when the module
 * loads, by a helper that takes code and term apart and joins them. No task category stands under
 * two headings, so a search by task category finds one heading at most; TRANSPORT stands under
 * none, so such a search can also come back empty.
 */
import type { NEEDS_ASSESSMENTS } from './assessments';

/** What a scheduled task is about. */
export type TaskCategory =
  | 'ORAL_HYGIENE'
  | 'TRANSPORT'
  | 'REPOSITION'
  | 'HOME_MANAGEMENT'
  | 'LAUNDRY'
  | 'SHOWER_AND_BATHING_AND_WASHING'
  | 'DIARY_MANAGEMENT'
  | 'FLUIDS'
  | 'CLEANING'
  | 'MEALS'
  | 'SECURITY_AND_SAFETY'
  | 'FINANCE'
  | 'DRESSING'
  | 'CORRESPONDENCE'
  | 'WEARABLES'
  | 'NAIL_CARE'
  | 'EQUIPMENT_MAINTENANCE'
  | 'COMPANIONSHIP'
  | 'MEDICAL'
  | 'CONTINENCE_CARE'
  | 'HAIR_CARE'
  | 'EXERCISE'
  | 'TRANSFERS'
  | 'SHOPPING'
  | 'SKIN_CARE'
  | 'PET_CARE'
  | 'WALKING_SUPPORT'
  | 'PSYCHOLOGICAL';

interface CareCategory {
  title: string;
  /** The clinical concept under which summaries and risks are filed. */
  snomed_identifier: string;
  /**
   * Code and term in one string, such as "133921002 | Emotional support (regime/therapy) |".
   */
  snomed_concept: string;
  task_categories: readonly TaskCategory[];
  /**
   * Tied to the list of assessments by its type alone, so nothing of that module is loaded from
   * here.
   */
  assessment_type: (typeof NEEDS_ASSESSMENTS)[number];
}

/**
 * Writes the code into both concept fields, so that they cannot disagree. Title, code and term are
 * all plain strings: the compiler does not notice when two of them are swapped.
 */
const category = (
  title: string,
  snomed_identifier: string,
  term: string,
  assessment_type: CareCategory['assessment_type'],
  task_categories: readonly TaskCategory[],
): CareCategory => ({
  title,
  snomed_identifier,
  snomed_concept: `${snomed_identifier} | ${term} |`,
  task_categories,
  assessment_type,
});

/** Every care plan has these, in this order. */
export const betaCategories: readonly CareCategory[] = [
  category('Personal care', '802881000000104', 'Personal care (regime/therapy)', 'personal_care_needs', [
    'HAIR_CARE',
    'SHOWER_AND_BATHING_AND_WASHING',
    'CONTINENCE_CARE',
    'ORAL_HYGIENE',
    'DRESSING',
    'NAIL_CARE',
  ]),
  category(
    'Everyday activities',
    '304559009',
    'Assisting with functional activity (procedure)',
    'everyday_activities_needs',
    ['WEARABLES', 'SHOPPING', 'EXERCISE', 'TRANSFERS', 'WALKING_SUPPORT'],
  ),
  category('Social support', '315042007', 'Social support (regime/therapy)', 'social_support_needs', [
    'COMPANIONSHIP',
  ]),
  category(
    'Environmental',
    '225995005',
    'Maintaining a safe environment (procedure)',
    'environmental_needs',
    ['HOME_MANAGEMENT', 'PET_CARE', 'LAUNDRY', 'CLEANING', 'EQUIPMENT_MAINTENANCE', 'SECURITY_AND_SAFETY'],
  ),
  category(
    'Nutrition and hydration',
    '278906000',
    'Nutritional support (regime/therapy)',
    'nutrition_and_hydration_needs',
    ['MEALS', 'FLUIDS'],
  ),
  category('Medical', '243121000', 'Medical therapy (procedure)', 'medical_needs', [
    'MEDICAL',
    'REPOSITION',
    'SKIN_CARE',
  ]),
  category('Administrative', '14734007', 'Administrative procedure (procedure)', 'administrative_needs', [
    'DIARY_MANAGEMENT',
    'FINANCE',
    'CORRESPONDENCE',
  ]),
  category('Psychological', '133921002', 'Emotional support (regime/therapy)', 'psychological_needs', [
    'PSYCHOLOGICAL',
  ]),
];
