import type { ValueOf } from '@/utils/ValueOf';
import { getCallName, type Named } from './personNames';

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

/** The states of an assessment. */
export const AssessmentSummaryStateEnum = {
  InProgress: 'IN_PROGRESS',
  Complete: 'COMPLETE',
  ReviewInProgress: 'REVIEW_IN_PROGRESS',
  ReviewCompleted: 'REVIEW_COMPLETED',
  Deleted: 'DELETED',
} as const;
export type AssessmentSummaryStateEnum = ValueOf<typeof AssessmentSummaryStateEnum>;

/** A kind of assessment, as the services name it. */
export interface AssessmentType {
  /** Usually an `AssessmentTypeEnum`. */
  type: string;
  /** May hold "{{firstname}}". */
  name?: string | null;
}

const completed: readonly string[] = [
  AssessmentSummaryStateEnum.Complete,
  AssessmentSummaryStateEnum.ReviewCompleted,
];

/** Only what is finished is for carers to read. */
export const isCompletedAssessment = ({ state }: AssessmentSummary): boolean => completed.includes(state);

/** For texts of the services, which leave a place for the client's name. */
export const interpolateValuesIntoText = (text: string | null | undefined, careRecipient: Named): string =>
  (text ?? '').replaceAll('{{firstname}}', getCallName(careRecipient));

const timeOf = ({ completed_at }: AssessmentSummary) => Date.parse(completed_at ?? '') || 0;

/** Those of the same moment keep their order. */
export const newestFirst = (assessments: readonly AssessmentSummary[]): AssessmentSummary[] =>
  [...assessments].sort((one, other) => timeOf(other) - timeOf(one));

/** The newest of each name, in the order in which the names first occur. */
export function getNewestVariants(assessments: readonly AssessmentSummary[]): AssessmentSummary[] {
  const names = [...new Set(assessments.map(({ name }) => name))];
  const sorted = newestFirst(assessments);
  return names.flatMap((name) => sorted.find((one) => one.name === name) ?? []);
}
