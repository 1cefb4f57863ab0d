/*
 * Lists a client's completed assessments in two groups and opens the chosen one. The page first
 * settles whether the phone is online; only then does it mount the part that requests the
 * completed types. That part passes the full result to both groups, and each picks out its own
 * kinds in a fixed order. Failure, loading and an empty group have their own displays, so an empty
 * list is never mistaken for one still on its way.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ADDITIONAL_ASSESSMENTS, NEEDS_ASSESSMENTS, type AssessmentType } from '@/domain/assessments';
import { getCallName } from '@/domain/personNames';
import { getAssessmentName } from '@/i18n/texts/assessmentNames';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { NavigationService } from '@/navigation/navigationService';
import { useCompletedAssessmentTypes } from '@/services/records/assessments';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { Button } from '@/ui/buttons/Button';
import { Mascot } from '@/ui/drawings/Mascot';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { AssessmentRoutes } from './assessmentRoutes';
import { NoAssessment } from './AssessmentStates';
import { useReportedError } from './useReportedError';

interface GroupProps {
  title: string;
  /** In the order in which they are listed. */
  order: readonly (keyof typeof AssessmentRoutes)[];
  /**
   * The complete result, not just this group's share; `order` does the selecting.
   */
  assessmentTypes: readonly AssessmentType[];
  careRecipient: CareRecipientRecord;
}

function AssessmentsList({ title, order, assessmentTypes, careRecipient }: GroupProps) {
  const { t } = useTranslation();
  // Walks the fixed order rather than the result. With order A, B, C and completed C, A the rows
  // are A, C: B yields an empty array, which `flatMap` drops. A type outside `order` gets no row,
  // and of two entries with one type `find` takes the first.
  const rows = order.flatMap((type) => {
    const assessmentType = assessmentTypes.find((one) => one.type === type);
    return assessmentType ? [{ type, assessmentType }] : [];
  });
  return (
    <View style={styles.group}>
      <Heading style={styles.text}>{title}</Heading>
      {rows.length ? null : (
        <ThemedText regular color="darkGray" style={styles.text}>
          {t('assessments.list.no_assessments_available')}
        </ThemedText>
      )}
      {rows.map(({ type, assessmentType }) => (
        <PressableListItem
          key={type}
          label={getAssessmentName({ type, name: assessmentType.name ?? '' })}
          accessibilityLabel={t('assessments.list.view_assessment')}
          onPress={() =>
            NavigationService.navigate(AssessmentRoutes[type], {
              careRecipientId: careRecipient.id,
              assessmentType,
            })
          }
        />
      ))}
    </View>
  );
}

/**
 * Kept apart from the page so that its request hook runs only while this part is mounted, that is,
 * online.
 */
function Groups({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const { data: assessmentTypes, error, retry } = useCompletedAssessmentTypes(careRecipient.id);
  // Stands before the branches because hooks must be called on each render, with or without an
  // error.
  useReportedError(error);
  // Checked before the data: a failed request without data would otherwise look like one that is
  // still loading. Retrying is offered here because the request belongs to this component.
  if (error) {
    const reason = t('assessments.error_message.error_fetching_list', {
      careRecipientName: getCallName(careRecipient),
    });
    return (
      <EmptyState image={<Mascot mood="think" />} subtitle={reason}>
        <Button secondary text={t('global.retry')} clickHandler={retry} />
      </EmptyState>
    );
  }
  // Only missing data counts as loading. An empty array is truthy, passes this line and makes both
  // groups say that nothing is available.
  if (!assessmentTypes) return <LoadingRows />;
  // Both groups get the same data and client; they differ in title and order alone.
  const common = { assessmentTypes, careRecipient };
  return (
    <>
      <AssessmentsList
        title={t('assessments.list.needs_assessments')}
        order={NEEDS_ASSESSMENTS}
        {...common}
      />
      <AssessmentsList
        title={t('assessments.list.additional_assessments')}
        order={ADDITIONAL_ASSESSMENTS}
        {...common}
      />
    </>
  );
}

/** The kinds of assessment that were completed for a client. They can only be read online. */
function AllAssessments() {
  // The hooks all run before the offline branch, so losing the connection while the page is open
  // does not change their order.
  const { t } = useTranslation();
  const stickyHead = useStickyHead();
  const careRecipient = useClientOnPage();
  const isOnline = useSelector(isNetworkAvailable);
  // Passed as a function, which leaves it to the hook when the client's id is read.
  useScreenView('View assessments list - Care Planning', () => ({ care_recipient_id: careRecipient.id }));
  const title = t('assessments.list.all_assessments');
  // Replaces the whole content, so the request is not started offline. When the connection
  // returns, `Groups` mounts and asks afresh.
  if (!isOnline) {
    return (
      <NoAssessment
        careRecipient={careRecipient}
        title={title}
        reason={t('assessments.list.offline_status_text')}
        mood="sleep"
      />
    );
  }
  // `stickyHeaderIndices` counts the ScrollView's direct children, so wrapping or reordering the
  // heading and the groups would change which of them sticks.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead} contentContainerStyle={styles.page}>
        <CareRecipientHeading careRecipient={careRecipient} title={title} />
        <Groups careRecipient={careRecipient} />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The name is given as text, so it does not depend on the function's own name, which minifying may
 * shorten.
 */
export default withProfiler(AllAssessments, { name: 'AllAssessments' });

/**
 * `flexGrow` lets short content, such as the error display, fill the screen, while a long list can
 * still grow beyond it and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  group: { marginBottom: theme.space.med },
  text: { marginHorizontal: 18, marginBottom: theme.space.xs },
});
