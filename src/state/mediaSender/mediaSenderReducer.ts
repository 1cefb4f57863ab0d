/*
 * Holds the photos by file id from the request for an upload to its completion, with the upload
 * target and the failures met on the way. An uploaded photo stays, marked as completed, until a
 * collection, a completed visit or a logout clears it out. Unsent photos can outlast a logout,
 * flagged as left behind, until a login with the same carer and agency takes the flag off again.
 */
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { mappedReducer } from '../mappedReducer';
import { refusedAgain, refusedNow } from '../refusals';
import { LogoutReason } from '../user/userTypes';
import * as actions from './mediaSenderActions';
import { getUnsentPhotos, waitsAside } from './mediaSenderSelectors';
import type { MediaEntry, MediaSenderState } from './mediaSenderTypes';

const { types } = actions;

export const initialState: MediaSenderState = {};

function requireId(fileId: string | undefined, type: string): string {
  if (!fileId) throw new ErrorWithContext('MediaSender could not find file_id from action', { type });
  return fileId;
}

/** A photo that was removed meanwhile stays gone. */
function changeEntry(state: MediaSenderState, id: string, change: Partial<MediaEntry>): MediaSenderState {
  const entry = state[id];
  return entry ? { ...state, [id]: { ...entry, ...change } } : state;
}

/** The photos that are not uploaded, changed. */
const withoutCompleted = (
  state: MediaSenderState,
  change: (photo: MediaEntry) => MediaEntry = (photo) => photo,
): MediaSenderState =>
  Object.fromEntries(getUnsentPhotos(state).map((photo) => [photo.file_id, change(photo)]));

export const mediaSenderReducer = mappedReducer(initialState, {
  // Takes the place of the LOGOUT handler in `mappedReducer`, which would empty the slice: the
  // handlers given here are spread over that default.
  LOGOUT: (state, { reason }) => {
    const isSwitching = reason === LogoutReason.SWITCHING_AGENCY;
    const photos = getUnsentPhotos(state).filter((photo) => waitsAside(photo, isSwitching));
    return Object.fromEntries(photos.map((photo) => [photo.file_id, { ...photo, isLeftBehind: true }]));
  },
  LOGIN_SUCCESS: (state, { user }) => {
    const { id, agency_id } = user.identity.user;
    // Both ids have to match, so a carer who signs in at another agency does not get the photo
    // back there.
    const isOwn = ({ isLeftBehind, caregiver_id, agencyId }: MediaEntry) =>
      isLeftBehind && caregiver_id === id && agencyId === agency_id;
    return getUnsentPhotos(state).some(isOwn)
      ? withoutCompleted(state, (photo) => (isOwn(photo) ? { ...photo, isLeftBehind: false } : photo))
      : state;
  },
  VISIT_COMPLETED: (state) => withoutCompleted(state),
  [types.START_MEDIA_COLLECTION]: (state) => withoutCompleted(state),
  [types.REQUEST_MEDIA_UPLOAD]: (state, { type, payload }) => {
    const id = requireId(payload?.file_id, type);
    const added = { ...payload, uploadAttempts: 0, uploadCompleted: false };
    // A repeated request keeps the entry as it is, with its count of attempts and its upload
    // target.
    return state[id] ? state : { ...state, [id]: added };
  },
  [types.SET_UPLOAD_URL]: (state, { type, file_id, url, fields }) =>
    changeEntry(state, requireId(file_id, type), {
      upload_details: { url, fields },
      isStored: true,
    }),
  [types.MEDIA_UPLOAD_SUCCESS]: (state, { type, trackInfo }) =>
    changeEntry(state, requireId(trackInfo?.file_id, type), {
      uploadCompleted: true,
    }),
  [types.MEDIA_UPLOAD_FAILURE]: (state, { type, file_id, isRefused, agencyId }) => {
    const id = requireId(file_id, type);
    // For a removed photo the empty object only keeps the destructuring from throwing;
    // `changeEntry` then returns the state untouched.
    const { uploadAttempts = 0, failingSince, refusal } = state[id] ?? {};
    // `failingSince` keeps the time of the first failure, and a refusal once noted survives later
    // failures of another kind.
    return changeEntry(state, id, {
      uploadAttempts: uploadAttempts + 1,
      failingSince: failingSince ?? new Date().toISOString(),
      refusal: isRefused ? refusedAgain(refusal ?? refusedNow()) : refusal,
      agencyId,
    });
  },
  [types.REMOVE_MEDIA]: (state, { type, file_id }) => {
    const { [requireId(file_id, type)]: removed, ...others } = state;
    return removed ? others : state;
  },
});
