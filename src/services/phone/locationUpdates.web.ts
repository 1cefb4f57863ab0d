import type * as native from './locationUpdates';

/** The library's browser form confuses its own numbers with the browser's, and ends the wrong watch. */
export const startLocationUpdates: typeof native.startLocationUpdates = async (onFix) => {
  const watch = navigator.geolocation.watchPosition(
    ({ coords: { latitude, longitude, accuracy }, timestamp }) =>
      onFix({ latitude, longitude, accuracy, timestamp }),
    null,
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
};
