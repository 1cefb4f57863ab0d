import { useIsFocused } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useLeaveUnlinked } from '@/modules/ClientAccess/useLeaveUnlinked';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { clientOf, rightsOfPages } from './clientPages';
import { NavigationService } from './navigationService';
import type { RouteName } from './routes';

interface GuardProps {
  right: NonNullable<(typeof rightsOfPages)[RouteName]>;
  careRecipientId: string;
  children: ReactNode;
}

function WhileAllowed({ right, careRecipientId, children }: GuardProps) {
  const isUnlinked = useLeaveUnlinked(careRecipientId);
  const mayRead = useSelector((state: RootState) => right(state, careRecipientId));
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

/** The office may take a client or a right from the carer while a page is open: it shows nothing more, and closes. */
export function ClientPage({ route, children }: Props) {
  const right = rightsOfPages[route.name as RouteName];
  const careRecipientId = clientOf(route);
  if (!right || !careRecipientId) return children;
  return (
    <WhileAllowed right={right} careRecipientId={careRecipientId}>
      {children}
    </WhileAllowed>
  );
}
