import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { MainStackScreen } from '@/navigation/routes';
import { secureStorage } from '@/services/secrets/secureStorage';
import { captureException } from '@/services/vendors/errorReporting';
import { useScreenView } from '@/services/vendors/useScreenView';
import { LiveCareReportsDrawing } from './drawings';
import { OnboardingTemplate } from './OnboardingTemplate';

/** What a family member can see; the last page of the welcome. */
export default function LiveCareReportsOnBoarding({
  navigation,
}: {
  navigation: NavigationProp<ParamListBase>;
}) {
  const { t } = useTranslation();
  useScreenView('orvane Value 1 (Care Circle) - Onboarding', () => ({}));
  const finish = async () => {
    // When it cannot be stored the member is welcomed again next time, no more.
    await secureStorage.setItem('hasFamilyMemberBeenOnBoarded', 'true').catch(captureException);
    // There is no way back to the welcome.
    navigation.reset({ index: 0, routes: [{ name: MainStackScreen.HOME }] });
  };
  return (
    <OnboardingTemplate
      image={<LiveCareReportsDrawing />}
      titleText="Live care reports"
      bodyText="Access real time updates on your loved one's care. Anywhere, anytime, for free."
      primaryButtonText={t('global.continue')}
      primaryButtonClickHandler={() => void finish()}
    />
  );
}
