import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigation/navigationService';
import { DoubleTapShield } from '@/ui/DoubleTapShield';
import { popupStack } from '@/ui/popupStack';

function subscribe(listener: () => void) {
  const stops = [navigationRef.addListener('state', listener), popupStack.subscribe(listener)];
  return () => stops.forEach((stop) => stop());
}

/** Another screen, or the same one from under a popup. */
const getSight = () => {
  const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  return `${screen} ${popupStack.get().length}`;
};

/** Lies over every screen; popups have a shield of their own. */
export const ScreenShield = () => (
  <DoubleTapShield sight={useSyncExternalStore(subscribe, getSight, getSight)} />
);
