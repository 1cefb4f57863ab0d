import * as Location from 'expo-location';

export interface PositionFix {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number | null;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

/** Resolves with what ends them. May ask to turn the phone's location on. */
export async function startLocationUpdates(
  onFix: (fix: PositionFix) => void,
  mayShowUserSettingsDialog: boolean,
): Promise<() => void> {
  const subscription = await Location.watchPositionAsync(
    {
      accuracy: Location.Accuracy.High,
      timeInterval: 1000,
      distanceInterval: 0,
      mayShowUserSettingsDialog,
    },
    ({ coords: { latitude, longitude, accuracy }, timestamp }) =>
      onFix({ latitude, longitude, accuracy, timestamp }),
  );
  return () => subscription.remove();
}
