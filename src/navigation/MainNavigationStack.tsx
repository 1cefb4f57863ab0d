/*
 * Lays out the outermost stack: the app, the passcode and the sign-in. The router is given a
 * function that reads the store when asked, so the stack subscribes to nothing and is not redrawn
 * by changes of state.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getShownPart } from '@/state/lock';
import type { RootState } from '@/state/rootState';
import { withoutHeader } from '@/ui/header/headerOptions';
import { AppNavigator } from './AppNavigator';
import { lazyPage } from './lazyPage';
import { keepPasscodeInFront } from './stackRouters';

/**
 * The require stands inside a function, so the page's module is not loaded along with this one.
 */
const PasscodeNavigationStack = lazyPage(() => require('./PasscodeNavigationStack'));
const ReloginNavigator = lazyPage(() => require('@/pages/Relogin/ReloginNavigator'));

const Stack = createNativeStackNavigator();

function MainStack() {
  const { getState } = useStore<RootState>();
  // The initialiser runs once per mount, so the navigator keeps one router through its redraws.
  const [router] = useState(() => keepPasscodeInFront(() => getShownPart(getState()) === 'passcode'));
  return (
    <Stack.Navigator
      initialRouteName="App"
      UNSTABLE_router={router}
      screenOptions={{ ...withoutHeader, animation: 'none' }}
    >
      <Stack.Screen name="App" component={AppNavigator} />
      <Stack.Screen name="Passcode" component={PasscodeNavigationStack} options={{ gestureEnabled: false }} />
      <Stack.Screen name="Relogin" component={ReloginNavigator} options={{ gestureEnabled: false }} />
    </Stack.Navigator>
  );
}

export const MainNavigationStack = withProfiler(MainStack, { name: 'MainNavigationStack' });
