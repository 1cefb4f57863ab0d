import { useTranslation } from 'react-i18next';
import { loginPagesLanguage, type Translate } from '@/i18n/i18n';

/** Texts in the device's language: nobody has chosen another one before the first sign-in. */
export function useLoginText(): Translate {
  const { t } = useTranslation();
  return (key, values) => t(key, { ...values, lng: loginPagesLanguage });
}
