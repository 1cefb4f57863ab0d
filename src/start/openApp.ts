import * as SplashScreen from 'expo-splash-screen';
import type { Store } from 'redux';
import { textsReady } from '@/i18n/i18n';
import { deviceRegion } from '@/i18n/language/deviceLanguage';
import { settings as localeSettings } from '@/i18n/language/localeSettings';
import { textSetting } from '@/services/envConfig';
import { settings as regionSettings } from '@/services/requests/region';
import { endEarlierSession } from '@/services/records/goodbyes';
import { followAgencyOfApp } from '@/services/requests/session';
import { captureException } from '@/services/vendors/errorReporting';
import { getConfigCatClient } from '@/services/vendors/featureFlags';
import { firstScreenShown } from '@/services/vendors/lateClient';
import { reinitializeApp } from '@/state/app/appActions';
import { ReduxLocaleStorage } from '@/state/i18nSettings/ReduxLocaleStorage';
import { runWorker } from '@/state/middleware/workerRunner';
import type { Persistor } from '@/state/persistence/persistor';
import { ReduxRegionStorage } from '@/state/regionSettings/ReduxRegionStorage';
import type { RootState } from '@/state/rootState';
import { startLoading } from '@/state/user/userActions';
import { getCurrentUserAgencyId, isUserLoggedIn } from '@/state/user/userSelectors';
import { loadFonts } from '@/ui/text/loadFonts';
import { whenIdle } from '@/utils/whenIdle';
import { fetchSignedInApp } from './fetchSignedInApp';
import { followAgencyClock, tellTimesByStoredClock } from './followAgencyClock';
import { startHandlingLinks } from './links';

export interface AppState {
  store: Store<RootState>;
  persistor: Persistor;
  /** They miss nothing that was put before. */
  startWorkers(): Promise<void>;
}

async function prepareDrawing() {
  await loadFonts().catch((error) => console.warn('Failed to load fonts', error));
  setTimeout(() => SplashScreen.hideAsync().catch(console.warn), 300);
}

/** With clients on the phone the carer goes on at once; without them the first screen says that they are being fetched. */
async function prepareFirstScreen({ dispatch, getState }: Store<RootState>) {
  const hasClients = getState().careRecipients.residents.length > 0;
  const isSignedIn = isUserLoggedIn(getState());
  // Whatever goes wrong afterwards, the passcode is due by then.
  if (isSignedIn) await runWorker((await fetchSignedInApp()).getChoiceOfFirstScreen(), true);
  else await endEarlierSession().catch(captureException);
  if (isSignedIn && !hasClients) dispatch(startLoading());
  dispatch(reinitializeApp(isSignedIn && hasClients));
}

/** Opens the app, step by step. `show` draws the first screen: sign-in, loading or home. */
export async function openApp({ store, persistor, startWorkers }: AppState, show: () => void) {
  // What the first screen needs comes back from the device; some flags decide about the opening.
  getConfigCatClient();
  await Promise.all([persistor.restore(), prepareDrawing()]);

  followAgencyOfApp(() => getCurrentUserAgencyId(store.getState()));

  // The language and the region that were chosen.
  localeSettings.setStore(new ReduxLocaleStorage(store));
  // An account that was signed in before regions were chosen is where it always was.
  const isSignedIn = isUserLoggedIn(store.getState());
  const likely = isSignedIn ? [] : [deviceRegion(), textSetting('DEFAULT_COUNTRY_PREFIX')];
  regionSettings.setStore(new ReduxRegionStorage(store), ...likely);
  await textsReady();
  tellTimesByStoredClock(store);

  await prepareFirstScreen(store);
  startHandlingLinks(store);
  show();

  // Behind the first screen: the vendors' clients and the rest of what is stored.
  await whenIdle();
  firstScreenShown();
  followAgencyClock(store);
  await persistor.restoreRest();

  // Last the workers, whoever is signed in: they may rely on everything being back, and only they end a sign-in.
  await startWorkers();
}
