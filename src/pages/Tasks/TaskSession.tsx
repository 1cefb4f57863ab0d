/*
 * Lets the carer tick off the tasks of one session and reports them together. Ticks live in
 * TaskView as a layer over the stored tasks; from the two come the rows, the count and the list of
 * changes. Finishing dispatches the changes, marks the page as finished and leaves in an effect.
 * Until then, unreported changes make the page ask before it is left.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { formatTimeForNotices, isDateToday } from '@/i18n/times/agencyTimes';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { useAskBeforeLeaving } from '@/modules/Questions/useAskBeforeLeaving';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute, RouteParams } from '@/navigation/routeParams';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { reportTasks } from '@/state/tasks/tasksActions';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';
import { Button } from '@/ui/buttons/Button';
import { useOpenForm } from '@/ui/fields/Form';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { useOnce } from '@/ui/timing/useOnce';
import { ChecklistRow } from './ChecklistRow';
import { recordedOutcomeOf } from './recordedOutcome';
import { TaskProgress } from './TaskProgress';
import { useSessionName } from './useSessionName';
import { useSessionTasks } from './useSessionTasks';

/** Tasks to tick off. Nothing is recorded until the carer finishes them. */
function TaskView({
  careRecipient,
  ...params
}: RouteParams['TaskSession'] & { careRecipient: CareRecipientRecord }) {
  const { careRecipientId, sessionName, returnScreen, returnScreenParams } = params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // Taken once at mounting, so the ticks are checked and reported against the same visit, even if
  // the ongoing one ends or changes while the page is open. It is null without a visit.
  const [visitId] = useState(() => getOngoingVisitOf(getState(), careRecipientId)?.visitId ?? null);
  /** When the carer ticked a task, or null where a tick was taken back. */
  const [ticks, setTicks] = useState<Partial<Record<string, string | null>>>({});
  const tasks = useSessionTasks(params, Object.keys(ticks).length > 0);
  const session = useSessionName(sessionName);
  const isEssentialTasksEnabled = !!useHasPermission(AgencyPermissions.ESSENTIAL_TASKS_MANAGE);
  const mayRecord = useMayRecord(visitId);
  const once = useOnce();

  // Undefined means untouched and leaves the task as stored; null is a tick taken back and must
  // override the stored time. A plain truth test would mix up the two.
  const working = tasks.map((task): RegularTaskInstance => {
    const tick = ticks[task.id];
    return tick === undefined ? task : { ...task, completed_at: tick };
  });
  const completed = working.filter(({ completed_at }) => completed_at).length;
  // Compares whether a time is there, not which one. If a colleague completes a ticked task at
  // 07:30, the carer's own tick of 07:41 is no longer a change and isn't reported. The index fits
  // because working is mapped from tasks in the same order.
  const changed = working.filter((task, index) => !task.completed_at !== !tasks[index]?.completed_at);
  const [isFinished, setIsFinished] = useState(false);
  const isHalfDone = changed.length > 0 && !isFinished;
  useAskBeforeLeaving(isHalfDone);
  useOpenForm(() => isHalfDone);
  // An effect event reads the newest return screen without being a dependency, so new params alone
  // don't trigger the navigation.
  const leave = useEffectEvent(() => NavigationService.navigate(returnScreen, returnScreenParams));
  // Leaving waits for the draw in which isHalfDone has become false. Navigating straight from
  // finish would still meet the question about unreported ticks.
  useEffect(() => {
    if (isFinished) leave();
  }, [isFinished]);

  // Works on the row as shown, so completed_at may be the carer's own tick. The check comes first,
  // because a refused press must change nothing.
  const toggle = ({ id, completed_at }: RegularTaskInstance) => {
    if (!mayRecord()) return;
    const { [id]: _, ...others } = ticks;
    const tick = completed_at ? null : new Date().toISOString();
    // A tick that matches the record is dropped instead of stored. For an open task the first
    // press stores a time; the second gives null, which equals the record, and ticks is empty
    // again, so leaving asks nothing.
    const isAsRecorded = !tasks.find((task) => task.id === id)?.completed_at === !tick;
    setTicks(isAsRecorded ? others : { ...others, [id]: tick });
  };
  // Returns whether it counted, which once needs to know: after a refusal the button can be
  // pressed again. With no changes there is nothing to check, and the carer can finish even where
  // recording is refused.
  const finish = () => {
    if (changed.length && !mayRecord()) return false;
    dispatch(reportTasks(careRecipientId, changed, visitId));
    // Not awaited, so tracking doesn't hold up the way back. The ids are added only with a visit,
    // and an empty list gives a rate of 0 instead of NaN.
    void AnalyticsService.track('Finish Tasks - Report Submission', {
      session_name: sessionName,
      number_of_completed_tasks: completed,
      ...(visitId && { visit_id: visitId, care_recipient_id: careRecipientId }),
      task_completion_rate: tasks.length ? completed / tasks.length : 0,
      offline: !isNetworkAvailable(getState()),
    });
    setIsFinished(true);
    return true;
  };

  // Rows show the ticked state from working but the recorded outcome from tasks, so a colleague's
  // record stays visible beside the carer's own tick.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={useStickyHead()} contentContainerStyle={underButton}>
        <View style={styles.head}>
          <PageHeading
            showActiveVisitInfo
            title={t('tasks.task_view.title', { name: careRecipient.firstname, session })}
            subtitle={isDateToday(params.date) ? null : formatTimeForNotices(params.date, 'dd MMMM yyyy')}
          />
          <TaskProgress
            recipientId={careRecipientId}
            completed={completed}
            total={tasks.length}
            text="tasks.task_view.completion"
          />
        </View>
        <OfflineCarePlanStatus />
        {working.map((task, index) => (
          <ChecklistRow
            key={task.id}
            task={task}
            recorded={recordedOutcomeOf(tasks[index]!, isEssentialTasksEnabled)}
            isEssentialTasksEnabled={isEssentialTasksEnabled}
            onPress={() => toggle(task)}
          />
        ))}
      </ScrollView>
      <Button primary floating text={t('tasks.task_view.finish')} clickHandler={() => once(finish)} />
    </PageContainer>
  );
}

/** The tasks of one part of the day. */
function TaskSession() {
  const { params } = useRoute<PageRoute<'TaskSession'>>();
  const { careRecipientId, date, sessionName } = params;
  // Counts for the screen view. It passes false because the ticks are kept further down, in
  // TaskView.
  const count = useSessionTasks(params, false).length;
  const careRecipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  const visitId = useSelector((state: RootState) => getOngoingVisitOf(state, careRecipientId)?.visitId);
  useScreenView('View Session Tasks - Report Submission', () => ({
    care_recipient_id: careRecipientId,
    visit_id: visitId,
    number_of_tasks: count,
  }));
  // Without the recipient's record there is no name for the title, so just the offline status is
  // drawn until the store has it.
  if (!careRecipient) {
    return (
      <PageContainer>
        <OfflineCarePlanStatus />
      </PageContainer>
    );
  }
  // Another date or session gives another key and mounts the view anew. Otherwise the ticks, the
  // finished mark and the used-up finish button would carry over to the next list.
  return <TaskView key={date + sessionName} {...params} careRecipient={careRecipient} />;
}

export default withProfiler(TaskSession, { name: 'TaskSession' });

const styles = StyleSheet.create({
  // What scrolls behind the head must not shine through.
  head: { backgroundColor: theme.colors.lightestPurple },
});
