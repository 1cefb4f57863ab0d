import { call, delay, put, takeLatest } from 'typed-redux-saga';
import { readingTime } from '@/services/phone/readingTime';
import { traceSaga } from '@/services/vendors/tracing';
import { dismissSnackbar, types } from './snackbarActions';

function* setSnackbarTimout() {
  yield* delay(yield* call(readingTime, 4000));
  yield* put(dismissSnackbar());
}

/** The time of an earlier message must not take a later one away before it is read. */
export function* snackbarSaga() {
  yield* takeLatest(types.SHOW_SNACKBAR, traceSaga('setSnackbarTimout', setSnackbarTimout));
}
