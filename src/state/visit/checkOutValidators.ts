/*
 * Holds checks for a check-out: whether tasks and medication are recorded, and whether the stay
 * was about as long as planned. Each returns true to pass; otherwise it opens a popup or a screen
 * and returns false, so that nothing is queued yet. The carer's answer comes back as a new attempt
 * with more options. The duration check marks the check-out as proved before it asks, so it must
 * run after the others.
 */
import { put, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { SettingType } from '@/domain/settings';
import { isDoubleUpVisit } from '@/domain/visitCarers';
import { createVisitCheckoutTasksAndMedsPopupText } from '@/i18n/texts/unrecordedActivitiesTexts';
import { instant } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { getCareRecipientSettingValue } from '../careRecipientSettings/careRecipientSettingsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { attemptCheckOut, checkOutProved } from './visitActions';
import { shouldJustifyVisitDurationDiscrepancy } from './visitSelectors';
import { getMissingRecords, hasTasks } from './visitStepsSelectors';
import type { OngoingVisit } from './visitTypes';

type Attempt = ActionOf<'ATTEMPT_CHECK_OUT'>;

export function* validateTaskCompletionOrAct(visit: OngoingVisit, { options }: Attempt) {
  const { visitId, visitPlanId, careRecipientId } = visit;
  // One snapshot serves the whole check, and openTasks too, which runs later on a tap and chooses
  // its screen by the state at the time of asking.
  const state = yield* select();
  const missing = getMissingRecords(state, visit);
  const scheduledVisit = getScheduledVisit(state, visitId);
  if (!missing || !visitPlanId || !scheduledVisit) return true;

  // What is missing tells what is done: with only medication missing the tasks are complete, and
  // with 'activities' both flags are false.
  void AnalyticsService.track('Check out - view medications/tasks not recorded warning', {
    hasCompletedNecessaryTasks: missing === 'medication',
    hasCompletedMedicationTasks: missing === 'tasks',
    visitId,
    visitPlanId,
  });
  const isDoubleUp = isDoubleUpVisit(scheduledVisit);
  const openTasks = () => {
    const client = { recipientId: careRecipientId };
    // A visit without tasks can only lack medication, so that screen opens instead of an empty
    // task list.
    if (!hasTasks(state, visit)) NavigationService.navigate(MainStackScreen.TODAYS_MEDICATION, client);
    else
      NavigationService.navigate(MainStackScreen.VISIT_SINGLE_TASKS_LIST, {
        ...client,
        visitId,
        visitPlanId,
      });
  };
  const needsAllOutcomes = isGranted(state, AgencyPermissions.RECORD_OUTCOMES_ON_ALL_TASKS);
  // Serves only the tracked text; the popup words its question from `missing` itself.
  const confirmed = {
    tasks: needsAllOutcomes ? 'tasks' : 'essential tasks',
    medication: 'medications',
    activities: 'activities',
  }[missing];
  // Only in a double-up visit can the carer confirm and go on, with the lists behind the dismiss
  // button. Otherwise confirming opens the lists, and the popup starts no new attempt.
  yield* put(
    showGenericPopup({
      ...createVisitCheckoutTasksAndMedsPopupText(missing, { needsAllOutcomes, isDoubleUp }),
      ...(isDoubleUp
        ? {
            onConfirm: (dispatch) => {
              void AnalyticsService.track(`Check out - confirmed ${confirmed} recorded in double-up visit`, {
                visitId,
              });
              // The flag also marks the attempt as an answer, so nextCheckOut can keep the time at
              // which the leaving was first asked for.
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
  // A reason once given passes whatever the difference is, so the screen isn't opened again.
  if (!scheduledVisit || options?.visit_duration_discrepancy_reason || !checkIn || !checkOut) return true;

  // Counted in minutes like the discrepancy; parseInt drops a fraction, so '15.5' counts as 15.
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
  // Planned 09:00-10:00 and stayed 09:05-09:35 gives 30 - 60 = -30. A threshold of 15 asks for a
  // reason, one of 30 doesn't, as only more than the threshold counts.
  const durationDiscrepancy = actual - minutesBetween(scheduledVisit.start_at, scheduledVisit.end_at);
  // Also true without a threshold, which is not a number then.
  if (!(Math.abs(durationDiscrepancy) > threshold)) return true;

  // Must come before the screen opens: for a proved check-out nextCheckOut keeps the event with
  // its time and adds the reason, and attemptCheckOut then runs this check alone.
  yield* put(checkOutProved(visitId));
  NavigationService.navigate(MainStackScreen.JUSTIFY_VISIT_DISCREPANCY, { visitId, durationDiscrepancy });
  return false;
}
