export interface I18nSettingsState {
  locale?: string;
}
