/*
 * Fetches the summaries of one kind for the client and hands the first in newest-first order to
 * AssessmentWithoutScoreList, which loads the answers by its id. Until there is such a summary,
 * this component draws the error, loading or empty page itself, titled after the kind. Once there
 * is, the list component draws the whole page.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { newestFirst } from '@/domain/assessments';
import { getAssessmentTitle } from '@/i18n/texts/assessmentNames';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import type { PageRoute } from '@/navigation/routeParams';
import { useAssessmentsOfType } from '@/services/records/assessments';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { ErrorMessage, Loading, NoAssessment } from './AssessmentStates';
import { AssessmentWithoutScoreList } from './AssessmentWithoutScoreList';
import { useReportedError } from './useReportedError';

/** The latest completed assessment of a kind. */
function AssessmentWithoutScore() {
  const { t } = useTranslation();
  const { assessmentType } = useRoute<PageRoute<'Must'>>().params;
  const careRecipient = useClientOnPage();
  const { data: assessments, error, retry } = useAssessmentsOfType(careRecipient.id, assessmentType.type);
  useReportedError(error);
  useScreenView('View assessments without score - Care Planning', () => ({
    care_recipient_id: careRecipient.id,
    type: assessmentType,
  }));

  const title = getAssessmentTitle(assessmentType, careRecipient);
  const page = { careRecipient, title };
  if (error) return <ErrorMessage {...page} onRetry={retry} />;
  if (!assessments) return <Loading {...page} />;
  // Taking the first element of an empty array gives undefined, so the test below covers an empty
  // list without a look at its length. The loading check comes before this, because there has to
  // be a list to sort.
  const [newest] = newestFirst(assessments);
  if (!newest) {
    const reason = t('assessments.assessments_without_score.no_assessment_available');
    return <NoAssessment {...page} reason={reason} />;
  }
  return <AssessmentWithoutScoreList careRecipient={careRecipient} assessmentSummary={newest} />;
}

export default withProfiler(AssessmentWithoutScore, { name: 'AssessmentWithoutScore' });
