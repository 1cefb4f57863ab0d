/*
 * Asks for one weight and, on a second screen, a note. Both screens live inside a single Form, so
 * one submit hands weight and note together to save. There the entry is converted to kilograms,
 * the weights it replaces are cleared, the new one is added and the report is shown again. What
 * was recorded for the day comes from useRecordOfDay, which also supplies the test for what is
 * replaced.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { toKilograms } from '@/domain/weight';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { useRecordOfDay } from '../useRecordOfDay';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { WellbeingStackPages } from '../reportRoutes';
import { WeightScreen, type WeightValues } from './weightForm';
import { WeightInput } from './WeightInput';

const WeightNote = () => <NoteTakingScreen buttonTitle="wellbeing_report.add_notes" />;

const Stack = createNativeStackNavigator();

/** Another weight takes the place of that of the same day, and stands beside that of another: a sudden gain must show. */
function WeightNavigator({ observations, addObservation, clearObservations }: ObservationProps<'weight'>) {
  const { recorded, isReplaced } = useRecordOfDay(observations);

  const save = ({ note, ...weight }: WeightValues) => {
    const weight_kg = toKilograms(weight);
    // An entry that gives no weight, or zero, ends here with false, before any earlier record is
    // touched.
    if (!weight_kg) return false;
    // Clearing comes before adding, so the filter only meets weights that were there before this
    // one.
    clearObservations(EventType.weight_observation, isReplaced);
    addObservation({
      event_type: EventType.weight_observation,
      weight_kg,
      note,
    });
    return NavigationService.navigate(WellbeingStackPages.ReportPage);
  };

  // A weight already recorded for the day is filled in, in kilograms because that is how it is
  // stored: 80.5 becomes the text "80.5".
  return (
    <Form<WeightValues>
      initialValues={{ unit: 'kg', kilograms: recorded && String(recorded.weight_kg), note: recorded?.note }}
      onSubmit={save}
    >
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={WeightScreen.INPUT} component={WeightInput} />
        <Stack.Screen name={WeightScreen.NOTE_TAKING} component={WeightNote} />
      </Stack.Navigator>
    </Form>
  );
}

export default withProfiler(connectWithObservationProps(WeightNavigator, ObservationGrouping.weight), {
  name: 'WeightNavigator',
});
