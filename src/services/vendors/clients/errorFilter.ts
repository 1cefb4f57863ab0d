import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';
import { HttpError } from '@/services/HttpError';

/** What phones say in passing: nothing that we could mend. */
export const IGNORED_SENTRY_ERROR_MESSAGES = [
  'Protected data not available yet. Retry operation',
  'n.Keyboard.removeListener is not a function',
  'canceled',
  'Network request failed',
  'Token not found',
  "No native splash screen registered for given view controller. Call 'SplashScreen.show' for given view controller first.",
  'Cannot hide native splash screen on activity that is already destroyed (application is already closed).',
  'Current activity not found. Make sure to call this method while your application is in foreground.',
  'Location request failed due to unsatisfied device settings.',
];

interface Hint {
  originalException?: unknown;
}

export function isIgnoredError(event: ErrorEvent, hint?: Hint): boolean {
  if (hint?.originalException instanceof HttpError) return true;
  const message = event.message || event.exception?.values?.[0]?.value;
  return !!message && IGNORED_SENTRY_ERROR_MESSAGES.includes(message);
}

/** An address may carry a code or a token behind its path. */
const withoutQuery = (url: unknown) => (typeof url === 'string' ? url.replace(/[?#].*$/, '') : url);

/** Drops noise and groups the reports of one fault by its message, wherever it came up. */
export function beforeSend(event: ErrorEvent, hint?: Hint): ErrorEvent | null {
  if (isIgnoredError(event, hint)) return null;
  delete event.request;
  const error = hint?.originalException;
  if (!(error instanceof Error) || !error.message) return event;
  return { ...event, fingerprint: [error.message, ...(error.name ? [error.name] : [])] };
}

/** The client notes requests, console lines and, in a browser, clicks by itself. Controls are named after clients. */
export function beforeBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb | null {
  const { category, data } = breadcrumb;
  if (category === 'console' || category?.startsWith('ui.')) return null;
  return data?.url ? { ...breadcrumb, data: { ...data, url: withoutQuery(data.url) } } : breadcrumb;
}
