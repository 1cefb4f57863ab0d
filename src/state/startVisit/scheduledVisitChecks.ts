/*
 * Asks the carer, or refuses, before a visit starts: for an unplanned start while planned visits
 * are left today, for a client whose visits the carer may not start, for a visit with two or more
 * caregivers, and for a visit that belongs to another client. Each generator returns true to let
 * the start go on, or false after showing a popup or, for the wrong client, reporting an error.
 * None of them waits for the answer. A button that agrees dispatches the attempt again with one
 * more option set, so the checks run anew and that question is passed over.
 */
import type { DateTime } from 'luxon';
import { put, select } from 'typed-redux-saga';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { getFirstname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { fromISO, toTime } from '@/i18n/times/dates';
import { formatTime12H } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { areVisitsEnabledForAgency, getScheduledVisit, getVisitsLeftToday } from '../visits/visitsSelectors';
import { skipping } from './skipping';
import type { StartAttempt } from './startVisitTypes';

/** "9am", "9am and 1:30pm", "9am, 1:30pm, and 6pm"; in other languages "09:00, 13:30 und 18:00". */
function joinTimes(times: DateTime[]): string {
  const isEnglish = i18n.language.startsWith('en');
  const texts = times.map(isEnglish ? formatTime12H : toTime);
  // After the pop, texts holds only what comes before the final time. Three times leave two, so
  // English gets a comma before the "and"; two times leave one and get none. An empty list yields
  // an empty string.
  const last = texts.pop() ?? '';
  if (!texts.length) return last;
  return `${texts.join(', ')}${isEnglish && texts.length > 1 ? ',' : ''} ${i18n.t('global.and')} ${last}`;
}

export function* hasNoIncompleteScheduledVisitsOrAct(attempt: StartAttempt) {
  const { careRecipientId, visitId, options } = attempt;
  // With a visitId the start is not an unplanned one; the option is what the second button below
  // sets before it sends the attempt again.
  if (visitId || options.skip_unscheduled_visit_warning) return true;
  if (!(yield* select(isGranted, AgencyPermissions.VISITS_WARN_UNSCHEDULED_VISIT))) return true;
  // Without the list nobody could open them.
  if (!(yield* select(areVisitsEnabledForAgency))) return true;
  const planned = yield* select(getVisitsLeftToday, careRecipientId);
  if (!planned.length) return true;

  const recipient = yield* select(getRecipientById, careRecipientId);
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.confirm_start_unscheduled_visit'),
      subtitle: i18n.t('visit_start.planned_visit', {
        count: planned.length,
        firstname: getFirstname(recipient, i18n.t('visit_start.this_care_recipient')),
        formattedTimings: joinTimes(planned.map(({ start_at }) => fromISO(start_at).toLocal())),
      }),
      dismissOnTouchOutside: true,
      actions: [
        {
          name: i18n.t('visit_start.view_planned_visits'),
          type: 'primary',
          // Drops the attempt: nothing is dispatched, so a planned visit has to be started by an
          // attempt of its own.
          handle: () =>
            void NavigationService.navigate(MainStackScreen.HOME, { screen: MainStackScreen.VISITS }),
        },
        {
          name: i18n.t('visit_start.start_unscheduled_visit'),
          type: 'secondary',
          handle: (dispatch) => dispatch(skipping(attempt, 'skip_unscheduled_visit_warning')),
        },
        { name: i18n.t('visit_start.cancel'), type: 'tertiary', handle: () => undefined },
      ],
    }),
  );
  return false;
}

/** The client's page says the same in the place of its button. */
export function* mayStartVisitOrAct({ careRecipientId }: StartAttempt) {
  // There is no way to go on regardless: the popup below has no dismiss button and no onConfirm,
  // so the attempt ends with it.
  if (yield* select(isGranted, RecipientPermissionTemplate.VISIT_START, careRecipientId)) return true;
  const recipient = yield* select(getRecipientById, careRecipientId);
  const firstname = getFirstname(recipient, i18n.t('visit_start.this_care_recipient'));
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.not_allowed', { firstname }),
      subtitle: i18n.t('visit_start.not_allowed_hint'),
      confirmText: i18n.t('visit_start.ok'),
      dismissText: null,
    }),
  );
  return false;
}

export function* showPairedVisitPopupIfRequired(attempt: StartAttempt) {
  const { visitId, careGiverId, options } = attempt;
  if (!visitId || options.skip_paired_visit_popup) return true;
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  // A visit that is not found, or has no list of caregivers, counts as unpaired and passes without
  // a question.
  if (!scheduledVisit?.caregivers || scheduledVisit.caregivers.length < 2) return true;

  const ids = { visit_id: visitId, caregiver_id: careGiverId };
  void AnalyticsService.track('Go To Visit - Paired Visits Screen', ids);
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.paired_visit'),
      content: { kind: 'pairedVisit', visitId },
      confirmText: i18n.t('visit_start.go_to_visit'),
      dismissText: i18n.t('visit_start.cancel'),
      dismissOnTouchOutside: true,
      onDismiss: () => void AnalyticsService.track('Cancel - Paired Visits Screen', ids),
      onConfirm: (dispatch) => dispatch(skipping(attempt, 'skip_paired_visit_popup')),
    }),
  );
  return false;
}

/** Whoever asks for a visit names its client: a mistake there would file everything under the wrong one. */
export function* hasCorrectCareRecipientIdOrAct(attempt: StartAttempt) {
  const { visitId, careRecipientId, careGiverId, visitPlanId } = attempt;
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  // An attempt for which no visit is found passes; only a visit found under another client stops
  // it. The carer gets no popup then, just a start that does not happen, while the report carries
  // both client ids.
  if (!scheduledVisit || scheduledVisit.care_recipient_id === careRecipientId) return true;
  captureException(new Error('Trying to start a visit for the wrong care recipient'), {
    visit_id: visitId,
    care_recipient_id: careRecipientId,
    expected_care_recipient_id: scheduledVisit.care_recipient_id,
    caregiver_id: careGiverId,
    visit_plan_id: visitPlanId,
  });
  return false;
}
