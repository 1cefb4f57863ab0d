/*
 * Reads what identifies this build from Expo's config and joins it with the environment's settings
 * into texts.
 */
import Constants from 'expo-constants';
import envConfig from './envConfig';

/** The app's semantic version. */
export const getVersion = (): string => Constants.expoConfig?.version ?? '0.0.0';

/** The build's short source revision. */
export const getDist = (): string | undefined => Constants.expoConfig?.extra?.dist;

export const hasMapsKey = (): boolean => !!Constants.expoConfig?.extra?.hasMapsKey;

export const getReleaseName = (): string =>
  `${envConfig.ANDROID_PACKAGE_NAME}@${getVersion()}+codepush:dist_${getDist()}`;

export function getReadableAppVersion(): string {
  const version = `${getVersion()} - ${getDist()}`;
  // Version 1.2.3 with dist abc gives "1.2.3 - abc" in prod, and "1.2.3 - abc – test" where ENV is
  // test.
  return envConfig.ENV === 'prod' ? version : `${version} – ${envConfig.ENV}`;
}
