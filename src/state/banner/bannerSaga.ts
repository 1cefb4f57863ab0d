import { put, select } from 'typed-redux-saga';
import { getToday } from '@/i18n/times/dates';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { getCurrentTimezone, getCurrentUserAgencyId } from '../user/userSelectors';
import { takeEveryWhileOnline, takeLeadingForEach } from '../watchers';
import { types as visits } from '../visits/visitsActions';
import { getIncompleteVisitsToExecute } from '../visits/visitsSelectors';
import { getResidentBanner, types } from './bannerActions';
import { getResidentBannerDetails } from './bannerSteps';

/** What carers must know of a client comes with the day's visits: there may be no signal at the door. */
function* getBannersOfVisits({ date }: ActionOf<'GET_VISITS_SUCCESS'>) {
  const today = getToday(yield* select(getCurrentTimezone));
  if (date.toISODate() !== today.toISODate()) return;
  const agencyId = yield* select(getCurrentUserAgencyId);
  const toCome = yield* select(getIncompleteVisitsToExecute, today);
  const own = toCome.filter(({ agency_id }) => agency_id === agencyId);
  for (const id of new Set(own.map(({ care_recipient_id }) => care_recipient_id)))
    yield* put(getResidentBanner(id));
}

export function* bannerSaga() {
  yield* takeLeadingForEach(
    ({ recipientId }) => recipientId,
    types.GET_RESIDENT_BANNER,
    traceSaga('getResidentBannerDetails', getResidentBannerDetails),
  );
  yield* takeEveryWhileOnline(visits.GET_VISITS_SUCCESS, traceSaga('getBannersOfVisits', getBannersOfVisits));
}
