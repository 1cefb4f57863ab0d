import HomeScreen from '@/navigation/HomeScreen';
import { chooseFirstScreen } from '@/state/app/openingSteps';
import { rootSaga } from '@/state/rootSaga';

/* One file for the bundler: whatever two such files share would go into the first one. */
export const getHomeScreen = () => HomeScreen;
export const getRootSaga = () => rootSaga;
export const getChoiceOfFirstScreen = () => chooseFirstScreen;
