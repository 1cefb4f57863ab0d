/*
 * Ends visits by turning what they still hold into queued events, and picks the visit to go on
 * with afterwards. completeVisit reads the active visit once and works from that snapshot: it
 * either asks for a check-out and stops, or passes the snapshot to submitReport. There the held
 * scores and handovers are queued first, then the completion event, and the visit is marked as
 * completed last. cancelVisit queues just a cancellation, and autoSetInactiveVisitAsActive resumes
 * a started visit when none is ongoing.
 */
import { call, put, select } from 'typed-redux-saga';
import type { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import { EventType } from '@/domain/eventTypes';
import { mapStateToEvents } from '@/domain/news2';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { i18n } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { isSendingAtOnce } from '../networkState/networkStateSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { showSnackbar } from '../snackbar/snackbarActions';
import { getVisitOrThrowError } from './activeVisit';
import { getStartedInactiveVisits } from './startedVisitsSelectors';
import * as actions from './visitActions';
import { createVisitEvent } from './visitEvents';
import { getOngoingVisitId } from './visitSelectors';
import type { OngoingVisit } from './visitTypes';

function* queueNews2ForCollection({ news2 = [], careRecipientId, careGiverId, visitId }: OngoingVisit) {
  // Filled completely before the first put, because each call of mapStateToEvents is also handed
  // the events of the scores before it. A visit without scores leaves it empty, and nothing is
  // queued.
  const events: ReturnType<typeof mapStateToEvents> = [];
  for (const { values, times } of news2)
    events.push(...mapStateToEvents(values, careRecipientId, careGiverId, visitId, times, events));
  for (const event of events) yield* put(queueEventForCollection(event));
}

function* queueSbardForCollection(visit: OngoingVisit) {
  for (const { values, writtenAt } of visit.sbard ?? []) {
    // The time of writing is set here because createVisitEvent would otherwise stamp the handover
    // with the moment of the report.
    const sbard = { event_type: EventType.sbard_concern_raised, timestamp: writtenAt, ...values };
    yield* put(queueEventForCollection(createVisitEvent(visit, sbard)));
  }
}

/** What waits in the visit for its report. */
export function* queueHeldRecords(visit: OngoingVisit) {
  yield* call(queueNews2ForCollection, visit);
  yield* call(queueSbardForCollection, visit);
}

/** Hands in what the visit still holds, and ends it. */
export function* submitReport(
  visit: OngoingVisit,
  submission: { automatic_submission_reason?: AutomaticVisitSubmissionReason; timestamp?: string } = {},
) {
  yield* call(queueHeldRecords, visit);
  // A submission can bring its own timestamp, which then wins in createVisitEvent; without one the
  // visit ends now. Held records are already in the queue at this point, so the completion follows
  // them.
  const completed = createVisitEvent(visit, { event_type: EventType.visit_completed, ...submission });
  yield* put(queueEventForCollection(completed));
  yield* put(actions.visitCompleted(visit.visitId));
}

/** A missing check-out comes first: once it has passed its checks, this runs again. */
export function* completeVisit() {
  const visit = yield* call(getVisitOrThrowError);
  const { visitId, careRecipientId, checkIn, checkOut, observations } = visit;
  // A completed check-in demands a check-out by itself, and the permission is then not looked up.
  // Without one, the permission decides.
  const usesCheckIn =
    // The right may have gone since.
    checkIn?.is_complete ||
    (yield* select(isGranted, RecipientPermissionTemplate.VISIT_CHECK_IN, careRecipientId));
  if (usesCheckIn && !checkOut?.is_complete) {
    // Nothing has been queued on this path, so the visit still holds its scores and handovers for
    // the next run.
    yield* put(actions.attemptCheckOut({ automatic_visit_submission: true }, visitId));
    return;
  }
  yield* call(submitReport, visit);
  const message = i18n.t(
    (yield* select(isSendingAtOnce))
      ? 'visit_saga.visit_completed.report_submitted'
      : 'offline_status.visit_data_will_be_posted',
  );
  yield* put(showSnackbar({ message }));
  // The count comes from the snapshot taken at the start, so it does not depend on what
  // visitCompleted did to the state.
  void AnalyticsService.track('Submit Report - Report Submission', {
    visit_id: visitId,
    number_of_observations: observations.length,
    care_recipient_id: careRecipientId,
    offline: !(yield* select(isNetworkAvailable)),
  });
  NavigationService.navigate(MainStackScreen.HOME);
}

export function* cancelVisit({ visitState }: ActionOf<'CANCEL_VISIT'>) {
  // The visit arrives with the action and is not selected from the state, so it need not be the
  // active one.
  const cancelled = createVisitEvent(visitState, { event_type: EventType.visit_cancelled });
  yield* put(queueEventForCollection(cancelled));
}

/** After the end of a visit, or a mere look at one, the carer goes on with the one that was left for it. */
export function* autoSetInactiveVisitAsActive() {
  if (!(yield* select(isGranted, AgencyPermissions.MULTI_CLIENT_CHECK_IN))) return;
  const active_visit_id = yield* select(getOngoingVisitId);
  if (active_visit_id) {
    void AnalyticsService.track('CANCELLING_RESUMING_INACTIVE_VISIT_AFTER_VISIT_COMPLETION', {
      active_visit_id,
    });
    return;
  }
  const parked = yield* select(getStartedInactiveVisits);
  const number_of_inactive_ongoing_visits = parked.length;
  // The last of the list is resumed, and an empty list gives undefined. With three parked visits
  // that is index 2, and the count reported below is 3, as it was taken before the resume.
  const next = parked.at(-1);
  if (!next) {
    void AnalyticsService.track('NO_INACTIVE_VISIT_TO_RESUME_AFTER_VISIT_COMPLETION', {
      number_of_inactive_ongoing_visits,
    });
    return;
  }
  yield* put(actions.resumeVisit(next));
  void AnalyticsService.track('RESUMING_INACTIVE_VISIT_AFTER_VISIT_COMPLETION', {
    resumed_visit_id: next.visitId,
    number_of_inactive_ongoing_visits,
  });
}
