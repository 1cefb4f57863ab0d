export const availableLocales = ['en-GB', 'es-ES', 'fr-FR', 'de-DE'] as const;
export type Locale = (typeof availableLocales)[number];

export const defaultLocale: Locale = 'en-GB';

/** Each language names itself in its own words, whatever the app's language. */
export const localeDisplayNames: Record<Locale, string> = {
  'en-GB': 'English',
  'es-ES': 'Español',
  'fr-FR': 'Français',
  'de-DE': 'Deutsch',
};

export function isAvailableLocale(tag: string | undefined): tag is Locale {
  return availableLocales.some((locale) => locale === tag);
}
