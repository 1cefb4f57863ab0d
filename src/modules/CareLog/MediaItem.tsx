import { isMediaSrc } from '@/domain/media';
import { UploadedImages } from '@/modules/ObservationRecords/UploadedImages';

interface Props {
  /** The services may send anything. */
  media: readonly { src?: unknown }[];
}

/** The photos of a report. One that has not arrived yet still has the sender's own reference, and is left out. */
export function MediaItem({ media }: Props) {
  const uris = media.flatMap(({ src }) =>
    typeof src === 'string' && src && !isMediaSrc(src.toLowerCase()) ? src : [],
  );
  return uris.length > 0 ? <UploadedImages uris={uris} /> : null;
}
