import { i18n } from '@/i18n/i18n';

/** "36,9" in every language but English. What is recorded keeps its point. */
export const writeNumber = (value: string | number): string =>
  i18n.language.startsWith('en') ? String(value) : String(value).replace('.', ',');
