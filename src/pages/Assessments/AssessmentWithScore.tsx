/*
 * Shows the assessments of one kind as a list of cards, each with a sentence chosen for the score
 * and the completion date. The summaries themselves hold what the cards need, so no assessment is
 * fetched one by one. Each summary becomes a section with a single item, which lets its title
 * stick to the top while its card scrolls. SectionHeader decides whether a title is drawn, and
 * AssessmentStates takes over while the list is missing or empty.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet } from 'react-native';
import { newestFirst, type AssessmentSummary } from '@/domain/assessments';
import { getAssessmentName, getAssessmentTitle, getCopyForScore } from '@/i18n/texts/assessmentNames';
import { readTime } from '@/i18n/times/agencyTimes';
import { writeDate } from '@/i18n/times/writeDate';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import type { PageRoute } from '@/navigation/routeParams';
import { useAssessmentsOfType } from '@/services/records/assessments';
import { reportOnce } from '@/services/vendors/reportOnce';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ErrorMessage, Loading, NoAssessment } from './AssessmentStates';
import { Header, withoutRepeatedTitle } from './SectionHeader';
import { useReportedError } from './useReportedError';

interface ScoreProps {
  assessment: AssessmentSummary;
  careRecipient: CareRecipientRecord;
}

function Score({ assessment, careRecipient }: ScoreProps) {
  // A score without copy gives a falsy sentence: the card then shows a dash, and the assessment
  // type is reported so that the gap becomes known. The date is still drawn.
  const sentence = getCopyForScore(assessment, careRecipient);
  if (!sentence) reportOnce('No assessment score copy', { type: assessment.type });
  // A falsy result leaves out the date line, so writeDate is called only with a time.
  const completedAt = readTime(assessment.completed_at);
  return (
    <Card>
      <ThemedText fontSize="h5">{sentence || '–'}</ThemedText>
      {completedAt ? (
        <ThemedText regular color="darkGray">
          {writeDate(completedAt, 'longDate')}
        </ThemedText>
      ) : null}
    </Card>
  );
}

/** All completed assessments of a kind, each with what its score says. */
function AssessmentWithScore() {
  const { t } = useTranslation();
  const { assessmentType } = useRoute<PageRoute<'Waterlow'>>().params;
  const careRecipient = useClientOnPage();
  const { id } = careRecipient;
  const { data: assessments, error, retry } = useAssessmentsOfType(id, assessmentType.type);
  useReportedError(error);
  useScreenView('View assessments with score- Care Planning', () => ({
    care_recipient_id: id,
    type: assessmentType,
  }));

  // The route may carry no name; the fallback gives getAssessmentName a string in that case too.
  const title = getAssessmentName({ ...assessmentType, name: assessmentType.name ?? '' });
  const page = { careRecipient, title };
  if (error) return <ErrorMessage {...page} onRetry={retry} />;
  if (!assessments) return <Loading {...page} />;
  if (!assessments.length) {
    const reason = t('assessments.assessments_with_score_list.no_assessment_available', {
      assessmentName: title,
    });
    return <NoAssessment {...page} reason={reason} />;
  }
  // With the page title 'Waterlow', a first section of that name gets an empty header and draws
  // none, while a second one at index 1 keeps 'Waterlow' above its card. The index is that of the
  // sorted list, so the sorting has to come before map.
  return (
    <PageContainer>
      <CareRecipientHeading {...page} />
      <SectionList
        sections={newestFirst(assessments).map((assessment, index) => ({
          name: withoutRepeatedTitle(getAssessmentTitle(assessment, careRecipient), index, title),
          data: [assessment],
        }))}
        keyExtractor={(assessment) => assessment.id}
        renderSectionHeader={({ section: { name } }) => <Header header={name} type={assessmentType.type} />}
        renderItem={({ item }) => <Score assessment={item} careRecipient={careRecipient} />}
        stickySectionHeadersEnabled
        // Nothing here can be pressed, so a keyboard scrolls the list itself.
        tabIndex={0}
        contentContainerStyle={styles.content}
      />
    </PageContainer>
  );
}

export default withProfiler(AssessmentWithScore, { name: 'AssessmentWithScore' });

const styles = StyleSheet.create({ content: { paddingBottom: theme.space.lg } });
