/*
 * Computes the distance between two positions in degrees with the haversine formula, which takes
 * the earth as a sphere.
 */
import type { Position } from 'App/services/records';

const EARTH_RADIUS = 6_371_008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Along the great circle. */
export function metresBetween(from: Position, to: Position): number {
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const chord =
    half(from.lat, to.lat) + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * half(from.lng, to.lng);
  // For opposite points, rounding can lift `chord` just above 1, where `asin` would give NaN.
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, chord)));
}
