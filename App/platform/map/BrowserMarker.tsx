import { type Map as LibreMap, Marker } from 'maplibre-gl';
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import type { MapMarker } from './types';

/** A view of the app's own that stands on a point of the map. */
export function BrowserMarker({ map, marker }: { map: LibreMap; marker: MapMarker }) {
  const { latitude, longitude, anchor = 'center', rise = 0, view, label, onPress } = marker;
  const [place] = useState(() => document.createElement('div'));
  const isPressable = onPress !== undefined;

  useEffect(() => {
    const element = document.createElement('div');
    element.append(place);
    // Else the map would take a press on a marker for a press on the map.
    for (const event of ['click', 'dblclick'])
      element.addEventListener(event, (press) => press.stopPropagation());
    const added = new Marker({ element, anchor, offset: [0, -rise] })
      .setLngLat([longitude, latitude])
      .addTo(map);
    // The package makes each element a button named "Map marker". Our markers that can be pressed have their own name.
    for (const name of ['role', 'aria-label', 'tabindex']) element.removeAttribute(name);
    element.style.pointerEvents = isPressable ? 'auto' : 'none';
    // The member's own position must not cover a car.
    if (isPressable) element.style.zIndex = '1';
    return () => void added.remove();
  }, [map, latitude, longitude, anchor, rise, isPressable]);

  return createPortal(
    onPress ? (
      <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
        {view}
      </Pressable>
    ) : (
      view
    ),
    place,
  );
}
