import type { Ref } from 'react';
import type { ImageRequireSource, ImageURISource } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import type { Coordinates } from '@/utils/distance';

export interface MapMarker {
  id: string;
  coordinates: Coordinates;
  /** Stands with its centre on the place. */
  image: ImageRequireSource | ImageURISource;
}

export interface MapCircle {
  id: string;
  centre: Coordinates;
  /** In metres. */
  radius: number;
  strokeColour: string;
  fillColour: string;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  /** Moves the camera so that these markers show, as far from the edges as asked. */
  fitToMarkers(ids: readonly string[], options: { edgePadding: EdgePadding; animated: boolean }): void;
}

export interface MapProps extends KitProps {
  markers: readonly MapMarker[];
  circles: readonly MapCircle[];
  ref?: Ref<MapHandle>;
}
