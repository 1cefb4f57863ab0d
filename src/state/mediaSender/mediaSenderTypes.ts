import type { UploadTarget } from '@/services/records/mediaUploads';

/** A photo to be uploaded. */
export interface MediaUploadRequest {
  file_id: string;
  /** The local file's address. */
  file_path: string;
  filename: string;
  mime_type: string;
  care_recipient_id: string;
  caregiver_id: string;
  visit_id: string;
  /** The event that names the photo. */
  observation_id: string;
  /** Where the service lets this file be put: kept until an attempt fails. */
  upload_details?: UploadTarget;
}

export interface MediaEntry extends MediaUploadRequest {
  /** Attempts that a server answered, but not with a success. */
  uploadAttempts: number;
  uploadInProgress: boolean;
  uploadCompleted: boolean;
}

/** By file id. */
export type MediaSenderState = Record<string, MediaEntry>;

/** What analytics and a finished upload tell of a photo. */
export interface UploadRecord extends Pick<
  MediaUploadRequest,
  'visit_id' | 'care_recipient_id' | 'mime_type' | 'observation_id' | 'file_id' | 'file_path'
> {
  /** Null when the upload had not begun. */
  upload_time_millis?: number | null;
  image_longest_dimension_config?: number;
  image_compression_level_config?: number;
  media_upload_retries_count_config?: number;
}
