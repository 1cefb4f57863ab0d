/*
 * Opens the app and then chooses between login, loading and home. Screens renders nothing until
 * openApp calls back; from then on the redux state decides what shows, and whether the cover and
 * popups lie over it. A failed opening goes to onError, which App turns into its error screen.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useSelector } from 'react-redux';
import { i18n } from '@/i18n/i18n';
import { AppCover } from '@/modules/AppOverlays/AppCover';
import { SnackbarWrapper } from '@/modules/AppOverlays/SnackbarWrapper';
import { ConnectivityChecker } from '@/modules/ConnectivityChecker/ConnectivityChecker';
import { LoadingView } from '@/modules/SignIn/LoadingView';
import { LoginNavigator } from '@/pages/Login/LoginNavigator';
import { shouldShowPasscodeScreen } from '@/state/passcode/passcodeSelectors';
import type { RootState } from '@/state/rootState';
import { isLoggingIn, isUserLoggedIn } from '@/state/user/userSelectors';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { KeyboardRoot } from '@/ui/screen/KeyboardRoot';
import { Later } from '@/ui/timing/Later';
import { HomeScreen } from './fetchSignedInApp';
import { openApp, type AppState } from './openApp';
import { usePlatformEvents } from './usePlatformEvents';

interface Props {
  app: AppState;
  onError(error: unknown): void;
}

/** Nothing shows until everything that it shows is back. */
export function Screens({ app, onError }: Props) {
  const [isShown, setIsShown] = useState(false);
  const isCovered = useSelector((state: RootState) => state.passcode.isCovered);
  const isPasscodeDue = useSelector(shouldShowPasscodeScreen);
  // Called before the check of isShown, so it is already in place while the app is still opening.
  usePlatformEvents(app.store);
  useEffect(() => {
    // The effect runs again whenever app or onError changes identity, so both must stay the same
    // between renders; App passes its single state and a bound field. The catch is needed because
    // React's error boundaries don't see rejected promises.
    openApp(app, () => setIsShown(true)).catch(onError);
  }, [app, onError]);
  return isShown ? (
    <>
      <ConnectivityChecker />
      <I18nextProvider i18n={i18n}>
        <KeyboardRoot>
          <SnackbarWrapper>
            <StatusBar animated style="dark" />
            <LoginOrHome />
            <Later>{() => <PopupLayer isHidden={isCovered} isLocked={isPasscodeDue} />}</Later>
          </SnackbarWrapper>
          {isCovered ? <AppCover /> : null}
        </KeyboardRoot>
      </I18nextProvider>
    </>
  ) : null;
}

function LoginOrHome() {
  const isSignedIn = useSelector(isUserLoggedIn);
  const isOpening = useSelector(isLoggingIn);
  // The loading view needs both flags: somebody who is logging in but not yet signed in stays in
  // the login navigator. HomeScreen itself renders nothing until the signed-in part has been
  // fetched.
  if (isSignedIn) return isOpening ? <LoadingView /> : <HomeScreen />;
  return <LoginNavigator />;
}
