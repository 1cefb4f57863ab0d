import type { Store } from 'redux';
import { settings, type LocaleStore } from '@/i18n/language/localeSettings';
import type { RootState } from '../rootState';
import { i18nSettingsChangeLocaleAction } from './i18nSettingsActions';
import { i18nSettingsLocaleFromState } from './i18nSettingsSelectors';

/** Lets the locale settings read and write the store. */
export class ReduxLocaleStorage implements LocaleStore {
  constructor(private readonly store: Store<RootState>) {
    let previous = this.getLocale();
    store.subscribe(() => {
      const current = this.getLocale();
      const isForgotten = previous && !current;
      previous = current;
      // After a logout the next carer on this phone has chosen none.
      if (isForgotten) settings.notify(settings.getLocale());
    });
  }

  getLocale = () => i18nSettingsLocaleFromState(this.store.getState());
  setLocale = (locale: string) => {
    this.store.dispatch(i18nSettingsChangeLocaleAction(locale));
  };
}
