/*
 * Shows the task sessions of one client as rows, grouped by day, and opens the pressed one on the
 * next screen. The days and their sessions come from the store, and the number of sessions found
 * decides what appears around the rows: a subtitle, a loading indicator, or an empty state with or
 * without a retry. Route params other than the client's id are not read here but handed on with
 * the navigation. While the whole day is not known, the rows hold back counts and ticks.
 */
import { useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sortSessions } from '@/domain/careSessions';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import type { TimeSlot } from '@/domain/tasks';
import { formatTimeForNotices, isDateToday } from '@/i18n/times/agencyTimes';
import { OfflineCarePlanStatus } from '@/modules/CarePlan/OfflineCarePlanStatus';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { PartlyLoaded } from '@/modules/NotLoaded/PartlyLoaded';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { areRecipientTasksLoading, isSynced, isWholeDayKnown } from '@/state/tasks/tasksSelectors';
import { getSessionsOfVisit } from '@/state/visit/daysOfVisit';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { Mascot } from '@/ui/drawings/Mascot';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { ListHeading } from '@/ui/text/ListHeading';
import { theme } from '@/ui/theme';
import { useSessionName } from './useSessionName';

/**
 * `name` is the key of the session, not the text on the row; the text is looked up from it by
 * `useSessionName`.
 */
interface SessionProps {
  name: TimeSlot;
  tasks: readonly RegularTaskInstance[];
  /** There may be more tasks than these. */
  isPart: boolean;
  onPress(): void;
}

/**
 * With `isPart` set, the row shows neither a count nor a tick: "2 of 2" would be wrong as soon as
 * a third task arrived.
 */
function SessionListItem({ name, tasks, isPart, onPress }: SessionProps) {
  const { t } = useTranslation();
  const label = useSessionName(name);
  // Only `completed_at` counts here; an `outcome` without it does not. Of four tasks with three
  // times set, the row says 3 of 4 and gets no tick.
  const completed = tasks.filter(({ completed_at }) => completed_at).length;
  return (
    <PressableListItem
      accessibilityLabel={t('spoken.task_session', { name: label })}
      label={label}
      description={
        isPart ? undefined : t('tasks.session_select.completion', { completed, total: tasks.length })
      }
      rightTick={!isPart && completed === tasks.length}
      onPress={onPress}
    />
  );
}

/** There is nothing to do today, or nobody knows. */
function NoSessions({ recipientId }: { recipientId: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Once the tasks are synced, an empty list means that nothing is assigned. Before that it proves
  // nothing, so a retry is offered instead.
  return useSelector((state: RootState) => isSynced(state, recipientId)) ? (
    <EmptyState image={<Mascot mood="up" />} title={t('visit_page.task_list_item.none_assigned')} />
  ) : (
    <NotLoaded
      text={t('tasks.download.error')}
      onRetry={() => dispatch(getResidentTasks(recipientId, true))}
    />
  );
}

/** A client's tasks by time of day, whichever visit they belong to: of today, and of the other days of a long visit. */
function TaskSessionSelect() {
  const { t } = useTranslation();
  // `returning` is whatever else the caller sent. The list of a visit, for one, sends
  // `returnScreen` and `returnScreenParams`, which must reach the session screen unchanged.
  const { careRecipientId, ...returning } = useRoute<PageRoute<'TaskSessionSelect'>>().params;
  const recipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  const days = useSelector((state: RootState) => getSessionsOfVisit(state, careRecipientId));
  const isLoading = useSelector((state: RootState) => areRecipientTasksLoading(state, careRecipientId));
  const isWhole = useSelector((state: RootState) => isWholeDayKnown(state, careRecipientId));
  const visitId = useSelector(getOngoingVisitId);
  const stickyHead = useStickyHead();
  // Counts sessions, not tasks: a day with three sessions and a day with two give 5.
  const count = days.reduce((sum, { sessions }) => sum + Object.keys(sessions).length, 0);
  // `every` is also true for no days at all, so the subtitle has to ask for `count` as well.
  const isTodayAlone = days.every(({ date }) => isDateToday(date));
  // While tasks load, the callback gives undefined rather than a number of sessions that may still
  // change.
  useScreenView('View Task Session Selection - Report Submission', () =>
    isLoading
      ? undefined
      : { care_recipient_id: careRecipientId, visit_id: visitId ?? undefined, number_of_sessions: count },
  );

  // This return has to stay below the hooks, which must run in the same order on every render.
  // After it, `recipient` is known to exist.
  if (!recipient) {
    return (
      <PageContainer>
        <OfflineCarePlanStatus />
      </PageContainer>
    );
  }
  // Returns the press handler for one row. The date goes along because two days of a long visit
  // can both have a session of the same name.
  const open = (date: string, sessionName: TimeSlot) => () =>
    void NavigationService.navigate(MainStackScreen.TASK_SESSION, {
      careRecipientId,
      date,
      sessionName,
      ...returning,
    });
  // `stickyHeaderIndices` refers to direct children of the ScrollView by position, so moving or
  // adding children before the heading can change what sticks. Rows that are already known stay
  // visible during loading, and `NoSessions` waits until loading is over, so that "nothing
  // assigned" is not claimed too early.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead} contentContainerStyle={styles.page}>
        <PageHeading
          showActiveVisitInfo
          title={t('tasks.session_select.title')}
          subtitle={
            count && isTodayAlone && isWhole
              ? t('tasks.session_select.subtitle', { name: recipient.firstname, count })
              : null
          }
        />
        <OfflineCarePlanStatus />
        {isLoading ? <LoadingIndicator /> : null}
        {count ? <PartlyLoaded recipientId={careRecipientId} /> : null}
        {days.map(({ date, sessions }) => (
          <Fragment key={date}>
            {isTodayAlone ? null : <ListHeading>{formatTimeForNotices(date, 'dd MMMM yyyy')}</ListHeading>}
            {sortSessions(Object.keys(sessions) as TimeSlot[]).map((name) => (
              <SessionListItem
                key={name}
                name={name}
                isPart={!isWhole}
                tasks={sessions[name] ?? []}
                onPress={open(date, name)}
              />
            ))}
          </Fragment>
        ))}
        {count || isLoading ? null : <NoSessions recipientId={careRecipientId} />}
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(TaskSessionSelect, { name: 'TaskSessionSelect' });

/**
 * `flexGrow` lets short content, such as an empty state, fill the height of the screen.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: theme.space.lg } });
