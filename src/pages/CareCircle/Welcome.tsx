import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { getCurrentUser } from '@/state/user/userSelectors';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/EmptyState';
import { placeholder } from '@/utils/placeholder';

placeholder('Family members', 'the welcome of a family member');

export default function Welcome() {
  const { t } = useTranslation();
  const user = useSelector(getCurrentUser);
  return (
    <EmptyState title={`Welcome ${user?.firstname ?? ''}`}>
      <Button
        primary
        text={t('global.continue')}
        clickHandler={() => NavigationService.navigate(MainStackScreen.LIVE_CARE_REPORTS_ONBOARDING)}
      />
    </EmptyState>
  );
}
