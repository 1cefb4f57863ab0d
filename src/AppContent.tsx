/*
 * Brings the stored state back, then shows either the login or the home screen inside the
 * providers that they share. `useRestoredState` goes through the start in a fixed order, and
 * `AppContent` renders nothing until that is done and `isPrepared` is true. `LoginOrHome` then
 * picks the screen and leaves the remaining work for an idle moment.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { Store } from 'redux';
import { startHandlingLinks } from './AppLinks';
import { fetchLaterParts, HomeScreen } from './fetchLaterParts';
import { i18n, textsReady } from './i18n/i18n';
import { settings as localeSettings } from './i18n/localeSettings';
import { SnackbarWrapper } from './modules/AppOverlays/SnackbarWrapper';
import { ConnectivityChecker } from './modules/ConnectivityChecker/ConnectivityChecker';
import { LoadingView } from './modules/SignIn/LoadingView';
import { LoginNavigator } from './pages/Login/LoginNavigator';
import { firstScreenShown } from './services/lateClient';
import { queryClient } from './services/queryClient';
import { settings as regionSettings } from './services/region';
import { reinitializeApp } from './state/app/appActions';
import { ReduxLocaleStorage } from './state/i18nSettings/ReduxLocaleStorage';
import { runWorker } from './state/middleware/workerRunner';
import type { Persistor } from './state/persistence/persistor';
import { ReduxRegionStorage } from './state/regionSettings/ReduxRegionStorage';
import type { RootState } from './state/rootState';
import { isLoggingIn, isUserLoggedIn } from './state/user/userSelectors';
import { KeyboardRoot } from './ui/KeyboardRoot';
import { Later } from './ui/Later';
import { PopupLayer } from './ui/PopupLayer';
import { usePlatformEvents } from './usePlatformEvents';
import { whenIdle } from './utils/whenIdle';

interface Props {
  store: Store<RootState>;
  persistor: Persistor;
  /**
   * Called before the first render when someone is signed in without stored clients, and again
   * from `LoginOrHome`, so it has to bear repeated calls.
   */
  startWorkers(): Promise<void>;
  isPrepared: boolean;
  onError(error: unknown): void;
}

/** With clients on the phone the home screen needs no workers: they start behind it. Tells whether it can show. */
async function openWithStoredClients({ getState }: Store<RootState>): Promise<boolean> {
  // Needs the restored state: before `restore()` has ended, the store could not tell who is signed
  // in or which clients are stored.
  if (!isUserLoggedIn(getState()) || !getState().careRecipients.residents.length) return false;
  const { getChoiceOfFirstScreen } = await fetchLaterParts();
  // Awaited, so the first screen is chosen before `reinitializeApp` is dispatched and before
  // anything renders.
  await runWorker(getChoiceOfFirstScreen(), true);
  return true;
}

/** Nothing shows until everything that it shows is back. */
function useRestoredState({ store, persistor, startWorkers, onError }: Props): boolean {
  // Turns true once and never back. If a step below fails, `onError` gets the error and this stays
  // false, so `AppContent` keeps rendering nothing.
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    persistor
      .restore()
      .then(async () => {
        // Attached only after `restore()`, so what the settings read from the store is what was
        // stored and not the initial state.
        localeSettings.setStore(new ReduxLocaleStorage(store));
        regionSettings.setStore(new ReduxRegionStorage(store));
        const isOpen = await openWithStoredClients(store);
        store.dispatch(reinitializeApp(isOpen));
        startHandlingLinks(store);
        // They raise the loading view.
        if (isUserLoggedIn(store.getState()) && !isOpen) await startWorkers();
        // Comes after the locale settings have their store, and before the first render, so no
        // screen has to appear without its texts.
        await textsReady();
        setIsRestored(true);
      })
      .catch(onError);
  }, [store, persistor, startWorkers, onError]);
  return isRestored;
}

export function AppContent(props: Props) {
  usePlatformEvents(props.store);
  const isRestored = useRestoredState(props);
  return isRestored && props.isPrepared ? (
    <>
      <ConnectivityChecker />
      <I18nextProvider i18n={i18n}>
        <KeyboardRoot>
          <SnackbarWrapper>
            <StatusBar animated style="dark" />
            <QueryClientProvider client={queryClient}>
              <LoginOrHome {...props} />
              <Later>{() => <PopupLayer />}</Later>
            </QueryClientProvider>
          </SnackbarWrapper>
        </KeyboardRoot>
      </I18nextProvider>
    </>
  ) : null;
}

function LoginOrHome({ persistor, startWorkers, onError }: Props) {
  const isSignedIn = useSelector(isUserLoggedIn);
  const isOpening = useSelector(isLoggingIn);
  useEffect(() => {
    // Nothing is started during a login. When `isOpening` turns false the effect runs again and
    // gets past this line.
    if (isOpening) return;
    // The workers and the rest of the stored state wait for an idle moment, so they do not hold up
    // the first screen. They then run side by side, and the first failure goes to `onError`.
    whenIdle()
      .then(() => {
        firstScreenShown();
        return Promise.all([startWorkers(), persistor.restoreRest()]);
      })
      .catch(onError);
  }, [isOpening, persistor, startWorkers, onError]);
  // The loading view needs both flags. As long as nobody is signed in the login pages stay, even
  // while `isOpening` is true.
  if (isSignedIn) return isOpening ? <LoadingView /> : <HomeScreen />;
  return <LoginNavigator />;
}
