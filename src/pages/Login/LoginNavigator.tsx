import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { LoadingView } from '@/modules/SignIn/LoadingView';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { LoginPage } from './LoginPage';

const LoginCodeInputPage = lazy(async () => ({
  default: (await import('@/modules/SignIn/LoginCodeInputPage')).LoginCodeInputPage,
}));
const PhoneNumberDoesNotExist = lazy(async () => ({
  default: (await import('@/modules/SignIn/PhoneNumberDoesNotExist')).PhoneNumberDoesNotExist,
}));

const Stack = createNativeStackNavigator();

/** The signed-out app. During a sign-in it stands in for the home screen too. */
export function LoginNavigator() {
  const isOpening = useSelector(
    (state: RootState) => state.user.initLoading || (state.app.loginLoading && isUserLoggedIn(state)),
  );
  return (
    <Stack.Navigator
      initialRouteName="LoginPage"
      screenOptions={{ headerShown: false, animation: 'none' }}
      screenLayout={({ children }) =>
        isOpening ? <LoadingView /> : <Suspense fallback={null}>{children}</Suspense>
      }
    >
      <Stack.Screen name="LoginPage" component={LoginPage} />
      <Stack.Screen name="LoginCodeInputPage" component={LoginCodeInputPage} />
      <Stack.Screen name="PhoneNumberDoesNotExist" component={PhoneNumberDoesNotExist} />
    </Stack.Navigator>
  );
}
