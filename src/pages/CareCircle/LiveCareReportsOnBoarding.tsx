import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { MainStackScreen } from '@/navigation/routes';
import { captureException } from '@/services/errorReporting';
import { secureStorage } from '@/services/secureStorage';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/EmptyState';
import { placeholder } from '@/utils/placeholder';

placeholder('Family members', 'what a family member can see');

export default function LiveCareReportsOnBoarding({
  navigation,
}: {
  navigation: NavigationProp<ParamListBase>;
}) {
  const { t } = useTranslation();
  const finish = async () => {
    // When it cannot be stored the member is welcomed again next time, no more.
    await secureStorage.setItem('hasFamilyMemberBeenOnBoarded', 'true').catch(captureException);
    // There is no way back to the welcome.
    navigation.reset({ index: 0, routes: [{ name: MainStackScreen.HOME }] });
  };
  return (
    <EmptyState title="Live care reports">
      <Button primary text={t('global.continue')} clickHandler={() => void finish()} />
    </EmptyState>
  );
}
