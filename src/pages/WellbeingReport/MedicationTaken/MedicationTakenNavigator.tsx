/*
 * Records whether the regular medicines were taken, as one answer for the whole visit. The form
 * starts from the first earlier answer, goes through a selection and a note, and on submit
 * replaces earlier answers with new ones before it returns to the report page. Records of single
 * doses, marked by their task_instance_id, are left out of both the starting values and the
 * clearing.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ObservationGroupingMapping } from '@/domain/observationGroupings';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { Observation } from '@/state/visit/visitActions';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { WellbeingStackPages } from '../reportRoutes';
import { MedicationTakenScreen, type MedicationValues } from './medicationForm';
import { MedicationTakenNote, RegularTakenSelection } from './medicationSteps';

type Props = ObservationProps<'medication_taken'>;

/** The office may have managed the medicines until a moment ago: the record of a single dose is none of these answers. */
const isAnswer = (record: object) => !('task_instance_id' in record);

/** The first answer that the visit holds. */
const valuesOf = ([recorded]: Props['observations']): MedicationValues =>
  recorded
    ? {
        regular_taken: recorded.event_type === 'regular_medication_taken',
        additional_taken: recorded.event_type === 'additional_medication_taken',
        note: recorded.note,
      }
    : {};

const Stack = createNativeStackNavigator();

/** One answer for the whole visit: a new one takes the place of all that was said before. */
function MedicationTaken({ observations, addObservations, clearObservations }: Props) {
  // Taken once, so the starting values stay put while submit changes the observations.
  const [initialValues] = useState(() => valuesOf(observations.filter(isAnswer)));
  const submit = ({ regular_taken, additional_taken, note }: MedicationValues) => {
    // An undefined note is left out of the records altogether, while an empty one is kept.
    const answer = note === undefined ? {} : { note };
    const answers: Observation[] = [
      regular_taken
        ? { event_type: 'regular_medication_taken', ...answer }
        : { event_type: 'regular_medication_not_taken', ...answer },
    ];
    // Neither step here asks for this; it comes back only from the initial values, and shares the
    // note with the main answer.
    if (additional_taken) answers.push({ event_type: 'additional_medication_taken', ...answer });
    // Clearing must come before adding: the new answers have no task_instance_id either, so
    // isAnswer would match and remove them too. It runs once for each event type of the grouping.
    if (observations.length)
      ObservationGroupingMapping.medication_taken.forEach((type) =>
        clearObservations(type as Observation['event_type'], isAnswer),
      );
    addObservations(answers);
    NavigationService.navigate(WellbeingStackPages.ReportPage);
  };
  return (
    <Form<MedicationValues> initialValues={initialValues} onSubmit={submit}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={MedicationTakenScreen.RegularTakenSelection} component={RegularTakenSelection} />
        <Stack.Screen name={MedicationTakenScreen.NoteTaking} component={MedicationTakenNote} />
      </Stack.Navigator>
    </Form>
  );
}

export default withProfiler(connectWithObservationProps(MedicationTaken, 'medication_taken'), {
  name: 'MedicationTakenNavigator',
});
