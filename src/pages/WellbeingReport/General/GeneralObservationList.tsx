/*
 * Lists the general notes of the visit and is the starting point for adding, editing and removing
 * them. Adding and editing open the same form; only the id in the route tells them apart. An edit
 * is tracked for analytics first, and finishing leads back to the report page. Removal is left to
 * the callback that the list screen passes to each summary.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { ObservationListScreen } from '@/modules/ObservationRecords/ObservationListScreen';
import { NavigationService } from '@/navigation/navigationService';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { getCurrentUserAgencyId } from '@/state/user/userSelectors';
import { WellbeingStackPages } from '../reportRoutes';
import { type GeneralObservation, GeneralObservationSummary } from './GeneralObservationSummary';
import { GeneralObservationScreen } from './generalRoutes';

/**
 * Without an id the form starts empty. The add button calls this through its own arrow function,
 * so no argument of handleAdd can end up as the id.
 */
const openForm = (editedId?: string) =>
  void NavigationService.navigate(GeneralObservationScreen.GENERAL_OBSERVATION, { editedId });

export function GeneralObservationList() {
  const { t } = useTranslation();
  const agency_id = useSelector(getCurrentUserAgencyId);
  useScreenView('Observations list - General notes', () => ({}));

  const edit = ({ id, event_type, care_recipient_id, visit_id, caregiver_id }: GeneralObservation) => {
    // Not awaited: the form opens without waiting for the tracking.
    void AnalyticsService.trackV2('Observation edited - General notes', {
      observation_type: event_type,
      care_recipient_id,
      visit_id,
      agency_id,
      user_id: caregiver_id,
    });
    openForm(id);
  };

  return (
    <ObservationListScreen
      title={t('wellbeing_report.general_note.add_general_observation')}
      subtitle={t('wellbeing_report.general_note.add_general_observation_description')}
      ctaText={t('wellbeing_report.general_note.finish_observations')}
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isRelevant={({ event_type }) => event_type === EventType.general_observation}
      handleAdd={() => openForm()}
      renderCustomSummary={(record, remove) => (
        <GeneralObservationSummary
          event={record as GeneralObservation}
          handleEdit={edit}
          handleRemove={remove}
        />
      )}
    />
  );
}
