import * as Location from 'expo-location';

export interface PositionFix {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number | null;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

/**
 * Resolves with what ends them. May ask to turn the phone's location on. An iPhone ends them by itself at its first
 * failure, as when the network is lost, and only `onFailure` learns of it.
 */
export async function startLocationUpdates(
  onFix: (fix: PositionFix) => void,
  mayShowUserSettingsDialog: boolean,
  onFailure: () => void,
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
    () => onFailure(),
  );
  return () => subscription.remove();
}
