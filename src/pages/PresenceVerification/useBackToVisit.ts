import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { onBackButton } from '@/services/backButton';

/** The phone's back button leads to the visit, as the header's does, and not to an earlier proof. */
export function useBackToVisit(careRecipientId: string) {
  useFocusEffect(
    useCallback(() => {
      const subscription = onBackButton(() => {
        NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
        return true;
      });
      return () => subscription.remove();
    }, [careRecipientId]),
  );
}
