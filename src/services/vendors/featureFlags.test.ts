/*
 * Runs the flags against a sandbox service: defaults first, then remote values, then the last
 * answer while offline. The tests share the module's state, such as the loaded client and the
 * production switch.
 */
import envConfig from '@/services/envConfig';
import EventDispatcher from '@/services/EventDispatcher';
import { startServices } from '../../../test/signIn';
import * as flags from './featureFlags';

// The key has to be set before the flags are imported, because without it no client is ever made.
jest.mock('@/services/envConfig', () => {
  const settings = jest.requireActual('@/services/envConfig');
  settings.default.CONFIG_CAT_KEY = 'configcat-proxy/sandbox';
  return settings;
});

/**
 * Looks every 10 ms and gives up after some 300 tries, about three seconds.
 */
async function until(isReached: () => boolean) {
  for (let tries = 0; !isReached(); tries++) {
    if (tries > 300) throw new Error('Not reached');
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

test('flags have their defaults until the service has answered, and keep the last answer offline', async () => {
  const { sandbox, close } = await startServices();
  // This is early enough for the address, because the client's module reads it only when it is
  // loaded, after `getConfigCatClient` below.
  Object.assign(envConfig, { CONFIG_CAT_URL: `${sandbox.url}/flags` });
  await sandbox.change({ flags: { media_upload_retries_count: 7, toilet_visit_flow: true } });
  expect([flags.mediaUploadRetriesCount(), flags.isNewToiletVisitFlowEnabled()]).toEqual([120, false]);

  flags.setUserInConfigCat({ user: { id: 'u1', agency_id: 'a1' } });
  flags.getConfigCatClient();
  await until(flags.isNewToiletVisitFlowEnabled);
  expect([flags.mediaUploadRetriesCount(), flags.isDSCRRequirementsEnabled()]).toEqual([7, true]);

  const setNetworkState = (networkState: string) =>
    EventDispatcher.dispatch('network-state-change', { networkState } as never);
  await setNetworkState('offline');
  await sandbox.change({ flags: { media_upload_retries_count: 8 } });
  // The count taken before the read shows that reading a flag offline sends no request.
  const asked = (await sandbox.requests('/flags')).length;
  expect(flags.mediaUploadRetriesCount()).toBe(7);
  expect(await sandbox.requests('/flags')).toHaveLength(asked);
  await setNetworkState('online');
  await until(() => flags.mediaUploadRetriesCount() === 8);

  // Ends the client's polling before the sandbox closes.
  (await import('./clients/flagClient')).flagClient.dispose();
  await close();
});

test('outside store builds a switch lets the app answer like one', () => {
  expect([flags.isProd(), flags.isCarePlanDownloadLimitEnabled()]).toEqual([false, true]);
  flags.setProductionToggled(true);
  expect([flags.isProd(), flags.isCarePlanDownloadLimitEnabled()]).toEqual([true, false]);
});
