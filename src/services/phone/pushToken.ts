import Constants from 'expo-constants';
import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

/** The address at which this device gets notifications; null when it takes none. */
export async function getPushToken(): Promise<string | null> {
  if (!isDevice) return null;
  const { granted } = await Notifications.requestPermissionsAsync();
  if (!granted) return null;
  if (Platform.OS === 'android') {
    await Notifications.setNotificationChannelAsync('default', {
      name: 'default',
      importance: Notifications.AndroidImportance.MAX,
    });
  }
  const projectId: string | undefined = Constants.expoConfig?.extra?.eas?.projectId;
  return (await Notifications.getExpoPushTokenAsync({ projectId })).data;
}

/** From now on nothing reaches this device, whatever the services know. The next token begins it anew. */
export const endPushRegistration = (): Promise<void> => Notifications.unregisterForNotificationsAsync();
