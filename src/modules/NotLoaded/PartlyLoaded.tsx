/*
 * Warns that a client's tasks of today are incomplete and, with a connection, offers to fetch them
 * again. It keeps no state: selectors tell whether the day is known, loading or reachable, and a
 * retry goes out as `getResidentTasks` for the same client.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { areRecipientTasksLoading, isWholeDayKnown } from '@/state/tasks/tasksSelectors';
import { Callout } from '@/ui/lists/Callout';
import { theme } from '@/ui/theme';

/** Stands above a client's tasks of today, so that nobody takes a part of them for the whole. */
export function PartlyLoaded({ recipientId }: { recipientId: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const isLoading = useSelector((state: RootState) => areRecipientTasksLoading(state, recipientId));
  const isWhole = useSelector((state: RootState) => isWholeDayKnown(state, recipientId));
  // Stays below the hooks, since React needs the same hooks on each render.
  if (isWhole || isLoading) return null;
  // Offline this action is left out but the warning remains, as the list is no more complete for
  // that.
  const retry = { text: t('global.retry'), onSelect: () => dispatch(getResidentTasks(recipientId)) };
  return (
    <Callout
      danger
      style={styles.notice}
      title={t('tasks.download.partly_title')}
      content={t('tasks.download.partly_help')}
      actions={isOnline ? [retry] : []}
    />
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: theme.space.med, marginVertical: theme.space.sm },
});
