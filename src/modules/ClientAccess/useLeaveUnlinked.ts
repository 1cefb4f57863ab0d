import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { isUnlinked as isUnlinkedSelector } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';

/** Leads away from a page about a client who is no longer linked. The page itself draws nothing then. */
export function useLeaveUnlinked(careRecipientId: string): boolean {
  const isUnlinked = useSelector((state: RootState) => isUnlinkedSelector(state, careRecipientId));
  // Below another page it waits: nobody is to be taken out of a visit's report.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isUnlinked && isFocused) NavigationService.navigate(MainStackScreen.CARE_RECIPIENT_UNLINKED);
  }, [isUnlinked, isFocused]);
  return isUnlinked;
}
