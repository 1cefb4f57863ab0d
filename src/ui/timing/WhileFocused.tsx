import { useNavigationState } from '@react-navigation/native';
import { Suspense, type ReactNode } from 'react';

interface Props {
  /** The name of its route. */
  tab: string;
  children: ReactNode;
}

/** A tab begins afresh on each return. */
export function WhileFocused({ tab, children }: Props) {
  const isFocused = useNavigationState(({ routes, index }) => routes[index]?.name === tab);
  return isFocused ? <Suspense fallback={null}>{children}</Suspense> : null;
}
