/*
 * Holds the checker and the note screen in one navigator inside one form. The checker comes first;
 * its submit button leads to the note, and submitting the form calls `save`. That adds the events
 * to the visit, tied to the assessment id in the store, and then returns to the report. The
 * answers given in the web page are not part of these events.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { localTimestamp } from '@/i18n/times/agencyTimes';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getAssessmentId } from '@/state/nhsWebView/nhsWebViewSelectors';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { useOnlyWayBack } from '@/ui/header/useOnlyWayBack';
import { WellbeingStackPages } from '../reportRoutes';
import { checkerRoutes } from './checkerRoutes';
import { CancelButton, SubmitButton } from './headerControls';
import { NHS111Covid19SymptomChecker } from './NHS111Covid19SymptomChecker';

function SymptomsNote() {
  // The checker would begin anew.
  useOnlyWayBack(() => undefined);
  return (
    <NoteTakingScreen
      buttonTitle="Add symptoms to report"
      emptyStateButtonText=""
      heading={{
        title: 'Is there anything else to add?',
        subtitle: 'Please add any extra details below (optional)',
      }}
    />
  );
}

/**
 * Created once at module level; a navigator made during a render would be a new component each
 * time and lose its screens' state.
 */
const Stack = createNativeStackNavigator();

/** The carer answers the health service's questions for the client. What the visit records is that it was done. */
function NHSSymptomCheckerStack({ addObservations }: ObservationProps<'nhs_covid_19_symptom_checker'>) {
  const care_recipient_id = useContext(CareRecipientIdContext) ?? undefined;
  const assessment_id = useSelector(getAssessmentId) ?? '';

  const save = ({ note }: { note?: string }) => {
    // A function rather than a shared object, so that each event gets an id and a timestamp of its
    // own.
    const record = () => ({ id: uuid(), timestamp: localTimestamp(), care_recipient_id, assessment_id });
    // The note is optional. With the note "Coughs at night" two events are added, the note first
    // and the completion second; without a note only the completion is.
    addObservations([
      ...(note
        ? [{ ...record(), event_type: EventType.nhs_covid_19_assessment_note_added, note } as const]
        : []),
      { ...record(), event_type: EventType.nhs_covid_19_assessment_completed },
    ]);
    // The answers went to the health service's own page.
    closeWithoutAsking(() => void NavigationService.navigate(WellbeingStackPages.ReportPage));
  };

  return (
    <Form<{ note?: string }> initialValues={{}} onSubmit={save}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen
          name={checkerRoutes.checker}
          component={NHS111Covid19SymptomChecker}
          options={{ headerLeft: () => <CancelButton />, headerRight: () => <SubmitButton /> }}
        />
        <Stack.Screen
          name={checkerRoutes.note}
          component={SymptomsNote}
          options={{ headerLeft: () => null }}
        />
      </Stack.Navigator>
    </Form>
  );
}

/**
 * The connection to this grouping supplies `addObservations`, and the profiler wraps the connected
 * component.
 */
export default withProfiler(
  connectWithObservationProps(NHSSymptomCheckerStack, ObservationGrouping.nhs_covid_19_symptom_checker),
  { name: 'NHSSymptomCheckerStack' },
);
