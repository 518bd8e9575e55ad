/*
 * Draws the app's map on phones with MapLibre's React Native library. Each finished move stores
 * bounds and zoom in `view`, from which `useClusters` picks the markers and badges to draw, and
 * reports the same bounds to the owner as a region. Control in the other direction goes through
 * the camera ref: the handle's methods and a pressed badge use it, and the move that follows feeds
 * `view` again.
 */
import {
  Camera,
  type CameraRef,
  GeoJSONSource,
  Layer,
  Map as LibreMap,
  Marker,
  type ViewStateChangeEvent,
} from '@maplibre/maplibre-react-native';
import { type ReactElement, useImperativeHandle, useRef, useState } from 'react';
import { type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { boundsAround, boundsOf, circleArea, lineThrough, regionOf } from './geometry';
import type { MapHandle, MapMarker, MapPort, MapViewProps } from './types';
import { type View as MapArea, useClusters } from './useClusters';

const ANIMATION = 500;
/** Degrees, some 300 m. For points that lie closer together, the map would zoom in until no street is left to see. */
const LEAST_SPAN = 0.003;
/**
 * One shared array: a new empty one at each render would make the memos in `useClusters` run again
 * each time.
 */
const NONE: readonly MapMarker[] = [];

/**
 * `isFixed` switches off dragging and both zoom gestures, while turning and tilting by touch are
 * off on any map. The handle still moves a fixed map.
 */
function PhoneMap(props: MapViewProps) {
  const { markers = NONE, clusters, circle, route, ownPosition, isFixed = false, insets } = props;
  const camera = useRef<CameraRef>(null);
  const [view, setView] = useState<MapArea | null>(null);

  // The handle is made anew after each render, as no dependencies are given. Its methods read the
  // camera ref only when they are called, and do nothing while there is no camera.
  useImperativeHandle(
    props.ref,
    (): MapHandle => ({
      // The default stands in for undefined only, so a duration of 0 is passed on as it is.
      showRegion: (region, duration = ANIMATION) => camera.current?.fitBounds(boundsOf(region), { duration }),
      fitPoints: (points, margin, duration = ANIMATION) => {
        const around = boundsAround(points);
        if (!around) return;
        // Goes through a region so that a span that is too small grows evenly about the centre.
        // Latitudes 3.1 and 3.1001 have their centre at 3.10005, and become 3.09855 to 3.10155.
        const region = regionOf(around);
        const bounds = boundsOf({
          ...region,
          latitudeDelta: Math.max(region.latitudeDelta, LEAST_SPAN),
          longitudeDelta: Math.max(region.longitudeDelta, LEAST_SPAN),
        });
        const padding = { top: margin, right: margin, bottom: margin, left: margin };
        camera.current?.fitBounds(bounds, { duration, padding });
      },
    }),
  );

  // A pressed badge moves the camera to the middle of its markers, at the zoom that `useClusters`
  // has worked out.
  const shown = useClusters(markers, clusters, view, ({ latitude, longitude }, zoom) =>
    camera.current?.easeTo({ center: [longitude, latitude], zoom, duration: ANIMATION }),
  );
  const onMoved = ({ nativeEvent }: NativeSyntheticEvent<ViewStateChangeEvent>) => {
    // Until the first of these events `view` is null, and a map with `clusters` draws none of its
    // markers.
    setView({ bounds: nativeEvent.bounds, zoom: nativeEvent.zoom });
    props.onRegionChange?.(regionOf(nativeEvent.bounds), nativeEvent.userInteraction);
  };

  return (
    <View onTouchStart={props.onTouch} style={StyleSheet.absoluteFill}>
      <LibreMap
        mapStyle={props.mapStyle}
        contentInset={insets}
        dragPan={!isFixed}
        touchZoom={!isFixed}
        doubleTapZoom={!isFixed}
        touchRotate={false}
        touchPitch={false}
        attribution={false}
        logo={false}
        compass={false}
        onDidFinishLoadingMap={props.onReady}
        onDidFailLoadingMap={props.onFailure}
        onRegionDidChange={onMoved}
        onPress={({ nativeEvent: { lngLat } }) =>
          props.onPress?.({ longitude: lngLat[0], latitude: lngLat[1] })
        }
      >
        <Camera ref={camera} initialViewState={{ bounds: boundsOf(props.firstRegion) }} />
        {circle && (
          <GeoJSONSource id="area" data={circleArea(circle.center, circle.radius)}>
            <Layer id="area fill" type="fill" paint={{ 'fill-color': circle.fill, 'fill-opacity': 0.7 }} />
            <Layer id="area line" type="line" paint={{ 'line-color': circle.outline, 'line-width': 2 }} />
          </GeoJSONSource>
        )}
        {route && (
          <GeoJSONSource id="route" data={lineThrough(route.points)}>
            <Layer
              id="route line"
              type="line"
              paint={{ 'line-color': route.color, 'line-width': route.width }}
            />
          </GeoJSONSource>
        )}
        {shown.map((marker) => (
          <NativeMarker key={marker.id} marker={marker} />
        ))}
        {ownPosition && (
          <NativeMarker marker={{ id: 'own position', ...ownPosition, view: <View style={styles.own} /> }} />
        )}
      </LibreMap>
    </View>
  );
}

function NativeMarker({ marker }: { marker: MapMarker }) {
  // The offset counts downwards on the screen, so a rise of 10 becomes -10.
  const { id, latitude, longitude, anchor = 'center', rise = 0, view, label, onPress } = marker;
  return (
    <Marker
      id={id}
      lngLat={[longitude, latitude]}
      anchor={anchor}
      offset={[0, -rise]}
      onPress={(event) => {
        // Returns before the event is stopped, so a press on a marker without a handler can still
        // go on to the map.
        if (!onPress) return;
        // A press that went on would reach the map, and close what it has just opened.
        event.stopPropagation();
        onPress();
      }}
    >
      {
        (
          <View accessible={onPress !== undefined} accessibilityRole="button" accessibilityLabel={label}>
            {view}
          </View>
        ) as ReactElement
      }
    </Marker>
  );
}

/**
 * A radius of 8, half the side of 16, makes the dot round.
 */
const styles = StyleSheet.create({
  own: {
    width: 16,
    height: 16,
    borderWidth: 3,
    borderColor: '#fff',
    borderRadius: 8,
    backgroundColor: '#3b82f6',
  },
});

/**
 * The type makes the compiler check that this component takes the props which the rest of the app
 * passes to any map.
 */
const port: MapPort = { MapView: PhoneMap };

export const { MapView } = port;
