/*
 * Holds constant objects that pair a name for use in code with the exact string of the service.
 * Several exports are the same object under different names, so a change to a shared list reaches
 * each of them. The two assessment enumerations come from the domain folder and are passed on, not
 * copied.
 */
import { AssessmentSummaryStateEnum, AssessmentTypeEnum } from '@/domain/assessments';

/*
 * The words of the assessments service, one enumeration for each field that has some, by the names of its records. Fields
 * with the same words share them.
 */

const problem = (name: string) => `https://orvane.example/assessments/exceptions/${name}` as const;

/**
 * Serves goals, their history items and progress updates alike: a word added here is at once
 * accepted in all three exports below.
 */
const achievementStatus = {
  InProgress: 'in-progress',
  Improving: 'improving',
  Sustaining: 'sustaining',
  Worsening: 'worsening',
  Achieved: 'achieved',
  NotAttainable: 'not-attainable',
} as const;

const lifecycleStatus = {
  Proposed: 'proposed',
  Planned: 'planned',
  Accepted: 'accepted',
  Active: 'active',
  OnHold: 'on-hold',
  Completed: 'completed',
  Cancelled: 'cancelled',
  EnteredInError: 'entered-in-error',
  Rejected: 'rejected',
} as const;

export { AssessmentSummaryStateEnum, AssessmentTypeEnum };
/**
 * These constants carry the value alone, not a type of the same name.
 */
export const AssessmentStateEnum = AssessmentSummaryStateEnum;
export const AssessmentSummaryTypeEnum = AssessmentTypeEnum;
export const AssessmentTypeTypeEnum = AssessmentTypeEnum;
export const CreateAssessmentReqTypeEnum = AssessmentTypeEnum;

/**
 * The value ends in "exceptions/assessment-completed". Since problem takes any string, its type is
 * only a pattern, and the compiler cannot tell the three exceptions apart by it.
 */
export const AssessmentCompletedExceptionTypeEnum = {
  AssessmentsExceptionsAssessmentCompleted: problem('assessment-completed'),
} as const;
export const AssessmentDeletedExceptionTypeEnum = {
  AssessmentsExceptionsAssessmentDeleted: problem('assessment-deleted'),
} as const;
export const AssessmentNotFoundExceptionTypeEnum = {
  AssessmentsExceptionsAssessmentNotFound: problem('assessment-not-found'),
} as const;

export const EmailContactPointAttributeTypeTypeEnum = { Email: 'email' } as const;
export const PhoneNumberContactPointAttributeTypeTypeEnum = { Phone: 'phone' } as const;
export const FreeTextAttributeTypeVariantEnum = {
  SingleLine: 'single_line',
  MultiLine: 'multi_line',
} as const;
export const FreeTextAttributeTypeFormatEnum = { Email: 'email' } as const;
/**
 * Spelling differs between lists, 'button-group' here but 'single_line' above, so a value cannot
 * be derived from its key.
 */
export const SingleChoiceAttributeTypeVariantEnum = {
  Dropdown: 'dropdown',
  Radio: 'radio',
  ButtonGroup: 'button-group',
} as const;
export const SnomedMultipleChoiceAttributeTypeVariantEnum = { MedicalHistory: 'medical_history' } as const;

/**
 * One object under three names, so values from a goal, its history and an update compare directly.
 */
export const GoalAchievementStatusEnum = achievementStatus;
export const GoalHistoryItemAchievementStatusEnum = achievementStatus;
export const UpdateGoalProgressReqAchievementStatusEnum = achievementStatus;
export const GoalLifecycleStatusEnum = lifecycleStatus;
export const GoalHistoryItemLifecycleStatusEnum = lifecycleStatus;
export const UpdateGoalProgressReqLifecycleStatusEnum = lifecycleStatus;

export const MentalCapacityScoreValueEnum = {
  HasCapacity: 'has_capacity',
  LacksCapacity: 'lacks_capacity',
  NotSure: 'not_sure',
} as const;
export const WaterlowScoreValueEnum = {
  AtRisk: 'at_risk',
  HighRisk: 'high_risk',
  VeryHighRisk: 'very_high_risk',
  NotStated: 'not_stated',
} as const;
