/*
 * Makes the Segment client when it is first imported, with the write key of the platform, and
 * keeps the client's state as JSON text in a key-value store on the device.
 */
import { createClient } from '@segment/analytics-react-native';
import Storage from 'expo-sqlite/kv-store';
import { Platform } from 'react-native';
import envConfig, { textSetting } from '@/services/envConfig';

type Properties = Record<string, unknown>;

/**
 * The cast at the end narrows the vendor's client to these four calls, the only ones that
 * importers see.
 */
interface AnalyticsClient {
  identify(userId: string, traits: Properties): Promise<void>;
  group(groupId: string, traits?: Properties): Promise<void>;
  track(event: string, properties: Properties): Promise<void>;
  reset(): Promise<void>;
}

export const analyticsClient = createClient({
  writeKey: textSetting(Platform.OS === 'ios' ? 'SEGMENT_IOS_KEY' : 'SEGMENT_ANDROID_KEY'),
  flushAt: 20,
  trackAppLifecycleEvents: true,
  // The address of a sign-in link holds a login code.
  trackDeepLinks: false,
  debug: envConfig.DEBUG_ANALYTICS === true,
  storePersistor: {
    // A key that was never stored gives `undefined`, not `null`.
    async get<T>(key: string) {
      const text = await Storage.getItem(key);
      return text === null ? undefined : (JSON.parse(text) as T);
    },
    set: (key, state) => Storage.setItem(key, JSON.stringify(state)),
  },
}) as AnalyticsClient;
