import { i18n } from '@/i18n/i18n';

/** "Left heel: thinly"; in French a blank stands before the colon. What is missing is left out. */
export const labelled = (name?: string | null, text?: string | null): string =>
  [name, text].filter(Boolean).join(i18n.language.startsWith('fr') ? '\u00a0: ' : ': ');
