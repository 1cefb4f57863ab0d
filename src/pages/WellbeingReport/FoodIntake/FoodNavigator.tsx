/*
 * Records one snack or meal through a short stack of screens inside a single form. The screens
 * write their answers into the form, and submitting turns them into one food event and returns to
 * the list. The form encloses the navigator, so answers are kept while moving back and forth.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BackButtonWithPopup } from '@/modules/NoteTaking/BackButtonWithPopup';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { ConsumedProportion } from './ConsumedProportion';
import { FoodIntakeScreen, foodRoutes, type FoodValues } from './foodForm';
import { FoodSelection, ObservedSelection } from './foodQuestions';

const Stack = createNativeStackNavigator();

/**
 * Replaces the header's back button with one that is handed the way back as a callback. It is set
 * on the food selection and the proportion screens, but not on the first question.
 */
const askAboutNote = ({ navigation }: { navigation: { goBack(): void } }) => ({
  headerLeft: () => <BackButtonWithPopup onPress={() => navigation.goBack()} />,
});

/** One snack or meal. */
function FoodFlow({ addObservation }: ObservationProps<'food_intake'>) {
  // Without an observation or a meal nothing is added and false is returned. The observation is
  // checked against undefined, since false is a valid answer.
  const submit = ({ observed, meal, consumed_percent, note }: FoodValues) => {
    if (observed === undefined || !meal) return false;
    addObservation({
      event_type: 'food_intake_observation',
      meal,
      note,
      consumed_percent,
      observed,
    });
    // Runs after the event is added, so the list already has it to show.
    NavigationService.navigate(foodRoutes.list);
    return true;
  };
  // The note starts as an empty string because FoodValues requires it; the other answers start
  // unset. The first screen listed is the one the stack opens on.
  return (
    <Form<FoodValues> initialValues={{ note: '' }} onSubmit={submit}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={FoodIntakeScreen.FOOD_OBSERVED} component={ObservedSelection} />
        <Stack.Screen
          name={FoodIntakeScreen.FOOD_SELECTION}
          component={FoodSelection}
          options={askAboutNote}
        />
        <Stack.Screen
          name={FoodIntakeScreen.FOOD_CONSUMED_PROPORTION}
          component={ConsumedProportion}
          options={askAboutNote}
        />
      </Stack.Navigator>
    </Form>
  );
}

export const FoodNavigator = withProfiler(connectWithObservationProps(FoodFlow, 'food_intake'), {
  name: 'FoodNavigator',
});
