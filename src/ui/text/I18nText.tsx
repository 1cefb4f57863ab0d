/*
 * Looks up a text by its translation key, fills in the options, and leaves the whole look, margins
 * and presses included, to `ThemedText`.
 */
import { useTranslation } from 'react-i18next';
import '@/i18n/i18n';
import type { TranslationKey } from '@/i18n/i18n';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export interface I18nTextProps extends ThemedTextProps {
  i18n?: TranslationKey;
  i18nOptions?: Record<string, unknown>;
}

/** The translation of `i18n`, else its children. */
export function I18nText({ i18n, i18nOptions, children, ...text }: I18nTextProps) {
  const { t } = useTranslation();
  return <ThemedText {...text}>{i18n ? t(i18n, { ...i18nOptions }) : children}</ThemedText>;
}
