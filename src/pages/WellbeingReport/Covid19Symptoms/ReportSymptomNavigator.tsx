/*
 * Lets the user choose COVID-19 symptoms, add a note and record both as one observation. A single
 * form surrounds the two screens, so the selection and the note live in the same values while the
 * user moves between them. Submitting removes the records that the new one replaces, adds the new
 * one and returns to the report page.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext } from 'react';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { BackButtonWithPopup } from '@/modules/NoteTaking/BackButtonWithPopup';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { useRecordOfDay } from '../useRecordOfDay';
import { NavigationService } from '@/navigation/navigationService';
import { CareRecipientIdContext, useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { WellbeingStackPages } from '../reportRoutes';
import { Covid19SymptomsScreen, NONE, type SymptomValues } from './symptomForm';
import { SymptomSelection } from './SymptomSelection';

/**
 * Defined outside the navigator so that it stays the same component from render to render; an
 * inline function would remount the screen and lose its local state.
 */
const SymptomsNote = () => <NoteTakingScreen buttonTitle="wellbeing_report.covid_19_symptoms.add_symptoms" />;

const Stack = createNativeStackNavigator();

/** Another answer takes the place of that of the same day, and stands beside that of another. */
function ReportSymptomNavigator({
  observations,
  addObservation,
  clearObservations,
}: ObservationProps<'covid_19_symptoms'>) {
  // The context may hold null; the observation gets undefined instead.
  const care_recipient_id = useContext(CareRecipientIdContext) ?? undefined;
  // recorded fills the form at the start, and isReplaced later picks the records to remove. Both
  // come from one hook, so what is shown and what is replaced follow the same rule.
  const { recorded, isReplaced } = useRecordOfDay(observations);
  useScreenView('View ReportSymptomNavigator', () => ({ number_of_observations: observations.length }));

  const save = ({ symptoms, note }: SymptomValues) => {
    // Removal comes before the addition, so the new record is not in the list yet and cannot be
    // taken for one to be replaced. The choice "none" exists in the form only: ['none'] is
    // recorded as an empty list.
    clearObservations(EventType.covid_19_symptoms_observed, isReplaced);
    addObservation({
      id: uuid(),
      event_type: EventType.covid_19_symptoms_observed,
      care_recipient_id,
      symptoms: symptoms.includes(NONE) ? [] : symptoms,
      note,
    });
    return NavigationService.navigate(WellbeingStackPages.ReportPage);
  };

  // Without a record the symptoms start as an empty list, not undefined, because the selection
  // screen reads their length at once.
  return (
    <Form<SymptomValues>
      initialValues={{ symptoms: recorded?.symptoms ?? [], note: recorded?.note }}
      onSubmit={save}
    >
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={Covid19SymptomsScreen.ItemSelection} component={SymptomSelection} />
        <Stack.Screen
          name={Covid19SymptomsScreen.NoteTaking}
          component={SymptomsNote}
          options={({ navigation }) => ({
            headerLeft: () => <BackButtonWithPopup onPress={() => navigation.goBack()} />,
          })}
        />
      </Stack.Navigator>
    </Form>
  );
}

export default withProfiler(
  connectWithObservationProps(ReportSymptomNavigator, ObservationGrouping.covid_19_symptoms),
  { name: 'ReportSymptomNavigator' },
);
