/*
 * Lets a carer undo a check-in made to the wrong visit. A popup asks first, and its confirmation
 * dispatches the action that the saga handles. The saga tests the conditions again, queues a
 * rejection of the check-in event and only then announces that the check-in is gone and closes the
 * visit page.
 */
import { put, select } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { i18n } from '@/i18n/i18n';
import { instant } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { checkedInToWrongVisit } from '../eventSender/eventSenderTypes';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { getPlannedTimes, nameVisit } from './plannedTimesSelectors';
import { getStartedOngoingVisitByVisitId } from './startedVisitsSelectors';
import { checkInTakenBack, takeBackCheckIn } from './visitActions';
import type { OngoingVisit } from './visitTypes';

const shortestTimeInMs = 15 * msPerMinute;

/** As if nobody had come: nothing but the check-in was recorded, and the visit can't have taken place yet. */
export function canTakeBackCheckIn(state: RootState, visit: OngoingVisit): boolean {
  const { checkIn, checkOut, recordedAt } = visit;
  // Only an explicit null in `recordedAt` passes as nothing recorded; undefined refuses as well. A
  // check-out that was begun but not completed is no obstacle.
  if (!checkIn?.is_complete || checkOut?.is_complete || recordedAt !== null) return false;
  // The 0 stands in when there is no usable planned end: a NaN would make `Math.max` NaN and the
  // comparison below false, whatever the time.
  const plannedEnd = instant(getPlannedTimes(state, visit)?.end_at) || 0;
  // The later limit counts. With a planned end of 12:45, a check-in at 12:10 can be taken back
  // until 12:45, and one at 12:40 until 12:55.
  return Date.now() < Math.max(plannedEnd, instant(checkIn.event.timestamp) + shortestTimeInMs);
}

export const askToTakeBackCheckIn = (state: RootState, visit: OngoingVisit) =>
  showGenericPopup({
    title: i18n.t('visit_start.cancel_check_in.title'),
    subtitle: `${nameVisit(state, visit)}\n${i18n.t('visit_start.cancel_check_in.explanation')}`,
    confirmText: i18n.t('visit_start.cancel_check_in'),
    dismissText: i18n.t('visit_start.go_back'),
    isHarmful: true,
    // Only the id is passed on, so the saga reads the visit afresh instead of relying on the one
    // the popup was built from.
    onConfirm: (dispatch) => dispatch(takeBackCheckIn(visit.visitId)),
  });

/**
 * The services are told that the check-in was none. A visit that was cancelled would be called so for good, whoever comes
 * later.
 */
export function* takeBackCheckInOf({ visitId }: ActionOf<'TAKE_BACK_CHECK_IN'>) {
  const visit = yield* select(getStartedOngoingVisitByVisitId, visitId);
  // Asked again because the popup may have stood open while the time ran out or something was
  // recorded; then nothing happens.
  if (!visit?.checkIn || !(yield* select(canTakeBackCheckIn, visit))) return;
  const { careGiverId, checkIn } = visit;
  yield* put(
    queueEventForCollection({
      id: uuid(),
      timestamp: new Date().toISOString(),
      caregiver_id: careGiverId,
      event_type: EventType.event_rejected,
      rejected_event_id: checkIn.event.id,
      reason: checkedInToWrongVisit,
      visit_of_withdrawn: visitId,
    }),
  );
  // Comes after the event is queued, as it makes the reducer of parked visits drop this one, and
  // with it the check-in whose id the rejection needs.
  yield* put(checkInTakenBack(visitId));
  // It has nothing to show any more.
  NavigationService.close(MainStackScreen.VISIT_PAGE);
}
