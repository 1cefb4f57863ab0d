export const I18N_SETTINGS_SET_LOCALE = 'I18N_SETTINGS_SET_LOCALE';

export const i18nSettingsChangeLocaleAction = (locale: string) =>
  ({ type: I18N_SETTINGS_SET_LOCALE, locale }) as const;
