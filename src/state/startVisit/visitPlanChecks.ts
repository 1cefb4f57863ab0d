/*
 * Checks made before a visit starts: each returns true to let the attempt go on, or false once it
 * has taken over by dispatching, navigating or asking. None of them waits for the carer's answer.
 * The attempt ends with false, and what she decides is dispatched as an attempt that carries a
 * plan or a skip option, which is what lets it pass here the next time. The two later checks
 * compare the visit with its plan and pass when there is none.
 */
import { put, select } from 'typed-redux-saga';
import { isOrvaneVisit } from '@/domain/scheduledVisits';
import { i18n } from '@/i18n/i18n';
import { instant } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { msPerMinute } from '@/utils/timeUnits';
import { getAgencyVisitTimeThreshold, isTooEarlyFor } from '../agencySettings/agencySettingsSelectors';
import { waitUntilRestored } from '../persistence/persistenceSteps';
import { showGenericPopup } from '../popup/popupActions';
import { getRecipientTasks } from '../tasks/tasksSelectors';
import { nameVisit } from '../visit/plannedTimesSelectors';
import { getVisitPlan } from '../visits/visitPlanSelectors';
import { getScheduledVisit, isVisitPlanningEnabled } from '../visits/visitsSelectors';
import { skipping } from './skipping';
import type { StartAttempt } from './startVisitTypes';

/** Finds out what is to be done in the visit; the carer chooses a plan when none is known. */
export function* hasVisitPlanOrAct(attempt: StartAttempt) {
  const { visitId, visitPlanId, careRecipientId, careGiverId, options } = attempt;
  // A plan already set lets the attempt pass: without this the one dispatched below would look for
  // its plan over and over.
  if (!visitId || visitPlanId || options.skip_visit_plan_selection) return true;
  if (!(yield* select(isVisitPlanningEnabled, careRecipientId))) return true;
  // The selectors below read the store. Before the stored state is back they could miss a plan,
  // and the carer would be asked to choose for nothing.
  yield* waitUntilRestored();
  const tasks = yield* select(getRecipientTasks, careRecipientId);
  const plan = yield* select(getVisitPlan, careRecipientId, visitId, tasks);
  if (plan) {
    // False ends this attempt, since the one with the plan takes its place; returning true as well
    // would start the visit twice.
    yield* put({ ...attempt, visitPlanId: plan.id });
    return false;
  }
  void AnalyticsService.track('Go To Select Visit Plan', {
    care_recipient_id: careRecipientId,
    visit_id: visitId,
    caregiver_id: careGiverId,
  });
  NavigationService.navigate(MainStackScreen.SELECT_VISIT_PLAN, {
    careRecipientId,
    visitId,
    visitValidationOptions: options,
  });
  return false;
}

/** Asks whether the plan is the right one; one answer covers both reasons to doubt it. */
function* warnOfPlan(attempt: StartAttempt, title: string, subject: string) {
  const { visitId, visitPlanId, careRecipientId, careGiverId } = attempt;
  const ids = { visit_id: visitId, visit_plan_id: visitPlanId, caregiver_id: careGiverId };
  void AnalyticsService.track(`Warning - ${subject}`, { visit_id: visitId, caregiver_id: careGiverId });
  // The plan's id is passed as the visit, so that the popup names the plan that is in doubt.
  const name = yield* select(nameVisit, { visitId: visitPlanId, careRecipientId });
  yield* put(
    showGenericPopup({
      title,
      subtitle: `${name}\n${i18n.t('visit_start.check_selected_visit_plan')}`,
      confirmText: i18n.t('visit_start.start_visit_plan'),
      dismissText: i18n.t('visit_start.go_back'),
      isHarmful: true,
      dismissOnTouchOutside: true,
      // Going back only needs tracking: the attempt has ended already with the false below.
      onDismiss: () => void AnalyticsService.track(`Cancel - ${subject}`, ids),
      onConfirm: (dispatch) => {
        void AnalyticsService.track(`Confirm - ${subject}`, ids);
        dispatch(skipping(attempt, 'skip_misaligned_visit_plan_warning'));
      },
    }),
  );
  return false;
}

function* getVisitAndPlan({ visitId, visitPlanId, options }: StartAttempt) {
  // Undefined means that there is nothing to compare, and both callers pass it: no plan, a warning
  // already confirmed, or a visit or plan that the store doesn't hold.
  if (!visitPlanId || options.skip_misaligned_visit_plan_warning) return undefined;
  const visit = yield* select(getScheduledVisit, visitId);
  const plan = yield* select(getScheduledVisit, visitPlanId);
  return visit && plan && { visit, plan };
}

/** So long before or after its plan a visit may begin without a question. */
const planMarginInMinutes = 30;

export function* hasAlignedVisitPlanOrAct(attempt: StartAttempt) {
  const found = yield* getVisitAndPlan(attempt);
  // A plan to which the visit is linked is right whatever its times are.
  if (!found || found.visit.linked_orvane_visit_id === found.plan.id) return true;
  const start = instant(found.visit.start_at);
  const margin = planMarginInMinutes * msPerMinute;
  // The first moment counts, the last does not: a plan from 09:00 to 10:00 takes visits that start
  // from 08:30 on and before 10:30.
  if (start >= instant(found.plan.start_at) - margin && start < instant(found.plan.end_at) + margin)
    return true;
  const title = i18n.t('visit_start.selected_visit_plan_more_than_30_minutes_away', {
    minutes: planMarginInMinutes,
  });
  return yield* warnOfPlan(attempt, title, 'misaligned visit and visit plan');
}

/** Visits of the rostering system are not warned of. */
export function* isNotTooEarlyOrAct(attempt: StartAttempt) {
  const found = yield* getVisitAndPlan(attempt);
  if (!found || !isOrvaneVisit(found.visit)) return true;
  // The plan's start is measured here, not that of the visit.
  if (!(yield* select(isTooEarlyFor, found.plan.start_at))) return true;
  const minutesThreshold = yield* select(getAgencyVisitTimeThreshold);
  const title = i18n.t('visit_start.selected_visit_time_not_aligned', { minutesThreshold });
  return yield* warnOfPlan(attempt, title, 'misaligned visit timing');
}
