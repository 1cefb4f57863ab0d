import type { PathProps } from 'react-native-svg';
import type { BodySiteType } from '@/domain/bodySites';
import { mirrored } from './curves';
import type { RegionId } from './interaction';

export type Mark = PathProps & { d: string };

/** Named as the artwork's layers are. */
export interface Layer {
  id: string;
  marks: (Mark | Layer)[];
}

export interface Region {
  id: string;
  /** What its look and its presses are asked for. */
  standsFor: RegionId;
  /** Where there are several, a screen reader presses the first. */
  areas: string[];
}

export const site = (id: BodySiteType, ...areas: string[]): Region => ({ id, standsFor: id, areas });

export interface Artwork {
  outline: Layer;
  /** Later ones lie above earlier ones. */
  regions: Region[];
  details: Layer;
}

export const isLayer = (mark: Mark | Layer): mark is Layer => 'marks' in mark;

const otherSide = <Id extends string>(id: Id) =>
  id.replace(/LEFT|RIGHT/, (side) => (side === 'LEFT' ? 'RIGHT' : 'LEFT')) as Id;

const mirroredLayer = (layer: Layer, width: number): Layer => ({
  ...layer,
  marks: layer.marks.map((mark) =>
    isLayer(mark) ? mirroredLayer(mark, width) : { ...mark, d: mirrored(mark.d, width) },
  ),
});

/** The same hand or foot of the other side. */
export const mirroredArtwork = ({ outline, regions, details }: Artwork, width: number): Artwork => ({
  outline: mirroredLayer(outline, width),
  regions: regions.map((region) => ({
    id: otherSide(region.id),
    standsFor: otherSide(region.standsFor),
    areas: region.areas.map((d) => mirrored(d, width)),
  })),
  details: mirroredLayer(details, width),
});

/** Its lines, for a smaller picture of the same. */
export const pathsOf = ({ marks }: Layer): string[] =>
  marks.flatMap((mark) => (isLayer(mark) ? pathsOf(mark) : mark.d));
