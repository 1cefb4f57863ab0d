import { supportChat } from '@/services/supportChat';
import { Button } from '@/ui/Button';
import { ThemedText } from '@/ui/ThemedText';
import { SignInPage } from './SignInPage';
import { useLoginText } from './useLoginText';

export function PhoneNumberDoesNotExist({ navigation }: { navigation: { goBack(): void } }) {
  const loginText = useLoginText();
  return (
    <SignInPage
      title={loginText('login.errors.phone_number_doesnt_exist.title')}
      onBack={() => navigation.goBack()}
    >
      <ThemedText regular>{loginText('login.errors.phone_number_doesnt_exist.region')}</ThemedText>
      <ThemedText regular>{loginText('login.errors.phone_number_doesnt_exist.support')}</ThemedText>
      <Button
        primary
        size="fullWidth"
        text={loginText('login.errors.phone_number_doesnt_exist.support_button')}
        clickHandler={() => void supportChat.openMessageComposer()}
      />
    </SignInPage>
  );
}
