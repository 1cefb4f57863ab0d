import { useFormContext } from 'react-hook-form';
import { files } from '@/services/disk/files';
import {
  getGeneralObservationImageCompressionLevel,
  getGeneralObservationImageLongestDimension,
} from '@/services/vendors/featureFlags';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Camera, type Picture } from '@/ui/media/Camera';
import { addPhoto } from './addPhoto';
import type { GeneralValues } from './GeneralFlow';
import { resizeImg } from './resizeImg';

interface Props {
  /** What becomes of each picture before it is recorded, by its address as taken. */
  pictures: Map<string, Promise<string>>;
}

/** A photo stands in the note at once, while it is still being made smaller. */
function PhotoCamera({ pictures }: Props) {
  const form = useFormContext<GeneralValues>();
  const save = (picture: Picture) => {
    const longest = getGeneralObservationImageLongestDimension();
    const compress = getGeneralObservationImageCompressionLevel();
    pictures.set(picture.uri, resizeImg(picture, longest, compress).then(files.keep));
    addPhoto(form, picture.uri);
  };
  return <Camera onSavePicture={save} />;
}

export const GeneralObservationCamera = withProfiler(PhotoCamera, { name: 'GeneralObservationCamera' });
