/*
 * Opens a client's page by id, and sends the full name along so that the page has it from the
 * start.
 */
import { getFullname, type Named } from '@/domain/personNames';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';

export const openCareRecipient = (careRecipient: Named & { id: string }) =>
  NavigationService.navigate(MainStackScreen.CARE_RECIPIENT, {
    careRecipientId: careRecipient.id,
    fullname: getFullname(careRecipient),
  });
