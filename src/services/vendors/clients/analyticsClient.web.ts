/*
 * Gives the browser the same four calls, which log their arguments to the console and send
 * nothing.
 */
import type * as native from './analyticsClient';
import { standIn } from './standIn';

export const analyticsClient: typeof native.analyticsClient = {
  identify: standIn('analytics.identify', undefined),
  group: standIn('analytics.group', undefined),
  track: standIn('analytics.track', undefined),
  reset: standIn('analytics.reset', undefined),
};
