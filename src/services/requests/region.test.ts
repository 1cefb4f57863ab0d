/*
 * Checks how texts of the build become values and how the region selects among settings. The
 * lookup without a store has to come before `setStore`, since `settings` is shared.
 */
import envConfig, { sanitize } from '@/services/envConfig';
import { getRegionSpecificConfig, Region, settings } from './region';

test('only three exact words of the build are not text', () => {
  const given = ['true', 'false', 'null', ' a b ', '0', 'True', undefined];
  expect(given.map(sanitize)).toEqual([true, false, null, 'a b', '0', 'True', undefined]);
});

test('a setting follows the region, as soon as it is known', () => {
  Object.assign(envConfig, { API_URL: 'gb', API_URL_DE: 'de', BILLING_API_URL: 'billing' });
  let region = 'DE';
  expect(getRegionSpecificConfig('API_URL')).toBe('gb');
  settings.setStore({ getLocale: () => region, setLocale: (value) => (region = value) });
  // There is no BILLING_API_URL_DE, so the plain setting is used.
  expect([getRegionSpecificConfig('API_URL'), getRegionSpecificConfig('BILLING_API_URL')]).toEqual([
    'de',
    'billing',
  ]);
  // An unknown region counts as GB, but the stored choice is not overwritten.
  region = 'FR';
  expect([settings.getRegion(), region]).toEqual([Region.GB, 'FR']);
});
