import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { captureException } from '@/services/vendors/errorReporting';
import { redactParams } from '@/services/vendors/redactParams';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { Opening } from './routeParams';
import { HELP_TAB, MainStackScreen } from './routes';

type Params = object;

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

/** Opened through "Home", which may not be there yet. */
const tabs = new Set<string>([
  MainStackScreen.VISITS,
  MainStackScreen.SHIFTS_LIST,
  MainStackScreen.CARE_RECIPIENTS,
  MainStackScreen.LOG_PAGE,
  MainStackScreen.NOTIFICATIONS,
  HELP_TAB,
]);

/** The stack with the screens of the signed-in app; nothing while it is not drawn. */
const getAppStack = () =>
  navigationRef.isReady()
    ? (navigationRef.getRootState()?.routes.find(({ name }) => name === 'App')?.state as
        NavigationState | undefined)
    : undefined;

/** Resolves once the screens of the signed-in app can be opened. */
export function appStackReady(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!getAppStack()) return;
      unsubscribe.forEach((stop) => stop());
      resolve();
    };
    const unsubscribe = [
      navigationRef.addListener('ready', check),
      navigationRef.addListener('state', check),
    ];
    check();
  });
}

/** A navigation that fails is reported and answered as an error; it never stops the worker that asked for it. */
function attempt(operation: () => void, name?: string, params?: Params): ErrorWithContext | undefined {
  try {
    if (!navigationRef.isReady()) throw new Error('The navigation container is not mounted');
    operation();
    return undefined;
  } catch (error) {
    const context = { name, ...redactParams(params), error };
    captureException(error, context);
    return new ErrorWithContext('Something went wrong', context);
  }
}

/** The app's own screens open in their own stack, also while the passcode or a nested flow lies over it. */
function dispatch(name: string, action: NavigationAction) {
  const appStack = getAppStack();
  const isAppScreen = appStack?.routeNames.includes(name);
  navigationRef.dispatch(isAppScreen ? { ...action, target: appStack?.key } : action);
}

/** Not everybody has every tab. In place of a missing one the clients show, where visits are begun and gone on with. */
function withTabThatIsThere(params?: Params & { screen?: string }): Params | undefined {
  const home = getAppStack()?.routes.find(({ name }) => name === MainStackScreen.HOME);
  const names = home?.state?.routeNames;
  if (!params?.screen || !names || names.includes(params.screen)) return params;
  const clients = MainStackScreen.CARE_RECIPIENTS;
  return { screen: names.includes(clients) ? clients : names[0] };
}

function navigate(name: string, params?: Params): void {
  if (tabs.has(name)) {
    navigate(MainStackScreen.HOME, { screen: name, params, merge: true });
    return;
  }
  // The parameters of "Home" name a tab and what to show there: a day of an earlier link must not stay.
  const action =
    name === MainStackScreen.HOME
      ? CommonActions.navigate(name, withTabThatIsThere(params), { pop: true })
      : CommonActions.navigate(name, params, { merge: true, pop: true });
  dispatch(name, action);
}

/** Takes an open screen out of the stack, also from below the one that shows. */
function close(name: string): void {
  const appStack = getAppStack();
  const screen = appStack?.routes.find((route) => route.name === name);
  if (screen) navigationRef.dispatch({ ...StackActions.pop(), source: screen.key, target: appStack?.key });
}

/** The one way to open a screen, from workers and from screens. */
export const NavigationService = {
  /** Returns to the screen when it is open already, with the new parameters laid over its own. */
  navigate: <Name extends string>(...[name, params]: Opening<Name>) =>
    attempt(() => navigate(name, params), name, params),
  push: <Name extends string>(...[name, params]: Opening<Name>) =>
    attempt(() => dispatch(name, StackActions.push(name, params)), name, params),
  /** In place of the screen that shows. */
  replace: <Name extends string>(...[name, params]: Opening<Name>) =>
    attempt(() => dispatch(name, StackActions.replace(name, params)), name, params),
  popToTop: () => attempt(() => navigationRef.dispatch(StackActions.popToTop())),
  goBack: () => attempt(() => navigationRef.goBack()),
  close,
};

/** Nothing that is open has the screen. Its parameters may hold records of clients and stay out of the report. */
export function reportUnhandledAction({ type, payload }: Readonly<NavigationAction>) {
  const name = (payload as { name?: string } | undefined)?.name;
  if (name) captureException(new Error(`${type} ${name}: no such screen is there`));
}
