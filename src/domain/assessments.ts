import type { ValueOf } from '@/utils/ValueOf';

export const AssessmentTypeEnum = {
  MentalCapacity: 'mental_capacity',
  Waterlow: 'waterlow',
  Must: 'must',
  MovingAndHandling: 'moving_and_handling',
  Communication: 'communication',
  Financial: 'financial',
  PersonalCareNeeds: 'personal_care_needs',
  EverydayActivitiesNeeds: 'everyday_activities_needs',
  AdministrativeNeeds: 'administrative_needs',
  MedicalNeeds: 'medical_needs',
  SocialSupportNeeds: 'social_support_needs',
  EnvironmentalNeeds: 'environmental_needs',
  PsychologicalNeeds: 'psychological_needs',
  NutritionAndHydrationNeeds: 'nutrition_and_hydration_needs',
  Medication: 'medication',
  EndOfLife: 'end_of_life',
  RestrictivePractice: 'restrictive_practice',
  Covid: 'covid',
  EnvironmentAndFire: 'environment_and_fire',
  Seizures: 'seizures',
  Behaviour: 'behaviour',
  Coshh: 'coshh',
  ConditionSpecific: 'condition_specific',
  Dysphagia: 'dysphagia',
  Braden: 'braden',
  EnteralFeedingAndMedication: 'enteral_feeding_and_medication',
  ServiceReview: 'service_review',
  ClientFeedback: 'client_feedback',
  CourtesyCall: 'courtesy_call',
  Breathing: 'breathing',
} as const;
export type AssessmentTypeEnum = ValueOf<typeof AssessmentTypeEnum>;

/** What the plan begins with, in the order in which it is read. */
export const NEEDS_ASSESSMENTS = [
  'personal_care_needs',
  'everyday_activities_needs',
  'administrative_needs',
  'medical_needs',
  'social_support_needs',
  'environmental_needs',
  'psychological_needs',
  'nutrition_and_hydration_needs',
] as const satisfies readonly AssessmentTypeEnum[];

/** Made only where they are called for, in the order in which they are read. */
export const ADDITIONAL_ASSESSMENTS = [
  'mental_capacity',
  'moving_and_handling',
  'waterlow',
  'communication',
  'financial',
  'medication',
  'end_of_life',
  'restrictive_practice',
  'covid',
  'behaviour',
  'seizures',
  'coshh',
  'condition_specific',
  'dysphagia',
  'environment_and_fire',
  'braden',
  'enteral_feeding_and_medication',
  'must',
  'breathing',
] as const satisfies readonly AssessmentTypeEnum[];

/** An assessment as the list of a client's assessments names it. */
export interface AssessmentSummary {
  id: string;
  /** Usually an `AssessmentTypeEnum`. */
  type: string;
  /** May hold "{{firstname}}". */
  name?: string | null;
  state: string;
  completed_at?: string | null;
  score?: { value: string } | null;
}
