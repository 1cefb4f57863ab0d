import { addFamilies } from '@/i18n/tables/en';
import { pageFamilies } from '@/i18n/tables/enOfPages';
import HomeScreen from '@/navigation/HomeScreen';
import * as communications from '@/services/records/communications';
import { chooseFirstScreen } from '@/state/app/openingSteps';
import { rootSaga } from '@/state/rootSaga';

addFamilies(pageFamilies);

/* One file for the bundler: whatever two such files share would go into the first one. */
export const getHomeScreen = () => HomeScreen;
export const getRootSaga = () => rootSaga;
export const getChoiceOfFirstScreen = () => chooseFirstScreen;
export const refreshCommunications = () => communications.refreshCommunications();
