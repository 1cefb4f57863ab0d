/*
 * Checks that the phone's language becomes the first one only if the agency grants it, and English
 * otherwise.
 */
import { AgencyPermissions } from '@/domain/permissions';
import { createTestStore } from '../../../test/createTestStore';
import { loginSuccess } from '../user/userActions';
import { getFirstLocale } from './offeredLocalesSelectors';

jest.mock('@/i18n/language/deviceLanguage', () => ({ deviceLanguage: () => 'fr-FR' }));

// German is granted in the second row, but the phone is French, so the default applies.
test.each([
  [[], 'en-GB'],
  [[AgencyPermissions.LANGUAGE_DE], 'en-GB'],
  [[AgencyPermissions.LANGUAGE_FR], 'fr-FR'],
])('a French phone begins in French only where the agency offers it: %j', (permissions, locale) => {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  expect(getFirstLocale(store.getState())).toBe(locale);
});
