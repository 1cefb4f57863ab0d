import { mediaUploadRetriesCount } from '@/services/vendors/featureFlags';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import type { MediaSenderState } from './mediaSenderTypes';

// The stored slice also holds the persistence layer's own member.
export const notAFile = '_persist';

export const getAllFileIdsToUpload = traceSelector('getAllFileIdsToUpload', (slice: MediaSenderState) =>
  Object.keys(slice).filter((id) => id !== notAFile && !slice[id]?.uploadCompleted),
);

/** Whether photos still wait. */
export const hasMediaToUpload = traceSelector(
  'hasMediaToUpload',
  (slice: MediaSenderState) => getAllFileIdsToUpload(slice).length > 0,
);

export const getMediaSender = traceSelector('getMediaSender', (state: RootState) => state.mediaSender);

export const shouldUploadMedia = traceSelector('shouldUploadMedia', (state: RootState, fileId: string) => {
  const entry = getMediaSender(state)[fileId];
  return !!entry && !entry.uploadInProgress && !entry.uploadCompleted;
});

export const getMediaHasReachedMaxUploadAttempts = traceSelector(
  'getMediaHasReachedMaxUploadAttempts',
  (state: RootState, fileId: string) => {
    const entry = getMediaSender(state)[fileId];
    return !!entry && entry.uploadAttempts >= mediaUploadRetriesCount();
  },
);

export const getMediaUploadUrl = traceSelector(
  'getMediaUploadUrl',
  (state: RootState, fileId: string) => getMediaSender(state)[fileId]?.upload_details,
);
