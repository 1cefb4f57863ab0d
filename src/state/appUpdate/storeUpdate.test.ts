/*
 * Checks which store version a carer on 13.3.0 hears of, from values put into secure storage by
 * hand, and then that fetching the published file fills that storage or leaves it alone.
 */
import envConfig from '@/services/envConfig';
import { secureStorage } from '@/services/secrets/secureStorage';
import { startServices } from '../../../test/signIn';
import { findStoreUpdate, storeLatestVersions } from './storeUpdate';

const daysAgo = (days: number) => String(Date.now() - days * 86_400_000);

// Parts are compared as numbers: 13.10.0 is newer than 13.3.0, though as text it would sort before
// it. In the third case the installed version equals the deprecated one, so the update is required
// on day zero, without the seven days of grace.
test.each([
  ['newer, but only just out', '13.10.0', '13.0.0', daysAgo(3), undefined],
  ['newer for a week', '13.10.0', '13.0.0', daysAgo(7), 'available'],
  ['newer, and this one has had its day', '13.10.0', '13.3.0', daysAgo(0), 'required'],
  ['nothing newer', '13.3.0', '13.3.0', daysAgo(30), undefined],
  ['an older one', '13.2.9', '13.0.0', daysAgo(30), undefined],
])('in the store: %s', async (_, latest, deprecated, updatedAt, expected) => {
  await secureStorage.setItem('latestNativeVersion', latest);
  await secureStorage.setItem('latestDeprecatedVersion', deprecated);
  await secureStorage.setItem('latestNativeVersionUpdatedAt', updatedAt);
  expect(await findStoreUpdate('13.3.0', 7)).toBe(expected);
});

test('what was published is kept; an answer that is none changes nothing', async () => {
  const { sandbox, close } = await startServices();
  Object.assign(envConfig, { LATEST_VERSION_URL: `${sandbox.url}/version` });
  await sandbox.change({ latestVersion: { latestNativeVersion: '14.0.0' } });
  await storeLatestVersions();
  expect(await secureStorage.getItem('latestNativeVersion')).toBe('14.0.0');
  await sandbox.rule({ method: 'GET', path: '/version', status: 200, body: { hello: 'hotel guest' } });
  // The missing field is the first to be looked for, so the error comes before anything is
  // written.
  await expect(storeLatestVersions()).rejects.toThrow('latestNativeVersionUpdatedAt');
  expect(await secureStorage.getItem('latestNativeVersion')).toBe('14.0.0');
  await close();
});
