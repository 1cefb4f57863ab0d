/*
 * Takes a report off the list after the pause that readingTime makes of 10000. With takeEvery,
 * overlapping reports run their own timers and cannot shorten each other.
 */
import { call, delay, put, takeEvery } from 'typed-redux-saga';
import { readingTime } from '@/services/phone/readingTime';
import { traceSaga } from '@/services/vendors/tracing';
import { dismissError, reportError, type ReportErrorAction } from './errorStoreActions';

function* errorReported({ identifier }: ReportErrorAction) {
  yield* delay(yield* call(readingTime, 10000));
  yield* put(dismissError(identifier));
}

export function* errorSaga() {
  yield* takeEvery(reportError.type, traceSaga('errorReported', errorReported));
}
