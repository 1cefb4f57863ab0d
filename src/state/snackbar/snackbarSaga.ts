import { delay, put, takeEvery } from 'typed-redux-saga';
import { traceSaga } from '@/services/tracing';
import { dismissSnackbar, types } from './snackbarActions';

function* setSnackbarTimout() {
  yield* delay(4000);
  yield* put(dismissSnackbar());
}

export function* snackbarSaga() {
  yield* takeEvery(types.SHOW_SNACKBAR, traceSaga('setSnackbarTimout', setSnackbarTimout));
}
