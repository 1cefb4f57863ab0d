/*
 * Puts the sign-in flow's phone input on a page of its own within the relogin stack, below a
 * reminder about the number; going back pops this page.
 */
import { useTranslation } from 'react-i18next';
import { LoginPhoneInput } from '@/modules/SignIn/LoginPhoneInput';
import { SignInPage } from '@/modules/SignIn/SignInPage';
import { I18nText } from '@/ui/text/I18nText';

export function PhoneNumberChanged({ navigation }: { navigation: { goBack(): void } }) {
  const { t } = useTranslation();
  return (
    <SignInPage title={t('relogin.enter_new_phone_number')} onBack={() => navigation.goBack()}>
      <I18nText i18n="relogin.ensure_number_is_updated" regular />
      <LoginPhoneInput />
    </SignInPage>
  );
}
