/*
 * Uploads photos in one endless loop: it picks the photo with the shortest wait, tries it if that
 * wait is zero, and otherwise sleeps until it is due or a request comes in. The wait follows from
 * two places: the count of failures in the store and the time of the last try, which is kept in
 * memory. Watchers beside the loop start a collection on changes of connection, app state or
 * login, and track each success.
 */
import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, delay, put, race, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { files } from '@/services/disk/files';
import AnalyticsService from '@/services/vendors/analytics';
import { removeReduxReferencesForNonExistentMedia } from '@/services/vendors/featureFlags';
import { traceSaga } from '@/services/vendors/tracing';
import { msPerDay } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { types as appTypes } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { pauseAfterFailures } from '../pauseAfterFailures';
import { types as userTypes } from '../user/userActions';
import { runUntilLogout } from '../watchers';
import { removeMedia, types } from './mediaSenderActions';
import { getAllFileIdsToUpload, getMediaSender, getUnsentPhotos } from './mediaSenderSelectors';
import { collectMediaIfNetworkAvailable } from './mediaSenderSteps';
import type { MediaEntry } from './mediaSenderTypes';
import { tellOfLostPhoto, trackWithFileSize, uploadMedia } from './uploadMedia';
import { extractTrackInfo, uploadConfig } from './uploadRecord';

/** When this run of the app has last tried which photo. Each start tries all. */
const createAttempts = () => {
  const last = new Map<string, number>();
  return {
    begin: (id: string) => last.set(id, Date.now()),
    msUntilDue({ file_id, uploadAttempts, refusal }: MediaEntry) {
      const at = last.get(file_id);
      if (at === undefined) return 0;
      // Only a refused photo hands over the length of a day; for others the second argument is
      // undefined.
      const pause = pauseAfterFailures(uploadAttempts, refusal && msPerDay);
      // The clock may have been set back.
      return Math.min(pause, Math.max(0, at + pause - Date.now()));
    },
    /** After a reconnection. What was refused may be megabytes that would be refused again. */
    makeDue: (photos: MediaEntry[]) =>
      photos.forEach(({ file_id, refusal }) => !refusal && last.delete(file_id)),
  };
};
type Attempts = ReturnType<typeof createAttempts>;

/** The one that is due next. */
function* getNextPhoto({ msUntilDue }: Attempts) {
  // Without a connection there is no next photo, so the loop sets no timer and waits for an action
  // alone.
  if (!(yield* select(isNetworkAvailable))) return undefined;
  const slice = yield* select(getMediaSender);
  const [next] = getAllFileIdsToUpload(slice)
    .map((id) => ({ photo: slice[id]!, wait: msUntilDue(slice[id]!) }))
    .sort((one, other) => one.wait - other.wait);
  return next;
}

function* attemptMediaUpload(photo: MediaEntry) {
  const { file_id, file_path } = photo;
  // With the flag off, the disk is not asked and a missing file is left to `uploadMedia`.
  if (removeReduxReferencesForNonExistentMedia() && !(yield* call(files.exists, file_path))) {
    yield* call(tellOfLostPhoto, photo);
    yield* put(removeMedia(file_id));
    const record = extractTrackInfo(photo, null, uploadConfig());
    void AnalyticsService.trackV2('MEDIA_COLLECTION_REMOVED_MISSING_FILE_REF', { ...record });
    return;
  }
  yield* call(uploadMedia, photo);
}

function* trackMediaUploadSuccess({ trackInfo }: ActionOf<'MEDIA_UPLOAD_SUCCESS'>) {
  yield* call(trackWithFileSize, 'MEDIA_COLLECTION_SUCCESS', trackInfo.file_path, trackInfo);
}

/** Uploads photos, one at a time. What belongs to a carer ends with their logout. */
export function* mediaSenderSaga() {
  const attempts = createAttempts();
  const collectIfAvailable = traceSaga('collectMediaIfNetworkAvailable', collectMediaIfNetworkAvailable);
  let wasConnected = true;
  yield* takeLatest(
    appTypes.CHANGE_CONNECTION_STATUS,
    function* ({ isConnected }: ActionOf<'CHANGE_CONNECTION_STATUS'>) {
      // Repeated reports of an existing connection must not cut the pauses short. They are cleared
      // before the collection, so that whatever it wakes finds the photos due.
      if (isConnected && !wasConnected) attempts.makeDue(getUnsentPhotos(yield* select(getMediaSender)));
      wasConnected = !!isConnected;
      yield* call(collectIfAvailable);
    },
  );
  yield* takeEvery([appTypes.APP_STATE_UPDATE, userTypes.LOGIN_SUCCESS], collectIfAvailable);
  yield* takeEvery(types.MEDIA_UPLOAD_SUCCESS, traceSaga('trackMediaUploadSuccess', trackMediaUploadSuccess));

  // Opened before the loop, so a request made during an upload is kept. One place is enough: the
  // action only wakes the loop, which reads the photos from the store.
  const requests = yield* actionChannel(
    [types.REQUEST_MEDIA_UPLOAD, types.START_MEDIA_COLLECTION],
    buffers.sliding<Action>(1),
  );
  for (;;) {
    const next = yield* call(getNextPhoto, attempts);
    if (next?.wait === 0) {
      // Noted before the try, however it ends. Otherwise the wait would stay at zero and a failing
      // photo would be tried again without a pause.
      attempts.begin(next.photo.file_id);
      yield* call(runUntilLogout, attemptMediaUpload, next.photo);
    } else yield* race([take(requests), ...(next ? [delay(next.wait)] : [])]);
  }
}
