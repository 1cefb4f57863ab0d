import { i18n } from '@/i18n/i18n';

/** A name in the middle of a text, where German nouns keep their capital. */
export const inSentence = (name: string): string =>
  i18n.language.startsWith('de') ? name : name.toLowerCase();
