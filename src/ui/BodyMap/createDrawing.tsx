/*
 * Turns settings and artwork into a component that draws the body with regions to press. The
 * layers are painted from the bottom up: outline, regions, details. For each region the caller's
 * useInteraction is asked for its attributes, and RegionGroup applies them to the areas inside it.
 */
import { useState, type ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import type { SvgProps } from 'react-native-svg';
import { bodyMapTextKey } from '@/i18n/texts/bodyMap';
import { G, Path } from '@/ui/drawings/svg';
import { theme } from '../theme';
import { appear } from '../touch/strayPress';
import { isLayer, type Artwork, type Layer } from './artwork';
import { createSvgWrapper, type DrawingSettings } from './createSvgWrapper';
import type { UseInteraction } from './interaction';
import { RegionGroup } from './RegionGroup';

/** What a region's areas and their edges look like, apart from the colour that the user of a drawing gives. */
export type RegionStyle = 'bordered' | 'translucent' | 'plain';

export interface DrawingProps {
  useInteraction: UseInteraction;
  svgWrapperProps?: SvgProps;
}
export type Drawing = ComponentType<DrawingProps>;

/**
 * The details lie above the regions, so they must let presses through to them.
 */
const LayerGroup = ({ id, marks }: Layer) => (
  <G id={id} pointerEvents="none">
    {marks.map((mark, index) =>
      isLayer(mark) ? (
        <LayerGroup key={mark.id} {...mark} />
      ) : (
        // Android asks each line, not its group, whether it takes presses.
        <Path key={index} pointerEvents="none" {...mark} />
      ),
    )}
  </G>
);

const edge = { fill: 'none', stroke: theme.brand[4] } as const;

/**
 * The first path names no colours and inherits those of the region's group. The second draws the
 * edge over it in a fixed colour. Opacity is set on the group around both, so fill and edge fade
 * as one, and the strokes keep their width when the canvas is scaled.
 */
const Area = ({ d, style }: { d: string; style: RegionStyle }) => (
  <G opacity={style === 'translucent' ? 0.88 : undefined}>
    <Path d={d} vectorEffect="non-scaling-stroke" />
    {style !== 'plain' && <Path d={d} vectorEffect="non-scaling-stroke" {...edge} />}
  </G>
);

/** The artwork is put together when it is first drawn, not with the page. */
export function createDrawing(
  settings: DrawingSettings,
  artworkOf: () => Artwork,
  style: RegionStyle = 'bordered',
): Drawing {
  // Made once for each drawing. Created inside the component it would be a new type at each
  // render, and React would mount the whole drawing again.
  const Canvas = createSvgWrapper(settings);
  return function BodyDrawing({ useInteraction: attributesOf, svgWrapperProps }) {
    const { t } = useTranslation();
    // Passed as an initialiser, appear runs when the drawing mounts and not at later renders. All
    // regions share its result for guarding their presses.
    const [drawing] = useState(appear);
    const { outline, regions, details } = artworkOf();
    return (
      <Canvas {...svgWrapperProps}>
        <LayerGroup {...outline} />
        {regions.map(({ id, standsFor, areas }) => (
          <RegionGroup
            key={id}
            id={id}
            drawing={drawing}
            label={t(bodyMapTextKey(standsFor))}
            attributes={attributesOf(standsFor)}
          >
            {areas.map((d) => (
              <Area key={d} d={d} style={style} />
            ))}
          </RegionGroup>
        ))}
        <LayerGroup {...details} />
      </Canvas>
    );
  };
}
