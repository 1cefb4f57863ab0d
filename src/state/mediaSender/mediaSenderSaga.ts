import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { files } from '@/services/disk/files';
import AnalyticsService from '@/services/vendors/analytics';
import {
  mediaUploadRetriesCount,
  removeReduxReferencesForNonExistentMedia,
} from '@/services/vendors/featureFlags';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { types as appTypes } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { runUntilLogout, takeLeading } from '../watchers';
import {
  mediaUploadSuccess,
  removeMedia,
  requestMediaUpload,
  resetMediaLoading,
  types,
} from './mediaSenderActions';
import {
  getAllFileIdsToUpload,
  getMediaHasReachedMaxUploadAttempts,
  getMediaSender,
  getMediaUploadUrl,
  shouldUploadMedia,
} from './mediaSenderSelectors';
import { collectMediaIfNetworkAvailable } from './mediaSenderSteps';
import type { MediaEntry, MediaUploadRequest } from './mediaSenderTypes';
import { hasFileBeenUploaded, tellOfLostPhoto, trackWithFileSize, uploadMedia } from './uploadMedia';
import { extractTrackInfo, reportable, uploadConfig } from './uploadRecord';

function* collectAllMedia() {
  const slice = yield* select(getMediaSender);
  const waiting = getAllFileIdsToUpload(slice).map((id) => slice[id]!);
  yield* put(resetMediaLoading());
  for (const photo of waiting) yield* put(requestMediaUpload(requestOf(photo)));
}

const requestOf = ({
  uploadAttempts: _a,
  uploadInProgress: _p,
  uploadCompleted: _c,
  ...request
}: MediaEntry) => request;

function* giveUp(photo: MediaUploadRequest) {
  const message = `Could not upload media after ${mediaUploadRetriesCount()} attempts`;
  yield* put(reportError(new ErrorWithContext(message, reportable(photo))));
  yield* call(tellOfLostPhoto, photo);
  yield* put(removeMedia(photo.file_id));
  const record = extractTrackInfo(photo, null, uploadConfig());
  void AnalyticsService.track('MEDIA_COLLECTION_MAX_ATTEMPTS_REACHED', { ...record });
}

function* attemptMediaUpload({ payload: photo }: ActionOf<'REQUEST_MEDIA_UPLOAD'>) {
  const { file_id } = photo;
  if (!(yield* select(isNetworkAvailable))) return;
  const exists = yield* call(files.exists, photo.file_path);
  if (!(yield* select(shouldUploadMedia, file_id))) return;
  if (!exists && removeReduxReferencesForNonExistentMedia()) {
    yield* call(tellOfLostPhoto, photo);
    yield* put(removeMedia(file_id));
    const record = extractTrackInfo(photo, null, uploadConfig());
    void AnalyticsService.trackV2('MEDIA_COLLECTION_REMOVED_MISSING_FILE_REF', { ...record });
    return;
  }
  if (yield* select(getMediaHasReachedMaxUploadAttempts, file_id)) {
    yield* giveUp(photo);
    return;
  }
  const target = yield* select(getMediaUploadUrl, file_id);
  if (target && (yield* call(hasFileBeenUploaded, photo, target))) {
    yield* put(mediaUploadSuccess(extractTrackInfo(photo, null, uploadConfig())));
  } else {
    yield* uploadMedia(photo, target);
  }
}

function* trackMediaUploadSuccess({ trackInfo }: ActionOf<'MEDIA_UPLOAD_SUCCESS'>) {
  yield* call(trackWithFileSize, 'MEDIA_COLLECTION_SUCCESS', trackInfo.file_path, trackInfo);
}

/** Uploads photos, one at a time. What belongs to a carer ends with their logout. */
export function* mediaSenderSaga() {
  const collectIfAvailable = traceSaga('collectMediaIfNetworkAvailable', collectMediaIfNetworkAvailable);
  yield* takeLatest(appTypes.CHANGE_CONNECTION_STATUS, collectIfAvailable);
  yield* takeEvery(appTypes.APP_STATE_UPDATE, collectIfAvailable);
  yield* takeEvery(types.MEDIA_UPLOAD_SUCCESS, traceSaga('trackMediaUploadSuccess', trackMediaUploadSuccess));
  yield* takeLeading(types.START_MEDIA_COLLECTION, traceSaga('collectAllMedia', collectAllMedia), 500);

  const requests = yield* actionChannel(types.REQUEST_MEDIA_UPLOAD, buffers.expanding<Action>());
  for (;;) {
    const request = yield* take(requests);
    yield* call(runUntilLogout, attemptMediaUpload, request);
  }
}
