/*
 * Asks which visit the carer means when one of the client's visits was left open and another is
 * due by now. A single sign against a mix-up is enough to return true; otherwise a popup opens and
 * the attempt ends with false. Two of its buttons dispatch a new attempt, for the open visit or
 * for the one that is due, and cancelling does nothing.
 */
import { put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { instant } from '@/i18n/times/agencyTimes';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { msPerMinute } from '@/utils/timeUnits';
import { showGenericPopup } from '../popup/popupActions';
import { getTimesToTell, nameVisit } from '../visit/plannedTimesSelectors';
import { getAllStartedOngoingVisits } from '../visit/startedVisitsSelectors';
import { attemptStartVisit } from '../visit/visitActions';
import { getVisitsLeftToday } from '../visits/visitsSelectors';
import { skipping } from './skipping';
import type { StartAttempt } from './startVisitTypes';

const overdueInMs = 60 * msPerMinute;
const dueBeforeStartInMs = 30 * msPerMinute;

/** A visit that was forgotten at noon may be taken for that of the evening, and would get all its records. */
export function* isVisitMeantOrAct(attempt: StartAttempt) {
  const { careRecipientId, careGiverId, visitId, options } = attempt;
  // An attempt without a visit id may mean whichever visit of this client is open.
  const open = (yield* select(getAllStartedOngoingVisits)).find(
    (visit) => visit.careRecipientId === careRecipientId && (!visitId || visit.visitId === visitId),
  );
  const times = yield* select(getTimesToTell, open);
  if (!open || !times || options.skip_which_visit) return true;
  const now = Date.now();
  // Whoever came long after the planned end knows which one it is.
  const signs = [times.end_at ?? times.start_at, open.checkIn?.event.timestamp];
  // One recent sign is enough. With a planned end of 12:00 and a check-in at 11:10 nothing is
  // asked until 13:00; a check-in at 12:10 moves that to 13:10.
  if (signs.some((time) => instant(time) + overdueInMs > now)) return true;
  // A visit from 18:00 to 19:00 counts as due from 17:30 until just before 19:00.
  const next = (yield* select(getVisitsLeftToday, careRecipientId)).find(
    ({ id, start_at, end_at }) =>
      id !== open.visitId && instant(start_at) - dueBeforeStartInMs <= now && now < instant(end_at),
  );
  if (!next) return true;

  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.which_visit'),
      subtitle: `${yield* select(nameVisit, open)}\n${i18n.t('visit_start.still_in_progress')}`,
      dismissOnTouchOutside: true,
      actions: [
        {
          name: tellPlannedTimes(times),
          type: 'secondary',
          // The option keeps the repeated attempt from being asked the same again.
          handle: (dispatch) => dispatch(skipping(attempt, 'skip_which_visit')),
        },
        {
          name: `${i18n.t('global.today')}, ${tellPlannedTimes(next)}`,
          type: 'secondary',
          handle: (dispatch) => dispatch(attemptStartVisit(careRecipientId, careGiverId, next.id)),
        },
        { name: i18n.t('visit_start.cancel'), type: 'tertiary', handle: () => undefined },
      ],
    }),
  );
  return false;
}
