/*
 * Sets up the toilet section as a list and one flow for adding to it.
 */
import { sectionStack } from '../sectionStack';
import { MultipleToilet } from './MultipleToilet';
import { ToiletEventNavigator } from './ToiletEventNavigator';
import { MultipleToiletScreen } from './toiletRoutes';

const { MULTIPLE_TOILET, SINGLE_TOILET } = MultipleToiletScreen;

/**
 * Opens on the list even when it is empty; MultipleToilet then leads on to the first form itself.
 */
export default sectionStack({
  name: 'MultipleToiletNavigator',
  grouping: 'toilet_visit_recorded',
  screens: { [MULTIPLE_TOILET]: MultipleToilet },
  flows: { [SINGLE_TOILET]: ToiletEventNavigator },
  opensOn: { recorded: MULTIPLE_TOILET, empty: MULTIPLE_TOILET },
});
