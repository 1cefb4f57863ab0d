/*
 * Lays out the first sign-in page: a notice for being offline, the phone number input and, where
 * the feature flag allows it, single sign-on below a divider. The inputs take no props from here,
 * so the page itself holds no sign-in state.
 */
import { useTranslation } from 'react-i18next';
import { LoginPhoneInput } from '@/modules/SignIn/LoginPhoneInput';
import { OfflineNotice } from '@/modules/SignIn/OfflineNotice';
import { OrDivider } from '@/modules/SignIn/OrDivider';
import { SignInPage } from '@/modules/SignIn/SignInPage';
import { SSOLogin } from '@/modules/SignIn/SSOLogin';
import { useReturnToCode } from '@/modules/SignIn/useReturnToCode';
import { isSSOEnabled } from '@/services/vendors/featureFlags';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';

/**
 * Asks for no more than `navigate` by name, so the page does not depend on which stack shows it.
 */
export function LoginPage({ navigation }: { navigation: { navigate(name: string): void } }) {
  useReturnToCode(navigation);
  const { t } = useTranslation();
  return (
    <SignInPage title={t('login.welcome_back')}>
      <OfflineNotice />
      <I18nText i18n="login.welcome_note" regular />
      <LoginPhoneInput />
      {isSSOEnabled() && (
        <>
          <OrDivider />
          <I18nText i18n="login.sign_in_using_sso" />
          <SSOLogin />
          <ThemedText regular fontSize="medium" color="darkGray" textAlign="center">
            {t('login.unsure_if_agency_uses_sso')} {t('login.contact_agency_recommendation')}
          </ThemedText>
        </>
      )}
    </SignInPage>
  );
}
