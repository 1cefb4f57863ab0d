import type { UploadTarget } from '@/services/records/mediaUploads';
import type { Refusal } from '../refusals';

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
  /** Where the store has taken this file. */
  upload_details?: UploadTarget;
}

export interface MediaEntry extends MediaUploadRequest {
  /** Attempts that have failed. */
  uploadAttempts: number;
  uploadCompleted: boolean;
  /** The store has taken it. Older versions of the app knew the place before that. */
  isStored?: boolean;
  /** ISO 8601: when the first one failed. */
  failingSince?: string;
  /** The service refused this photo itself. */
  refusal?: Refusal;
  /** For whom the carer was working when it failed. */
  agencyId?: string;
  /** Its carer has logged out, or works for another agency just now: nobody else sees it. */
  isLeftBehind?: boolean;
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
