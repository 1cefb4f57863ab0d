import { traceSelector } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import type { RootState } from '../rootState';
import type { MediaEntry, MediaSenderState } from './mediaSenderTypes';

// The stored slice also holds the persistence layer's own member.
const notAFile = '_persist';

/** Whoever took them. */
export const getUnsentPhotos = (slice: MediaSenderState): MediaEntry[] =>
  Object.keys(slice).flatMap((id) => (id === notAFile || slice[id]!.uploadCompleted ? [] : slice[id]!));

/** These files have to stay on the phone. */
export const getPathsOfUnsentPhotos = ({ mediaSender }: RootState) =>
  getUnsentPhotos(mediaSender).map(({ file_path }) => file_path);

const isOwn = ({ isLeftBehind }: MediaEntry) => !isLeftBehind;

export const getAllFileIdsToUpload = traceSelector('getAllFileIdsToUpload', (slice: MediaSenderState) =>
  getUnsentPhotos(slice)
    .filter(isOwn)
    .map(({ file_id }) => file_id),
);

const msOfPatience = 10 * msPerMinute;

/**
 * After ten minutes of tries nobody has to wait for a photo any more: it stays on the phone until it can go. The other
 * agency's visits wait for one try only, as the carer comes back.
 */
export const waitsAside = ({ isLeftBehind, failingSince }: MediaEntry, isSwitching = false) =>
  isLeftBehind ||
  (!!failingSince && (isSwitching || Math.abs(Date.now() - Date.parse(failingSince)) >= msOfPatience));

/** Whether the carer has to wait for photos. */
export const hasMediaToUpload = traceSelector(
  'hasMediaToUpload',
  (slice: MediaSenderState, isSwitching?: boolean) =>
    getUnsentPhotos(slice).some((photo) => !waitsAside(photo, isSwitching)),
);

/** Whether photos of the carer stay on this phone at a logout. */
export const hasMediaAside = ({ mediaSender }: RootState) =>
  getUnsentPhotos(mediaSender).some((photo) => isOwn(photo) && waitsAside(photo));

export const getMediaSender = traceSelector('getMediaSender', (state: RootState) => state.mediaSender);
