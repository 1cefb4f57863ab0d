/*
 * Shows the sections of the report for the ongoing visit, with what has been recorded in each.
 * Permissions, the network state and earlier observations decide which sections appear; each one
 * then picks its own records out of the visit's observations. Pressing a section opens its route.
 * Once there is at least one observation, a button lets the carer finish, which tracks the event
 * and goes to the visit page.
 */
import { i18n } from '@/i18n/i18n';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import {
  type ObservationGrouping,
  ObservationGroupingMapping,
  observationGroupingOrder,
} from '@/domain/observationGroupings';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { getFirstname } from '@/domain/personNames';
import { nameForSection } from '@/i18n/texts/observationTexts';
import { countObservationEventsForAnalytics } from '@/modules/ObservationRecords/observationKinds';
import {
  descriptionForSection,
  iconSourceForSection,
  type SectionRecord,
} from '@/modules/ObservationRecords/observationSections';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCurrentVisitRecipient, getOngoingVisit } from '@/state/visit/visitSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { Button } from '@/ui/buttons/Button';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { capitalise } from '@/utils/capitalise';

/** "IVY" and "ivy" are Ivy; Anne-Marie stays as she is. */
const inNameCase = (name: string) => capitalise(name === name.toUpperCase() ? name.toLowerCase() : name);

/** Which sections the agency and the client want reported. */
function useSections({ careRecipientId, observations }: OngoingVisit): ObservationGrouping[] {
  const isConnected = useSelector(isNetworkAvailable);
  // Asked for this client by id; the permissions below are asked for without one.
  const managesMedication = useHasPermission(RecipientPermissionTemplate.MEDICATION_VIEW, careRecipientId);
  const reportsSymptoms = useHasPermission(AgencyPermissions.COVID19_SYMPTOMS_REPORT);
  const usesSymptomChecker = useHasPermission(AgencyPermissions.NHS_111_COVID_19_SYMPTOMS_REPORT);
  const hasComplexCare = useHasPermission(AgencyPermissions.COMPLEX_CARE_OBSERVATIONS_WRITE);
  // The checker is a page of the health service. What it has answered can be read without a signal.
  const hasAssessment = observations.some(
    ({ event_type }) => event_type === EventType.nhs_covid_19_assessment_completed,
  );
  // Offline the checker stays only if this visit already has a completed assessment. Otherwise the
  // app's own symptom section takes its place, provided that `reportsSymptoms` is granted. The two
  // are never listed together.
  const canCheckSymptoms = usesSymptomChecker && (isConnected || hasAssessment);

  // The `Record` type makes the compiler demand an entry for every grouping, so a new one can't be
  // forgotten here. An undefined value hides the section just as false does.
  const isWanted: Record<ObservationGrouping, boolean | undefined> = {
    general: true,
    covid_19_symptoms: !canCheckSymptoms && reportsSymptoms,
    nhs_covid_19_symptom_checker: canCheckSymptoms,
    // They have a flow of their own.
    concern_raised: false,
    medication_taken: !managesMedication,
    fluid_intake: true,
    food_intake: true,
    physical_health: true,
    toilet_visit_recorded: true,
    mood: true,
    mental_health: true,
    blood_tests: hasComplexCare,
    urine_tests: hasComplexCare,
    vital_signs: hasComplexCare,
    seizures: hasComplexCare,
    weight: true,
  };
  // The order on the page comes from `observationGroupingOrder`, not from the object above; a
  // grouping that is missing there would not show even if wanted.
  return observationGroupingOrder.filter((grouping) => isWanted[grouping]);
}

function Section({
  grouping,
  observations,
}: {
  grouping: ObservationGrouping;
  observations: SectionRecord[];
}) {
  // Widened to strings because `includes` on the narrower literal types would not accept an
  // arbitrary event type.
  const eventTypes: readonly string[] = ObservationGroupingMapping[grouping];
  // One section can gather several event types, and an event whose type is not in this mapping is
  // left out of the row.
  const records = observations.filter(({ event_type }) => eventTypes.includes(event_type));
  const name = nameForSection(grouping);
  const description = descriptionForSection(grouping, records);
  // The spoken name uses the description and falls back to the section's name if there is none.
  // The grouping doubles as the route name, so each section shown needs a route called exactly
  // that.
  return (
    <PressableListItem
      accessibilityLabel={i18n.t('spoken.report_item', { name: description || name })}
      icon={iconSourceForSection(grouping, records)}
      label={name}
      description={description}
      isQuiet={!records.length}
      onPress={() => void NavigationService.navigate(grouping)}
    />
  );
}

/**
 * Takes the visit as a prop, so its hooks can rely on one being there; `ReportPage` makes that
 * check.
 */
function Report({ visit }: { visit: OngoingVisit }) {
  const { t } = useTranslation();
  const recipient = useSelector(getCurrentVisitRecipient);
  const isConnected = useSelector(isNetworkAvailable);
  const sections = useSections(visit);
  const stickyHead = useStickyHead();
  const { visitId, careRecipientId, observations } = visit;
  // Sent with both the screen view and the finish event, so that the two can be matched.
  const ids = { care_recipient_id: careRecipientId, visit_id: visitId };
  useScreenView('View Observations Input - Report Submission', () => ({
    ...ids,
    number_of_observations: observations.length,
  }));

  // Saves nothing: the observations are in the visit already. Tracking is not awaited, so a slow
  // or missing connection does not hold up the navigation.
  const finish = () => {
    void AnalyticsService.track('Finish Observation Reporting - Report Submission', {
      ...ids,
      offline: !isConnected,
      ...countObservationEventsForAnalytics(observations),
    });
    NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
  };

  // The finish button is left out while there are no observations, so an empty report can't be
  // finished from here.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead} contentContainerStyle={underButton}>
        <PageHeading
          showActiveVisitInfo
          title={t('wellbeing_report.report_page.what_happened_during_visit', {
            careRecipient: inNameCase(getFirstname(recipient)),
          })}
          subtitle={t('wellbeing_report.report_page.fill_in_observations')}
        />
        {sections.map((grouping) => (
          <Section key={grouping} grouping={grouping} observations={observations} />
        ))}
      </ScrollView>
      {observations.length ? (
        <Button
          primary
          floating
          text={t('wellbeing_report.report_page.finish_reporting')}
          accessibilityLabel={t('spoken.finish_report')}
          clickHandler={finish}
        />
      ) : null}
    </PageContainer>
  );
}

/** What can be said about the visit, and what has been said already. */
function ReportPage() {
  // Without an ongoing visit the page renders nothing, for instance if the visit ends while it is
  // open.
  const visit = useSelector(getOngoingVisit);
  return visit ? <Report visit={visit} /> : null;
}

export default withProfiler(ReportPage, { name: 'ReportPage' });
