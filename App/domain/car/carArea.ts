import type { Point, Region } from 'App/platform/map/types';

/** The car stands somewhere within so many metres. */
const RADIUS = 1000;

/** As many degrees from top to bottom; from side to side what the window's shape makes of them. */
export const regionAround = (
  { latitude, longitude }: Point,
  delta: number,
  window: { width: number; height: number },
): Region => ({
  ...{ latitude, longitude, latitudeDelta: delta },
  longitudeDelta: (delta * window.width) / window.height,
});

/** What `ApproximateLocationMap` draws of a car: `{...areaOf(location, useWindowDimensions())}`. */
export const areaOf = (center: Point, window: { width: number; height: number }) => ({
  circle: { center, radius: RADIUS },
  region: regionAround(center, 0.05, window),
});
