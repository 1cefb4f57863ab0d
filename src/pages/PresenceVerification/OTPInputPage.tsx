/*
 * Checks a typed one-time code against the secret of the client's device and answers the presence
 * check with the outcome. A code is first compared with the secret already in the store. If that
 * fails, the client is fetched anew and the same code compared once more, as the device may have
 * been replaced. The first two wrong codes leave the field open meanwhile, while the third waits
 * for the fetch and is then sent even if wrong. A link leads on for those who cannot enter a code.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { getFirstname } from '@/domain/personNames';
import { OtpNotVerifiedReason, PresenceVerificationMethod } from '@/domain/presenceVerification';
import { NavigationService } from '@/navigation/navigationService';
import envConfig, { textSetting } from '@/services/envConfig';
import { getPossibleTimes } from '@/services/requests/servicesClock';
import AnalyticsService from '@/services/vendors/analytics';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import type { RootState } from '@/state/rootState';
import { getOtpSecretForCurrentVisit } from '@/state/visit/presenceVerificationSelectors';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { CodeInputHandle } from '@/ui/fields/CodeInput';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ErrorText } from '@/ui/text/ErrorText';
import { theme } from '@/ui/theme';
import { isCodeOfSecret, isWellFormedCode } from '@/utils/oneTimeCode';
import { OtpCodeInput } from './OtpCodeInput';
import { OTPPresenceVerificationScreen } from './otpScreens';
import { useBackToVisit } from './useBackToVisit';
import { useNewestClient } from './useNewestClient';
import { type PresencePageProps, usePresenceCheck } from './usePresenceCheck';

const wrongCodeShownInMs = 300;

/**
 * In end-to-end tests only the configured code is right. Otherwise the form is checked first, and
 * then the code is compared for several possible times, not just for the phone's own.
 */
const isRightCode = (code: string, secret?: string) =>
  envConfig.E2E_TESTING === true
    ? code === textSetting('TEST_OTP_CODE')
    : isWellFormedCode(code) && isCodeOfSecret(code, secret, getPossibleTimes());

/** Three codes may be tried; the last one counts, right or wrong. */
export function OTPInputPage({ route: { params } }: PresencePageProps) {
  const { isVisitActive, isAnswered, ids, direction, answer } = usePresenceCheck(
    PresenceVerificationMethod.OTP,
    params,
  );
  const recipient = useSelector(getCurrentVisitRecipient);
  const { dispatch, getState } = useStore<RootState>();
  const fetchNewestClient = useNewestClient(params.careRecipientId);
  const { t } = useTranslation();
  const input = useRef<CodeInputHandle>(null);
  // Runs 2, 1, 0 over the three codes and ends at -1, which refuses any more. It is a ref so that
  // checkCode sees the current count even when called from an earlier render.
  const triesLeft = useRef(2);
  const [error, setError] = useState<string>();
  const [isChecking, setIsChecking] = useState(false);
  useBackToVisit(params.careRecipientId);

  const checkCode = async (otp_code: string) => {
    // Guards against a code that arrives after the answer has been given or after the last
    // attempt.
    if (isAnswered || triesLeft.current < 0) return;
    // Taken before any request, so a code accepted later still carries the time at which it was
    // entered.
    const otp_timestamp = new Date().toISOString();
    // Reads the secret from the store on each call, not from the render, because the second call
    // has to see what the fetch has brought. Its result is that of answer, so a code counts as
    // accepted only if answer returns something truthy.
    const acceptIfRight = () =>
      isRightCode(otp_code, getOtpSecretForCurrentVisit(getState())) &&
      answer({ otp_verified: true, otp_code, otp_timestamp });
    if (acceptIfRight()) return;
    // Whoever has mistyped it goes on at once.
    const isRightByNow = fetchNewestClient().then(acceptIfRight);
    // Leaves the wrong code in view for a moment. The field may be gone by then, as the spinner
    // replaces it after the last code, hence the optional call.
    setTimeout(() => input.current?.clear(), wrongCodeShownInMs);
    // The decrement comes after the read: the first wrong code gives count 2 and the text says 2
    // attempts left, the second gives 1, and the third gives 0 and goes on below.
    const count = triesLeft.current--;
    // The fetch is not awaited here, but it still runs: if it proves this code right, the page
    // answers while the carer may already be typing the next.
    if (count > 0) {
      setError(t('presence_verification.otp.attempt_left', { count }));
      return;
    }
    // Takes the field and the link away, so nothing else can be entered while the last code is
    // being looked at.
    setIsChecking(true);
    if (await isRightByNow) return;
    const message = t('presence_verification.otp.too_many_attempts');
    dispatch(showSnackbar({ message, error: true }));
    const otp_not_verified_reason = OtpNotVerifiedReason.INCORRECT_OTP_CODE_ENTERED;
    // A wrong last code is an answer too: it is sent with the code and the reason, so that the
    // visit can go on.
    answer({ otp_verified: false, otp_code, otp_timestamp, otp_not_verified_reason });
  };

  if (!isVisitActive) return null;
  return (
    <PageContainer>
      <ScrollView keyboardShouldPersistTaps="handled">
        <PageHeading
          title={t('presence_verification.otp.title')}
          subtitle={t('presence_verification.otp.subtitle', { name: getFirstname(recipient, 'the client') })}
        />
        <View style={styles.entry}>
          {isChecking ? (
            <LoadingIndicator size="large" />
          ) : (
            <>
              <View style={styles.code}>
                <OtpCodeInput ref={input} onFilled={(code) => void checkCode(code)} />
                <ErrorText>{error}</ErrorText>
              </View>
              <LinkButton
                text={t('presence_verification.otp.unable')}
                clickHandler={() => {
                  void AnalyticsService.track(
                    `Select unable to enter OTP on check ${direction} - Secure Check In`,
                    ids,
                  );
                  // Hands on the same params, so that the next page deals with the same visit and
                  // direction.
                  NavigationService.navigate(OTPPresenceVerificationScreen.OTP_UNABLE_ENTER_OTP, params);
                }}
              />
            </>
          )}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  code: { gap: theme.space.xs },
  entry: { gap: theme.space.lg, padding: theme.space.med, paddingTop: 0 },
});
