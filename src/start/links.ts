import { Linking } from 'react-native';
import type { Store } from 'redux';
import { handleIncomingUrlAndDispatchActionIfNeeded } from '@/navigation/incomingLinks';
import { noteOnce } from '@/services/ownModule';
import { takeLaunchLink } from '@/services/phone/launchLink';
import { notificationTray } from '@/services/phone/notifications';
import type { NotificationResponse } from '@/services/phone/notificationsTypes';
import { captureException } from '@/services/vendors/errorReporting';
import type { RootState } from '@/state/rootState';
import { fetchSignedInApp } from './fetchSignedInApp';

let isListening = false;

/**
 * Hands incoming links on, each once per process, however often the app's screens are built anew or an update starts the
 * script anew: an old sign-in link must not be tried again. But Android may have built them for a new link.
 */
export function startHandlingLinks(store: Store<RootState>) {
  const follow = (url: unknown) => {
    if (typeof url === 'string') handleIncomingUrlAndDispatchActionIfNeeded(url, store);
  };
  takeLaunchLink()
    .then((url) => {
      if (url && noteOnce(url)) follow(url);
    })
    .catch(captureException);

  if (isListening) return;
  isListening = true;
  Linking.addEventListener('url', ({ url }) => {
    noteOnce(url);
    follow(url);
  });

  // The response that launched the app may come both ways, and on Android twice.
  const followResponse = (response: NotificationResponse | null) => {
    if (response && noteOnce(response.id)) follow(response.data.url);
  };
  notificationTray.onResponse(followResponse);
  notificationTray.lastResponse().then(followResponse).catch(captureException);
  notificationTray.onReceived(() => {
    fetchSignedInApp()
      .then((app) => app.refreshCommunications())
      .catch(captureException);
  });
}
