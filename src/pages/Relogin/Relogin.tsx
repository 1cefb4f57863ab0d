/*
 * Renders the page on which a known user signs in again after the session has expired. It offers
 * up to four ways on: work offline, have a code sent to the stored number, use SSO, or enter a
 * changed number; logging out is offered below them. Which ones show depends on the store and on
 * feature flags, while the store also tells whether a code can be requested now. Results come back
 * through the store, not through return values.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { internationalNumber } from '@/domain/phoneNumbers';
import type { CurrentUser } from '@/domain/user';
import { UnsentConcernNotice } from '@/modules/Escalation/officeNotices';
import { OfflineNotice } from '@/modules/SignIn/OfflineNotice';
import { OrDivider } from '@/modules/SignIn/OrDivider';
import { SignInPage } from '@/modules/SignIn/SignInPage';
import { SSOLogin } from '@/modules/SignIn/SSOLogin';
import { useReturnToCode } from '@/modules/SignIn/useReturnToCode';
import { isReloginWithChangedPhoneNumberEnabled, isSSOEnabled } from '@/services/vendors/featureFlags';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { askToLogOut } from '@/state/logoutObstaclePopup';
import { requestCode } from '@/state/oAuth/oAuthActions';
import { canWorkWithoutRelogin } from '@/state/relogin/reloginSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentUser } from '@/state/user/userSelectors';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { usePhoneNumbers } from '@/ui/buttons/usePhoneNumbers';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** "+44 7400 123456" */
function useOwnPhoneNumber(user?: CurrentUser): string | undefined {
  // Called before the early return, because hooks must run in the same order at each render.
  const phoneNumbers = usePhoneNumbers();
  // Without a stored number there is nothing to send a code to, and the caller leaves that part of
  // the page out.
  if (!user?.phone_number) return undefined;
  const number = internationalNumber(user);
  // Falls back to the unformatted international number while the parser is absent or when it
  // yields no parsed number, so the page can still offer the code.
  return phoneNumbers?.parsePhoneNumber(number).parsedNumber ?? number;
}

interface Props {
  navigation: { navigate(name: string): void };
  /** The app asks again when there is a signal. */
  onContinueOffline(): void;
}

/** Signs the same carer in again; everything on the phone stays. */
export function Relogin({ navigation, onContinueOffline }: Props) {
  useReturnToCode(navigation);
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Taken from the store without subscribing: logging out hands over the state as it is at the
  // tap, and changes elsewhere don't render this page again.
  const { getState } = useStore<RootState>();
  const user = useSelector(getCurrentUser);
  // Offline the code button stays visible but disabled.
  const isOnline = useSelector(isNetworkAvailable);
  // Decides only whether the offline button shows; the tap itself is handled by the navigator that
  // passes onContinueOffline.
  const canContinue = useSelector(canWorkWithoutRelogin);
  // True while a sign-in request runs; it puts the code button into its loading state.
  const isSending = useSelector((state: RootState) => state.oAuth.authenticating);
  // The same string is shown and passed to requestCode, so a change of its format reaches the
  // request as well. When it is undefined, the code button and the divider before SSO both
  // disappear.
  const phoneNumber = useOwnPhoneNumber(user);

  return (
    <SignInPage title={t('relogin.welcome_back')}>
      <ThemedText fontSize="h4">{getFullname(user)}</ThemedText>
      <View>
        <ThemedText regular>
          {t('relogin.session_expired')} {t('relogin.please_reauthenticate')}
        </ThemedText>
        <View style={styles.notices}>
          <UnsentConcernNotice />
        </View>
      </View>
      <OfflineNotice />
      {canContinue ? (
        <Button
          primary
          size="fullWidth"
          text={t('relogin.continue_offline')}
          clickHandler={onContinueOffline}
        />
      ) : null}
      {phoneNumber ? (
        <>
          <ThemedText fontSize="h4" fontWeight="bold">
            {phoneNumber}
          </ThemedText>
          <Button
            primary
            size="fullWidth"
            text={t('phone_input.send_me_code')}
            disabled={!isOnline}
            loading={isSending}
            clickHandler={() => dispatch(requestCode(phoneNumber))}
            testID="send-code-button"
          />
        </>
      ) : null}
      {isSSOEnabled() && (
        <>
          {phoneNumber ? <OrDivider /> : null}
          <SSOLogin />
        </>
      )}
      {isReloginWithChangedPhoneNumberEnabled() && (
        <LinkButton
          text={t('relogin.my_phone_number_has_changed')}
          clickHandler={() => navigation.navigate('PhoneNumberChanged')}
        />
      )}
      <View>
        <I18nText i18n="relogin.not_your_account" regular color="darkGray" textAlign="center" />
        <LinkButton
          text={t('relogin.logout')}
          clickHandler={() => dispatch(askToLogOut(getState()))}
          testID="relogin-logout"
        />
      </View>
    </SignInPage>
  );
}

// A notice brings the margins of a page that has none of its own.
const styles = StyleSheet.create({ notices: { marginHorizontal: -theme.space.med } });
