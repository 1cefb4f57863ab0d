/*
 * Explains on a sign-in page that there is no account for the phone number held in the oAuth
 * state, and offers ways on: another region, or a message to support. Nothing is fetched here; the
 * page draws what the store holds and leaves going back to the navigation it is given.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { supportChat } from '@/services/vendors/supportChat';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { Button } from '@/ui/buttons/Button';
import { ThemedText } from '@/ui/text/ThemedText';
import { RegionSelector } from './RegionSelector';
import { SignInPage } from './SignInPage';

export function PhoneNumberDoesNotExist({ navigation }: { navigation: { goBack(): void } }) {
  const { t } = useTranslation();
  // Without a number in the store the sentence about it is left out and the other texts still
  // stand. Its spaces become no-break ones below, so that +44 7400 123456 is not split over two
  // lines.
  const phoneNumber = useSelector((state: RootState) => state.oAuth.authenticationNumber);
  // An account lives where it lives.
  const isRegionFixed = useSelector(isUserLoggedIn);
  return (
    <SignInPage title={t('login.errors.phone_number_doesnt_exist.title')} onBack={() => navigation.goBack()}>
      {phoneNumber ? (
        <ThemedText regular>
          {t('login.errors.phone_number_doesnt_exist.number', {
            phoneNumber: phoneNumber.replaceAll(' ', '\u00a0'),
          })}
        </ThemedText>
      ) : null}
      {isRegionFixed ? null : (
        <>
          <ThemedText regular>{t('login.errors.phone_number_doesnt_exist.region')}</ThemedText>
          <RegionSelector />
        </>
      )}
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
