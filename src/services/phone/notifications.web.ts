/*
 * Fills the interface for browsers with calls that do nothing, except that the permission is read
 * and requested through the browser's Notification, where that exists.
 */
import type { NotificationTray } from './notificationsTypes';

/** Browsers show no notifications of the app. */
export const notificationTray: NotificationTray = {
  showWhileRunning: () => undefined,
  clear: async () => undefined,
  lastResponse: async () => null,
  onResponse: () => undefined,
  onReceived: () => undefined,
  isAllowed: async () => globalThis.Notification?.permission === 'granted',
  openSettings: async () => void (await globalThis.Notification?.requestPermission()),
};
