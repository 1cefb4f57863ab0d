import type { Action } from 'redux';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import * as actions from './mediaSenderActions';
import { notAFile } from './mediaSenderSelectors';
import type { MediaEntry, MediaSenderState } from './mediaSenderTypes';

const { types } = actions;

type MediaAction = ReturnType<
  | typeof actions.requestMediaUpload
  | typeof actions.startMediaUpload
  | typeof actions.mediaUploadSuccess
  | typeof actions.mediaUploadFailure
  | typeof actions.removeMedia
  | typeof actions.setUploadUrl
>;

export const initialState: MediaSenderState = {};

function fileIdOf(action: MediaAction): string {
  const id =
    action.type === types.REQUEST_MEDIA_UPLOAD
      ? action.payload?.file_id
      : action.type === types.MEDIA_UPLOAD_SUCCESS
        ? action.trackInfo?.file_id
        : action.file_id;
  if (!id)
    throw new ErrorWithContext('MediaSender could not find file_id from action', { type: action.type });
  return id;
}

const withoutCompleted = (state: MediaSenderState, change?: Partial<MediaEntry>): MediaSenderState =>
  Object.fromEntries(
    Object.entries(state)
      .filter(([id, entry]) => id !== notAFile && !entry.uploadCompleted)
      .map(([id, entry]) => [id, change ? { ...entry, ...change } : entry]),
  );

function changeEntry(state: MediaSenderState, action: MediaAction): MediaSenderState {
  const id = fileIdOf(action);
  const entry = state[id];
  const changed = (change: Partial<MediaEntry>) =>
    entry ? { ...state, [id]: { ...entry, ...change } } : state;

  switch (action.type) {
    case types.REQUEST_MEDIA_UPLOAD: {
      const added = { ...action.payload, uploadAttempts: 0, uploadInProgress: false, uploadCompleted: false };
      return entry ? state : { ...state, [id]: added };
    }
    case types.START_MEDIA_UPLOAD:
      return changed({ uploadInProgress: true, uploadCompleted: false });
    case types.MEDIA_UPLOAD_SUCCESS:
      return changed({ uploadInProgress: false, uploadCompleted: true });
    case types.MEDIA_UPLOAD_FAILURE: {
      const attempts = (entry?.uploadAttempts ?? 0) + (action.wasAnswered ? 1 : 0);
      return changed({ upload_details: undefined, uploadAttempts: attempts, uploadInProgress: false });
    }
    case types.SET_UPLOAD_URL:
      return changed({ upload_details: { url: action.url, fields: action.fields } });
    case types.REMOVE_MEDIA: {
      const { [id]: _removed, ...others } = state;
      return entry ? others : state;
    }
  }
}

export function mediaSenderReducer(
  state: MediaSenderState = initialState,
  action: Action | MediaAction,
): MediaSenderState {
  switch (action.type) {
    case 'LOGOUT':
      return initialState;
    case 'VISIT_COMPLETED':
      return withoutCompleted(state);
    case types.RESET_MEDIA_LOADING:
      return withoutCompleted(state, { uploadInProgress: false });
    case types.REQUEST_MEDIA_UPLOAD:
    case types.START_MEDIA_UPLOAD:
    case types.MEDIA_UPLOAD_SUCCESS:
    case types.MEDIA_UPLOAD_FAILURE:
    case types.SET_UPLOAD_URL:
    case types.REMOVE_MEDIA:
      return changeEntry(state, action as MediaAction);
    default:
      return state;
  }
}
