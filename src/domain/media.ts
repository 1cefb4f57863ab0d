import { v5 as nameBasedUuid } from 'uuid';

/** A photo of an observation, as its event names it. */
export interface EventMedia {
  type: 'image';
  /** The photo's file on this device. */
  local_src: string;
  /** Made by `createMediaSrc`. */
  src: string;
  size_in_bytes?: number;
  mime_type: string;
}

/** A photo in a form, before its note is recorded. */
export interface FormPhoto {
  uri: string;
  size_in_bytes?: number;
  mime_type: string;
}

const mediaPrefix = 'orvane://media/';
const fileIds = '97c8b8a0-2aee-422e-8c44-231154f90d30';

/** The reference by which an event names a photo: the same for the same local file, whoever asks. */
export const createMediaSrc = (localUri: string) => mediaPrefix + nameBasedUuid(localUri, fileIds);

export const formPhotoToEventMedia = ({ uri, size_in_bytes, mime_type }: FormPhoto): EventMedia => ({
  type: 'image',
  local_src: uri,
  src: createMediaSrc(uri),
  ...(size_in_bytes !== undefined && { size_in_bytes }),
  mime_type,
});

export const eventMediaToFormPhoto = ({ local_src, size_in_bytes, mime_type }: EventMedia): FormPhoto => ({
  uri: local_src,
  ...(size_in_bytes !== undefined && { size_in_bytes }),
  mime_type,
});

export const isMediaSrc = (src: unknown): src is string =>
  typeof src === 'string' && src.startsWith(mediaPrefix);

/** Older versions of the app queued photos without a reference. */
export const lacksSource = (item: Partial<EventMedia> | null) => !item?.src;

export const extractFileIdFromMediaSrc = (src: string) =>
  isMediaSrc(src) ? src.slice(mediaPrefix.length) : src;

export const getFileIdFromLocalPath = (localUri: string) =>
  extractFileIdFromMediaSrc(createMediaSrc(localUri));

/** A name for the upload, another one at every call. */
export function generateFileName(localUri: string, caregiverId: string) {
  const random = Math.random().toString(36).slice(2);
  return [caregiverId, random, localUri.split('/').at(-1)].join('_');
}
