import { Linking } from 'react-native';
import type { Store } from 'redux';
import { handleIncomingUrlAndDispatchActionIfNeeded } from '@/navigation/incomingLinks';
import { takeLaunchLink } from '@/services/phone/launchLink';
import { notificationTray } from '@/services/phone/notifications';
import type { NotificationResponse } from '@/services/phone/notificationsTypes';
import { captureException } from '@/services/vendors/errorReporting';
import type { RootState } from '@/state/rootState';
import { fetchSignedInApp } from './fetchSignedInApp';

let isListening = false;
const opened = new Set<string | null>([null]);

/**
 * Hands incoming links on, each once per process, however often the app's screens are built anew: an old sign-in link
 * must not be tried again after an error screen. But Android may have built them for a new link.
 */
export function startHandlingLinks(store: Store<RootState>) {
  const follow = (url: unknown) => {
    if (typeof url === 'string') handleIncomingUrlAndDispatchActionIfNeeded(url, store);
  };
  const open = (url: string | null) => {
    opened.add(url);
    follow(url);
  };
  takeLaunchLink()
    .then((url) => {
      if (!opened.has(url)) open(url);
    })
    .catch(captureException);

  if (isListening) return;
  isListening = true;
  Linking.addEventListener('url', ({ url }) => open(url));

  // The response that launched the app may come both ways.
  const followed = new Set<string>();
  const followResponse = (response: NotificationResponse | null) => {
    if (!response || followed.has(response.id)) return;
    followed.add(response.id);
    follow(response.data.url);
  };
  notificationTray.onResponse(followResponse);
  notificationTray.lastResponse().then(followResponse).catch(captureException);
  notificationTray.onReceived(() => {
    fetchSignedInApp()
      .then((app) => app.refreshCommunications())
      .catch(captureException);
  });
}
