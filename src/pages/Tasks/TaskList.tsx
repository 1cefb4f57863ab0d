/*
 * Draws the open tasks, then the recorded ones, the unplanned ones and the buttons. A long list
 * comes in two passes, so the first cards appear before the rest is built. All three groups go
 * through the same card function, which hands the sheet refs on to the items.
 */
import { useDeferredValue, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { ListHeading } from '@/ui/text/ListHeading';
import { theme } from '@/ui/theme';
import { LineContext } from '@/ui/touch/pageFocus';
import { AddAdditionalTaskButton } from './AddAdditionalTaskButton';
import { TaskEnvelopeListItem } from './TaskEnvelopeListItem';
import { getKeyOfEnvelope, type TaskEnvelope } from './taskEnvelopes';

/** More than a screen holds; the others are drawn right after them. */
const firstCards = 12;

type ItemProps = ComponentProps<typeof TaskEnvelopeListItem>;

/**
 * The permission for body maps is left out here, because the list asks for it itself and gives it
 * to the cards.
 */
interface Props extends Pick<
  ItemProps,
  'isEssentialTasksEnabled' | 'bottomSheetRef' | 'unplannedTaskModalRef'
> {
  todo: readonly TaskEnvelope[];
  done: readonly TaskEnvelope[];
  unplanned: readonly UnplannedTask[];
  /** The visit runs over midnight. */
  hasSeveralDays: boolean;
  onViewAll(): void;
  /** Absent where work beside the plan is not recorded. */
  onAdd?(): void;
}

/** What is left comes first; what was recorded steps back behind it. */
export function TaskList({ todo, done, unplanned, hasSeveralDays, onViewAll, onAdd, ...sheets }: Props) {
  const { t } = useTranslation();
  const canViewBodyMaps = !!useHasPermission(AgencyPermissions.MEDICATION_BODY_MAP_VIEW);
  // The first draw uses the second argument, and React then draws again in the background with
  // true. With 30 open tasks that is 12 cards first, then all 30 and what follows them; with 12 or
  // fewer everything comes at once. Once true it stays true, even if the list grows.
  const isWhole = useDeferredValue(true, todo.length <= firstCards);
  const { isEssentialTasksEnabled } = sheets;

  const cards = (envelopes: readonly TaskEnvelope[]) =>
    envelopes.map((envelope) => (
      <TaskEnvelopeListItem
        key={getKeyOfEnvelope(envelope)}
        {...envelope}
        {...sheets}
        canViewBodyMaps={canViewBodyMaps}
      />
    ));
  const allTasks = (
    <OutlinedButton accessibilityLabel={t('spoken.view_all_tasks')} onPress={onViewAll} style={styles.button}>
      {t(`tasks.visit_tasks_list.${hasSeveralDays ? 'view_all_tasks_of_days' : 'view_all_tasks'}`)}
    </OutlinedButton>
  );
  // A function, so that none of these cards are built during the short first pass. The wrappers
  // around unplanned tasks are new at each draw, but their fields are spread into props, so an
  // unchanged task still passes memo.
  const rest = () => (
    <>
      {isEssentialTasksEnabled ? null : allTasks}
      {done.length ? (
        <ListHeading>
          {t(isEssentialTasksEnabled ? 'tasks.essential.list_recorded' : 'tasks.essential.done')}
        </ListHeading>
      ) : null}
      {cards(done)}
      {cards(unplanned.map((task) => ({ type: 'unplanned_task', status: 'done', task })))}
      {onAdd ? <AddAdditionalTaskButton onPress={onAdd} style={styles.button} /> : null}
      {isEssentialTasksEnabled ? allTasks : null}
    </>
  );
  return (
    <>
      {todo.length && !isEssentialTasksEnabled ? (
        <ListHeading>{t('tasks.essential.list_todo')}</ListHeading>
      ) : null}
      <LineContext value>{cards(isWhole ? todo : todo.slice(0, firstCards))}</LineContext>
      {isWhole ? rest() : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: theme.space.med, marginTop: theme.space.xs },
});
