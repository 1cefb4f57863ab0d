import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { mappedReducer } from '../mappedReducer';
import * as actions from './mediaSenderActions';
import { notAFile } from './mediaSenderSelectors';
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

const withoutCompleted = (state: MediaSenderState, change?: Partial<MediaEntry>): MediaSenderState =>
  Object.fromEntries(
    Object.entries(state)
      .filter(([id, entry]) => id !== notAFile && !entry.uploadCompleted)
      .map(([id, entry]) => [id, change ? { ...entry, ...change } : entry]),
  );

export const mediaSenderReducer = mappedReducer(initialState, {
  VISIT_COMPLETED: (state) => withoutCompleted(state),
  [types.RESET_MEDIA_LOADING]: (state) => withoutCompleted(state, { uploadInProgress: false }),
  [types.REQUEST_MEDIA_UPLOAD]: (state, { type, payload }) => {
    const id = requireId(payload?.file_id, type);
    const added = { ...payload, uploadAttempts: 0, uploadInProgress: false, uploadCompleted: false };
    return state[id] ? state : { ...state, [id]: added };
  },
  [types.START_MEDIA_UPLOAD]: (state, { type, file_id }) =>
    changeEntry(state, requireId(file_id, type), { uploadInProgress: true, uploadCompleted: false }),
  [types.SET_UPLOAD_URL]: (state, { type, file_id, url, fields }) =>
    changeEntry(state, requireId(file_id, type), { upload_details: { url, fields } }),
  [types.MEDIA_UPLOAD_SUCCESS]: (state, { type, trackInfo }) =>
    changeEntry(state, requireId(trackInfo?.file_id, type), {
      uploadInProgress: false,
      uploadCompleted: true,
    }),
  [types.MEDIA_UPLOAD_FAILURE]: (state, { type, file_id, wasAnswered }) => {
    const id = requireId(file_id, type);
    return changeEntry(state, id, {
      upload_details: undefined,
      uploadAttempts: (state[id]?.uploadAttempts ?? 0) + (wasAnswered ? 1 : 0),
      uploadInProgress: false,
    });
  },
  [types.REMOVE_MEDIA]: (state, { type, file_id }) => {
    const { [requireId(file_id, type)]: removed, ...others } = state;
    return removed ? others : state;
  },
});
