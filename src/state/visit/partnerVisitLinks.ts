/*
 * Tells the services, through the event queue, when a partner visit is tied to a plan or released
 * from it. Linking reads the visit from the schedule, queues the event and then dispatches the
 * action that links the two in the app. Unlinking works from the ids in its action, queues the
 * opposite event and passes the same ids to analytics.
 */
import { put, select } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import type { ActionOf } from '../actionOf';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { getCurrentUser } from '../user/userSelectors';
import { linkPartnerVisitToOrvaneVisit } from '../visits/visitsActions';
import { getScheduledVisit } from '../visits/visitsSelectors';
import type { OngoingVisit } from './visitTypes';

/** Records for good which plan the carer works to in a visit of the rostering system. */
export function* maybeLinkVisits({ visitId, visitPlanId, careRecipientId, careGiverId }: OngoingVisit) {
  // Without a plan, or with a plan that is the visit itself, there are no two records to tie
  // together.
  if (!visitPlanId || visitPlanId === visitId) return;
  const partnerVisit = yield* select(getScheduledVisit, visitId);
  if (!partnerVisit) {
    // The event needs the planned times and carers of the schedule entry, so without one the
    // mismatch is reported and nothing is queued. The saga returns rather than throws, and its
    // caller goes on.
    captureException(new Error('Could not find the partner visit to be linked to the Orvane visit'), {
      orvane_visit_id: visitPlanId,
      partner_visit_id: visitId,
      care_recipient_id: careRecipientId,
      caregiver_id: careGiverId,
    });
    return;
  }
  // Makes a second run harmless: once the schedule shows this plan, no further event with a new id
  // is queued. A link to a different plan doesn't stop it.
  if (partnerVisit.linked_orvane_visit_id === visitPlanId) return;
  yield* put(
    queueEventForCollection({
      event_type: EventType.partner_visit_linked_to_orvane_visit,
      id: uuid(),
      timestamp: new Date().toISOString(),
      orvane_visit_id: visitPlanId,
      partner_visit_id: visitId,
      start_at: partnerVisit.start_at,
      end_at: partnerVisit.end_at,
      caregiver_ids: partnerVisit.caregiver_ids,
      care_recipient_id: careRecipientId,
      user_id: careGiverId,
    }),
  );
  yield* put(linkPartnerVisitToOrvaneVisit(partnerVisit, visitPlanId));
}

/** What the service expects when nobody is signed in. */
const nobody = '00000000-0000-0000-000000000000';

export function* unlinkPartnerVisitFromOrvaneVisit(
  action: ActionOf<'UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT'>,
) {
  // `user_id` is whoever is signed in at this moment, whereas linking names the carer of the
  // visit.
  const ids = {
    orvane_visit_id: action.orvaneVisitId,
    partner_visit_id: action.partnerVisitId,
    care_recipient_id: action.careRecipientId,
    user_id: (yield* select(getCurrentUser))?.id ?? nobody,
  };
  yield* put(
    queueEventForCollection({
      event_type: EventType.partner_visit_unlinked_from_orvane_visit,
      id: uuid(),
      timestamp: new Date().toISOString(),
      ...ids,
    }),
  );
  // Not awaited, so the saga ends without waiting for analytics; the event has been queued by
  // then.
  void AnalyticsService.track('PARTNER_VISIT_UNLINKED_FROM_ORVANE_VISIT', ids);
}
