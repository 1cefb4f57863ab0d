/*
 * Shows the tasks of one visit, with progress, notices and the sheets in which a task is handled.
 * The outer component looks up the client, and the inner one reads the plan, the recorded tasks
 * and the permissions from the store. Planned and unplanned tasks are added up to a total, which
 * chooses between the list and an empty state. Both sheets are reached through refs that are
 * created here and shared with the list; changes go out as dispatched actions and come back
 * through the selectors.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { visitTimesLine } from '@/modules/VisitPageHeading/visitTimesLine';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute, RouteParams } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { getResidentTasks, reportUnplannedTaskRemoved } from '@/state/tasks/tasksActions';
import { getRecipientZone, isVisitPageRefreshing } from '@/state/tasks/tasksSelectors';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { getDaysOfVisit } from '@/state/visit/daysOfVisit';
import { getPlannedTimes } from '@/state/visit/plannedTimesSelectors';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';
import { refreshVisit } from '@/state/visits/visitsActions';
import { getScheduledVisit } from '@/state/visits/visitsSelectors';
import { InvisibleRefreshControl } from '@/ui/lists/InvisibleRefreshControl';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import type { ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/timing/useToday';
import { TaskList } from './TaskList';
import { EmptyTasksState, MissingTasksEmptyState } from './TaskListEmptyStates';
import { TaskListNotices } from './TaskListNotices';
import { TaskOutcomeSheet } from './TaskOutcomeSheet';
import { TaskProgress } from './TaskProgress';
import { UnplannedTaskSheet } from './UnplannedTaskSheet';
import { useTaskReports } from './useTaskReports';
import { getPlan, getPlannedTasks, getUnplannedTasks } from './visitTaskList';

/**
 * Kept apart from the outer component so that `careRecipient` is certain here and the hooks need
 * no condition. `params` holds the remaining route params, exactly what is needed to return to
 * this screen.
 */
function TasksOfVisit({
  careRecipient,
  ...params
}: RouteParams['VisitSingleTasksList'] & { careRecipient: CareRecipientRecord }) {
  const { recipientId, visitId, visitPlanId } = params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const plan = useSelector((state: RootState) => getPlan(state, recipientId, visitPlanId));
  // The scheduled visit comes first; without one, the planned times of the client's ongoing visit
  // are used. If neither exists, the heading has no subtitle.
  const planned = useSelector(
    (state: RootState) =>
      getScheduledVisit(state, visitId) ?? getPlannedTimes(state, getOngoingVisitOf(state, recipientId)),
  );
  const { todo, done } = useSelector((state: RootState) => getPlannedTasks(state, plan));
  const allUnplanned = useSelector((state: RootState) => getUnplannedTasks(state, recipientId));
  // The store holds the client's unplanned tasks, also of other visits. Memoising keeps the
  // filtered array the same between renders until its input changes.
  const unplanned = useMemo(
    () => allUnplanned.filter(({ visit_id }) => visit_id === visitId),
    [allUnplanned, visitId],
  );
  // The zone is that of the client, so the day changes at their midnight, whatever the zone of the
  // device.
  const today = useToday(useSelector((state: RootState) => getRecipientZone(state, recipientId)));
  const days = useSelector((state: RootState) => getDaysOfVisit(state, recipientId));
  const isLoading = useSelector((state: RootState) => isVisitPageRefreshing(state, recipientId));
  const isOnline = useSelector(isNetworkAvailable);
  // `TaskList` gets both refs as well, while the callbacks below close the sheets through them.
  const bottomSheetRef = useRef<ItemSheetHandle<PlannedCareTask>>(null);
  const unplannedTaskModalRef = useRef<ItemSheetHandle<UnplannedTask>>(null);
  const isEssentialTasksEnabled = !!useHasPermission(AgencyPermissions.ESSENTIAL_TASKS_MANAGE);
  const isOutcomesForAllTasksEnabled = !!useHasPermission(AgencyPermissions.RECORD_OUTCOMES_ON_ALL_TASKS);
  const canAddUnplannedTasks = useHasPermission(AgencyPermissions.RECORD_UNPLANNED_TASK_COMPLETION);
  // Handed to `useTaskReports`, so that a report can close the sheet without knowing its ref. The
  // optional call covers a sheet that is not mounted.
  const closeSheet = useCallback(() => bottomSheetRef.current?.close(), []);
  const reports = useTaskReports(recipientId, visitId, closeSheet);
  const mayRecord = useMayRecord(visitId);
  // Unplanned tasks are not part of these numbers, although the progress on screen counts them.
  useScreenView('View Single Tasks List', () => ({
    care_recipient_id: recipientId,
    visit_id: visitId,
    number_of_tasks_todo: todo.length,
    number_of_tasks_done: done.length,
  }));

  // Two requests, because the plan of the visit and the client's tasks are loaded separately.
  const refresh = () => {
    dispatch(refreshVisit(recipientId, visitPlanId));
    dispatch(getResidentTasks(recipientId));
  };
  // Sends this screen's name and params along, from which the later screens can find their way
  // back.
  const viewAll = () =>
    void NavigationService.navigate(MainStackScreen.TASK_SESSION_SELECT, {
      careRecipientId: recipientId,
      returnScreen: MainStackScreen.VISIT_SINGLE_TASKS_LIST,
      returnScreenParams: params,
    });
  // `mayRecord` is asked at the press, not during rendering, and a refusal leaves the carer on
  // this screen.
  const add = () => {
    if (mayRecord()) NavigationService.navigate(MainStackScreen.RECORD_UNPLANNED_TASK);
  };
  // Stays the same function between renders, on which the memoised `UnplannedTaskSheet` relies.
  // The sheet closes right after the dispatch, without waiting for a result.
  const removeUnplanned = useCallback(
    (task: UnplannedTask) => {
      void AnalyticsService.trackV2('Unplanned task removed - Single Tasks List', {
        unplanned_task_id: task.unplanned_task_instance_id,
      });
      dispatch(reportUnplannedTaskRemoved(task));
      unplannedTaskModalRef.current?.close();
    },
    [dispatch],
  );

  // Unplanned work is done by nature, so it counts on both sides: 3 to do, 2 done and 1 unplanned
  // give 3 recorded of 6.
  const recorded = done.length + unplanned.length;
  const total = todo.length + recorded;
  // No plan at all counts as missing, just like a plan that names tasks it could not find. With a
  // total of 0, this separates "not loaded" from "nothing planned".
  const isMissing = !plan || plan.missingTasks.length > 0;
  // Undefined when offline, so the notices and the empty state get no refresh to offer. The
  // pull-down control has `refresh` itself.
  const onRefresh = isOnline ? refresh : undefined;
  const onAdd = canAddUnplannedTasks ? add : undefined;
  // `useStickyHead` is called within the JSX, which is allowed only as long as no return or
  // condition comes before it. The head is one View, so heading and progress stick together. A new
  // day changes the `key` of the list and mounts it afresh, which also drops any state it held.
  return (
    <PageContainer
      sheets={
        <>
          <TaskOutcomeSheet
            ref={bottomSheetRef}
            tasks={plan?.tasks}
            {...reports}
            isEssentialTasksEnabled={isEssentialTasksEnabled}
            isOutcomesForAllTasksEnabled={isOutcomesForAllTasksEnabled}
          />
          <UnplannedTaskSheet ref={unplannedTaskModalRef} onSubmit={removeUnplanned} />
        </>
      }
    >
      <ScrollView
        testID="the tasks of the visit"
        stickyHeaderIndices={useStickyHead()}
        contentContainerStyle={styles.content}
        refreshControl={<InvisibleRefreshControl refreshing={isLoading} onRefresh={refresh} />}
      >
        <View style={styles.head}>
          <PageHeading
            showActiveVisitInfo
            title={t('tasks.visit_tasks_list.title', { name: careRecipient.firstname })}
            subtitle={planned ? visitTimesLine(planned) : null}
          />
          {total ? (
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
          ) : null}
        </View>
        {total ? (
          <>
            <TaskListNotices
              recipientId={recipientId}
              visitPlanId={visitPlanId}
              isMissing={isMissing}
              onRefresh={onRefresh}
            />
            <TaskList
              // The cards name the day as seen from today.
              key={today.toISODate()}
              hasSeveralDays={days.length > 1}
              todo={todo}
              done={done}
              unplanned={unplanned}
              isEssentialTasksEnabled={isEssentialTasksEnabled}
              bottomSheetRef={bottomSheetRef}
              unplannedTaskModalRef={unplannedTaskModalRef}
              onViewAll={viewAll}
              onAdd={onAdd}
            />
          </>
        ) : isMissing ? (
          <MissingTasksEmptyState onViewAll={viewAll} onRefresh={onRefresh} loading={isLoading} />
        ) : (
          <EmptyTasksState onViewAll={viewAll} onAdd={onAdd} />
        )}
      </ScrollView>
    </PageContainer>
  );
}

/** Everything planned for one visit: what is left, and what became of the rest. */
function VisitSingleTasksList() {
  const { params } = useRoute<PageRoute<'VisitSingleTasksList'>>();
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, params.recipientId));
  // An unknown client gives an empty screen until the store has the record.
  return careRecipient ? <TasksOfVisit {...params} careRecipient={careRecipient} /> : null;
}

export default withProfiler(VisitSingleTasksList, { name: 'VisitSingleTasksList' });

const styles = StyleSheet.create({
  // What scrolls behind the head must not shine through.
  head: { backgroundColor: theme.colors.lightestPurple },
  content: { flexGrow: 1, paddingBottom: theme.space.lg },
});
