import { useNavigation, useNavigationState, type NavigationState } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

const delayInMs = 500;

/** The same store, whose changes are told later while something lies over those who listen. */
function patientStore(store: Store, isCovered: () => boolean) {
  const waiting = new Map<() => void, ReturnType<typeof setTimeout>>();
  const forget = (listener: () => void) => {
    clearTimeout(waiting.get(listener));
    waiting.delete(listener);
  };
  const tell = (listener: () => void) => {
    forget(listener);
    listener();
  };
  const subscribe = (listener: () => void) => {
    const unsubscribe = store.subscribe(() => {
      if (!isCovered()) tell(listener);
      else if (!waiting.has(listener)) waiting.set(listener, setTimeout(tell, delayInMs, listener));
    });
    return () => {
      forget(listener);
      unsubscribe();
    };
  };
  return { store: { ...store, subscribe }, catchUp: () => waiting.forEach((_, listener) => tell(listener)) };
}

interface Props {
  /** The key of the screen's route. */
  route: string;
  children: ReactNode;
}

/** Draws the changes of a screen that lies under another one after those of the screen that the carer sees. */
export function LaterWhileCovered({ route, children }: Props) {
  const isUnder = ({ routes, index }: NavigationState) => routes[index]?.key !== route;
  const isCovered = useNavigationState(isUnder);
  const navigation = useNavigation();
  const store = useStore();
  const [patient] = useState(() =>
    patientStore(store, () => isUnder(navigation.getState() as NavigationState)),
  );
  // Still before anything shows, as React runs the effects of a navigation at once, but after those of the screen: whatever
  // is already drawn anew is not drawn again.
  useEffect(() => {
    if (!isCovered) patient.catchUp();
  }, [patient, isCovered]);
  return <Provider store={patient.store}>{children}</Provider>;
}
