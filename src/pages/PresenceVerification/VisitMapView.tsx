/*
 * Draws the carer's position and, when known, the client's home on a map, each with a marker and a
 * circle. The carer's circle is as wide as the position is inaccurate, the home's as wide as the
 * accepted zone. The camera is fitted to the markers after mounting and again on the recenter
 * button, but not on each new position, so the carer can move the map freely in between. Name,
 * address, controls and the Wi-Fi banner lie over it.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Position } from '@/domain/presenceVerification';
import { Map } from '@/ui/media/Map';
import type { MapCircle, MapHandle, MapMarker } from '@/ui/media/mapTypes';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useReducedMotion } from '@/ui/timing/useReducedMotion';
import type { Coordinates } from '@/utils/distance';
import { AnimatedRefreshLocationButton, RecenterButton } from './MapControls';
import { WiFiBanner } from './WiFiBanner';

interface Props {
  caregiver: Position;
  recipient?: { fullName: string; address?: string | null };
  /**
   * Without it the map has neither the home's marker nor its zone.
   */
  home?: Coordinates;
  zoneRadius: number;
  showWifiBanner: boolean;
  /**
   * Called in addition to the camera's move, which this component does itself.
   */
  onRecenter(): void;
}

/**
 * The camera is fitted by these ids, so the markers below must carry the same ones.
 */
const caregiverMarker = 'caregiver-marker';
const recipientMarker = 'care-recipient-marker';
const caregiverImage = require('../../../resources/map/user-location-marker.png');
const homeImage = require('../../../resources/map/red-pin.png');

/**
 * Room left around the markers when fitting: 400 + 300 = 700 of the height and 100 + 100 = 200 of
 * the width. The top has the most, as the overlay lies there.
 */
const edgePadding = { top: 400, bottom: 300, left: 100, right: 100 };
const drawingTimeInMs = 100;

/** Shows where the phone thinks it is, beside the client's home and its zone. */
export function VisitMapView({ caregiver, recipient, home, zoneRadius, showWifiBanner, onRecenter }: Props) {
  const { t } = useTranslation();
  const map = useRef<MapHandle>(null);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Strictly false: while the setting is not known, the camera jumps without animation.
  const isAnimated = useReducedMotion() === false;

  // Waits 100 ms so that the markers can be drawn before the camera looks for them. A new call
  // replaces the one still pending, so quick presses end in one movement.
  const adjustCamera = useCallback((animated: boolean) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(
      () => map.current?.fitToMarkers([caregiverMarker, recipientMarker], { edgePadding, animated }),
      drawingTimeInMs,
    );
  }, []);
  // The first fit is not animated. As adjustCamera keeps its identity, this runs on mount, and the
  // cleanup drops a pending fit on unmount.
  useEffect(() => {
    adjustCamera(false);
    return () => clearTimeout(pending.current);
  }, [adjustCamera]);

  const markers: MapMarker[] = [{ id: caregiverMarker, coordinates: caregiver, image: caregiverImage }];
  const circles: MapCircle[] = [
    {
      id: caregiverMarker,
      centre: caregiver,
      radius: caregiver.accuracy,
      strokeColour: theme.brand[4],
      fillColour: 'rgba(4, 89, 180, 0.2)',
    },
  ];
  // The home goes to the front of both lists, ahead of the carer.
  if (home) {
    markers.unshift({ id: recipientMarker, coordinates: home, image: homeImage });
    circles.unshift({
      id: recipientMarker,
      centre: home,
      radius: zoneRadius,
      strokeColour: theme.colors.darkPurple,
      fillColour: 'rgba(107, 98, 196, 0.2)',
    });
  }

  // `Map` is the imported component here, not the built-in collection.
  return (
    <View style={styles.page}>
      <Map
        ref={map}
        markers={markers}
        circles={circles}
        testID="visit-map"
        accessibilityLabel={t('presence_verification.geolocation.confirm_location')}
      />
      <View style={styles.overlay}>
        {showWifiBanner ? <WiFiBanner /> : null}
        <View style={styles.row}>
          {recipient ? (
            <View style={styles.address}>
              <ThemedText fontWeight="bold">{recipient.fullName}</ThemedText>
              <ThemedText fontSize="medium" regular color="darkGray">
                {recipient.address}
              </ThemedText>
            </View>
          ) : null}
          <View style={styles.controls}>
            <RecenterButton
              onPress={() => {
                adjustCamera(isAnimated);
                onRecenter();
              }}
            />
            <AnimatedRefreshLocationButton />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * 'box-none' lets touches between the controls through to the map, and 'none' does so for the
 * address card too. Without them the overlay would block dragging there.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  overlay: {
    position: 'absolute',
    top: theme.radii.sheet + theme.space.med,
    left: theme.space.med,
    right: theme.space.med,
    gap: theme.space.sm,
    pointerEvents: 'box-none',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.space.med,
    pointerEvents: 'box-none',
  },
  address: {
    maxWidth: 300,
    flexShrink: 1,
    padding: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadowFloating,
    pointerEvents: 'none',
  },
  controls: { marginLeft: 'auto', gap: theme.space.xs },
});
