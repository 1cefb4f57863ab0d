/*
 * Draws the rows of a visit's page, each a numbered step that can be next, done or quiet. The rows
 * hand their texts and the shared step props to one common item, which adds the number, the tick
 * and the status. Check-in, check-out, care log, NEWS2 and SBARD get their press handler from the
 * caller, while the medication and task rows open a screen themselves through `open`. The
 * medication row and the row of the day's tasks share a hook that chooses between a count, an
 * offline notice and an error, so that both treat tasks not yet downloaded alike.
 */
import { useTranslation } from 'react-i18next';
import { shallowEqual, useSelector } from 'react-redux';
import { getTime } from '@/i18n/times/agencyTimes';
import type { Destination } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks, hasRecipientTasksErrored, isWholeDayKnown } from '@/state/tasks/tasksSelectors';
import { getTasksOfVisitDays } from '@/state/visit/daysOfVisit';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import type { OngoingVisit, VisitEvent } from '@/state/visit/visitTypes';
import { getMedicationTaskCount } from '@/state/visits/visitPlanSelectors';
import { isVisitPlanningEnabled } from '@/state/visits/visitsSelectors';
import { OfflineIcon } from '@/ui/drawings/OfflineIcon';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { PressableListItem, type PressableListItemProps } from '@/ui/lists/PressableListItem';

/** Every step of a visit is a row with its place in the list. */
export interface StepRow {
  number: number;
  /**
   * Also turns the spinner of the check-out row white.
   */
  isNext: boolean;
  /**
   * Sets the tick and the status; on the SBARD row it decides as well whether the number of
   * sections is told.
   */
  isDone: boolean;
}

interface PressableRow extends StepRow {
  onPress(): void;
}

/** A tick, or a faint chevron, says nothing to those who can't see it. */
function StepItem({ number, isNext, isDone, isQuiet, ...item }: StepRow & PressableListItemProps) {
  const { t } = useTranslation();
  // Done wins over locked: a quiet row that is finished still has the done status, and a row that
  // is neither has none. The item's own props are spread first below, so a tick or status that a
  // row passed in would be overwritten.
  const locked = isQuiet ? t('global.locked') : undefined;
  return (
    <PressableListItem
      {...item}
      getNumber={() => number}
      isNext={isNext}
      rightTick={isDone}
      isQuiet={isQuiet}
      status={isDone ? t('global.done') : locked}
    />
  );
}

/** Opens the row's screen. */
export type OpenScreen = (...destination: Destination) => void;

interface VisitRow extends StepRow {
  visit: OngoingVisit;
  open: OpenScreen;
}

/**
 * The label depends on checkIn alone, where null and undefined both mean not checked in, while the
 * tick depends on isDone. The caller has to keep the two in step.
 */
export function CheckInListItem({
  checkIn,
  onPress,
  ...step
}: PressableRow & { checkIn?: VisitEvent | null }) {
  const { t } = useTranslation();
  return (
    <StepItem
      testID="Check in"
      accessibilityLabel={t('spoken.check_in_item')}
      {...step}
      label={
        checkIn
          ? t('visit_page.check_in_list_item.checked_in_hour', { checkInHour: getTime(checkIn.timestamp) })
          : t('visit_page.check_in_list_item.check_in')
      }
      onPress={onPress}
    />
  );
}

interface CheckOutProps extends PressableRow {
  checkOut?: VisitEvent | null;
  isQuiet: boolean;
  /**
   * Puts a spinner at the right of the row. The press handler is passed on all the same, so the
   * caller decides what a press does in the meantime.
   */
  isWaiting: boolean;
}

/**
 * The check-out time goes to its text under the key checkInHour as well; the key has to match the
 * placeholder in the translations.
 */
export function CheckOutListItem({ checkOut, isQuiet, isWaiting, onPress, ...step }: CheckOutProps) {
  const { t } = useTranslation();
  return (
    <StepItem
      testID="Check out"
      accessibilityLabel={t('spoken.check_out_item')}
      {...step}
      label={
        checkOut
          ? t('visit_page.check_out_list_item.checked_out_hour', { checkInHour: getTime(checkOut.timestamp) })
          : t('visit_page.check_out_list_item.check_out')
      }
      isQuiet={isQuiet}
      right={isWaiting ? <LoadingIndicator color={step.isNext ? 'white' : undefined} /> : undefined}
      onPress={onPress}
    />
  );
}

interface CareLogProps extends PressableRow {
  isQuiet: boolean;
}

export function CareLogListItem({ isQuiet, onPress, ...step }: CareLogProps) {
  const { t } = useTranslation();
  return (
    <StepItem
      testID="item-visit-care-log"
      accessibilityLabel={t('spoken.visit_care_log')}
      {...step}
      label={t('visit_page.care_log_list_item.care_log')}
      isQuiet={isQuiet}
      onPress={onPress}
    />
  );
}

/** What a row says of the client's tasks of today. Only a download of today tells how many there are. */
function useDescription(careRecipientId: string, count: number, describe: () => string) {
  const { t } = useTranslation();
  const isConnected = useSelector(isNetworkAvailable);
  const isKnown = useSelector((state: RootState) => isWholeDayKnown(state, careRecipientId));
  const hasFailed = useSelector((state: RootState) => hasRecipientTasksErrored(state, careRecipientId));
  // A day that is known comes first, so its count is shown even without a network. describe runs
  // in this case only, which keeps a partial count from being told as the whole.
  if (isKnown) return { description: describe() };
  // Offline with nothing at hand: the row says so instead of claiming that there are no tasks. If
  // some tasks are there but the day is not known, the code goes on to the last line, which gives
  // no number.
  if (!isConnected && !count)
    return { description: t('visit_page.not_available_offline'), right: <OfflineIcon /> };
  return { description: hasFailed && t('tasks.download.error') };
}

export function MedicationListItem({ visit: { careRecipientId }, open, ...step }: VisitRow) {
  const { t } = useTranslation();
  // The selector returns a number, so the row is drawn again only when the count changes, even if
  // the list of tasks is a new array each time.
  const count = useSelector((state: RootState) =>
    getMedicationTaskCount(state, careRecipientId, getRecipientTasks(state, careRecipientId)),
  );
  const described = useDescription(careRecipientId, count, () =>
    t('visit_page.medication_list_item.tasks_scheduled', { count }),
  );
  return (
    <StepItem
      testID="medication-management-visit-item"
      accessibilityLabel={t('spoken.view_todays_medication')}
      {...step}
      label={t('visit_page.medication_list_item.medication')}
      {...described}
      onPress={() => open(MainStackScreen.TODAYS_MEDICATION, { recipientId: careRecipientId })}
    />
  );
}

/** The tasks of the visit's plan, or all of the client's day where visits are not planned. */
export function TasksList(row: VisitRow) {
  const { careRecipientId, visitPlanId } = row.visit;
  const isPlanned = useSelector((state: RootState) => isVisitPlanningEnabled(state, careRecipientId));
  // Both are needed: a visit without a plan id falls back to the tasks of the day even where
  // planning is on. The check also narrows visitPlanId to the string that the plan row requires.
  return isPlanned && visitPlanId ? (
    <PlanListItem {...row} visitPlanId={visitPlanId} />
  ) : (
    <TasksListItem {...row} />
  );
}

function PlanListItem({ visit, visitPlanId, open, ...step }: VisitRow & { visitPlanId: string }) {
  const { t } = useTranslation();
  const { careRecipientId, visitId } = visit;
  return (
    <StepItem
      testID="visit-single-tasks-list-item"
      accessibilityLabel={t('spoken.view_visit_plan_tasks')}
      {...step}
      label={t('visit_page.tasks_list_item.tasks')}
      onPress={() =>
        open(MainStackScreen.VISIT_SINGLE_TASKS_LIST, { recipientId: careRecipientId, visitId, visitPlanId })
      }
    />
  );
}

function TasksListItem({ visit: { careRecipientId }, open, ...step }: VisitRow) {
  const { t } = useTranslation();
  // shallowEqual compares the tasks one by one, so a new array that holds the same task objects
  // does not draw the row again.
  const tasks = useSelector((state: RootState) => getTasksOfVisitDays(state, careRecipientId), shallowEqual);
  const count = tasks.length;
  const completed = tasks.filter(({ completed_at }) => completed_at).length;
  // The empty case must come first, as 0 of 0 would otherwise pass for all completed. With three
  // tasks, 3 done gives all completed, 0 done gives the scheduled text, and 2 done gives the text
  // with both numbers.
  const described = useDescription(careRecipientId, count, () => {
    if (count === 0) return t('visit_page.task_list_item.none_assigned');
    if (completed === count) return t('visit_page.task_list_item.all_completed');
    if (completed === 0) return t('visit_page.task_list_item.tasks_scheduled', { count });
    return t('visit_page.task_list_item.tasks_completed', { completed, count });
  });
  const openSessions = () => {
    // With no tasks there is nothing to choose a session for, so a tap does nothing. The row is
    // quiet under the same condition, whether or not the day is known.
    if (count === 0) return;
    open(MainStackScreen.TASK_SESSION_SELECT, {
      careRecipientId,
      returnScreen: MainStackScreen.VISIT_PAGE,
      returnScreenParams: { careRecipientId },
    });
  };
  return (
    <StepItem
      testID="item-visit-care-plan"
      accessibilityLabel={t('spoken.view_visit_tasks')}
      {...step}
      label={t('visit_page.task_list_item.care_plan')}
      {...described}
      isQuiet={count === 0}
      onPress={openSessions}
    />
  );
}

/**
 * Adds an s for every count but one: "1 section", "2 sections", "0 sections". It suits only
 * English words with a regular plural.
 */
const counted = (count: number, what: string) => `${count} ${what}${count === 1 ? '' : 's'}`;

export function News2ListItem({ onPress, ...step }: PressableRow) {
  const score = useSelector(news2.getNews2Score);
  const count = useSelector(news2.getCompletedObsCount);
  // The score is compared with undefined because 0 is a score too and has to be shown: "Score of 0
  // from 1 observation".
  return (
    <StepItem
      testID="news2-tab"
      accessibilityLabel="View NEWS2"
      {...step}
      label={'NEWS2™\uFE0F'}
      description={score !== undefined && `Score of ${score} from ${counted(count, 'observation')}`}
      onPress={onPress}
    />
  );
}

export function SbardListItem({ onPress, ...step }: PressableRow) {
  // The count is read at all times but told only once the step is done; until then the description
  // is false.
  const count = useSelector(sbard.getSectionsCompletedCount);
  return (
    <StepItem
      testID="sbard-visit-item"
      accessibilityLabel="View SBARD"
      {...step}
      label="SBARD"
      description={step.isDone && `${counted(count, 'section')} completed`}
      onPress={onPress}
    />
  );
}
