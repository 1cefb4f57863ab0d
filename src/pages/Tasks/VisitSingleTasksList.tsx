import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useRef, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute, RouteParams } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/analytics';
import { useScreenView } from '@/services/useScreenView';
import { withProfiler } from '@/services/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { getResidentTasks, reportUnplannedTaskRemoved } from '@/state/tasks/tasksActions';
import { isVisitPageRefreshing } from '@/state/tasks/tasksSelectors';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { refreshVisit } from '@/state/visits/visitsActions';
import type { ItemSheetHandle } from '@/ui/ItemSheet';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { ScrollableList } from '@/ui/ScrollableList';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { AddAdditionalTaskButton } from './AddAdditionalTaskButton';
import { TaskEnvelopeListItem } from './TaskEnvelopeListItem';
import { getKeyOfEnvelope, type TaskEnvelope } from './taskEnvelopes';
import { EmptyTasksState, MissingTasksEmptyState } from './TaskListEmptyStates';
import { TaskListNotices } from './TaskListNotices';
import { TaskOutcomeSheet } from './TaskOutcomeSheet';
import { TaskProgress } from './TaskProgress';
import { UnplannedTaskSheet } from './UnplannedTaskSheet';
import { useMayRecord } from './useMayRecord';
import { useTaskReports } from './useTaskReports';
import { getPlan, getPlannedTasks, getUnplannedTasks } from './visitTaskList';

interface Row {
  key: string;
  content: ReactElement;
}

const drawRow = ({ item }: { item: Row }) => item.content;
const keyOfRow = ({ key }: Row) => key;

export const ListHeader = ({ children }: { children: string }) => (
  <ThemedText role="heading" fontSize="h4" fontWeight="bold" color={theme.neutral[5]} style={styles.heading}>
    {children}
  </ThemedText>
);

function TasksOfVisit({
  careRecipient,
  ...params
}: RouteParams['VisitSingleTasksList'] & { careRecipient: CareRecipientRecord }) {
  const { recipientId, visitId, visitPlanId } = params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const plan = useSelector((state: RootState) => getPlan(state, recipientId, visitPlanId));
  const { todo, done } = useSelector((state: RootState) => getPlannedTasks(state, plan));
  const allUnplanned = useSelector((state: RootState) => getUnplannedTasks(state, recipientId));
  const unplanned = useMemo(
    () => allUnplanned.filter(({ visit_id }) => visit_id === visitId),
    [allUnplanned, visitId],
  );
  const isLoading = useSelector((state: RootState) => isVisitPageRefreshing(state, recipientId));
  const isOnline = useSelector(isNetworkAvailable);
  const bottomSheetRef = useRef<ItemSheetHandle<PlannedCareTask>>(null);
  const unplannedTaskModalRef = useRef<ItemSheetHandle<UnplannedTask>>(null);
  const isEssentialTasksEnabled = !!useHasPermission(AgencyPermissions.ESSENTIAL_TASKS_MANAGE);
  const settings = {
    canViewBodyMaps: !!useHasPermission(AgencyPermissions.MEDICATION_BODY_MAP_VIEW),
    isEssentialTasksEnabled,
    bottomSheetRef,
    unplannedTaskModalRef,
  };
  const isOutcomesForAllTasksEnabled = !!useHasPermission(AgencyPermissions.RECORD_OUTCOMES_ON_ALL_TASKS);
  const canAddUnplannedTasks = useHasPermission(AgencyPermissions.RECORD_UNPLANNED_TASK_COMPLETION);
  const closeSheet = useCallback(() => bottomSheetRef.current?.close(), []);
  const reports = useTaskReports(recipientId, visitId, closeSheet);
  const mayRecord = useMayRecord(visitId);
  const isLow = useWindowDimensions().height < theme.lowWindow;
  useScreenView('View Single Tasks List', () => ({
    care_recipient_id: recipientId,
    visit_id: visitId,
    number_of_tasks_todo: todo.length,
    number_of_tasks_done: done.length,
  }));

  const refresh = () => {
    dispatch(refreshVisit(recipientId, visitPlanId));
    dispatch(getResidentTasks(recipientId));
  };
  const viewAll = () =>
    void NavigationService.navigate(MainStackScreen.TASK_SESSION_SELECT, {
      careRecipientId: recipientId,
      returnScreen: MainStackScreen.VISIT_SINGLE_TASKS_LIST,
      returnScreenParams: params,
    });
  const add = () => {
    if (mayRecord()) NavigationService.navigate(MainStackScreen.RECORD_UNPLANNED_TASK);
  };
  const removeUnplanned = (task: UnplannedTask) => {
    void AnalyticsService.trackV2('Unplanned task removed - Single Tasks List', {
      unplanned_task_id: task.unplanned_task_instance_id,
    });
    dispatch(reportUnplannedTaskRemoved(task));
    unplannedTaskModalRef.current?.close();
  };

  const row = (key: string, isShown: unknown, content: () => ReactElement): Row[] =>
    isShown ? [{ key, content: content() }] : [];
  const cards = (envelopes: readonly TaskEnvelope[]) =>
    envelopes.map((envelope): Row => ({
      key: getKeyOfEnvelope(envelope),
      content: <TaskEnvelopeListItem {...envelope} {...settings} />,
    }));
  const allTasks = () => (
    <View style={styles.button}>
      <OutlinedButton accessibilityLabel="View all tasks" onPress={viewAll}>
        {t('tasks.visit_tasks_list.view_all_tasks')}
      </OutlinedButton>
    </View>
  );
  const rows = [
    ...row('to do', todo.length && !isEssentialTasksEnabled, () => (
      <ListHeader>{t('tasks.essential.list_todo')}</ListHeader>
    )),
    ...cards(todo),
    ...row('all tasks', !isEssentialTasksEnabled, allTasks),
    ...row('done', done.length, () => (
      <ListHeader>
        {t(isEssentialTasksEnabled ? 'tasks.essential.list_recorded' : 'tasks.essential.done')}
      </ListHeader>
    )),
    ...cards(done),
    ...cards(unplanned.map((task) => ({ type: 'unplanned_task', status: 'done', task }))),
    ...row('add', canAddUnplannedTasks, () => (
      <View style={styles.button}>
        <AddAdditionalTaskButton onPress={add} />
      </View>
    )),
    ...row('all tasks', isEssentialTasksEnabled, allTasks),
  ];

  const recorded = done.length + unplanned.length;
  const total = todo.length + recorded;
  const isMissing = !plan || plan.missingTasks.length > 0;
  const onRefresh = isOnline ? refresh : undefined;
  const heading = (
    <PageHeading
      showActiveVisitInfo
      title={t('tasks.visit_tasks_list.title', { name: careRecipient.firstname })}
      subtitle={null}
    />
  );
  const progress = (
    <TaskProgress
      recipientId={recipientId}
      completed={recorded}
      total={total}
      text={
        isEssentialTasksEnabled
          ? 'tasks.visit_tasks_list.progress_recorded'
          : 'tasks.visit_tasks_list.progress'
      }
    />
  );
  const empty = isMissing ? (
    <MissingTasksEmptyState onViewAll={viewAll} onRefresh={onRefresh} loading={isLoading} />
  ) : (
    <EmptyTasksState onViewAll={viewAll} onAdd={canAddUnplannedTasks ? add : undefined} />
  );
  return (
    <PageContainer>
      {isLow ? null : heading}
      {isLow || !total ? null : progress}
      <ScrollableList
        data={total ? rows : []}
        renderItem={drawRow}
        keyExtractor={keyOfRow}
        testID="the tasks of the visit"
        showRefreshBanner={false}
        loading={isLoading}
        onRefresh={refresh}
        emptyStateComponent={empty}
        headerComponent={
          <>
            {isLow ? heading : null}
            {isLow && total ? progress : null}
            {total ? (
              <TaskListNotices
                recipientId={recipientId}
                visitPlanId={visitPlanId}
                isMissing={isMissing}
                onRefresh={onRefresh}
              />
            ) : null}
          </>
        }
      />
      <TaskOutcomeSheet
        ref={bottomSheetRef}
        {...reports}
        isEssentialTasksEnabled={isEssentialTasksEnabled}
        isOutcomesForAllTasksEnabled={isOutcomesForAllTasksEnabled}
      />
      <UnplannedTaskSheet ref={unplannedTaskModalRef} onSubmit={removeUnplanned} />
    </PageContainer>
  );
}

/** Everything planned for one visit: what is left, and what became of the rest. */
function VisitSingleTasksList() {
  const { params } = useRoute<PageRoute<'VisitSingleTasksList'>>();
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, params.recipientId));
  return careRecipient ? <TasksOfVisit {...params} careRecipient={careRecipient} /> : null;
}

export default withProfiler(VisitSingleTasksList, { name: 'VisitSingleTasksList' });

const styles = StyleSheet.create({
  heading: { marginTop: theme.space.sm, marginBottom: theme.space.xs, marginHorizontal: 18 },
  button: { marginHorizontal: theme.space.med, marginTop: theme.space.xs },
});
