/*
 * Uploads a chosen picture, has it announced as somebody's profile picture and puts the outcome as
 * an action. Failures of either step, and a missing network, end in the same failure action, which
 * a second watcher passes on to the error store.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { announceProfilePicture, upload } from '@/services/records/profilePictures';
import { NetworkRequestFailed } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import { reportError } from '../errorStore/errorStoreActions';
import { getUser } from '../user/userSelectors';
import { takeEveryWhileOnline } from '../watchers';
import {
  changeProfilePictureFailure,
  changeProfilePictureSuccess,
  changeProfilePictureSuccessRecipient,
  types,
  type uploadProfilePicture as uploadPicture,
} from './profileActions';

function* uploadProfilePicture({ payload: { path, residentId } }: ReturnType<typeof uploadPicture>) {
  try {
    const { familyMember } = yield* select(getUser);
    // The inner call runs first: the announcement needs what the upload gives back. If either
    // throws, no success is put.
    yield* call(announceProfilePicture, yield* call(upload, path, familyMember), residentId);
    // The app goes on showing the file that lies on the phone.
    const shown = { imageUrl: path };
    yield* put(residentId ? changeProfilePictureSuccessRecipient(shown) : changeProfilePictureSuccess(shown));
  } catch (error) {
    yield* put(changeProfilePictureFailure(error));
  }
}

function* uploadProfilePictureFailure({ error }: ReturnType<typeof changeProfilePictureFailure>) {
  yield* put(reportError(error));
}

export function* profileSaga() {
  // Without a network this failure takes the place of the upload, so the loading flag still comes
  // down.
  yield* takeEveryWhileOnline(
    types.UPLOAD_PROFILE_PICTURE,
    traceSaga('uploadProfilePicture', uploadProfilePicture),
    () => changeProfilePictureFailure(new Error(NetworkRequestFailed)),
  );
  yield* takeEvery(
    types.CHANGE_PROFILE_PICTURE_FAILURE,
    traceSaga('uploadProfilePictureFailure', uploadProfilePictureFailure),
  );
}
