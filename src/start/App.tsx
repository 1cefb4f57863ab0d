import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Component, Suspense } from 'react';
import { I18nextProvider } from 'react-i18next';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { i18n } from '@/i18n/i18n';
import { navigationRef, reportUnhandledAction } from '@/navigation/navigationService';
import { ErrorBoundary } from '@/pages/ErrorScreen/ErrorBoundary';
import { captureException, captureSentryNavigationBreadcrumb } from '@/services/vendors/errorReporting';
import { startTrackingViews } from '@/services/vendors/tracing';
import { reportError, type ReportErrorAction } from '@/state/errorStore/errorStoreActions';
import { forgetDownloads } from '@/state/persistence/persistenceActions';
import { buildStore } from '@/state/store';
import { XRayContext } from '@/ui/fields/XRayContext';
import { GestureRoot } from '@/ui/screen/GestureRoot';
import { OrvaneStatusBarProvider } from '@/ui/screen/OrvaneStatusBarProvider';
import { theme } from '@/ui/theme';
import { followPage } from '@/ui/touch/pageFocus';
import { connectEventBus } from './connectEventBus';
import { fetchSignedInApp } from './fetchSignedInApp';
import type { AppState } from './openApp';
import { Screens } from './Screens';

const whitePages = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.colors.white } };

/** No page has an address; without this one would be worked out for each page that lies under another. */
const noAddresses = { enabled: false, prefixes: [] };

const soonInMs = 10_000;

const fetchRootSaga = async () => (await fetchSignedInApp()).getRootSaga();

let shown: AppWithProvider | undefined;
let app: AppState | undefined;

/**
 * Android may end the screens alone, as when the text size changes, and draw them anew while the workers go on: a second
 * store beside the first would record and send everything twice, and forget what the first one holds.
 */
function startOnce(): AppState {
  if (!app) {
    app = buildStore(fetchRootSaga, (error) => (shown ? shown.handleError(error) : captureException(error)));
    connectEventBus(app.store);
  }
  return app;
}

interface State {
  /** The failure that is being shown. */
  error: ReportErrorAction | null;
  isXRayEnabled: boolean;
}

/** Holds the store and its workers, and the error screen above everything else. */
class AppWithProvider extends Component<object, State> {
  override state: State = { error: null, isXRayEnabled: false };
  private lastKnownRoute: string | null = null;
  private restartedAt = -Infinity;
  private hasFailedAgain = false;
  private readonly app = startOnce();

  override componentDidMount() {
    shown = this;
  }

  override componentDidCatch(error: unknown) {
    this.handleError(error);
  }

  handleError = (error: unknown) => {
    this.hasFailedAgain = Date.now() - this.restartedAt < soonInMs;
    const report = reportError(error);
    try {
      this.setState({ error: report });
      this.app.store.dispatch(report);
    } catch (failure) {
      // The store takes no action while it is reducing.
      captureException(error, { store_error: (failure as Error).message }, { error_id: report.identifier });
    }
  };

  restart = () => {
    // What can't be drawn would fail for ever. Nothing that was recorded goes.
    if (this.hasFailedAgain) this.app.store.dispatch(forgetDownloads());
    this.restartedAt = Date.now();
    this.setState({ error: null });
  };

  toggleXRay = () => this.setState(({ isXRayEnabled }) => ({ isXRayEnabled: !isXRayEnabled }));

  private noteRoute = () => {
    followPage(navigationRef.getRootState());
    const route = navigationRef.getCurrentRoute();
    const name = route?.name ?? null;
    if (name !== this.lastKnownRoute) {
      captureSentryNavigationBreadcrumb(this.lastKnownRoute, name, route?.params ?? {});
    }
    this.lastKnownRoute = name;
  };

  override render() {
    const { error, isXRayEnabled } = this.state;
    if (error) {
      return (
        <I18nextProvider i18n={i18n}>
          <SafeAreaProvider>
            <ErrorBoundary error={error} onRestart={this.restart} />
          </SafeAreaProvider>
        </I18nextProvider>
      );
    }
    const { store } = this.app;
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureRoot>
          <NavigationContainer
            ref={navigationRef}
            theme={whitePages}
            linking={noAddresses}
            documentTitle={{ enabled: false }}
            onReady={() => startTrackingViews(navigationRef)}
            onStateChange={this.noteRoute}
            onUnhandledAction={reportUnhandledAction}
          >
            <OrvaneStatusBarProvider>
              <Provider store={store}>
                <XRayContext.Provider value={{ isXRayEnabled, toggleXRay: this.toggleXRay }}>
                  <Suspense fallback={null}>
                    <Screens app={this.app} onError={this.handleError} />
                  </Suspense>
                </XRayContext.Provider>
              </Provider>
            </OrvaneStatusBarProvider>
          </NavigationContainer>
        </GestureRoot>
      </SafeAreaProvider>
    );
  }
}

/** What the platform starts; without a user interface there is nothing to open. */
export const App = ({ isHeadless = false }: { isHeadless?: boolean }) =>
  isHeadless ? null : <AppWithProvider />;
