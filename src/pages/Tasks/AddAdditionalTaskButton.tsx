/*
 * A full-width secondary button with a fixed, translated label; what a press does is left to the
 * parent, through `onPress`.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/ui/buttons/Button';
import type { KitProps } from '@/ui/kitProps';

/** For work that no plan asks for. */
export function AddAdditionalTaskButton({ onPress, style }: KitProps & { onPress(): void }) {
  const { t } = useTranslation();
  return (
    <Button
      secondary
      size="fullWidth"
      text={t('tasks.visit_tasks_list.add_additional_task')}
      clickHandler={onPress}
      style={style}
    />
  );
}
