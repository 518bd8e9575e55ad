import { useMemo } from 'react';
import Supercluster from 'supercluster';
import type { Bounds } from './geometry';
import type { MapMarker, MapViewProps, Point } from './types';

export interface View {
  bounds: Bounds;
  zoom: number;
}

const LARGEST_ZOOM = 17;

type Go = (point: Point, zoom: number) => void;

/** The markers in view, with a badge in place of those that would lie on one another. */
export function useClusters(
  markers: readonly MapMarker[],
  clusters: MapViewProps['clusters'],
  view: View | null,
  go: Go,
): readonly MapMarker[] {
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
      if (!('cluster' in properties)) return properties.marker;
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const { cluster_id: id, point_count: count } = properties;
      return {
        id: `cluster ${id}`,
        latitude,
        longitude,
        view: clusters.badge(count),
        label: clusters.label(count),
        onPress: () => go({ latitude, longitude }, index.getClusterExpansionZoom(id)),
      };
    });
  }, [index, markers, view]);
}
