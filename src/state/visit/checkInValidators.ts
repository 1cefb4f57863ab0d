/*
 * Holds checks that a check-in has to pass before its event is queued. Each returns true to let
 * the attempt go on, or puts something before the carer and returns false, which ends it. The day
 * check asks about a visit that isn't near, and a yes starts a new attempt with the answer in its
 * options. The check for moved visits compares the plan with the one the visit was opened with. A
 * visit without a schedule passes both.
 */
import { i18n } from '@/i18n/i18n';
import { DateTime } from 'luxon';
import { put, select } from 'typed-redux-saga';
import { fromISO, toTime } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { writeDate } from '@/i18n/times/writeDate';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { getPossibleTimes } from '@/services/requests/servicesClock';
import AnalyticsService from '@/services/vendors/analytics';
import type { ActionOf } from '../actionOf';
import { isTooEarlyFor } from '../agencySettings/agencySettingsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { attemptCheckIn, clearVisit, continueVisit } from './visitActions';
import { shouldSkipScheduledSameDayWarning } from './visitSelectors';
import type { OngoingVisit } from './visitTypes';

const nearbyHours = 6;

/** Today, or close enough: a visit may lie on the other side of midnight, or be taken over half-way. */
function isTodayOrNear(now: DateTime, start: DateTime, end: DateTime): boolean {
  if (start <= now && now < end) return true;
  // The day is that of `now` in its own zone, here the phone's.
  const isToday = start >= now.startOf('day') && start <= now.endOf('day');
  // At 23:00 a visit at 04:00 passes and one at 05:00 doesn't, as the later bound is excluded. The
  // earlier one is included: at 02:00 a visit that began at 20:00 still passes.
  return isToday || (start >= now.minus({ hours: nearbyHours }) && start < now.plus({ hours: nearbyHours }));
}

export function* validateScheduledSameDayOrAct(
  { visitId }: OngoingVisit,
  { options }: ActionOf<'ATTEMPT_CHECK_IN'>,
) {
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  // Read from the state, not from these options: nextCheckIn keeps the answer with a check-in that
  // is gone on with, so a later attempt that brings a proof needn't repeat it.
  if (!scheduledVisit || (yield* select(shouldSkipScheduledSameDayWarning))) return true;
  const start = fromISO(scheduledVisit.start_at);
  const end = fromISO(scheduledVisit.end_at);
  // A phone that is a day ahead shows tomorrow's visits as today's, and tomorrow they would count as done.
  if (getPossibleTimes().every((time) => isTodayOrNear(DateTime.fromMillis(time), start, end))) return true;

  void AnalyticsService.track('Warning - checking in visit on wrong day', {
    visit_id: visitId,
    should_start_at: scheduledVisit.start_at,
  });
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.other_day.title', {
        date: writeDate(start, 'weekdayAndDate'),
        time: toTime(start),
      }),
      subtitle: i18n.t('visit_start.other_day.check'),
      actions: [
        {
          name: i18n.t('visit_start.other_day.continue'),
          type: 'primary',
          handle: (dispatch) => {
            void AnalyticsService.track('Confirm - continue to check-in to visit', { visit_id: visitId });
            // Earlier options are kept, so that answers already given aren't lost.
            dispatch(attemptCheckIn({ ...options, skip_scheduled_same_day_warning: true }, visitId));
          },
        },
        {
          name: i18n.t('visit_start.other_day.todays_visits'),
          type: 'secondary',
          handle: (dispatch) => {
            void AnalyticsService.track("Cancel - go to today's visits");
            dispatch(clearVisit(visitId));
            NavigationService.navigate(MainStackScreen.HOME, { screen: MainStackScreen.VISITS });
          },
        },
      ],
    }),
  );
  return false;
}

/** The office may move a visit while its page is open: the questions of its beginning are asked again. */
export function* isPlannedAsOpenedOrAct(visit: OngoingVisit) {
  const plannedNow = yield* select(getScheduledVisit, visit.visitId);
  // Compared as instants: 09:00+01:00 and 08:00Z are the same start, not a move.
  const isMoved = !!plannedNow && instant(plannedNow.start_at) !== instant(visit.planned?.start_at);
  // A moved visit is held back only if it is now too early for its new start.
  if (!isMoved || !(yield* select(isTooEarlyFor, plannedNow.start_at))) return true;
  yield* put(continueVisit(visit));
  return false;
}
