import { execFileSync } from 'node:child_process';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withMainActivity } from 'expo/config-plugins';
import { version } from './package.json';
import { ios as texts } from './resources/locales/en.json';

const blue = '#0459B4';

function sourceRevision(): string {
  try {
    return execFileSync('git', ['rev-parse', '--short=7', 'HEAD'], { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    return '0000000'; // built from an archive
  }
}

/** Phones run only updates that were signed with the key to this certificate. */
function updates(): ExpoConfig['updates'] {
  const url = process.env.UPDATES_URL;
  const codeSigningCertificate = process.env.UPDATES_CERTIFICATE;
  if (!url) return { enabled: false };
  if (!codeSigningCertificate) throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE');
  return {
    url,
    checkAutomatically: 'NEVER',
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

/** The stores take each number once. Only builds for them have one. */
const buildNumber = process.env.BUILD_NUMBER;
const mapsKey = process.env.GOOGLE_MAPS_KEY;
if (buildNumber && !/^[1-9]\d*$/.test(buildNumber)) throw new Error('BUILD_NUMBER must be a whole number');

/** Without them a build succeeds all the same, and carers miss something. */
const neededByStores = {
  GOOGLE_MAPS_KEY: 'the check-in map of Android has no ground without it',
  GOOGLE_SERVICES_ANDROID: 'without it no Android phone is ever notified',
  PUSH_PROJECT_ID: 'without it no phone is ever notified',
};
for (const [name, reason] of Object.entries(neededByStores))
  if (buildNumber && !process.env[name]) throw new Error(`A build for the stores needs ${name}: ${reason}`);

/** Where the links of text messages begin that sign a carer in: without it phones open them in the browser. */
const signInLinks = process.env.SIGN_IN_LINKS ? new URL(process.env.SIGN_IN_LINKS) : undefined;

/** Brings its push messages to the phone; the app itself connects with its keys. */
const supportChat: [string, object] = ['@intercom/intercom-react-native', { useManualInit: true }];

/**
 * Android ends an app that was put away. When it brings the app back, it hands over the link or message that had opened
 * it hours ago, even if another one was tapped just now. And it chooses the colour of its own buttons before the app has
 * said that it is never dark: on many phones they would be white on white. The list of recent apps would show the last
 * client's page to whoever holds the phone; from Android 13 on it keeps no picture of it.
 *
 * A link or message that was tapped after Android had ended the app arrives before the app listens.
 */
const opening = `val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(Intent(Intent.ACTION_MAIN))
    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)
    super.onCreate(null)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`;
const keepingWhatWasTapped = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

const withOwnOpening = (app: ExpoConfig) =>
  withMainActivity(app, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    if (contents.includes(opening) && contents.includes(keepingWhatWasTapped)) return { ...rest, modResults };
    if (contents.includes('onNewIntent'))
      throw new Error('The project for Android Studio is an older one: make it anew with --clean');
    const changed = contents
      .replace(
        'import android.os.Bundle',
        'import android.content.Intent\n$&\nimport androidx.appcompat.app.AppCompatDelegate\n' +
          'import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener',
      )
      .replace('super.onCreate(null)', opening)
      .replace(/\}\s*$/, keepingWhatWasTapped);
    if (!changed.includes(opening)) throw new Error('The main activity opens in another way');
    return { ...rest, modResults: { ...modResults, contents: changed } };
  });

/** Until Android 10 another app could lay its own page, such as a false sign-in, into a task that it can name. */
const withOwnTask = (app: ExpoConfig) =>
  withAndroidManifest(app, (manifest) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults).$['android:taskAffinity'] = '';
    return manifest;
  });

const config: ExpoConfig = {
  name: 'Orvane',
  slug: 'tamsel',
  scheme: 'orvane',
  version,
  // Made of the native parts: an update never reaches a build that has others.
  runtimeVersion: { policy: 'fingerprint' },
  updates: updates(),
  extra: {
    dist: sourceRevision(),
    hasMapsKey: !!mapsKey,
    isMandatoryUpdate: process.env.MANDATORY_UPDATE === 'true',
    eas: { projectId: process.env.PUSH_PROJECT_ID },
  },
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './resources/icons/icon.png',
  locales: {
    en: './resources/locales/en.json',
    de: './resources/locales/de.json',
    es: './resources/locales/es.json',
    fr: './resources/locales/fr.json',
  },
  ios: {
    buildNumber,
    bundleIdentifier: process.env.EXPO_PUBLIC_IOS_APP_ID,
    googleServicesFile: process.env.GOOGLE_SERVICES_IOS,
    associatedDomains: signInLinks && [`applinks:${signInLinks.host}`],
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      ITSAppUsesNonExemptEncryption: false,
      // A package links the library; Apple wants a text for it.
      NSPhotoLibraryUsageDescription: texts.NSPhotoLibraryUsageDescription,
    },
  },
  android: {
    versionCode: buildNumber ? Number(buildNumber) : undefined,
    package: process.env.EXPO_PUBLIC_ANDROID_PACKAGE_NAME,
    googleServicesFile: process.env.GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: { foregroundImage: './resources/icons/icon-android.png', backgroundColor: blue },
    intentFilters: signInLinks && [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        autoVerify: true,
        data: { scheme: 'https', host: signInLinks.host, pathPrefix: signInLinks.pathname },
      },
    ],
    // Care records stay on the carer's phone.
    allowBackup: false,
    // What packages ask for without need.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './resources/icons/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './resources/icons/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-camera',
      {
        cameraPermission: texts.NSCameraUsageDescription,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: texts.NSLocationWhenInUseUsageDescription,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // The package links what would read them.
        motionUsagePermission: texts.NSMotionUsageDescription,
      },
    ],
    ['expo-notifications', { icon: './resources/icons/notification.png', color: blue }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-localization', { supportedLocales: ['en', 'de', 'es', 'fr'] }],
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey }],
    'expo-font',
    'expo-sqlite',
    'expo-web-browser',
    ...(process.env.EXPO_PUBLIC_INTERCOM_APP_ID ? [supportChat] : []),
  ],
};

export default withOwnTask(withOwnOpening(config));
