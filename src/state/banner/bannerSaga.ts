import { call, takeEvery } from 'typed-redux-saga';
import { traceSaga } from '@/services/tracing';
import type { ActionOf } from '../actionOf';
import { runUntilLogout } from '../watchers';
import { types } from './bannerActions';
import { getResidentBannerDetails } from './bannerSteps';

export function* bannerSaga() {
  const running = new Set<string>();

  /** A page that opens and comes to the front at once asks twice. */
  function* oncePerClient(action: ActionOf<'GET_RESIDENT_BANNER'>) {
    if (running.has(action.recipientId)) return;
    running.add(action.recipientId);
    try {
      yield* call(runUntilLogout, getResidentBannerDetails, action);
    } finally {
      running.delete(action.recipientId);
    }
  }

  yield* takeEvery(types.GET_RESIDENT_BANNER, traceSaga('getResidentBannerDetails', oncePerClient));
}
