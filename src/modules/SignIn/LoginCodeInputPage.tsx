/*
 * Takes the six-digit login code and signs the carer in as soon as it is filled, without a button.
 * The store tells when the code was sent, whether a sign-in is under way and whether one failed.
 * For the first minute the page asks for patience; after that it offers to send another code.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { requestCode } from '@/state/oAuth/oAuthActions';
import type { RootState } from '@/state/rootState';
import { loginWithPassword } from '@/state/user/userActions';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { CodeInput, type CodeInputHandle } from '@/ui/fields/CodeInput';
import { ThemedText } from '@/ui/text/ThemedText';
import { useClock } from '@/ui/timing/useClock';
import { OfflineNotice } from './OfflineNotice';
import { SignInPage } from './SignInPage';

/**
 * How long a code may take before another one is offered.
 */
const patienceInMs = 60_000;

export function LoginCodeInputPage({ navigation }: { navigation: { goBack(): void } }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { authenticationNumber, codeSentAt, authenticating, oAuthFailure } = useSelector(
    (state: RootState) => state.oAuth,
  );
  const isSigningIn = useSelector((state: RootState) => state.app.loginLoading);
  // Without a time of sending, the difference is huge and the code counts as overdue at once. The
  // absolute value keeps a clock that was set back from hiding the offer for long.
  const isCodeOverdue = useClock((now) => Math.abs(now - (codeSentAt ?? 0)) >= patienceInMs);
  const input = useRef<CodeInputHandle>(null);

  // A refused code is cleared, so the carer can type again from the first digit.
  useEffect(() => {
    if (oAuthFailure) input.current?.clear();
  }, [oAuthFailure]);

  // Spaces in the phone number become no-break spaces, so that it is not split over two lines. The
  // link for another code stays hidden during a sign-in, and does nothing while a request is
  // already running.
  return (
    <SignInPage title={t('login_code_input_page.enter_login_code')} onBack={() => navigation.goBack()}>
      <ThemedText regular>
        {t('login_code_input_page.login_code_sent', {
          phoneNumber: authenticationNumber?.replace(/ /g, '\u00a0'),
        })}
      </ThemedText>
      <OfflineNotice />
      <CodeInput
        ref={input}
        length={6}
        disabled={isSigningIn}
        onFilled={(code) => dispatch(loginWithPassword(code))}
        accessibilityLabel={t('login_code_input_page.enter_login_code')}
        testID="login-code-input"
      />
      {isSigningIn ? <LoadingIndicator color="primary" /> : null}
      {!isSigningIn && isCodeOverdue && authenticationNumber ? (
        <LinkButton
          text={t('login_code_input_page.code_not_received')}
          clickHandler={() => !authenticating && dispatch(requestCode(authenticationNumber))}
          testID="resend-code-button"
        />
      ) : null}
      {!isSigningIn && !isCodeOverdue ? (
        <ThemedText regular fontSize="medium" color="darkGray">
          {t('login_code_input_page.please_wait_for_a_few_minutes')}
        </ThemedText>
      ) : null}
    </SignInPage>
  );
}
