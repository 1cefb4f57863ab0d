import { call, delay, put, takeEvery } from 'typed-redux-saga';
import { readingTime } from '@/services/readingTime';
import { traceSaga } from '@/services/tracing';
import { dismissSnackbar, types } from './snackbarActions';

function* setSnackbarTimout() {
  yield* delay(yield* call(readingTime, 4000));
  yield* put(dismissSnackbar());
}

export function* snackbarSaga() {
  yield* takeEvery(types.SHOW_SNACKBAR, traceSaga('setSnackbarTimout', setSnackbarTimout));
}
