/*
 * Puts together the seizure section of the report: a list of recorded seizures, a summary of one
 * of them and the form that adds another. The list leads to the other two by route name and hands
 * the summary just the id of the pressed entry. The stack is told which route to open on with
 * records and which without.
 */
import { useTranslation } from 'react-i18next';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { ObservationListScreen } from '@/modules/ObservationRecords/ObservationListScreen';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/vendors/useScreenView';
import { recordingForm } from '../recordingForm';
import { WellbeingStackPages } from '../reportRoutes';
import { sectionStack } from '../sectionStack';
import { RecordNewSeizureObservationFlow } from './RecordNewSeizureObservationFlow';
import { SeizureObservationScreen } from './seizureForm';
import { SeizureSummaryScreen } from './SeizureSummaryScreen';

/**
 * SEIZURES_FLOW is the form as a whole, a single route of this stack; its questions have routes of
 * their own, the keys of `steps`.
 */
const { LIST_OBSERVATIONS, SEIZURES_FLOW, SUMMARY } = SeizureObservationScreen;

/**
 * Supplies wording, filter and destinations to the shared list. Finishing only navigates to the
 * report page; nothing is saved by that press.
 */
function SeizureListObservationsScreen() {
  const { t } = useTranslation();
  useScreenView('Observations list - Seizure Monitoring', () => ({}));
  return (
    <ObservationListScreen
      title={t('wellbeing_report.seizures.add_seizure')}
      subtitle={t('wellbeing_report.seizures.add_seizure_description')}
      ctaText={t('wellbeing_report.seizures.finish_observations')}
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isRelevant={({ event_type }) => event_type === EventType.seizure_observation}
      handleAdd={() => void NavigationService.navigate(SEIZURES_FLOW)}
      handleObservationSummaryPress={({ id }) => void NavigationService.navigate(SUMMARY, { eventId: id })}
    />
  );
}

/**
 * Without records the form itself comes first, since a list would have nothing to show.
 */
export default sectionStack({
  name: 'SeizuresRouter',
  grouping: ObservationGrouping.seizures,
  screens: { [LIST_OBSERVATIONS]: SeizureListObservationsScreen, [SUMMARY]: SeizureSummaryScreen },
  flows: {
    [SEIZURES_FLOW]: recordingForm({
      grouping: ObservationGrouping.seizures,
      eventType: EventType.seizure_observation,
      listRoute: LIST_OBSERVATIONS,
      Form: RecordNewSeizureObservationFlow,
    }),
  },
  opensOn: { recorded: LIST_OBSERVATIONS, empty: SEIZURES_FLOW },
});
