import { traceSaga } from '@/services/vendors/tracing';
import { takeLeadingForEach } from '../watchers';
import { types } from './bannerActions';
import { getResidentBannerDetails } from './bannerSteps';

export function* bannerSaga() {
  yield* takeLeadingForEach(
    ({ recipientId }) => recipientId,
    types.GET_RESIDENT_BANNER,
    traceSaga('getResidentBannerDetails', getResidentBannerDetails),
  );
}
