import './readAhead';
import './polyfills';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { prepareScript } from './prepareScript';
import { bindQueryClientToConnection } from './services/queryClient';
import { isSingleSignOnWindow } from './services/singleSignOnRedirect';
import { TamselApp } from './TamselApp';

bindQueryClientToConnection();
prepareScript();
SplashScreen.preventAutoHideAsync().catch(console.warn);
if (isSingleSignOnWindow()) {
  void import('./services/singleSignOn').then(({ handOverAnswer }) => handOverAnswer());
} else {
  registerRootComponent(TamselApp);
}
