import { captureException } from './errorReporting';

const reported = new Set<string>();

/** For odd records that are met again at every redraw: each is reported once in a run of the app. */
export function reportOnce(message: string, extras: Record<string, unknown>): void {
  const key = `${message} ${JSON.stringify(extras)}`;
  if (reported.has(key)) return;
  reported.add(key);
  captureException(new Error(message), extras);
}
