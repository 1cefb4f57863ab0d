/*
 * Runs the browser sign-in behind the single sign-on button and dispatches the code it yields. The
 * button shows as loading meanwhile and is disabled without a network; with the feature switched
 * off nothing is drawn.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { isSSOEnabled } from '@/services/vendors/featureFlags';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { loginWithAuthCode } from '@/state/user/userActions';
import { SSOButton } from './SSOButton';

/** Signs in with the agency's own accounts. */
export function SSOLogin() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const [isOpen, setIsOpen] = useState(false);
  if (!isSSOEnabled()) return null;

  const signIn = async () => {
    setIsOpen(true);
    try {
      // Loaded at the press, inside the try, so that a failed import is told like a failed
      // sign-in.
      const { signInWithBrowser } = await import('@/services/requests/singleSignOn');
      const authCode = await signInWithBrowser();
      if (authCode) dispatch(loginWithAuthCode(authCode));
    } catch (error) {
      dispatch(reportError(error, { skipDisplay: true }));
      dispatch(showSnackbar({ message: t('oauth_saga.login.failed'), error: true }));
    }
    // Reached after success, after an empty result and after a failure, since the catch does not
    // throw again. Without it the button would go on loading.
    setIsOpen(false);
  };

  return (
    <SSOButton
      text="phone_input.login_with_azure"
      onPress={() => void signIn()}
      loading={isOpen}
      disabled={!isOnline}
    />
  );
}
