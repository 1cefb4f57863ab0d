/*
 * Keeps the server's knowledge of this device's push token in step with the phone. Two stored
 * entries carry the state from call to call: the last token seen, and whether the server has
 * accepted it. A changed or vanished token is settled first, and only then is a registration sent,
 * if the flag asks for one.
 */
import { Platform } from 'react-native';
import { getPushToken } from '@/services/phone/pushToken';
import { apiClient } from '@/services/requests/apiClient';
import { secureStorage } from '@/services/secrets/secureStorage';
import { supportChat } from '@/services/vendors/supportChat';

async function deregister(deviceId: string): Promise<void> {
  await secureStorage.setItem('isDeviceIdRegistered', 'false');
  await apiClient.requestCaregivers('/notifications/deregister', 'put', { device_token: deviceId });
}

async function currentDeviceId(): Promise<string | null> {
  const known = await secureStorage.getItem('deviceId');
  const token = await getPushToken();
  if (!token) {
    if (known) await deregister(known);
    return null;
  }
  void supportChat.registerForPush();
  if (token !== known) {
    // A failure here is swallowed, or the old token would keep the new one from being stored and
    // registered.
    if (known) await deregister(known).catch(() => undefined);
    await secureStorage.setItem('deviceId', token);
    await secureStorage.setItem('isDeviceIdRegistered', 'false');
  }
  return token;
}

/** Has the agency's messages announced on this device. Never fails: the next start of the app tries again. */
export async function registerPushToken(): Promise<void> {
  try {
    const deviceId = await currentDeviceId();
    if (!deviceId || (await secureStorage.getItem('isDeviceIdRegistered')) === 'true') return;
    const device = { device_token: deviceId, platform: Platform.OS };
    await apiClient.requestCaregivers('/notifications/register', 'put', device);
    // Set only after the server's answer, so a failed request is repeated by the next call.
    await secureStorage.setItem('isDeviceIdRegistered', 'true');
  } catch {
    // Nothing that the carer could do.
  }
}
