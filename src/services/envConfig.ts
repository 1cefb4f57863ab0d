/**
 * Collects the settings that the build has put into the script, once, when the module is loaded.
 * Each raw value passes through the same conversion, which yields a boolean, null or trimmed text,
 * and lands in one shared object under its key. One switch is then overridden for production,
 * before any importer can read it. Code that needs text asks through a function that turns
 * everything else into "".
 */
type Setting = string | boolean | null | undefined;

/** The build gives every value as text; only three exact words mean something else. */
export function sanitize(value: unknown): Setting {
  // A variable that the build did not set stays undefined, which keeps it apart from one set to
  // "null".
  if (typeof value !== 'string') return value as Setting;
  if (value === 'true') return true;
  if (value === 'false') return false;
  if (value === 'null') return null;
  // The three words are compared before trimming, so " true " becomes the text "true", not a
  // boolean. Numbers stay text as well: "500" is still "500" and the reader has to parse it.
  return value.trim();
}

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every one is written out.
const raw = {
  ENV: process.env.EXPO_PUBLIC_ENV,
  ANDROID_PACKAGE_NAME: process.env.EXPO_PUBLIC_ANDROID_PACKAGE_NAME,
  IOS_APP_ID: process.env.EXPO_PUBLIC_IOS_APP_ID,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  API_URL_DE: process.env.EXPO_PUBLIC_API_URL_DE,
  SHIFTS_URL: process.env.EXPO_PUBLIC_SHIFTS_URL,
  SHIFTS_URL_DE: process.env.EXPO_PUBLIC_SHIFTS_URL_DE,
  CAREGIVERS_API_URL: process.env.EXPO_PUBLIC_CAREGIVERS_API_URL,
  CAREGIVERS_API_URL_DE: process.env.EXPO_PUBLIC_CAREGIVERS_API_URL_DE,
  BILLING_API_URL: process.env.EXPO_PUBLIC_BILLING_API_URL,
  NHS_111_COVID_19_SYMPTOM_CHECKER_BASE_URL:
    process.env.EXPO_PUBLIC_NHS_111_COVID_19_SYMPTOM_CHECKER_BASE_URL,
  ZMT_URL: process.env.EXPO_PUBLIC_ZMT_URL,
  LATEST_VERSION_URL: process.env.EXPO_PUBLIC_LATEST_VERSION_URL,
  STORE_PAGE_URL: process.env.EXPO_PUBLIC_STORE_PAGE_URL,
  OAUTH_CLIENT_ID: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID,
  OAUTH_CLIENT_SECRET: process.env.EXPO_PUBLIC_OAUTH_CLIENT_SECRET,
  DATADOG_APPLICATION_ID: process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID,
  DATADOG_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN,
  SEGMENT_ANDROID_KEY: process.env.EXPO_PUBLIC_SEGMENT_ANDROID_KEY,
  SEGMENT_IOS_KEY: process.env.EXPO_PUBLIC_SEGMENT_IOS_KEY,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  CONFIG_CAT_KEY: process.env.EXPO_PUBLIC_CONFIG_CAT_KEY,
  CONFIG_CAT_URL: process.env.EXPO_PUBLIC_CONFIG_CAT_URL,
  INTERCOM_APP_ID: process.env.EXPO_PUBLIC_INTERCOM_APP_ID,
  INTERCOM_ANDROID_KEY: process.env.EXPO_PUBLIC_INTERCOM_ANDROID_KEY,
  INTERCOM_IOS_KEY: process.env.EXPO_PUBLIC_INTERCOM_IOS_KEY,
  DEBUG_ANALYTICS: process.env.EXPO_PUBLIC_DEBUG_ANALYTICS,
  DEBUG_PERF: process.env.EXPO_PUBLIC_DEBUG_PERF,
  DEFAULT_COUNTRY_CODE: process.env.EXPO_PUBLIC_DEFAULT_COUNTRY_CODE,
  DEFAULT_COUNTRY_PREFIX: process.env.EXPO_PUBLIC_DEFAULT_COUNTRY_PREFIX,
  DEV_FAKE_NETWORK_DELAY_IN_MS: process.env.EXPO_PUBLIC_DEV_FAKE_NETWORK_DELAY_IN_MS,
  DISABLE_LOG_BOX: process.env.EXPO_PUBLIC_DISABLE_LOG_BOX,
  E2E_TESTING: process.env.EXPO_PUBLIC_E2E_TESTING,
  TEST_OTP_CODE: process.env.EXPO_PUBLIC_TEST_OTP_CODE,
  TEST_QR_CONTENT: process.env.EXPO_PUBLIC_TEST_QR_CONTENT,
  FEEDBACK_SURVEY_ID: process.env.EXPO_PUBLIC_FEEDBACK_SURVEY_ID,
  FEEDBACK_SURVEY_ID_TEST: process.env.EXPO_PUBLIC_FEEDBACK_SURVEY_ID_TEST,
  FEEDBACK_COMMUNITY_SURVEY_ID: process.env.EXPO_PUBLIC_FEEDBACK_COMMUNITY_SURVEY_ID,
  FEEDBACK_COMMUNITY_SURVEY_ID_TEST: process.env.EXPO_PUBLIC_FEEDBACK_COMMUNITY_SURVEY_ID_TEST,
  PRIVACY_NOTICE_URL: process.env.EXPO_PUBLIC_PRIVACY_NOTICE_URL,
  PARTNER_APP_LINK: process.env.EXPO_PUBLIC_PARTNER_APP_LINK,
  IMAGE_DELIVERY_HOSTS: process.env.EXPO_PUBLIC_IMAGE_DELIVERY_HOSTS,
};

/**
 * Derived from the object above, so a new setting needs an entry only there, and a misspelt key
 * fails to compile.
 */
export type EnvKey = keyof typeof raw;

/**
 * Object.fromEntries forgets which keys it was given; the cast brings them back.
 */
const envConfig = Object.fromEntries(
  Object.entries(raw).map(([key, value]) => [key, sanitize(value)]),
) as Record<EnvKey, Setting>;

// Test shortcuts (a fixed one-time code, a simulated scan) would let anybody fake being present.
if (envConfig.ENV === 'prod') envConfig.E2E_TESTING = false;

/**
 * Read-only for the type checker alone: the object is not frozen, and all importers share it.
 */
export default envConfig as Readonly<typeof envConfig>;

/** The text of a setting, "" when it is not set. */
export function textSetting(key: EnvKey): string {
  const value = envConfig[key];
  // A setting whose text was "true", "false" or "null" is no string any more and gives "" too.
  return typeof value === 'string' ? value : '';
}
