/*
 * Two pages for a visit without tasks to show: one where the plan is empty, one where its tasks
 * are missing. Both end with the link to all tasks, and each offers a further step only if its
 * handler was passed in.
 */
import { useTranslation } from 'react-i18next';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { Mascot } from '@/ui/drawings/Mascot';
import { EmptyState } from '@/ui/page/EmptyState';
import { AddAdditionalTaskButton } from './AddAdditionalTaskButton';

interface Props {
  onViewAll(): void;
}

const ViewAllLink = ({ onViewAll }: Props) => {
  const { t } = useTranslation();
  return <LinkButton text={t('tasks.visit_tasks_list.view_all')} clickHandler={onViewAll} />;
};

/** Nothing was planned. */
export function EmptyTasksState({ onViewAll, onAdd }: Props & { onAdd?: () => void }) {
  // Without onAdd the button is left out, while the link to all tasks remains.
  const { t } = useTranslation();
  return (
    <EmptyState
      image={<Mascot mood="up" />}
      title={t('tasks.visit_tasks_list.empty_title')}
      subtitle={t('tasks.visit_tasks_list.empty_subtitle')}
    >
      {onAdd ? <AddAdditionalTaskButton onPress={onAdd} /> : null}
      <ViewAllLink onViewAll={onViewAll} />
    </EmptyState>
  );
}

/** Something was planned, but the phone doesn't know what. */
export function MissingTasksEmptyState({
  onViewAll,
  onRefresh,
  loading,
}: Props & { onRefresh?: () => void; loading: boolean }) {
  // Without onRefresh there is no refresh link, whatever loading says. With it, loading changes
  // just the words and the colour; the spoken label and the handler stay the same.
  const { t } = useTranslation();
  return (
    <EmptyState
      image={<Mascot mood="think" />}
      title={t('tasks.visit_tasks_list.missing_activities_title')}
      subtitle={t('tasks.visit_tasks_list.missing_activities_subtitle')}
    >
      {onRefresh ? (
        <LinkButton
          text={t(loading ? 'tasks.visit_tasks_list.refreshing' : 'tasks.visit_tasks_list.refresh')}
          color={loading ? 'darkGray' : undefined}
          accessibilityLabel={t('spoken.refresh_visit')}
          clickHandler={onRefresh}
        />
      ) : null}
      <ViewAllLink onViewAll={onViewAll} />
    </EmptyState>
  );
}
