import { all, call, delay, put, race, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { SettingType } from '@/domain/settings';
import { isDoubleUpVisit, whatBecameOf } from '@/domain/visitCarers';
import { createVisitCheckoutTasksAndMedsPopupText } from '@/i18n/texts/unrecordedActivitiesTexts';
import { instant } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { getCareRecipientSettingValue } from '../careRecipientSettings/careRecipientSettingsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getLastSyncAt, getRecipientTasks } from '../tasks/tasksSelectors';
import { downloadTodaysTasks } from '../tasks/tasksSteps';
import {
  areVisitMedicationsRecorded,
  doAllTasksHaveOutcomes,
  doEssentialTasksHaveOutcomes,
} from '../visits/visitPlanSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { downloadVisit } from '../visits/visitsSteps';
import { attemptCheckOut } from './visitActions';
import { shouldJustifyVisitDurationDiscrepancy } from './visitSelectors';
import { hasMedication, hasTasks } from './visitStepsSelectors';
import type { OngoingVisit } from './visitTypes';

type Attempt = ActionOf<'ATTEMPT_CHECK_OUT'>;

/** What was asked for so lately still holds. */
const msFresh = msPerMinute;
/** On a weak signal nobody waits longer. */
const patienceInMs = 3000;

/** A dose may have been changed or added since the carer last looked. */
function* askServicesOnceMore(careRecipientId: string, visitPlanId: string) {
  const lastSyncAt = yield* select(getLastSyncAt, careRecipientId);
  const isOld = lastSyncAt && Math.abs(Date.now() - lastSyncAt.toMillis()) > msFresh;
  if (!isOld || !(yield* select(isNetworkAvailable))) return;
  yield* race({
    known: all([
      call(downloadTodaysTasks, careRecipientId),
      call(downloadVisit, careRecipientId, visitPlanId),
    ]),
    isLate: delay(patienceInMs),
  });
}

export function* validateTaskCompletionOrAct(visit: OngoingVisit, { options }: Attempt) {
  const { visitId, visitPlanId, careRecipientId, careGiverId } = visit;
  if (visit.hasDisplayedMedicationWarning || options?.skip_visit_task_validation || !visitPlanId) return true;

  yield* call(askServicesOnceMore, careRecipientId, visitPlanId);
  // What the visit doesn't offer is not asked for either.
  const offersTasks = yield* select(hasTasks, visit);
  if (!offersTasks && !(yield* select(hasMedication, visit))) return true;

  const needsAllOutcomes = yield* select(isGranted, AgencyPermissions.RECORD_OUTCOMES_ON_ALL_TASKS);
  const needsEssentialOutcomes = yield* select(isGranted, AgencyPermissions.ESSENTIAL_TASKS_MANAGE);
  const tasks = yield* select(getRecipientTasks, careRecipientId);
  const plan = [careRecipientId, visitPlanId, tasks] as const;
  const hasCompletedMedicationTasks = yield* select(areVisitMedicationsRecorded, ...plan);
  const hasNecessaryOutcomes = needsAllOutcomes
    ? yield* select(doAllTasksHaveOutcomes, ...plan)
    : !needsEssentialOutcomes || (yield* select(doEssentialTasksHaveOutcomes, ...plan));
  const hasCompletedNecessaryTasks = !offersTasks || hasNecessaryOutcomes;
  if (hasCompletedMedicationTasks && hasCompletedNecessaryTasks) return true;
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  // Nobody has to answer for what is no longer hers.
  if (!scheduledVisit || whatBecameOf(scheduledVisit, careGiverId) !== 'planned') return true;

  void AnalyticsService.track('Check out - view medications/tasks not recorded warning', {
    hasCompletedNecessaryTasks,
    hasCompletedMedicationTasks,
    visitId,
    visitPlanId,
  });
  const missing = hasCompletedMedicationTasks
    ? 'tasks'
    : hasCompletedNecessaryTasks
      ? 'medication'
      : 'activities';
  const isDoubleUp = isDoubleUpVisit(scheduledVisit);
  const openTasks = () => {
    const client = { recipientId: careRecipientId };
    if (!offersTasks) NavigationService.navigate(MainStackScreen.TODAYS_MEDICATION, client);
    else
      NavigationService.navigate(MainStackScreen.VISIT_SINGLE_TASKS_LIST, {
        ...client,
        visitId,
        visitPlanId,
      });
  };
  const confirmed = {
    tasks: needsAllOutcomes ? 'tasks' : 'essential tasks',
    medication: 'medications',
    activities: 'activities',
  }[missing];
  yield* put(
    showGenericPopup({
      ...createVisitCheckoutTasksAndMedsPopupText(missing, { needsAllOutcomes, isDoubleUp }),
      ...(isDoubleUp
        ? {
            onConfirm: (dispatch) => {
              void AnalyticsService.track(`Check out - confirmed ${confirmed} recorded in double-up visit`, {
                visitId,
              });
              dispatch(attemptCheckOut({ ...options, skip_visit_task_validation: true }, visitId));
            },
            onDismiss: openTasks,
          }
        : { onConfirm: openTasks }),
    }),
  );
  return false;
}

const minutesBetween = (start: string, end: string) => (instant(end) - instant(start)) / msPerMinute;

/** A visit much longer or shorter than planned needs a reason, where the agency asks for one. */
export function* validateDurationDiscrepancyOrAct(visit: OngoingVisit, { options }: Attempt) {
  const { visitId, careRecipientId, checkIn, checkOut } = visit;
  if (!(yield* select(shouldJustifyVisitDurationDiscrepancy, careRecipientId))) return true;
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  if (!scheduledVisit || options?.visit_duration_discrepancy_reason || !checkIn || !checkOut) return true;

  const threshold = parseInt(
    String(
      yield* select(
        getCareRecipientSettingValue,
        careRecipientId,
        SettingType.VISIT_DURATION_DISCREPANCY_THRESHOLD,
      ),
    ),
    10,
  );
  // Until the check-out that is going to be recorded: the app may have been closed since.
  // Less than nothing when the phone's clock was set back meanwhile: then one of the times is wrong, and the office hears why.
  const actual = minutesBetween(checkIn.event.timestamp, checkOut.event.timestamp);
  const durationDiscrepancy = actual - minutesBetween(scheduledVisit.start_at, scheduledVisit.end_at);
  // Also true without a threshold, which is not a number then.
  if (!(Math.abs(durationDiscrepancy) > threshold)) return true;

  NavigationService.navigate(MainStackScreen.JUSTIFY_VISIT_DISCREPANCY, {
    visitId,
    visitValidationOptions: options,
    durationDiscrepancy,
  });
  return false;
}
