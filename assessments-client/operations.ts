/*
 * Every operation of the service with its arguments, in their order. The rest follows from the names: a request body
 * ends in "Req" and makes the call a POST, `acceptLanguage` is a header, all others belong to the query.
 */

export const assessments = {
  assessmentsControllerCompleteAssessment: ['acceptLanguage', 'completeAssessmentReq'],
  assessmentsControllerCompleteReview: ['acceptLanguage', 'completeAssessmentReq'],
  assessmentsControllerCreateAssessment: ['acceptLanguage', 'createAssessmentReq'],
  assessmentsControllerCreateAssessmentFromExisting: ['acceptLanguage', 'assessmentReq'],
  assessmentsControllerDeleteAssessment: ['assessmentReq'],
  assessmentsControllerGetAssessment: ['assessmentId', 'acceptLanguage', 'denyAttributeList'],
  assessmentsControllerGetAssessmentTypes: [],
  assessmentsControllerGetCareRecipientAssessments: ['careRecipientId'],
  assessmentsControllerStartReview: ['acceptLanguage', 'assessmentReq'],
  assessmentsControllerSubmitAnswer: ['submitAttributeReq'],
  assessmentsControllerSubmitMultipleAnswers: ['submitMultipleAnswersReq'],
  assessmentsControllerUpdateAssessmentName: ['acceptLanguage', 'updateAssessmentNameReq'],
} as const;

export const configs = {
  configControllerAddAssessmentsToConfig: ['additionReq'],
  configControllerDeleteAssessmentFromConfig: ['deletionReq'],
  configControllerGetCareRecipientConfig: ['careRecipientId'],
  configControllerIgnoreRecommendation: ['ignoreRecommendationReq'],
} as const;

export const keys = { authenticationControllerGetPublicKeys: [] } as const;

export const goals = {
  goalControllerCreateCareRecipientGoal: ['createGoalReq'],
  goalControllerGetCareRecipientGoals: ['careRecipientId'],
  goalControllerUpdateGoalProgress: ['updateGoalProgressReq'],
} as const;

export const rpc = {
  ...assessments,
  ...configs,
  ...goals,
  recommendationDataControllerGetAssessmentRecommendationData: ['careRecipientId'],
} as const;

/** "…ControllerGetAssessment" lies at "getAssessment". */
export function pathOf(operation: string): string {
  if (operation === 'authenticationControllerGetPublicKeys') return '/.well-known/jwks.json';
  const name = operation.replace(/^.*?Controller/, '');
  return `/__rpc__/${name.charAt(0).toLowerCase()}${name.slice(1)}`;
}
