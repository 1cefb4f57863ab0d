/*
 * Builds a component that spreads one form over several screens and records its result. The form
 * wraps the navigator, so the steps share its values while the user moves back and forth.
 * `toiletFlow` makes a new component type with every call, so call it once at module level: within
 * a render it would remount the form and drop what was entered.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { DefaultValues, FieldValues } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { NavigationService } from '@/navigation/navigationService';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import type { Observation } from '@/state/visit/visitActions';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { MultipleToiletScreen } from './toiletRoutes';

interface Flow<Values extends FieldValues> {
  /**
   * Falls back to an empty object, so a flow whose fields may all be undefined can leave it out.
   */
  initialValues?: DefaultValues<Values>;
  /** The screens by route, the first one first. */
  steps: Record<string, ComponentType>;
  /** Without a record the form only closes. */
  toObservations(values: Values): Observation[];
}

const Stack = createNativeStackNavigator();

/** A form in steps, which ends on the section's list. */
export const toiletFlow = <Values extends FieldValues>({
  initialValues = {} as DefaultValues<Values>,
  steps,
  toObservations,
}: Flow<Values>) =>
  connectWithObservationProps(function ToiletFlow({
    addObservations,
  }: ObservationProps<'toilet_visit_recorded'>) {
    const { t } = useTranslation();
    const dispatch = useDispatch();
    const submit = (values: Values) => {
      const observations = toObservations(values);
      // All records of a visit are added in one call. An empty list adds nothing and tells the
      // user so.
      if (observations.length) addObservations(observations);
      else dispatch(showSnackbar({ message: t('wellbeing_report.toilet_visit_observed.nothing_recorded') }));
      // Runs in both cases, so the user leaves the form even if nothing was recorded.
      NavigationService.navigate(MultipleToiletScreen.MULTIPLE_TOILET);
    };
    return (
      <Form<Values> initialValues={initialValues} onSubmit={submit}>
        <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
          {Object.entries(steps).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </Form>
    );
  }, 'toilet_visit_recorded');
