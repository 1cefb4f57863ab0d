import { useTranslation } from 'react-i18next';
import { Pill } from '@/ui/lists/Pill';
import { theme } from '@/ui/theme';

/** Marks a task that must not be left without an outcome. */
export function EssentialBadge() {
  const { t } = useTranslation();
  return <Pill text={t('tasks.essential')} color={theme.brand[0]} textColor={theme.neutral[4]} />;
}
