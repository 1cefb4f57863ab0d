/*
 * Loads a client's assessments for three hooks, each under a key that holds the client's id. The
 * two list hooks share one fetch, which drops what isn't completed, and narrow its result further;
 * the third loads a single assessment and turns it into its domain form.
 */
import { readAssessment } from '@/domain/assessmentAnswers';
import { isCompletedAssessment, type AssessmentSummary, type AssessmentType } from '@/domain/assessments';
import { apiClient } from '@/services/requests/apiClient';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath, isBareResponse } from '@/services/requests/http';
import { useFetchedOnce } from '@/services/requests/useFetchedOnce';
import { isRecord } from '@/utils/isObject';

/**
 * Both list hooks go through this filter, so a kind counts as completed by the same test that
 * fills its list.
 */
const fetchCompleted = async (careRecipientId: string) =>
  (await fetchList<AssessmentSummary>(buildPath`/residents/${careRecipientId}/assessments`)).filter(
    isCompletedAssessment,
  );

/** The kinds of assessment of which a client has a completed one. */
export const useCompletedAssessmentTypes = (careRecipientId: string) =>
  useFetchedOnce(['assessment types', careRecipientId], async () => {
    const [types, assessments] = await Promise.all([
      fetchList<AssessmentType>(buildPath`/residents/${careRecipientId}/assessment-types`),
      fetchCompleted(careRecipientId),
    ]);
    // With kinds A, B and C and completed assessments of A, A and C, the set holds A and C, and
    // the kinds keep the order in which the service sent them.
    const completed = new Set(assessments.map(({ type }) => type));
    return types.filter(({ type }) => completed.has(type));
  });

/** A client's completed assessments of one kind. */
export const useAssessmentsOfType = (careRecipientId: string, type: string) =>
  useFetchedOnce(['assessments', careRecipientId, type], async () =>
    (await fetchCompleted(careRecipientId)).filter((assessment) => assessment.type === type),
  );

/** One assessment with its questions and answers; null when the service has none. */
export const useAssessment = (careRecipientId: string, assessmentId: string) =>
  useFetchedOnce(['assessment', careRecipientId, assessmentId], async () => {
    const path = buildPath`/residents/${careRecipientId}/assessment/${assessmentId}`;
    const answer = await apiClient.get(`${path}?denyAttributeList=review_details`);
    // An answer that is no record, or a bare response, becomes null before readAssessment could
    // meet it.
    return isRecord(answer) && !isBareResponse(answer) ? readAssessment(answer) : null;
  });
