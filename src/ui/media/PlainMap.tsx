/*
 * Draws a map without tiles: circles in an SVG and the markers' images above it, both placed by
 * the same projection. The measured size and the last requested fit are state, and each render
 * derives the camera from them. Until a fit is requested, the camera takes in all markers.
 */
import { useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Circle, Svg } from '@/ui/drawings/svg';
import { theme } from '@/ui/theme';
import type { Coordinates } from '@/utils/distance';
import { fittingPadding, type MapSize } from './mapPadding';
import type { EdgePadding, MapProps } from './mapTypes';

interface Fit {
  places: readonly Coordinates[];
  edgePadding: EdgePadding;
}

const metresPerDegree = 111_320;
/**
 * Keeps the scale above 0. A single place has no extent, and `pointOf` would otherwise divide 0 by
 * 0.
 */
const leastMetresPerPoint = 0.6;
const noPadding = { top: 0, right: 0, bottom: 0, left: 0 };

/** Gives the point of each place, and how many metres a point stands for, when the camera fits the given places. */
function project({ places, edgePadding }: Fit, size: MapSize) {
  const { top, right, bottom, left } = fittingPadding(edgePadding, size);
  const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
  const extent = (values: number[]) => Math.max(...values) - Math.min(...values);
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  const latitude = middle(latitudes);
  const longitude = middle(longitudes);
  // Meridians draw together towards the poles: at latitude 60 the cosine is 0.5, so a degree of
  // longitude measures 55,660 metres.
  const metresPerLongitude = metresPerDegree * Math.cos((latitude * Math.PI) / 180);
  // The coarser of the two directions decides, so that both fit. Places 0.01 degrees of latitude
  // apart span 1,113.2 metres; on 400 free points of height that makes about 2.78 metres per
  // point.
  const metresPerPoint = Math.max(
    leastMetresPerPoint,
    (extent(longitudes) * metresPerLongitude) / (size.width - left - right),
    (extent(latitudes) * metresPerDegree) / (size.height - top - bottom),
  );
  // The middle of the places lands in the middle of the area within the padding: at a width of 400
  // with 100 on the left alone, x is 250. Latitude grows upwards and y downwards, hence the minus.
  const pointOf = (place: Coordinates) => ({
    x:
      (left + size.width - right) / 2 + ((place.longitude - longitude) * metresPerLongitude) / metresPerPoint,
    y: (top + size.height - bottom) / 2 - ((place.latitude - latitude) * metresPerDegree) / metresPerPoint,
  });
  return { pointOf, metresPerPoint };
}

/** Circles and markers to scale on plain ground. */
export function PlainMap({ markers, circles, accessibilityLabel, testID, style, ref }: MapProps) {
  const [size, setSize] = useState<MapSize>();
  const [fit, setFit] = useState<Fit>();

  // Without a dependency list the handle is renewed at each render, so it looks through the
  // current markers.
  useImperativeHandle(ref, () => ({
    fitToMarkers(ids, { edgePadding }) {
      const places = markers.filter(({ id }) => ids.includes(id)).map(({ coordinates }) => coordinates);
      // Unknown ids drop out, and when none is left the previous fit stays. The coordinates are
      // kept as they are now: a marker that moves later doesn't move the camera.
      if (places.length > 0) setFit({ places, edgePadding });
    },
  }));

  const shown = fit ?? { places: markers.map(({ coordinates }) => coordinates), edgePadding: noPadding };
  // Its first layout may still be without height.
  const camera = size?.width && size.height && shown.places.length > 0 ? project(shown, size) : undefined;
  return (
    <View
      testID={testID}
      role="img"
      aria-label={accessibilityLabel}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.map, style]}
    >
      {camera && (
        <>
          <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
            {circles.map(({ id, centre, radius, strokeColour, fillColour }) => {
              const { x, y } = camera.pointOf(centre);
              // Metres become points: at 0.6 metres per point a radius of 120 metres is drawn as
              // 200.
              const r = radius / camera.metresPerPoint;
              return <Circle key={id} cx={x} cy={y} r={r} stroke={strokeColour} fill={fillColour} />;
            })}
          </Svg>
          {markers.map(({ id, coordinates, image }) => {
            const { x, y } = camera.pointOf(coordinates);
            return (
              <View key={id} testID={id} style={[styles.marker, { left: x, top: y }]}>
                <Image source={image} />
              </View>
            );
          })}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: theme.brand[0] },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
});
