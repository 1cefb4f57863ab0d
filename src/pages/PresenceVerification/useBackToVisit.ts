import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useBackButton } from '@/services/phone/useBackButton';

/** The phone's back button leads to the visit, as the header's does, and not to an earlier proof. */
export const useBackToVisit = (careRecipientId: string) =>
  useBackButton(() => NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId }));
