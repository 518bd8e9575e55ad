import type { Position } from 'App/services/records';

/** Points of an outline, longitude first as in GeoJSON. */
export type Ring = readonly (readonly [longitude: number, latitude: number])[];

/** A line from a point inside to the far east crosses the ring an odd number of times. */
export function ringHolds(ring: Ring, { lat, lng }: Position): boolean {
  let isInside = false;
  let [fromLng, fromLat] = ring.at(-1) ?? [0, 0];
  for (const [toLng, toLat] of ring) {
    const isBetween = fromLat > lat !== toLat > lat;
    if (isBetween && lng < fromLng + ((toLng - fromLng) * (lat - fromLat)) / (toLat - fromLat)) {
      isInside = !isInside;
    }
    [fromLng, fromLat] = [toLng, toLat];
  }
  return isInside;
}
