import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { AppState, Dimensions, Keyboard } from 'react-native';
import type { Store } from 'redux';
import { notificationTray } from '@/services/phone/notifications';
import { secureStorage } from '@/services/secrets/secureStorage';
import { appStateUpdate, backgroundApp, setKeyboardHeight } from '@/state/app/appActions';
import { manuallyPersistState } from '@/state/persistence/persistenceHolder';

function onActive() {
  const now = DateTime.now().toFormat('yyyy-MM-dd HH:mm:ss');
  // A marker and a tidy tray: nothing depends on either.
  secureStorage.setItem('lastActivationTime', now).catch(() => undefined);
  notificationTray.clear().catch(() => undefined);
}

/** Tells the store when the app comes and goes and how high the keyboard is. */
export function usePlatformEvents(store: Store) {
  useEffect(() => {
    let previous = AppState.currentState;
    const subscriptions = [
      AppState.addEventListener('change', (appState) => {
        store.dispatch(appStateUpdate(appState));
        if (appState === 'active') onActive();
        if (appState === 'background' && previous !== 'background') {
          store.dispatch(backgroundApp());
          // The system may end the app any time from now on.
          manuallyPersistState().catch(() => undefined);
        }
        previous = appState;
      }),
      // The height that Android tells leaves out the system's bar below the keys.
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
        store.dispatch(setKeyboardHeight(Dimensions.get('screen').height - screenY)),
      ),
      Keyboard.addListener('keyboardDidHide', () => store.dispatch(setKeyboardHeight(0))),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [store]);
}
