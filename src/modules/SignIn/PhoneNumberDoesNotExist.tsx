import { useTranslation } from 'react-i18next';
import { supportChat } from '@/services/vendors/supportChat';
import { Button } from '@/ui/buttons/Button';
import { ThemedText } from '@/ui/text/ThemedText';
import { SignInPage } from './SignInPage';

export function PhoneNumberDoesNotExist({ navigation }: { navigation: { goBack(): void } }) {
  const { t } = useTranslation();
  return (
    <SignInPage title={t('login.errors.phone_number_doesnt_exist.title')} onBack={() => navigation.goBack()}>
      <ThemedText regular>{t('login.errors.phone_number_doesnt_exist.region')}</ThemedText>
      <ThemedText regular>{t('login.errors.phone_number_doesnt_exist.support')}</ThemedText>
      <Button
        primary
        size="fullWidth"
        text={t('login.errors.phone_number_doesnt_exist.support_button')}
        clickHandler={() => void supportChat.openMessageComposer()}
      />
    </SignInPage>
  );
}
