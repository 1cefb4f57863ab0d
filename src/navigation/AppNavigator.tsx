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
import { shallowEqual, useSelector } from 'react-redux';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { OrvaneStatusBar } from '@/modules/AppOverlays/OrvaneStatusBar';
import { StorageWarning } from '@/modules/AppOverlays/StorageWarning';
import { AppPopups } from '@/modules/AppPopups/AppPopups';
import { NetworkStatus } from '@/modules/NetworkStatus/NetworkStatus';
import ForbiddenAccessScreen from '@/pages/ForbiddenAccess/ForbiddenAccessScreen';
import { isFormOpen, onOpenFormsChange } from '@/services/phone/openForms';
import { closeChoiceOfMap } from '@/services/phone/openMap';
import AnalyticsService from '@/services/vendors/analytics';
import { supportChat } from '@/services/vendors/supportChat';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getPopupsBehindPasscode, getShownPart, type ShownPart } from '@/state/lock';
import { everythingRestored, isEverythingRestored } from '@/state/persistence/persistenceHolder';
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
 * The sign-in takes the place of every page, and would take what is being typed: it waits until the form is closed, unless
 * nobody knows whose hand the phone is in.
 */
function useShownPart() {
  const part = useSelector(getShownPart);
  const canWait = useSelector((state: RootState) => part === 'signIn' && !state.relogin.isLocked);
  // Else each form that opens or closes would draw every page anew.
  const isTyping = useSyncExternalStore(onOpenFormsChange, () => canWait && isFormOpen());
  return isTyping ? 'app' : part;
}

/** Opens the page that shows in place of the app, and closes what the phone or a vendor has laid over both. */
function useLock(navigation: NavigationProp<ParamListBase>, part: ShownPart) {
  const popupsBehindPasscode = useSelector(getPopupsBehindPasscode, shallowEqual);
  useEffect(() => {
    if (part === 'app') return undefined;
    closeChoiceOfMap();
    void supportChat.close();
    if (part === 'signIn') void AnalyticsService.track('Relogin Screen - Navigating to Relogin screen');
    // After this layout, once the main stack has taken its state.
    const timer = setTimeout(() => {
      if (part === 'signIn') navigation.reset({ index: 0, routes: [{ name: 'Relogin' }] });
      else if (part === 'passcode' || popupsBehindPasscode.length)
        navigation.navigate('Passcode', { screen: 'PasscodeScreen' }, { merge: true });
      else navigation.navigate('App', undefined, { pop: true });
    }, 0);
    return () => clearTimeout(timer);
  }, [part, popupsBehindPasscode, navigation]);
}

/** The home screen does without what comes back last; no other page shows before it. */
function RestoredPage({ route, children }: { route: string; children: ReactNode }) {
  if (route !== MainStackScreen.HOME && !isEverythingRestored()) use(everythingRestored());
  return children;
}

export function AppNavigator({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const part = useShownPart();
  useLock(navigation, part);
  if (part === 'closedAccount') {
    return (
      <>
        <ForbiddenAccessScreen />
        <GenericPopup />
      </>
    );
  }
  // On its way to the sign-in a page would ask the services in vain, and lay its complaint over the sign-in's own.
  return part === 'signIn' ? null : <Pages isHidden={part === 'passcode'} />;
}

function Pages({ isHidden }: { isHidden: boolean }) {
  const isOnBoarded = useSelector((state: RootState) => state.app.hasFamilyMemberBeenOnBoarded);
  const [initialRouteName] = useState(isOnBoarded ? MainStackScreen.HOME : MainStackScreen.WELCOME);
  return (
    // In the moment before the passcode's screen lies over it nobody sees, hears or touches anything of the app.
    <View aria-hidden={isHidden} style={[styles.app, isHidden && styles.hidden]}>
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

const styles = StyleSheet.create({ app: { flex: 1 }, hidden: { opacity: 0, pointerEvents: 'none' } });
