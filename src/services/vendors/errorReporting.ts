import type { Breadcrumb } from '@sentry/react-native';
import envConfig from '@/services/envConfig';
import { lateClient } from './lateClient';
import { redactParams } from './redactParams';

type Client = typeof import('./clients/errorClient');

let startNow: () => void;
const failed = new Promise<void>((resolve) => (startNow = resolve));
const client = lateClient(envConfig.SENTRY_DSN, () => import('./clients/errorClient'), failed);

/** Reporting must never be what fails. */
const tell = (task: (client: Client) => unknown) => void client?.(task).catch(() => undefined);

/** Reports one error with extra fields and tags of its own. */
export function captureException(
  error: unknown,
  extras: Record<string, unknown> = {},
  tags: Record<string, string> = {},
): void {
  if (envConfig.ENV === 'dev') console.error(error, extras);
  startNow();
  tell(({ capture }) => capture(error, extras, tags));
}

/** Leaves a trace of what happened before the next error. */
export function addBreadcrumb(breadcrumb: Breadcrumb): void {
  const timestamp = Date.now() / 1000;
  tell((reports) => reports.addBreadcrumb({ timestamp, ...breadcrumb }));
}

export const captureSentryNavigationBreadcrumb = (
  previousRouteName: string | null,
  routeName: string | null,
  params: object,
): void =>
  addBreadcrumb({
    level: 'debug',
    type: 'navigation',
    message: 'Change screen',
    data: {
      routeName: routeName ?? '',
      previousRouteName: previousRouteName ?? '',
      ...redactParams(params),
    },
  });

/** Whose phone the next reports come from; nobody's after a logout. */
export const setReportingUser = (user?: { id: string; agency_id?: string }): void =>
  tell(({ setUser }) => setUser(user));
