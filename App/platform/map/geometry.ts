/*
 * Pure conversions between the app's points and regions and what map libraries take: bounds as
 * four numbers, and GeoJSON with longitude before latitude. `boundsOf` and `regionOf` undo each
 * other, so a caller can turn bounds into a region, change its spans about the centre, and turn it
 * back.
 */
import type { Feature, LineString, Polygon } from 'geojson';
import type { Point, Region } from './types';

/** West, south, east, north. */
export type Bounds = [number, number, number, number];

export const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Bounds => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
];

export const regionOf = ([west, south, east, north]: Bounds): Region => ({
  latitude: (south + north) / 2,
  longitude: (west + east) / 2,
  latitudeDelta: north - south,
  longitudeDelta: east - west,
});

export function boundsAround(points: readonly Point[]): Bounds | null {
  // Without this, Math.min and Math.max of nothing would give infinite bounds.
  if (points.length === 0) return null;
  const longitudes = points.map(({ longitude }) => longitude);
  const latitudes = points.map(({ latitude }) => latitude);
  return [Math.min(...longitudes), Math.min(...latitudes), Math.max(...longitudes), Math.max(...latitudes)];
}

const CORNERS = 64;
const METRES_A_DEGREE = 111_320;

/** A circle on the ground, as a polygon: maps only know circles of pixels. */
export function circleArea(center: Point, radius: number): Feature<Polygon> {
  const north = radius / METRES_A_DEGREE;
  // Degrees of longitude shrink towards the poles. At latitude 60 the cosine is 0.5, so a radius
  // of 1113.2 m is 0.01 degrees north but 0.02 east.
  const east = north / Math.cos((center.latitude * Math.PI) / 180);
  const ring = Array.from({ length: CORNERS + 1 }, (_, corner) => {
    // Corner 64 wraps to 0: a GeoJSON ring must end on exactly the position it began with.
    const angle = (2 * Math.PI * (corner % CORNERS)) / CORNERS;
    return [center.longitude + east * Math.cos(angle), center.latitude + north * Math.sin(angle)];
  });
  return { type: 'Feature', properties: {}, geometry: { type: 'Polygon', coordinates: [ring] } };
}

export const lineThrough = (points: readonly Point[]): Feature<LineString> => ({
  type: 'Feature',
  properties: {},
  geometry: {
    type: 'LineString',
    coordinates: points.map(({ longitude, latitude }) => [longitude, latitude]),
  },
});
