/*
 * Draws themed text from a translation key or from plain children, passing the other text props
 * through.
 */
import type { TranslationKey } from '@/i18n/i18n';
import { I18n } from './I18n';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export interface I18nTextProps extends ThemedTextProps {
  /**
   * Wins over the children, which are then not drawn.
   */
  i18n?: TranslationKey;
  i18nOptions?: Record<string, unknown>;
}

/** The translation of `i18n`, else its children. */
export function I18nText({ i18n, i18nOptions, children, ...text }: I18nTextProps) {
  return <ThemedText {...text}>{i18n ? <I18n t={i18n} options={i18nOptions} /> : children}</ThemedText>;
}
