import { type EventMedia, extractFileIdFromMediaSrc, generateFileName } from '@/domain/media';
import type { UploadTarget } from '@/services/records/mediaUploads';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import type { MediaUploadRequest, UploadRecord } from './mediaSenderTypes';

export const types = {
  START_MEDIA_COLLECTION: 'START_MEDIA_COLLECTION',
  REQUEST_MEDIA_UPLOAD: 'REQUEST_MEDIA_UPLOAD',
  MEDIA_UPLOAD_SUCCESS: 'MEDIA_UPLOAD_SUCCESS',
  MEDIA_UPLOAD_FAILURE: 'MEDIA_UPLOAD_FAILURE',
  REMOVE_MEDIA: 'REMOVE_MEDIA',
  SET_UPLOAD_URL: 'SET_UPLOAD_URL',
} as const;

/** Looks for photos that are due. */
export const startMediaCollection = () => ({ type: types.START_MEDIA_COLLECTION }) as const;
export const requestMediaUpload = (payload: MediaUploadRequest) =>
  ({ type: types.REQUEST_MEDIA_UPLOAD, payload }) as const;
/** Asks for a photo of a recorded event. */
export const requestUploadOf = (event: QueuedEvent, { src, local_src, mime_type }: EventMedia) => {
  const { id, caregiver_id = '', care_recipient_id = '', visit_id } = event;
  return requestMediaUpload({
    care_recipient_id,
    caregiver_id,
    visit_id: visit_id ?? '',
    observation_id: id,
    file_id: extractFileIdFromMediaSrc(src),
    file_path: local_src,
    filename: generateFileName(local_src, caregiver_id),
    mime_type,
  });
};
export const mediaUploadSuccess = (trackInfo: UploadRecord) =>
  ({ type: types.MEDIA_UPLOAD_SUCCESS, trackInfo }) as const;
/** `isRefused`: the service refuses this photo itself, for which the carer's agency is told. */
export const mediaUploadFailure = (file_id: string, isRefused = false, agencyId?: string) =>
  ({ type: types.MEDIA_UPLOAD_FAILURE, file_id, isRefused, agencyId }) as const;
/** Forgets a photo, for instance one that the carer has deleted. */
export const removeMedia = (file_id: string) => ({ type: types.REMOVE_MEDIA, file_id }) as const;
/** The store has taken the photo there. */
export const setUploadUrl = (file_id: string, url: string, fields: UploadTarget['fields']) =>
  ({ type: types.SET_UPLOAD_URL, file_id, url, fields }) as const;
