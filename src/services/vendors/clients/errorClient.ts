import * as Sentry from '@sentry/react-native';
import { getDist, getReleaseName } from '@/services/buildIdentity';
import envConfig, { textSetting } from '@/services/envConfig';
import { beforeBreadcrumb, beforeSend } from './errorFilter';

const dist = getDist();

/**
 * What an iPhone notes by itself never passes our filters: the text of a field, the title of a page, and the signed
 * addresses of clients' photos.
 */
const withoutOwnNotes = { enableAutoBreadcrumbTracking: false, enableNetworkBreadcrumbs: false };

Sentry.init({
  ...withoutOwnNotes,
  dsn: textSetting('SENTRY_DSN'),
  debug: false,
  enableNative: true,
  enableNativeCrashHandling: true,
  enableAutoSessionTracking: true,
  sessionTrackingIntervalMillis: 60_000,
  attachStacktrace: true,
  attachThreads: true,
  environment: envConfig.ENV === 'prod' ? 'production' : textSetting('ENV'),
  ...(dist && { release: getReleaseName(), dist }),
  beforeSend,
  beforeBreadcrumb,
});

export const { addBreadcrumb } = Sentry;

export const capture = (error: unknown, extras: Record<string, unknown>, tags: Record<string, string>) =>
  Sentry.withScope((scope) => {
    scope.setExtras(extras);
    scope.setTags(tags);
    Sentry.captureException(error);
  });

export function setUser(user?: { id: string; agency_id?: string }) {
  Sentry.setUser(user ? { id: user.id } : null);
  Sentry.setTag('agency_id', user?.agency_id);
}
