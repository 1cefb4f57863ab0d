import type { ZoneClock } from '@/i18n/times/zoneClock';

export interface I18nSettingsState {
  locale?: string;
  /** Of the agency's zone, for the next start of the app. */
  agencyClock?: ZoneClock;
}
