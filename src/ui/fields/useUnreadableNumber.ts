import { useTranslation } from 'react-i18next';
import { useUnreadableField } from './Form';

/** Who begins with a sign or a separator is still typing. */
const isBegun = (text: string) => /^\s*[+-]?[.,]?$/.test(text);

/** Of a field whose text gives no value: what to tell the carer. The form around it stays open meanwhile. */
export function useUnreadableNumber(text: string, value?: string): string | undefined {
  const { t } = useTranslation();
  const isUnreadable = value === undefined && !isBegun(text);
  useUnreadableField(isUnreadable);
  return isUnreadable ? t('wellbeing_report.unreadable_number') : undefined;
}
