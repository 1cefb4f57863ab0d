import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  Suspense,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
  type ComponentType,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OrvaneStatusBar } from '@/modules/AppOverlays/OrvaneStatusBar';
import { StorageWarning } from '@/modules/AppOverlays/StorageWarning';
import { AppPopups } from '@/modules/AppPopups/AppPopups';
import { NetworkStatus } from '@/modules/NetworkStatus/NetworkStatus';
import { isFormOpen, onOpenFormsChange } from '@/services/phone/openForms';
import AnalyticsService from '@/services/vendors/analytics';
import { withProfiler } from '@/services/vendors/withProfiler';
import { shouldShowPasscodeScreen } from '@/state/passcode/passcodeSelectors';
import { everythingRestored, isEverythingRestored } from '@/state/persistence/persistenceHolder';
import { canWorkWithoutRelogin, shouldShowReloginScreen } from '@/state/relogin/reloginSelectors';
import type { RootState } from '@/state/rootState';
import { defaultScreenOptions } from '@/ui/header/headerOptions';
import { Later } from '@/ui/timing/Later';
import { ClientPage } from './ClientPage';
import { idOfPage } from './clientPages';
import { LaterWhileCovered } from './LaterWhileCovered';
import { MainStackScreen, type RouteName } from './routes';
import { screenComponents } from './screenComponents';
import { screenOptions } from './screenOptions';
import { returnToOpenScreens } from './stackRouters';

/** Routes that other navigators show. */
const shownElsewhere = new Set<RouteName>([
  MainStackScreen.VISITS,
  MainStackScreen.SHIFTS_LIST,
  MainStackScreen.NOTIFICATIONS,
  MainStackScreen.CIRCLE_CARE_MEMBER_LOG_PAGE,
]);

const screens = Object.entries(screenComponents)
  .filter(([name]) => !shownElsewhere.has(name as RouteName))
  .map(([name, component]) => ({
    name: name as RouteName,
    component: withProfiler(component as ComponentType<object>, { name: `Screen(${name})` }),
  }));

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * The sign-in takes the place of every page, and would take what is being typed: it waits until the form is closed, and
 * until there is a signal.
 */
function useIsReloginDue() {
  const isDue = useSelector(shouldShowReloginScreen);
  const isLocked = useSelector((state: RootState) => state.relogin.isLocked);
  const canWait = useSelector(canWorkWithoutRelogin);
  // Else each form that opens or closes would draw every page anew.
  const isTyping = useSyncExternalStore(onOpenFormsChange, () => isDue && isFormOpen());
  return isDue && (isLocked || !(isTyping || canWait));
}

/** Leaves the App route when the passcode falls due, or when the carer must sign in again. */
function useLock(navigation: NavigationProp<ParamListBase>, due: 'Passcode' | 'Relogin' | undefined) {
  useEffect(() => {
    if (!due) return undefined;
    if (due === 'Relogin') void AnalyticsService.track('Relogin Screen - Navigating to Relogin screen');
    // After this layout, once the main stack has taken its state.
    const timer = setTimeout(() => {
      if (due === 'Passcode') navigation.navigate(due, { screen: 'PasscodeScreen' }, { merge: true });
      else navigation.reset({ index: 0, routes: [{ name: due }] });
    }, 0);
    return () => clearTimeout(timer);
  }, [due, navigation]);
}

/** The home screen does without what comes back last; no other page shows before it. */
function RestoredPage({ route, children }: { route: string; children: ReactNode }) {
  if (route !== MainStackScreen.HOME && !isEverythingRestored()) use(everythingRestored());
  return children;
}

export function AppNavigator({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const isPasscodeDue = useSelector(shouldShowPasscodeScreen);
  const isReloginDue = useIsReloginDue();
  useLock(navigation, isPasscodeDue ? 'Passcode' : isReloginDue ? 'Relogin' : undefined);
  const isOnBoarded = useSelector((state: RootState) => state.app.hasFamilyMemberBeenOnBoarded);
  const [initialRouteName] = useState(isOnBoarded ? MainStackScreen.HOME : MainStackScreen.WELCOME);
  // On its way to the sign-in a page would ask the services in vain, and lay its complaint over the sign-in's own.
  if (isReloginDue && !isPasscodeDue) return null;
  return (
    // Nothing of the app shows in the moment before the passcode's screen lies over it.
    <View style={[styles.app, isPasscodeDue && styles.locked]}>
      <OrvaneStatusBar />
      <NetworkStatus />
      <Later>{() => <StorageWarning />}</Later>
      <Stack.Navigator
        initialRouteName={initialRouteName}
        UNSTABLE_router={returnToOpenScreens}
        screenOptions={defaultScreenOptions}
        screenLayout={({ route, children }) => (
          <LaterWhileCovered route={route.key}>
            <Suspense fallback={null}>
              <RestoredPage route={route.name}>
                <ClientPage route={route}>{children}</ClientPage>
              </RestoredPage>
            </Suspense>
          </LaterWhileCovered>
        )}
      >
        {screens.map(({ name, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={screenOptions[name]}
            getId={idOfPage(name)}
          />
        ))}
      </Stack.Navigator>
      <Later>{() => <AppPopups />}</Later>
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 }, locked: { opacity: 0 } });
