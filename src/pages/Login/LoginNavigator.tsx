/*
 * Sets up the three sign-in screens and covers them with a loading view while a session is being
 * opened. The layout swaps only what is inside a screen, so the navigator stays mounted and keeps
 * its place. Texts come from an i18n instance of their own for those who are signed out.
 */
import { I18nextProvider, useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { signedOutTexts } from '@/i18n/i18n';
import { LoadingView } from '@/modules/SignIn/LoadingView';
import { LoginCodeInputPage } from '@/modules/SignIn/LoginCodeInputPage';
import { PhoneNumberDoesNotExist } from '@/modules/SignIn/PhoneNumberDoesNotExist';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { LoginPage } from './LoginPage';
import { createSignInStack } from './signInStack';

/**
 * Made once, outside the component: a new stack on each render would be a new component type and
 * lose the current screen.
 */
const Stack = createSignInStack();

/** The signed-out app. During a sign-in it stands in for the home screen too. */
export function LoginNavigator() {
  useTranslation(); // draws anew when the language changes
  // Initial loading is enough by itself. Login loading counts only once the user is logged in, so
  // before that the screens stay visible.
  const isOpening = useSelector(
    (state: RootState) => state.user.initLoading || (state.app.loginLoading && isUserLoggedIn(state)),
  );
  return (
    <I18nextProvider i18n={signedOutTexts()}>
      <Stack.Navigator
        initialRouteName="LoginPage"
        screenOptions={{ headerShown: false, animation: 'none' }}
        screenLayout={({ children }) => (isOpening ? <LoadingView /> : children)}
      >
        <Stack.Screen name="LoginPage" component={LoginPage} />
        <Stack.Screen name="LoginCodeInputPage" component={LoginCodeInputPage} />
        <Stack.Screen name="PhoneNumberDoesNotExist" component={PhoneNumberDoesNotExist} />
      </Stack.Navigator>
    </I18nextProvider>
  );
}
