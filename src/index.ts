import './start/readAhead';
import './start/polyfills';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { bindQueryClientToConnection } from './services/queryClient';
import { isSingleSignOnWindow } from './services/singleSignOnRedirect';
import { App } from './start/App';
import { prepareScript } from './start/prepareScript';

bindQueryClientToConnection();
prepareScript();
SplashScreen.preventAutoHideAsync().catch(console.warn);
if (isSingleSignOnWindow()) {
  void import('./services/singleSignOn').then(({ handOverAnswer }) => handOverAnswer());
} else {
  registerRootComponent(App);
}
