export interface GalleryArrowsProps {
  /** Of the picture shown, from 0. */
  position: number;
  count: number;
  onShow(position: number): void;
}

/** Nothing on a phone, where the pictures are swiped. */
export function GalleryArrows(_props: GalleryArrowsProps) {
  return null;
}
