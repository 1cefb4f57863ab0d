/*
 * Joins the food list and the food form into one section stack.
 */
import { sectionStack } from '../sectionStack';
import { foodRoutes } from './foodForm';
import { FoodNavigator } from './FoodNavigator';
import { MultipleFoodIntake } from './MultipleFoodIntake';

/**
 * Opens on the list whether or not food is recorded; an empty list then deals with the first form
 * through useFirstForm.
 */
export default sectionStack({
  name: 'MultipleFoodIntakeNavigator',
  grouping: 'food_intake',
  screens: { [foodRoutes.list]: MultipleFoodIntake },
  flows: { [foodRoutes.form]: FoodNavigator },
  opensOn: { recorded: foodRoutes.list, empty: foodRoutes.list },
});
