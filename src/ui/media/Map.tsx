import { useCallback, useImperativeHandle, useRef } from 'react';
import { Image, Platform, StyleSheet } from 'react-native';
import MapView, { Circle, Marker } from 'react-native-maps';
import { hasMapsKey } from '@/services/buildIdentity';
import { fittingPadding, type MapSize } from './mapPadding';
import type { MapProps } from './mapTypes';
import { PlainMap } from './PlainMap';

/** Close enough to tell the houses of a street apart; one marker alone would be shown from a few metres. */
const closest = 18;

function SystemMap({ markers, circles, accessibilityLabel, testID, style, ref }: MapProps) {
  const view = useRef<MapView>(null);
  const size = useRef<MapSize>({ width: 0, height: 0 });
  const isReady = useRef(false);
  const waiting = useRef<() => void>(undefined);

  /** Until it is drawn, the phone's map takes no orders. */
  const fitOnceDrawn = useCallback(() => {
    if (!isReady.current || size.current.height === 0) return;
    waiting.current?.();
    waiting.current = undefined;
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      fitToMarkers(ids, { edgePadding, animated }) {
        waiting.current = () =>
          view.current?.fitToSuppliedMarkers([...ids], {
            edgePadding: fittingPadding(edgePadding, size.current),
            animated,
          });
        fitOnceDrawn();
      },
    }),
    [fitOnceDrawn],
  );

  return (
    <MapView
      ref={view}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      maxZoomLevel={closest}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
        fitOnceDrawn();
      }}
      onMapReady={() => {
        isReady.current = true;
        fitOnceDrawn();
      }}
      style={[styles.map, style]}
    >
      {circles.map(({ id, centre, radius, strokeColour, fillColour }) => (
        <Circle key={id} center={centre} radius={radius} strokeColor={strokeColour} fillColor={fillColour} />
      ))}
      {markers.map(({ id, coordinates, image }) => (
        <Marker
          key={id}
          identifier={id}
          coordinate={coordinates}
          anchor={{ x: 0.5, y: 0.5 }}
          // An iPhone's map loads no pictures by itself and would show nothing there.
          {...(Platform.OS === 'ios' ? { children: <Image source={image} /> } : { image })}
        />
      ))}
    </MapView>
  );
}

/** Android's map ends the app when the build has no key for it. */
export const Map = Platform.OS === 'android' && !hasMapsKey() ? PlainMap : SystemMap;

const styles = StyleSheet.create({ map: { flex: 1 } });
