/*
 * Turns the app's markers into those to draw. Supercluster indexes them all by position, and the
 * index is then asked what lies in the current view at its zoom. A group comes back as a marker
 * made up here, whose press finds the view that fits its members and hands it to `showPoint`.
 */
import { useMemo } from 'react';
import Supercluster from 'supercluster';
import { type Bounds, boundsAround, regionOf } from './geometry';
import type { MapMarker, MapViewProps, Point } from './types';

export interface View {
  bounds: Bounds;
  zoom: number;
}

const LARGEST_ZOOM = 17;

/** Share of the map that the points may fill: the rest is for the edges and the markers' own size. */
const FREE = 0.7;

/** The closest view that shows all points. */
function findViewOf(points: readonly Point[], view: View, least: number) {
  const shown = regionOf(view.bounds);
  const wanted = regionOf(boundsAround(points) ?? view.bounds);
  // Each zoom level halves the degrees in view. If 0.8 by 0.8 is shown and 0.1 by 0.05 wanted, the
  // tighter side allows 8 times, 5.6 after FREE, so about 2.5 levels more.
  const times = Math.min(
    shown.longitudeDelta / wanted.longitudeDelta,
    shown.latitudeDelta / wanted.latitudeDelta,
  );
  // Points in one place have spans of 0 and give an infinite zoom, which ends here at 18, the
  // first level without groups.
  const zoom = Math.min(view.zoom + Math.log2(times * FREE), LARGEST_ZOOM + 1);
  return { point: wanted, zoom: Math.max(zoom, least) };
}

type ShowPoint = (point: Point, zoom: number) => void;

/** The markers in view, with a badge in place of those that would lie on one another. */
export function useClusters(
  markers: readonly MapMarker[],
  clusters: MapViewProps['clusters'],
  view: View | null,
  showPoint: ShowPoint,
): readonly MapMarker[] {
  // Taken out by itself so that a new `clusters` object with the same radius doesn't build the
  // index again.
  const radius = clusters?.radius;
  const index = useMemo(() => {
    if (radius === undefined) return null;
    const tree = new Supercluster<{ marker: MapMarker }>({ radius, maxZoom: LARGEST_ZOOM });
    return tree.load(
      markers.map((marker) => ({
        type: 'Feature',
        properties: { marker },
        geometry: { type: 'Point', coordinates: [marker.longitude, marker.latitude] },
      })),
    );
  }, [markers, radius]);

  return useMemo(() => {
    if (!index || !clusters) return markers;
    if (!view) return [];
    return index.getClusters(view.bounds, Math.round(view.zoom)).map(({ properties, geometry }) => {
      // A marker that stands alone is passed on as it came, with its own id and `onPress`.
      if (!('cluster' in properties)) return properties.marker;
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const { cluster_id: id, point_count: count } = properties;
      return {
        id: `cluster ${id}`,
        latitude,
        longitude,
        view: clusters.badge(count),
        label: clusters.label(count),
        onPress: () => {
          // The count is needed as the limit: by default `getLeaves` returns no more than ten.
          const points = index.getLeaves(id, count).map((leaf) => leaf.properties.marker);
          const { point, zoom } = findViewOf(points, view, index.getClusterExpansionZoom(id));
          showPoint(point, zoom);
        },
      };
    });
  }, [index, markers, view]);
}
