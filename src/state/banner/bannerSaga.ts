/*
 * Decides when clients' banners are fetched. A list of today's visits leads to a request for each
 * client of the carer's agency still to be visited, unless that client's banner was stored in the
 * last ten minutes. These requests go through the same watcher as any others, which runs one at a
 * time per client. The map toldAt links the two: success actions fill it and the lists consult it.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { getToday } from '@/i18n/times/dates';
import { traceSaga } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { types as userTypes } from '../user/userActions';
import { getCurrentTimezone, getCurrentUserAgencyId } from '../user/userSelectors';
import { takeEveryWhileOnline, takeLeadingForEach } from '../watchers';
import { types as visits } from '../visits/visitsActions';
import { getIncompleteVisitsToExecute } from '../visits/visitsSelectors';
import { getResidentBanner, types } from './bannerActions';
import { getResidentBannerDetails } from './bannerSteps';

/** The list of visits is asked for at each look at it. */
const freshForMs = 10 * msPerMinute;

/** What carers must know of a client comes with the day's visits: there may be no signal at the door. */
function* getBannersOfVisits(toldAt: Map<string, number>, { date }: ActionOf<'GET_VISITS_SUCCESS'>) {
  const today = getToday(yield* select(getCurrentTimezone));
  if (date.toISODate() !== today.toISODate()) return;
  const agencyId = yield* select(getCurrentUserAgencyId);
  const toCome = yield* select(getIncompleteVisitsToExecute, today);
  const own = toCome.filter(({ agency_id }) => agency_id === agencyId);
  // For a client not in the map the difference is NaN, and NaN < freshForMs is false, so the
  // negated test asks for the banner. With Math.abs, a clock set back by an hour also leads to a
  // new request. The set keeps a client with several visits to one request.
  for (const id of new Set(own.map(({ care_recipient_id }) => care_recipient_id)))
    if (!(Math.abs(Date.now() - toldAt.get(id)!) < freshForMs)) yield* put(getResidentBanner(id));
}

export function* bannerSaga() {
  const toldAt = new Map<string, number>();
  yield* takeEvery(
    types.GET_RESIDENT_BANNER_SUCCESS,
    ({ recipientId }: ActionOf<'GET_RESIDENT_BANNER_SUCCESS'>) => {
      // A failed request does not get here, so the next list asks again.
      toldAt.set(recipientId, Date.now());
    },
  );
  // Makes the first list of the next session ask for its clients afresh.
  yield* takeEvery(userTypes.LOGOUT, () => toldAt.clear());
  yield* takeLeadingForEach(
    ({ recipientId }) => recipientId,
    types.GET_RESIDENT_BANNER,
    traceSaga('getResidentBannerDetails', getResidentBannerDetails),
  );
  const getInTime = traceSaga('getBannersOfVisits', getBannersOfVisits);
  yield* takeEveryWhileOnline(visits.GET_VISITS_SUCCESS, (answer: ActionOf<'GET_VISITS_SUCCESS'>) =>
    getInTime(toldAt, answer),
  );
}
