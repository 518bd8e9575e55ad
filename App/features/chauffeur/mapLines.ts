/*
 * Turns encoded route lines and service coordinates into map points.
 */
import type { Point } from 'App/platform/map/types';
import type { Directions } from 'App/services/records';

/** Reads a line in Google's Encoded Polyline Algorithm Format, with five decimal places. */
export function readLine(letters: string): Point[] {
  const points: Point[] = [];
  let [latitude, longitude, at] = [0, 0, 0];
  const readStep = () => {
    let [bits, shift, letter] = [0, 0, 0];
    do {
      letter = letters.charCodeAt(at) - 63;
      at += 1;
      // Each letter adds five bits, lowest first; a value of 32 or more means another follows.
      bits |= (letter & 31) << shift;
      shift += 5;
    } while (letter >= 32);
    // The lowest bit holds the sign: 4 gives 2, and 5 gives -3.
    return bits & 1 ? ~(bits >> 1) : bits >> 1;
  };
  while (at < letters.length) {
    // Steps are differences, so the sums must carry over between points.
    latitude += readStep();
    longitude += readStep();
    points.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return points;
}

/**
 * Without a route or line the result is empty.
 */
export const lineOf = (directions: Directions | undefined) => {
  const letters = directions?.routes[0]?.overview_polyline.points;
  return letters ? readLine(letters) : [];
};

/** A point as services write it: longitude first. */
export const pointOf = (coordinates: readonly [number, number]): Point => ({
  longitude: Number(coordinates[0]),
  latitude: Number(coordinates[1]),
});
