/*
 * Starts Datadog monitoring as soon as it is imported and passes spans, users, attributes, flags
 * and screen views on to it. The start is one shared promise that each exported function awaits
 * first, so calls made early are held back until the client is ready. If the start fails, those
 * calls reject as well.
 */
import {
  CoreConfiguration,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  SdkVerbosity,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { DdRumReactNavigationTracking } from '@datadog/mobile-react-navigation';
import type { NavigationContainerRef } from '@react-navigation/native';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';
import { v4 as uuid } from 'uuid';
import { getDist, getVersion } from '@/services/buildIdentity';
import envConfig, { textSetting } from '@/services/envConfig';

/**
 * Requests to these hosts carry trace headers. Empty addresses are dropped first, since `new URL`
 * throws on an empty string.
 */
const ownHosts = [textSetting('API_URL'), textSetting('API_URL_DE')]
  .filter(Boolean)
  .map((address) => ({ match: new URL(address).hostname, propagatorTypes: [PropagatorType.DATADOG] }));

/**
 * The sample rate is a percentage: about one session in a hundred is recorded in production, and
 * each one elsewhere.
 */
const started = DdSdkReactNative.initialize(
  new CoreConfiguration(textSetting('DATADOG_CLIENT_TOKEN'), textSetting('ENV'), TrackingConsent.GRANTED, {
    site: 'EU1',
    verbosity: SdkVerbosity.WARN,
    versionSuffix: `dist_${getDist()}`,
    rumConfiguration: {
      applicationId: textSetting('DATADOG_APPLICATION_ID'),
      trackInteractions: true,
      trackResources: true,
      trackFetchResources: true,
      trackErrors: true,
      nativeCrashReportEnabled: true,
      sessionSampleRate: envConfig.ENV === 'prod' ? 1 : 100,
      firstPartyHosts: ownHosts,
      // Labels name clients ("Visit with …").
      useAccessibilityLabel: false,
    },
  }),
);

/**
 * A span is reported as a resource with the caller's own start and end times, so waiting for the
 * client does not distort it. The fresh key ties the stop to its start, even when spans of the
 * same name overlap.
 */
export async function recordSpan(name: string, context: object, start: number, end: number) {
  await started;
  const key = uuid();
  await DdRum.startResource(key, 'GET', name, context, start);
  await DdRum.stopResource(key, 0, 'other', undefined, context, end);
}

/**
 * Without a user, the details of the last one are cleared.
 */
export async function setUser(user?: { id: string; agency_id?: string }) {
  await started;
  if (!user) return DdSdkReactNative.clearUserInfo();
  return DdSdkReactNative.setUserInfo({
    id: user.id,
    extraInfo: {
      agency_id: user.agency_id,
      device: modelName,
      app_version: getVersion(),
      os_name: Platform.OS,
      os_version: Platform.Version,
    },
  });
}

export async function setAttributes(attributes: Record<string, unknown>) {
  await started;
  await DdSdkReactNative.addAttributes(attributes);
}

export async function addFeatureFlagEvaluation(name: string, value: boolean) {
  await started;
  await DdRum.addFeatureFlagEvaluation(name, value);
}

export async function startTrackingViews(container: NavigationContainerRef<object>) {
  await started;
  DdRumReactNavigationTracking.startTrackingViews(container);
}
