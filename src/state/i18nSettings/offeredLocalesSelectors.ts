import { AgencyPermissions, type Permission } from '@/domain/permissions';
import { loginPagesLanguage } from '@/i18n/i18n';
import { defaultLocale, type Locale } from '@/i18n/language/locales';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';

const rights: [Locale, Permission][] = [
  ['es-ES', AgencyPermissions.LANGUAGE_ES],
  ['fr-FR', AgencyPermissions.LANGUAGE_FR],
  ['de-DE', AgencyPermissions.LANGUAGE_DE],
];

/** What the agency offers beside English. */
export const getOfferedLocales = (state: RootState): Locale[] =>
  rights.flatMap(([locale, right]) => (isGranted(state, right) ? [locale] : []));

/** For a carer who has not chosen yet: the phone's, as on the sign-in pages. */
export const getFirstLocale = (state: RootState): Locale =>
  getOfferedLocales(state).find((locale) => locale === loginPagesLanguage) ?? defaultLocale;
