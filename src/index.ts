import './start/readAhead';
import './start/polyfills';
import NetInfo from '@react-native-community/netinfo';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { isSingleSignOnWindow } from './services/requests/singleSignOnRedirect';
import { App } from './start/App';
import { prepareScript } from './start/prepareScript';

// Nobody asks whether the internet is reachable: no stranger's server is asked every minute.
NetInfo.configure({ reachabilityShouldRun: () => false });
prepareScript();
SplashScreen.preventAutoHideAsync().catch(console.warn);
if (isSingleSignOnWindow()) {
  void import('./services/requests/singleSignOn').then(({ handOverAnswer }) => handOverAnswer());
} else {
  registerRootComponent(App);
}
