import { useTranslation } from 'react-i18next';
import '@/i18n/i18n';
import type { TranslationKey } from '@/i18n/i18n';

export interface I18nProps {
  t: TranslationKey;
  options?: Record<string, unknown>;
}

/** The translation as bare text, for use inside a text. */
export function I18n({ t, options }: I18nProps) {
  const { t: translate } = useTranslation();
  return translate(t, { ...options });
}
