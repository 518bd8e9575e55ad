import type { Feature } from 'geojson';
import type { GeoJSONSource, Map as LibreMap } from 'maplibre-gl';
import { useEffect } from 'react';

interface Look {
  fill?: string;
  line?: string;
  width?: number;
}

/** Draws an area or a line on the map, above its other layers, and moves it when it changes. */
export function useShape(map: LibreMap | null, id: string, shape: Feature | undefined, look: Look): void {
  const { fill, line, width } = look;
  useEffect(() => {
    if (!map || !shape) return;
    map.addSource(id, { type: 'geojson', data: shape });
    if (fill)
      map.addLayer({
        id: `${id} fill`,
        type: 'fill',
        source: id,
        paint: { 'fill-color': fill, 'fill-opacity': 0.7 },
      });
    if (line) {
      const paint = { 'line-color': line, 'line-width': width ?? 2 };
      map.addLayer({ id: `${id} line`, type: 'line', source: id, layout: { 'line-join': 'round' }, paint });
    }
    return () => {
      // The map may have been removed before, with all its layers.
      if (!map.style) return;
      for (const layer of [`${id} fill`, `${id} line`]) if (map.getLayer(layer)) map.removeLayer(layer);
      if (map.getSource(id)) map.removeSource(id);
    };
  }, [map, shape !== undefined, fill, line, width]);

  useEffect(() => {
    if (shape) map?.getSource<GeoJSONSource>(id)?.setData(shape);
  }, [map, shape]);
}
