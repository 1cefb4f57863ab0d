/*
 * Hosts the relogin pages in a stack of their own and leaves for the app once relogin is no longer
 * due. The store drives the exit: a selector is watched, and when it turns false the outer
 * navigation is reset to 'App'. Continuing offline takes the same exit on demand, while relogin
 * may still be due.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppPopups } from '@/modules/AppPopups/AppPopups';
import { LoginCodeInputPage } from '@/modules/SignIn/LoginCodeInputPage';
import { PhoneNumberDoesNotExist } from '@/modules/SignIn/PhoneNumberDoesNotExist';
import { shouldShowReloginScreen } from '@/state/relogin/reloginSelectors';
import type { RootState } from '@/state/rootState';
import { isLockedOut } from '@/state/user/userSelectors';
import { PhoneNumberChanged } from './PhoneNumberChanged';
import { Relogin } from './Relogin';

const Stack = createNativeStackNavigator();

export default function ReloginNavigator({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  // A locked-out user doesn't count as due and is sent on to the app instead of being held here.
  const isDue = useSelector((state: RootState) => shouldShowReloginScreen(state) && !isLockedOut(state));
  // A reset replaces the outer routes, so going back can't lead to the relogin pages. The callback
  // is memoized because the effect below depends on it.
  const openApp = useCallback(() => navigation.reset({ index: 0, routes: [{ name: 'App' }] }), [navigation]);
  // Also runs on mount, so opening this navigator when nothing is due leaves it straight away.
  useEffect(() => {
    if (!isDue) openApp();
  }, [isDue, openApp]);

  return (
    <>
      <Stack.Navigator initialRouteName="Relogin" screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Relogin">
          {(props) => <Relogin {...props} onContinueOffline={openApp} />}
        </Stack.Screen>
        <Stack.Screen name="PhoneNumberChanged" component={PhoneNumberChanged} />
        <Stack.Screen name="LoginCodeInputPage" component={LoginCodeInputPage} />
        <Stack.Screen name="PhoneNumberDoesNotExist" component={PhoneNumberDoesNotExist} />
      </Stack.Navigator>
      <AppPopups />
    </>
  );
}
