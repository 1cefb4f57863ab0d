/*
 * Checks when the language choice appears for an agency that offers no languages: not while the
 * default is chosen, but as soon as another one is.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { textsReady } from '@/i18n/i18n';
import { settings } from '@/i18n/language/localeSettings';
import { LanguageSetting } from './LanguageSetting';

const agencyWithoutLanguages = { user: { user: { identity: { user: { id: 'me' }, permissions: [] } } } };

test.each([
  ['en-GB', 0],
  ['de-DE', 1],
])('an agency that offers no language, with %s chosen: %i ways to change it', async (locale, ways) => {
  // Has to come before the render, as the component reads the locale while rendering. With `en-GB`
  // the list holds the default alone and nothing is drawn; with `de-DE` it holds two, and the
  // select counts as one button.
  settings.setStore({ getLocale: () => locale, setLocale: () => undefined });
  await textsReady();
  render(
    <Provider store={createStore(() => agencyWithoutLanguages)}>
      <LanguageSetting />
    </Provider>,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(ways);
});
