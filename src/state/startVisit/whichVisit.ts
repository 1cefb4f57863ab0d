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

const dueBeforeStartInMs = 60 * msPerMinute;

/**
 * A visit that was forgotten at noon, or never begun, may be taken for that of the evening, and would get all its records:
 * who opens it when the client's next one is due says which is meant.
 */
export function* isVisitMeantOrAct(attempt: StartAttempt) {
  const { careRecipientId, careGiverId, visitId, options } = attempt;
  if (options.skip_which_visit) return true;
  const open = (yield* select(getAllStartedOngoingVisits)).find(
    (visit) => visit.careRecipientId === careRecipientId && (!visitId || visit.visitId === visitId),
  );
  const left = yield* select(getVisitsLeftToday, careRecipientId);
  const times = open ? yield* select(getTimesToTell, open) : left.find(({ id }) => id === visitId);
  const endAt = instant(times?.end_at ?? times?.start_at);
  if (!times || endAt > Date.now()) return true;
  // Whoever arrived when the next one was due already has chosen, and isn't asked at each return to the visit.
  const arrivedAt = instant(open?.checkIn?.event.timestamp);
  const next = left.findLast(({ id, start_at }) => {
    const dueAt = instant(start_at) - dueBeforeStartInMs;
    const isOther = id !== (open?.visitId ?? visitId) && instant(start_at) >= endAt;
    return isOther && dueAt < Date.now() && !(arrivedAt > dueAt);
  });
  if (!next) return true;

  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.which_visit'),
      subtitle: [
        yield* select(nameVisit, open ?? { careRecipientId, visitId }),
        open && i18n.t('visit_start.still_in_progress'),
      ]
        .filter(Boolean)
        .join('\n'),
      dismissOnTouchOutside: true,
      actions: [
        {
          name: tellPlannedTimes(times),
          type: 'secondary',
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
