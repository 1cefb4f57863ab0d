import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { captureException } from '@/services/vendors/errorReporting';
import type { Picture } from '@/ui/media/Camera';

type Size = Pick<Picture, 'width' | 'height'>;

/** A longest side of 0 sets no limit. */
export const isCapturedImageTooBig = ({ width, height }: Size, longest: number) =>
  longest > 0 && Math.max(width, height) > longest;

/** The other side follows. */
export const getResizeAction = ({ width, height }: Size, longest: number) =>
  width > height ? { width: longest } : { height: longest };

/** Gives the address of the picture, made smaller where the agency wants that and the phone can do it. */
export async function resizeImg(picture: Picture, longest: number, compress: number): Promise<string> {
  if (!isCapturedImageTooBig(picture, longest)) return picture.uri;
  try {
    const resized = await ImageManipulator.manipulate(picture.uri)
      .resize(getResizeAction(picture, longest))
      .renderAsync();
    return (await resized.saveAsync({ compress, format: SaveFormat.JPEG })).uri;
  } catch (error) {
    captureException(error);
    return picture.uri;
  }
}
