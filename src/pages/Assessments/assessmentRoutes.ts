/*
 * Maps the key of an assessment kind to the screen that opens for it. The key and the screen's
 * name can differ, as with waterlow and PRESSURE_ULCERS_ASSESSMENT, so look the screen up here
 * rather than deriving it. The satisfies clause makes a missing or surplus kind a compile error
 * and leaves the type of each value as inferred instead of widening it to string. It checks the
 * values only as strings, so a kind paired with the wrong screen still compiles.
 */
import type { ADDITIONAL_ASSESSMENTS, NEEDS_ASSESSMENTS } from '@/domain/assessments';
import { MainStackScreen } from '@/navigation/routes';

/**
 * Indexing with number turns the element types of both lists into one union: lists of 'waterlow'
 * and 'coshh' would give 'waterlow' | 'coshh'. A kind added to either list therefore needs an
 * entry below.
 */
type ShownType = (typeof NEEDS_ASSESSMENTS | typeof ADDITIONAL_ASSESSMENTS)[number];

/** The screen that shows each kind of assessment. */
export const AssessmentRoutes = {
  personal_care_needs: MainStackScreen.PERSONAL_CARE_NEEDS_ASSESSMENT,
  everyday_activities_needs: MainStackScreen.EVERYDAY_ACTIVITIES_NEEDS_ASSESSMENT,
  administrative_needs: MainStackScreen.ADMINISTRATIVE_NEEDS_ASSESSMENT,
  medical_needs: MainStackScreen.MEDICAL_NEEDS_ASSESSMENT,
  social_support_needs: MainStackScreen.SOCIAL_SUPPORT_NEEDS_ASSESSMENT,
  environmental_needs: MainStackScreen.ENVIRONMENTAL_NEEDS_ASSESSMENT,
  psychological_needs: MainStackScreen.PSYCHOLOGICAL_NEEDS_ASSESSMENT,
  nutrition_and_hydration_needs: MainStackScreen.NUTRITION_AND_HYDRATION_NEEDS_ASSESSMENT,
  mental_capacity: MainStackScreen.MENTAL_CAPACITY_ASSESSMENT,
  moving_and_handling: MainStackScreen.MOVING_AND_HANDLING_ASSESSMENT,
  waterlow: MainStackScreen.PRESSURE_ULCERS_ASSESSMENT,
  communication: MainStackScreen.COMMUNICATION_ASSESSMENT,
  financial: MainStackScreen.FINANCIAL_ASSESSMENT,
  medication: MainStackScreen.MEDICATION_ASSESSMENT,
  end_of_life: MainStackScreen.END_OF_LIFE_ASSESSMENT,
  restrictive_practice: MainStackScreen.RESTRICTIVE_PRACTICE_ASSESSMENT,
  covid: MainStackScreen.COVID_ASSESSMENT,
  behaviour: MainStackScreen.BEHAVIOUR_ASSESSMENT,
  seizures: MainStackScreen.SEIZURES_ASSESSMENT,
  coshh: MainStackScreen.COSHH_ASSESSMENT,
  condition_specific: MainStackScreen.CONDITION_SPECIFIC_ASSESSMENT,
  dysphagia: MainStackScreen.DYSPHAGIA_ASSESSMENT,
  environment_and_fire: MainStackScreen.ENVIRONMENT_AND_FIRE_ASSESSMENT,
  braden: MainStackScreen.BRADEN_ASSESSMENT,
  enteral_feeding_and_medication: MainStackScreen.ENTERAL_FEEDING_AND_MEDICATION_ASSESSMENT,
  must: MainStackScreen.MUST_ASSESSMENT,
  breathing: MainStackScreen.BREATHING_ASSESSMENT,
} as const satisfies Record<ShownType, string>;
