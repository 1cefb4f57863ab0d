/*
 * Loads one full assessment by the summary's id and draws its questions in sections, below a
 * heading with the completion date and the assessor. The answers come from the records service,
 * while the assessor's name comes from the Redux store, for which an effect requests the staff if
 * the user may list caregivers. The two arrive independently, so the page can appear before the
 * name does. The title is taken from the summary and is therefore ready for the loading and error
 * pages too.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getAnswerText, groupBySection, type QuestionWithAnswer } from '@/domain/assessmentAnswers';
import { interpolateValuesIntoText, type AssessmentSummary } from '@/domain/assessments';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { writeNumber } from '@/i18n/language/writeNumber';
import { getAssessmentTitle } from '@/i18n/texts/assessmentNames';
import { readTime } from '@/i18n/times/agencyTimes';
import { writeDate } from '@/i18n/times/writeDate';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { useAssessment } from '@/services/records/assessments';
import { reportOnce } from '@/services/vendors/reportOnce';
import { fetchCaregiversOrManagers } from '@/state/caregivers/caregiversActions';
import { getCaregiversById } from '@/state/caregivers/caregiversSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingText } from '@/ui/text/ReadingText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ErrorMessage, Loading, NoAssessment } from './AssessmentStates';
import { Header, withoutRepeatedTitle } from './SectionHeader';
import { useReportedError } from './useReportedError';

interface Props {
  careRecipient: CareRecipientRecord;
  assessmentSummary: AssessmentSummary;
}

function Question({ row, careRecipient }: Pick<Props, 'careRecipient'> & { row: QuestionWithAnswer }) {
  const { t } = useTranslation();
  // Undefined means that no text could be made from the answer. The card then shows a fixed
  // sentence, followed after a blank line by the note if there is one: 'Not shown' and 'Ask again'
  // become two paragraphs, and without a note filter drops the false value. An empty string is not
  // undefined and is shown as it is.
  const text = getAnswerText(row, { writeNumber, yes: t('global.yes'), no: t('global.no') });
  const unknown = t('assessments.assessments_without_score_list.answer_not_shown');
  if (text === undefined)
    reportOnce('Impossible to get value for', { answer_type: row.answer?.answer?.type });
  return (
    <Card style={styles.question}>
      <ThemedText fontWeight="bold">
        {interpolateValuesIntoText(row.question.title, careRecipient)}
      </ThemedText>
      <ReadingText>
        {text ?? [unknown, row.hasNote && row.answer?.note].filter(Boolean).join('\n\n')}
      </ReadingText>
    </Card>
  );
}

/** An assessment, question by question. */
export function AssessmentWithoutScoreList({ careRecipient, assessmentSummary }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { id } = careRecipient;
  const canViewCaregivers = useHasPermission(AgencyPermissions.CAREGIVERS_LIST);
  const staff = useSelector(getCaregiversById);
  const { data: assessment, error, retry } = useAssessment(id, assessmentSummary.id);
  useReportedError(error);
  // Without the permission nothing is requested from here. As canViewCaregivers is a dependency,
  // the request still goes out if the permission turns up after the first render.
  useEffect(() => {
    if (canViewCaregivers) dispatch(fetchCaregiversOrManagers());
  }, [canViewCaregivers, dispatch]);

  const title = getAssessmentTitle(assessmentSummary, careRecipient);
  const page = { careRecipient, title };
  if (error) return <ErrorMessage {...page} onRetry={retry} />;
  // Undefined means no result yet; another falsy value, such as null, means a result without an
  // assessment and gets the page with a reason.
  if (assessment === undefined) return <Loading {...page} />;
  if (!assessment) {
    const reason = t('assessments.assessments_without_score_list.no_assessment_available');
    return <NoAssessment {...page} reason={reason} />;
  }

  const completedAt = readTime(assessment.completed_at);
  // A lookup that finds nobody is no error: the heading says that the information is not
  // available, and useSelector renders the page again once the store holds that person.
  const assessor = staff[assessment.completed_by ?? ''];
  const about = [
    completedAt &&
      t('assessments.assessments_without_score_list.date_completed', {
        assessmentDate: writeDate(completedAt, 'longDate'),
      }),
    `${t('assessments.assessments_without_score_list.assessor')} ${
      assessor
        ? getFullname(assessor)
        : t('assessments.assessments_without_score_list.information_not_available')
    }`,
  ];
  // A medical condition has its label put into a translated phrase and skips the test for a
  // repeated title, even as the first section.
  const sections = groupBySection(assessment).map(({ label, isMedicalCondition, rows }, index) => ({
    title: isMedicalCondition
      ? t('assessments.assessments_without_score_list.medical_condition', { sectionlabel: label })
      : withoutRepeatedTitle(label, index, title),
    data: rows,
  }));
  // The index in the key tells apart a question that occurs twice in a section, as in 'q1 0' and
  // 'q1 3'. The heading is part of the list here, so it scrolls away and leaves the height to the
  // questions.
  return (
    <PageContainer>
      <SectionList
        sections={sections}
        keyExtractor={({ question }, index) => `${question.id} ${index}`}
        ListHeaderComponent={<CareRecipientHeading {...page} subtitle={about.filter(Boolean).join('\n')} />}
        renderSectionHeader={({ section }) => <Header header={section.title} />}
        renderItem={({ item }) => <Question row={item} careRecipient={careRecipient} />}
        stickySectionHeadersEnabled
        // Nothing here can be pressed, so a keyboard scrolls the list itself.
        tabIndex={0}
        contentContainerStyle={styles.content}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: theme.space.lg },
  question: { gap: theme.space.xxs },
});
