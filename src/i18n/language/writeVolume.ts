import { i18n } from '@/i18n/i18n';
import { writeNumber } from './writeNumber';

/** "250ml" in English, "250 ml" in every other language. */
export const writeVolume = (millilitres: string | number): string =>
  `${writeNumber(millilitres)}${i18n.language.startsWith('en') ? '' : '\u00a0'}ml`;
