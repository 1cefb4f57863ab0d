import {
  getGeneralObservationImageCompressionLevel,
  getGeneralObservationImageLongestDimension,
  mediaUploadRetriesCount,
} from '@/services/vendors/featureFlags';
import type { MediaUploadRequest, UploadRecord } from './mediaSenderTypes';

export const uploadConfig = () => ({
  image_longest_dimension_config: getGeneralObservationImageLongestDimension(),
  image_compression_level_config: getGeneralObservationImageCompressionLevel(),
  media_upload_retries_count_config: mediaUploadRetriesCount(),
});

/** In a browser the address of a photo holds the whole picture, which no report may show. */
const reportablePath = (path: string) => (path.startsWith('data:') ? 'data:' : path);

/** A request as reports may show it: without the signed upload, which would let its reader store files. */
export const reportable = ({ upload_details: _secret, file_path, ...request }: MediaUploadRequest) => ({
  ...request,
  file_path: reportablePath(file_path),
});

export const extractTrackInfo = (
  { visit_id, care_recipient_id, mime_type, observation_id, file_id, file_path }: MediaUploadRequest,
  uploadTimeInMs?: number | null,
  config?: ReturnType<typeof uploadConfig>,
): UploadRecord => ({
  visit_id,
  care_recipient_id,
  mime_type,
  observation_id,
  file_id,
  file_path: reportablePath(file_path),
  ...(uploadTimeInMs !== undefined && { upload_time_millis: uploadTimeInMs }),
  ...config,
});

export const withoutFileScheme = (record: UploadRecord): UploadRecord => ({
  ...record,
  file_path: record.file_path.replace(/^file:\/\//, ''),
});
