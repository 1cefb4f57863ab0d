import { isMediaSrc } from '@/domain/media';
import { UploadedImages } from '@/modules/ObservationRecords/UploadedImages';
import type { KitProps } from '@/ui/kitProps';
import { recordsOf } from '@/utils/recordsOf';

interface Props extends Pick<KitProps, 'style'> {
  /** What the service calls a list of photos. */
  media: unknown;
}

/** The photos of a report. One that has not arrived yet still has the sender's own reference, and is left out. */
export function MediaItem({ media, style }: Props) {
  const uris = recordsOf<{ src?: unknown }>(media).flatMap(({ src }) =>
    typeof src === 'string' && src && !isMediaSrc(src.toLowerCase()) ? src : [],
  );
  return uris.length > 0 ? <UploadedImages uris={uris} style={style} /> : null;
}
