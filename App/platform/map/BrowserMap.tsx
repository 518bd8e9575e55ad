/*
 * Draws the app's map in the browser with MapLibre, along with markers, clusters, a circle, a
 * route and the person's own position. `useMap` creates the map once and gives it out only after
 * its style has loaded, so markers and the handle's moves wait for that. Each finished move
 * updates `view`, from which `useClusters` works out the markers to show. The parent steers the
 * map through the handle in `ref` and hears of it through the callbacks in the props.
 */
import { Map as LibreMap } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { BrowserMarker } from './BrowserMarker';
import { type Bounds, boundsAround, boundsOf, circleArea, lineThrough, regionOf } from './geometry';
import type { MapHandle, MapMarker, MapViewProps } from './types';
import { useClusters, type View } from './useClusters';
import { useShape } from './useShape';

/**
 * Milliseconds, for cluster moves and for handle calls that name no duration.
 */
const ANIMATION = 500;

const viewOf = (map: LibreMap): View => {
  const [[west, south], [east, north]] = map.getBounds().toArray();
  return { bounds: [west, south, east, north], zoom: map.getZoom() };
};

/** The map itself, once its style has come. */
function useMap(props: MapViewProps) {
  const host = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LibreMap | null>(null);
  const [view, setView] = useState<View | null>(null);
  // The map's listeners are attached once, at mount. Through this ref they call the callbacks of
  // the latest render instead of those of the first.
  const latest = useRef(props);
  latest.current = props;

  // Runs once for each mount: a later change of `mapStyle`, `firstRegion` or `isFixed` doesn't
  // reach the map. Only `insets` are followed, by an effect of their own.
  useEffect(() => {
    const { mapStyle, firstRegion, isFixed, insets } = latest.current;
    if (!host.current) return;
    let created: LibreMap;
    try {
      created = new LibreMap({
        container: host.current,
        style: mapStyle,
        bounds: boundsOf(firstRegion),
        interactive: !isFixed,
        attributionControl: false,
        dragRotate: false,
        pitchWithRotate: false,
      });
    } catch (error) {
      // There is no map to remove here. `map` stays null, so the host element remains empty and
      // the parent learns of it through `onFailure`.
      console.warn('The map could not be drawn', error);
      latest.current.onFailure?.();
      return;
    }
    if (insets) created.setPadding(insets);
    // `dragRotate` covers only the mouse; without this, two fingers could still turn the map.
    created.touchZoomRotate.disableRotation();
    let isReady = false;
    created.on('load', () => {
      isReady = true;
      setMap(created);
      setView(viewOf(created));
      latest.current.onReady?.();
    });
    created.on('error', ({ error }) => {
      console.warn('The map reports:', error.message);
      // Before the style has loaded, an error counts as a failure of the map, and several errors
      // report it several times. Later ones, such as a tile that doesn't come, are only logged.
      if (!isReady) latest.current.onFailure?.();
    });
    created.on('click', ({ lngLat: { lat, lng } }) =>
      latest.current.onPress?.({ latitude: lat, longitude: lng }),
    );
    created.on('moveend', (event) => {
      const next = viewOf(created);
      setView(next);
      // MapLibre passes on the browser's event only when a gesture caused the move, so the flag is
      // false after `easeTo` or `fitBounds`.
      latest.current.onRegionChange?.(regionOf(next.bounds), Boolean(event.originalEvent));
    });
    return () => created.remove();
  }, []);

  return { host, map, view };
}

/**
 * One shared array, so that the default for `markers` keeps its identity between renders.
 */
const NONE: readonly MapMarker[] = [];

export default function BrowserMap(props: MapViewProps) {
  const { markers = NONE, clusters, circle, route, ownPosition, insets } = props;
  const { host, map, view } = useMap(props);

  useImperativeHandle(props.ref, (): MapHandle => {
    const showBounds = (bounds: Bounds | null, duration = ANIMATION, padding = 0) => {
      // Does nothing before the map has loaded or without bounds. The limit of 16 keeps a single
      // point, or several close together, from zooming in all the way.
      if (bounds) map?.fitBounds(bounds, { duration, padding, maxZoom: 16 });
    };
    return {
      showRegion: (region, duration) => showBounds(boundsOf(region), duration),
      fitPoints: (points, margin, duration) => showBounds(boundsAround(points), duration, margin),
    };
  }, [map]);

  useEffect(() => {
    // The effect depends on the numbers, so a new `insets` object with equal values starts no
    // movement.
    if (insets) map?.easeTo({ padding: insets, duration: 200 });
  }, [map, insets?.bottom, insets?.top]);

  const shown = useClusters(markers, clusters, view, ({ latitude, longitude }, zoom) =>
    map?.easeTo({ center: [longitude, latitude], zoom, duration: ANIMATION }),
  );
  // Compares numbers, so a parent may build `circle` anew at each render without the outline being
  // worked out again.
  const area = useMemo(
    () => circle && circleArea(circle.center, circle.radius),
    [circle?.center.latitude, circle?.center.longitude, circle?.radius],
  );
  // Compares the array itself: points added to it in place go unnoticed, so a changed route needs
  // a new array.
  const line = useMemo(() => route && lineThrough(route.points), [route?.points]);
  useShape(map, 'area', area, { fill: circle?.fill, line: circle?.outline, width: 2 });
  useShape(map, 'route', line, { line: route?.color, width: route?.width });

  return (
    <div ref={host} onPointerDown={props.onTouch} className="korvi-map" style={PLACE}>
      {/* Of the package's own styles only these matter; its file would hold up the first page of the app. */}
      <style href="korvi-map" precedence="default">
        {STYLES}
      </style>
      {map && shown.map((marker) => <BrowserMarker key={marker.id} map={map} marker={marker} />)}
      {map && ownPosition && (
        <BrowserMarker map={map} marker={{ id: 'own position', ...ownPosition, view: <div style={OWN} /> }} />
      )}
    </div>
  );
}

const PLACE = { position: 'absolute', inset: 0 } as const;
const OWN = {
  width: 16,
  height: 16,
  border: '3px solid #fff',
  borderRadius: '50%',
  background: '#3b82f6',
  boxShadow: '0 0 6px rgba(0, 0, 0, 0.4)',
} as const;

// "clip": with "hidden", tabbing to a marker outside the view would scroll the map.
const STYLES = `
.korvi-map { overflow: clip; }
.korvi-map .maplibregl-canvas { position: absolute; left: 0; top: 0; }
.korvi-map .maplibregl-canvas-container.maplibregl-interactive { cursor: grab; touch-action: none; }
.korvi-map .maplibregl-canvas-container.maplibregl-interactive:active { cursor: grabbing; }
.korvi-map .maplibregl-marker { position: absolute; top: 0; left: 0; will-change: transform; }
.korvi-map .maplibregl-control-container { display: none; }
`;
