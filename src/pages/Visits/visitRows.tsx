import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { isDateToday } from '@/i18n/dates';
import { getTime } from '@/i18n/deviceDates';
import { MainStackScreen } from '@/navigation/routes';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getRecipientRegularTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getLastSyncAt, getRecipientTasks, hasRecipientTasksErrored } from '@/state/tasks/tasksSelectors';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import { getMedicationObservations } from '@/state/visit/visitSelectors';
import type { OngoingVisit, VisitEvent } from '@/state/visit/visitTypes';
import { getMedicationTaskCount, shouldCarerCheckActivities } from '@/state/visits/visitPlanSelectors';
import { isVisitPlanningEnabled } from '@/state/visits/visitsSelectors';
import { OfflineIcon } from '@/ui/OfflineIcon';
import { PressableListItem } from '@/ui/PressableListItem';

/** Every step of a visit is a row with its place in the list. */
interface Row {
  number: number;
}

interface PressableRow extends Row {
  onPress(): void;
}

/** Opens the row's screen. */
export type OpenScreen = (name: string, params: Record<string, unknown>) => void;

interface VisitRow extends Row {
  visit: OngoingVisit;
  open: OpenScreen;
}

export function CheckInListItem({
  number,
  checkIn,
  onPress,
}: PressableRow & { checkIn?: VisitEvent | null }) {
  const { t } = useTranslation();
  return (
    <PressableListItem
      testID="Check in"
      accessibilityLabel="Check-in list item"
      getNumber={() => number}
      isNext={!checkIn}
      label={
        checkIn
          ? t('visit_page.check_in_list_item.checked_in_hour', { checkInHour: getTime(checkIn.timestamp) })
          : t('visit_page.check_in_list_item.check_in')
      }
      rightTick={!!checkIn}
      onPress={onPress}
    />
  );
}

interface CheckOutProps extends PressableRow {
  checkOut?: VisitEvent | null;
  disabled: boolean;
}

export function CheckOutListItem({ number, checkOut, disabled, onPress }: CheckOutProps) {
  const { t } = useTranslation();
  return (
    <PressableListItem
      testID="Check out"
      accessibilityLabel="Check-out list item"
      getNumber={() => number}
      label={
        checkOut
          ? t('visit_page.check_out_list_item.checked_out_hour', { checkInHour: getTime(checkOut.timestamp) })
          : t('visit_page.check_out_list_item.check_out')
      }
      rightTick={!!checkOut}
      disabled={disabled}
      onPress={onPress}
    />
  );
}

interface CareLogProps extends PressableRow {
  observations: readonly VisitEvent[];
  disabled: boolean;
}

export function CareLogListItem({ number, observations, disabled, onPress }: CareLogProps) {
  const { t } = useTranslation();
  return (
    <PressableListItem
      testID="item-visit-care-log"
      accessibilityLabel="Visit care log"
      getNumber={() => number}
      label={t('visit_page.care_log_list_item.care_log')}
      rightTick={observations.some(({ event_type }) => event_type !== EventType.concern_raised)}
      disabled={disabled}
      onPress={onPress}
    />
  );
}

/** What a row says of the client's tasks of today. Only a download of today tells that there are none. */
function useDescription(careRecipientId: string, count: number, describe: () => string) {
  const { t } = useTranslation();
  const isConnected = useSelector(isNetworkAvailable);
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, careRecipientId));
  const hasFailed = useSelector((state: RootState) => hasRecipientTasksErrored(state, careRecipientId));
  if (count > 0 || (lastSyncAt && isDateToday(lastSyncAt))) return { description: describe() };
  if (!isConnected) return { description: t('visit_page.not_available_offline'), right: <OfflineIcon /> };
  return { description: hasFailed && t('tasks.download.error') };
}

export function MedicationListItem({ number, visit: { careRecipientId }, open }: VisitRow) {
  const { t } = useTranslation();
  const count = useSelector((state: RootState) =>
    getMedicationTaskCount(state, careRecipientId, getRecipientTasks(state, careRecipientId)),
  );
  const isRecorded = useSelector(getMedicationObservations).length > 0;
  const described = useDescription(careRecipientId, count, () =>
    t('visit_page.medication_list_item.tasks_scheduled', { count }),
  );
  return (
    <PressableListItem
      testID="medication-management-visit-item"
      accessibilityLabel="View today's medication"
      getNumber={() => number}
      label={t('visit_page.medication_list_item.medication')}
      {...described}
      rightTick={isRecorded}
      onPress={() => open(MainStackScreen.TODAYS_MEDICATION, { recipientId: careRecipientId })}
    />
  );
}

/** The tasks of the visit's plan, or all of the client's day where visits are not planned. */
export function TasksList(row: VisitRow) {
  const { careRecipientId, visitPlanId } = row.visit;
  const isPlanned = useSelector((state: RootState) => isVisitPlanningEnabled(state, careRecipientId));
  return isPlanned && visitPlanId ? <PlanListItem {...row} /> : <TasksListItem {...row} />;
}

function PlanListItem({ number, visit, open }: VisitRow) {
  const { t } = useTranslation();
  const { careRecipientId, visitId, visitPlanId } = visit;
  const isToDo = useSelector((state: RootState) =>
    shouldCarerCheckActivities(
      state,
      careRecipientId,
      visitPlanId,
      getRecipientTasks(state, careRecipientId),
    ),
  );
  return (
    <PressableListItem
      testID="visit-single-tasks-list-item"
      accessibilityLabel="View VP visit task list"
      getNumber={() => number}
      label={t('visit_page.tasks_list_item.tasks')}
      rightTick={!isToDo}
      onPress={() =>
        open(MainStackScreen.VISIT_SINGLE_TASKS_LIST, { recipientId: careRecipientId, visitId, visitPlanId })
      }
    />
  );
}

function TasksListItem({ number, visit: { careRecipientId }, open }: VisitRow) {
  const { t } = useTranslation();
  const sessions = useSelector((state: RootState) =>
    getRecipientRegularTasksGroupedBySession(
      state,
      careRecipientId,
      getRecipientTasks(state, careRecipientId),
    ),
  );
  const tasks = Object.values(sessions).flat();
  const count = tasks.length;
  const completed = tasks.filter(({ completed_at }) => completed_at).length;
  const described = useDescription(careRecipientId, count, () => {
    if (count === 0) return t('visit_page.task_list_item.none_assigned');
    if (completed === count) return t('visit_page.task_list_item.all_completed');
    if (completed === 0) return t('visit_page.task_list_item.tasks_scheduled', { count });
    return t('visit_page.task_list_item.tasks_completed', { completed, count });
  });
  const openSessions = () => {
    if (count === 0) return;
    open(MainStackScreen.TASK_SESSION_SELECT, {
      careRecipientId,
      returnScreen: MainStackScreen.VISIT_PAGE,
      returnScreenParams: { careRecipientId },
    });
  };
  return (
    <PressableListItem
      testID="item-visit-care-plan"
      accessibilityLabel="View visit task list"
      getNumber={() => number}
      label={t('visit_page.task_list_item.care_plan')}
      {...described}
      rightTick={count > 0 && completed === count}
      disabled={count === 0}
      onPress={openSessions}
    />
  );
}

const counted = (count: number, what: string) => `${count} ${what}${count === 1 ? '' : 's'}`;

export function News2ListItem({ number, onPress }: PressableRow) {
  const score = useSelector(news2.getNews2Score);
  const count = useSelector(news2.getCompletedObsCount);
  return (
    <PressableListItem
      testID="news2-tab"
      accessibilityLabel="View NEWS2"
      getNumber={() => number}
      label={'NEWS2™\uFE0F'}
      description={Number.isFinite(score) && `Score of ${score} from ${counted(count, 'observation')}`}
      rightTick={useSelector(news2.isPartialOrCompleted)}
      onPress={onPress}
    />
  );
}

export function SbardListItem({ number, onPress }: PressableRow) {
  const isCompleted = useSelector(sbard.isPartialOrCompleted);
  const count = useSelector(sbard.getSectionsCompletedCount);
  return (
    <PressableListItem
      testID="sbard-visit-item"
      accessibilityLabel="View SBARD"
      getNumber={() => number}
      label="SBARD"
      description={isCompleted && `${counted(count, 'section')} completed`}
      rightTick={isCompleted}
      onPress={onPress}
    />
  );
}
