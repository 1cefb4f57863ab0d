import { getVersion } from '@/services/buildIdentity';
import envConfig from '@/services/envConfig';
import { addBreadcrumb } from './errorReporting';
import { lateClient } from './lateClient';
import { requestStatistics } from './requestStatistics';

type Properties = Record<string, unknown>;
type Client = typeof import('./clients/analyticsClient').analyticsClient;

const client = lateClient(
  envConfig.SEGMENT_ANDROID_KEY && envConfig.SEGMENT_IOS_KEY,
  async () => (await import('./clients/analyticsClient')).analyticsClient,
);

/** What is measured must not fail because of the measuring. */
async function tell(task: (client: Client) => unknown): Promise<void> {
  try {
    await client?.(task);
  } catch {
    // There is nobody to tell.
  }
}

/** Of all that analytics hears, the error reports get the names of the events alone. */
const leaveBreadcrumb = (call: 'identify' | 'group' | 'track', event?: string) =>
  addBreadcrumb({
    ...{ level: 'info', category: 'analytics', type: 'user', message: `Analytics ${call}` },
    ...(event && { data: { event } }),
  });

function send(name: string, event: string, properties: Properties): Promise<void> {
  leaveBreadcrumb('track', event);
  const all = { ...properties, ...requestStatistics.getStats() };
  return tell((analytics) => analytics.track(name, all));
}

/** Product analytics. Nothing here ever fails. */
const AnalyticsService = {
  identify(userId: string, traits: Properties): Promise<void> {
    leaveBreadcrumb('identify');
    return tell((analytics) => analytics.identify(userId, { ...traits, app_version: getVersion() }));
  },
  group(groupId: string, properties?: Properties): Promise<void> {
    leaveBreadcrumb('group');
    return tell((analytics) => analytics.group(groupId, properties));
  },
  /** Sends the event under its name followed by " [Mobile Apps]". */
  track: (event: string, properties: Properties = {}) => send(`${event} [Mobile Apps]`, event, properties),
  /** Sends the event under its unchanged name. */
  trackV2: (event: string, properties: Properties = {}) => send(event, event, properties),
  reset: (): Promise<void> => tell((analytics) => analytics.reset()),
};

export default AnalyticsService;
