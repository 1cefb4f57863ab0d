/*
 * Shows up to two warnings above the tasks: that some are missing, and that dose times disagree.
 * The first is decided by the caller through isMissing, the second is read from the store. They
 * don't depend on each other, so both can show at once.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { visitHasDoseTimeDiscrepancy } from '@/state/visits/visitPlanSelectors';
import { Callout } from '@/ui/lists/Callout';
import { theme } from '@/ui/theme';

interface Props {
  recipientId: string;
  visitPlanId: string;
  /** The phone doesn't hold all tasks of the plan. */
  isMissing: boolean;
  onRefresh?(): void;
}

/** What is wrong with the plan. */
export function TaskListNotices({ recipientId, visitPlanId, isMissing, onRefresh }: Props) {
  const { t } = useTranslation();
  // Runs again after store changes, so the warning comes and goes with the downloaded tasks. The
  // recipient's tasks are looked up inside the selector to take both from the same state.
  const hasDoseTimeDiscrepancy = useSelector((state: RootState) =>
    visitHasDoseTimeDiscrepancy(state, recipientId, visitPlanId, getRecipientTasks(state, recipientId)),
  );
  // Without onRefresh the actions are undefined, and the warning about missing tasks shows no
  // refresh action.
  return (
    <View style={styles.notices}>
      {isMissing ? (
        <Callout
          danger
          style={styles.notice}
          title={t('tasks.visit_tasks_list.missing_activities_title')}
          content={t('tasks.visit_tasks_list.missing_activities_help')}
          actions={onRefresh && [{ text: t('tasks.visit_tasks_list.refresh'), onSelect: onRefresh }]}
        />
      ) : null}
      {hasDoseTimeDiscrepancy ? (
        <Callout
          closable
          style={styles.notice}
          title={t('tasks.visit_tasks_list.dose_time_discrepancy_title')}
          content={t('tasks.visit_tasks_list.dose_time_discrepancy_help')}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notices: { marginHorizontal: theme.space.med },
  notice: { marginBottom: theme.space.xs },
});
