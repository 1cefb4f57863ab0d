import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { Store } from 'redux';
import { startHandlingLinks } from './AppLinks';
import { HomeScreen } from './fetchLaterParts';
import { getToday } from './i18n/dates';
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
import type { Persistor } from './state/persistence/persistor';
import { ReduxRegionStorage } from './state/regionSettings/ReduxRegionStorage';
import type { RootState } from './state/rootState';
import { getCurrentTimezone, isLoggingIn, isUserLoggedIn } from './state/user/userSelectors';
import { KeyboardRoot } from './ui/KeyboardRoot';
import { PopupLayer } from './ui/PopupLayer';
import { usePlatformEvents } from './usePlatformEvents';

interface Props {
  store: Store<RootState>;
  persistor: Persistor;
  startWorkers(): Promise<void>;
  isPrepared: boolean;
  onError(error: unknown): void;
}

function onAppReady(store: Store<RootState>) {
  localeSettings.setStore(new ReduxLocaleStorage(store));
  regionSettings.setStore(new ReduxRegionStorage(store));
  store.dispatch(reinitializeApp());
  startHandlingLinks(store);
}

const longestBlankInMs = 300;

/** Mostly the opening is over in a moment: no loading view flashes up for it. */
function untilOpened({ getState, subscribe }: Store<RootState>): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (isLoggingIn(getState())) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribe(check);
    setTimeout(resolve, longestBlankInMs);
    check();
  });
}

/** A device's first use of its calendar takes long: it falls into the wait for the workers and the secure store. */
const prepareDates = ({ getState }: Store<RootState>) => void getToday(getCurrentTimezone(getState()));

/** Nothing shows until everything that it shows is back. */
function useRestoredState({ store, persistor, startWorkers, onError }: Props): boolean {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    persistor
      .restore()
      .then(async () => {
        // The opening of a signed-in app decides which screen comes first; the sign-in page needs no worker yet.
        const opening = isUserLoggedIn(store.getState()) && startWorkers().then(() => untilOpened(store));
        if (opening) setTimeout(prepareDates, 0, store);
        onAppReady(store);
        await opening;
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
              <PopupLayer />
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
    if (isOpening) return;
    firstScreenShown();
    startWorkers().catch(onError);
    persistor.restoreRest().catch(onError);
  }, [isOpening, persistor, startWorkers, onError]);
  if (isSignedIn) return isOpening ? <LoadingView /> : <HomeScreen />;
  return <LoginNavigator />;
}
