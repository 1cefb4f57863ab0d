/*
 * Undoes a check-in that was made for the wrong visit. The popup names the visit and, once
 * confirmed, dispatches only its id; the saga looks the visit up again, queues an event that
 * rejects the check-in's event, and then puts checkInTakenBack to tell the state.
 */
import { put, select } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { getFullname } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import type { ActionOf } from '../actionOf';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { getPlannedTimes } from './plannedTimes';
import { getStartedOngoingVisitByVisitId } from './startedVisitsSelectors';
import { checkInTakenBack, takeBackCheckIn } from './visitActions';
import { canTakeBackCheckIn } from './visitSelectors';
import type { OngoingVisit } from './visitTypes';

/** "Visit with Ivy Marlowe, 12:30-13:00". */
export function nameVisit(state: RootState, visit: OngoingVisit): string {
  const careRecipientName = getFullname(getRecipientById(state, visit.careRecipientId));
  const planned = getPlannedTimes(state, visit);
  // Without planned times the second part is dropped, and the name stands alone with no comma
  // after it.
  return [
    i18n.t('visit_page.visit_with_cr_name', { careRecipientName }),
    planned && tellPlannedTimes(planned),
  ]
    .filter(Boolean)
    .join(', ');
}

export const askToTakeBackCheckIn = (state: RootState, visit: OngoingVisit) =>
  showGenericPopup({
    title: i18n.t('visit_start.cancel_check_in.title'),
    subtitle: `${nameVisit(state, visit)}\n${i18n.t('visit_start.cancel_check_in.explanation')}`,
    confirmText: i18n.t('visit_start.cancel_check_in'),
    dismissText: i18n.t('visit_start.go_back'),
    isHarmful: true,
    onConfirm: (dispatch) => dispatch(takeBackCheckIn(visit.visitId)),
  });

/**
 * The services are told that the check-in was none. A visit that was cancelled would be called so for good, whoever comes
 * later.
 */
export function* takeBackCheckInOf({ visitId }: ActionOf<'TAKE_BACK_CHECK_IN'>) {
  // Read afresh by id, as the visit may have changed while the popup was open.
  const visit = yield* select(getStartedOngoingVisitByVisitId, visitId);
  // A visit that is no longer found, has no check-in or can't be taken back any more is left as it
  // is, and nothing is queued.
  if (!visit?.checkIn || !canTakeBackCheckIn(visit)) return;
  const { careGiverId, checkIn } = visit;
  yield* put(
    queueEventForCollection({
      id: uuid(),
      timestamp: new Date().toISOString(),
      caregiver_id: careGiverId,
      event_type: EventType.event_rejected,
      rejected_event_id: checkIn.event.id,
      reason: 'Caregiver checked in to the wrong visit',
      visit_of_withdrawn: visitId,
    }),
  );
  // The arrival is the time of the check-in itself; the moment of taking it back stands only in
  // the queued event.
  yield* put(checkInTakenBack({ visitId, careGiverId, arrivedAt: checkIn.event.timestamp }));
}
