/*
 * Checks how the locale settings work with a language kept in the Redux store: what is written
 * back at the start, what observers hear, and what a logout does.
 */
import { combineReducers, legacy_createStore as createStore, type Store } from 'redux';
import { LocaleSettings, settings } from '@/i18n/language/localeSettings';
import type { RootState } from '../rootState';
import { i18nSettingsReducer } from './i18nSettingsReducer';
import { ReduxLocaleStorage } from './ReduxLocaleStorage';

const storeWith = (locale?: string) =>
  createStore(combineReducers({ i18nSettings: i18nSettingsReducer }), {
    i18nSettings: { locale },
  }) as unknown as Store<RootState>;

// A missing or empty language is filled with en-GB. The Italian one stays stored as it was, though
// en-GB is applied.
test.each([
  [undefined, 'en-GB', 'en-GB'],
  ['', 'en-GB', 'en-GB'],
  ['fr-FR', 'fr-FR', 'fr-FR'],
  ['it-IT', 'it-IT', 'en-GB'],
])('stored %p: keeps %s and applies %s', (stored, kept, applied) => {
  const store = storeWith(stored);
  const localeSettings = new LocaleSettings();
  const observer = jest.fn();
  localeSettings.getAndObserve(observer);
  localeSettings.setStore(new ReduxLocaleStorage(store));
  expect(store.getState().i18nSettings.locale).toBe(kept);
  // The first call comes on observing, before there is a store, and the second when the store is
  // set, even if the language is the same.
  expect(observer.mock.calls).toEqual([['en-GB'], [applied]]);
});

test('a logout forgets the language; an agency switch keeps the language', () => {
  const store = storeWith('de-DE');
  // The shared settings are needed here, since the storage notifies those when a language is
  // forgotten.
  settings.setStore(new ReduxLocaleStorage(store));
  const observer = jest.fn();
  settings.getAndObserve(observer);

  store.dispatch({ type: 'LOGOUT', reason: 'SWITCHING_AGENCY' });
  expect(settings.getLocale()).toBe('de-DE');
  store.dispatch({ type: 'LOGOUT' });
  expect(settings.getLocale()).toBe('en-GB');
  settings.change('fr-FR');
  expect(store.getState().i18nSettings).toEqual({ locale: 'fr-FR' });
  // The agency switch leaves the language as it was and so causes no call.
  expect(observer.mock.calls).toEqual([['de-DE'], ['en-GB'], ['fr-FR']]);
});
