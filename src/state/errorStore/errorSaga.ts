import { delay, put, takeEvery } from 'typed-redux-saga';
import { traceSaga } from '@/services/tracing';
import { dismissError, reportError, type ReportErrorAction } from './errorStoreActions';

function* errorReported({ identifier }: ReportErrorAction) {
  yield* delay(10000);
  yield* put(dismissError(identifier));
}

export function* errorSaga() {
  yield* takeEvery(reportError.type, traceSaga('errorReported', errorReported));
}
