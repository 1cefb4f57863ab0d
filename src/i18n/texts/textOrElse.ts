import { i18n, type TranslationKey } from '@/i18n/i18n';

const isKey = (key: string): key is TranslationKey => i18n.exists(key);

/** The text of a key that is put together from a service's value, or the given one when no language has it. */
export const textOrElse = (key: string, otherwise: string, values?: Record<string, string>): string =>
  isKey(key) ? i18n.t(key, values) : otherwise;
