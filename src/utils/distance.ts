export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Nothing unless both are real numbers: a map crashes on any other. */
export const finiteCoordinates = (place: Coordinates | null | undefined): Coordinates | undefined =>
  place && Number.isFinite(place.latitude) && Number.isFinite(place.longitude) ? place : undefined;

const earthRadiusInMetres = 6_371_008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The way over the ground between two points, exact to half a percent. */
export function distanceInMetres(a: Coordinates, b: Coordinates): number {
  const halfChord =
    Math.sin(radians(b.latitude - a.latitude) / 2) ** 2 +
    Math.cos(radians(a.latitude)) *
      Math.cos(radians(b.latitude)) *
      Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  return 2 * earthRadiusInMetres * Math.asin(Math.min(1, Math.sqrt(halfChord)));
}
