/*
 * Records drinks one at a time through a series of screens: whether the drink was observed, its
 * route, its type, the volume and, if wanted, a note. One form wraps the whole navigator, so each
 * step adds to the same values. Submitting turns them into a single observation and goes to the
 * summary, from which the next drink can be started. The summary is registered first, which makes
 * it the opening screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { typeOfDrink } from '@/i18n/texts/drinkTables';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { FluidIntakeScreen, type FluidIntakeFormValues } from './fluidForm';
import { FluidIntakeSummaryScreen } from './FluidIntakeSummaryScreen';
import { FluidNote } from './FluidNote';
import { FluidQuantity } from './FluidQuantity';
import { FluidRoute } from './FluidRoute';
import { FluidTypeSelection } from './FluidTypeSelection';
import { ObservedSelection } from './ObservedSelection';

const Stack = createNativeStackNavigator();

/** Drinks, one at a time: each is recorded with its last step. */
function Drinks({ addObservations }: ObservationProps<'fluid_intake'>) {
  // The result goes back to the Form: false if an answer was missing and nothing was recorded,
  // true once the drink is added.
  const submit = (values: FluidIntakeFormValues) => {
    // A volume that was never entered is recorded as 0 and does not hold up the submission, unlike
    // the three answers checked next.
    const { observed, route, fluid_coding, volume_ml = 0, wants_note, note } = values;
    // `observed` is compared with undefined because false is a valid answer; a plain negation
    // would reject each drink that was not observed.
    if (observed === undefined || !route || !fluid_coding) return false;
    // The type is derived from the code of the drink, so the two cannot disagree. The note is
    // added only if it is wanted and not empty: text left over after the wish was withdrawn stays
    // out, and the record then has no note field at all.
    addObservations([
      {
        event_type: EventType.fluid_intake_observation,
        observed,
        route: { coding: [route] },
        fluid: typeOfDrink(fluid_coding.code),
        fluid_code: { coding: [fluid_coding] },
        consumed_volume_ml: volume_ml,
        ...(wants_note && note && { note }),
      },
    ]);
    // Comes after the addition, so the summary already has the new drink to show.
    NavigationService.navigate(FluidIntakeScreen.MULTIPLE_FLUID_INTAKE);
    return true;
  };
  // The values start empty, so a recorded drink is never loaded back into the form here.
  return (
    <Form<FluidIntakeFormValues> initialValues={{}} onSubmit={submit}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={FluidIntakeScreen.MULTIPLE_FLUID_INTAKE} component={FluidIntakeSummaryScreen} />
        <Stack.Screen name={FluidIntakeScreen.FLUID_SELECTION} component={ObservedSelection} />
        <Stack.Screen name={FluidIntakeScreen.FLUID_ROUTE} component={FluidRoute} />
        <Stack.Screen name={FluidIntakeScreen.FLUID_TYPE} component={FluidTypeSelection} />
        <Stack.Screen name={FluidIntakeScreen.FLUID_QUANTITY} component={FluidQuantity} />
        <Stack.Screen name={FluidIntakeScreen.FLUID_NOTE} component={FluidNote} />
      </Stack.Navigator>
    </Form>
  );
}

/**
 * Drinks takes only addObservations from the connected props; the summary screen is not given the
 * records through this component.
 */
export default withProfiler(connectWithObservationProps(Drinks, ObservationGrouping.fluid_intake), {
  name: 'CustomMultipleFluidIntake',
});
