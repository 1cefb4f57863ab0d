/*
 * Puts the phone's notifications behind the NotificationTray interface, so callers never meet the
 * types of expo-notifications. Taps reach them in two ways, the last response on request and a
 * listener for later ones, and both are cut down to the same id and data first.
 */
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import type { NotificationResponse, NotificationTray } from './notificationsTypes';

/**
 * A notification without data yields an empty object, so readers can look up keys without a null
 * check.
 */
const read = ({ notification }: Notifications.NotificationResponse): NotificationResponse => ({
  id: notification.request.identifier,
  data: notification.request.content.data ?? {},
});

export const notificationTray: NotificationTray = {
  showWhileRunning() {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    });
  },
  async clear() {
    await Notifications.dismissAllNotificationsAsync();
    // An iPhone leaves the number at the app's icon.
    await Notifications.setBadgeCountAsync(0);
  },
  async lastResponse() {
    const response = await Notifications.getLastNotificationResponseAsync();
    return response ? read(response) : null;
  },
  // The subscription is dropped, so a listener can't be taken off again: registering it twice
  // calls it twice for each tap.
  onResponse: (listener) =>
    void Notifications.addNotificationResponseReceivedListener((response) => listener(read(response))),
  onReceived: (listener) => void Notifications.addNotificationReceivedListener(() => listener()),
  isAllowed: async () => (await Notifications.getPermissionsAsync()).status === 'granted',
  openSettings: () => Linking.openSettings(),
};
