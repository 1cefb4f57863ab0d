import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useLeaveUnlinked } from '@/modules/ClientAccess/useLeaveUnlinked';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { clientOf, pagesOfTheLog, rightsOfPages } from './clientPages';
import { NavigationService } from './navigationService';
import type { RouteName } from './routes';

interface GuardProps {
  right?: (typeof rightsOfPages)[RouteName];
  careRecipientId: string;
  children: ReactNode;
}

function WhileAllowed({ right, careRecipientId, children }: GuardProps) {
  const isUnlinked = useLeaveUnlinked(careRecipientId);
  const mayRead = useSelector((state: RootState) => !right || right(state, careRecipientId));
  const isFocused = useIsFocused();
  // Whoever logs out leaves every page anyway.
  const isClosing = useSelector(isUserLoggedIn) && isFocused && !isUnlinked && !mayRead;
  useEffect(() => {
    if (isClosing) NavigationService.goBack();
  }, [isClosing]);
  return isUnlinked || !mayRead ? null : children;
}

interface Props {
  route: { name: string; params?: object };
  children: ReactNode;
}

/**
 * A page about a client names that one, whoever is being visited meanwhile. The office may take the client or a right from
 * the carer while it is open: it shows nothing more, and closes.
 */
export function ClientPage({ route, children }: Props) {
  const { getState } = useStore<RootState>();
  const careRecipientId = clientOf(route);
  const [wasLinked] = useState(() => !!getRecipientById(getState(), careRecipientId));
  if (!careRecipientId) return children;
  const right = rightsOfPages[route.name as RouteName];
  return (
    <CareRecipientIdContext value={careRecipientId}>
      {right || (wasLinked && pagesOfTheLog.has(route.name)) ? (
        <WhileAllowed right={right} careRecipientId={careRecipientId}>
          {children}
        </WhileAllowed>
      ) : (
        children
      )}
    </CareRecipientIdContext>
  );
}
