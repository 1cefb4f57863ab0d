/*
 * Lists the variants of one assessment kind for a client and opens the chosen one on a screen of
 * its own. The kind comes with the route and the client from the page, and together they select
 * the summaries to fetch. Error, loading and empty results each return a page of their own before
 * the list is drawn. A row passes on type and name, not the summary's id, and the detail screen
 * looks up the newest variant under that name again.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { getNewestVariants } from '@/domain/assessments';
import { getAssessmentTitle } from '@/i18n/texts/assessmentNames';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useAssessmentsOfType } from '@/services/records/assessments';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { underHead } from '@/ui/page/underHead';
import { ErrorMessage, Loading, NoAssessment } from './AssessmentStates';
import { useReportedError } from './useReportedError';

/** For kinds of which a client may have several, each with a name of its own. */
function AssessmentMultipleVariant() {
  const { t } = useTranslation();
  // The Coshh route only lends its parameter types here. At run time the kind is whatever
  // assessmentType the route carries.
  const { assessmentType } = useRoute<PageRoute<'Coshh'>>().params;
  const careRecipient = useClientOnPage();
  const { id } = careRecipient;
  const { data: assessments, error, retry } = useAssessmentsOfType(id, assessmentType.type);
  useReportedError(error);
  useScreenView('View assessments multiple variant - Care Planning', () => ({
    care_recipient_id: id,
    type: assessmentType,
  }));

  const title = getAssessmentTitle(assessmentType, careRecipient);
  const page = { careRecipient, title };
  // The error is tested first, so after a failure the retry page shows even if a list is held.
  // These returns stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (error) return <ErrorMessage {...page} onRetry={retry} />;
  if (!assessments) return <Loading {...page} />;
  // An empty array is truthy and gets past the loading test, so it needs a check of its own.
  if (!assessments.length) {
    const reason = t('assessments.assessments_multiple_variant.no_assessment_available');
    return <NoAssessment {...page} reason={reason} />;
  }
  return (
    <PageContainer>
      <CareRecipientHeading {...page} />
      <ScrollView style={underHead.list} contentContainerStyle={underHead.content}>
        {getNewestVariants(assessments).map((assessmentSummary) => {
          const assessmentName = getAssessmentTitle(assessmentSummary, careRecipient);
          return (
            <PressableListItem
              key={assessmentSummary.id}
              label={assessmentName}
              accessibilityLabel={t('assessments.assessments_multiple_variant.assessment_name', {
                assessmentName,
              })}
              onPress={() =>
                NavigationService.navigate(MainStackScreen.MULTIPLE_VARIANT_DETAIL, {
                  careRecipientId: id,
                  type: assessmentSummary.type,
                  name: assessmentSummary.name,
                })
              }
            />
          );
        })}
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(AssessmentMultipleVariant, { name: 'AssessmentMultipleVariant' });
