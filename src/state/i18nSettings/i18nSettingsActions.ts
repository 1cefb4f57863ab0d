/*
 * Actions that carry the chosen language and the clock of the agency's zone to the settings in the
 * store, where each replaces its own value.
 */
import type { ZoneClock } from '@/i18n/times/zoneClock';

export const I18N_SETTINGS_SET_LOCALE = 'I18N_SETTINGS_SET_LOCALE';
export const AGENCY_CLOCK_READ = 'AGENCY_CLOCK_READ';

export const i18nSettingsChangeLocaleAction = (locale: string) =>
  ({ type: I18N_SETTINGS_SET_LOCALE, locale }) as const;

export const agencyClockRead = (agencyClock: ZoneClock) =>
  ({ type: AGENCY_CLOCK_READ, agencyClock }) as const;
