import HomeScreen from './navigation/HomeScreen';
import { chooseFirstScreen } from './state/app/openingSteps';
import { rootSaga } from './state/rootSaga';

/**
 * What the sign-in page can do without, fetched after it as one file: whatever two such files share, the bundler puts
 * into the first one.
 */
export const getHomeScreen = () => HomeScreen;
export const getRootSaga = () => rootSaga;
export const getChoiceOfFirstScreen = () => chooseFirstScreen;
