import { useT } from 'App/base/translations/Translator';
import { devicePosition, getUserLocation } from 'App/context/location';
import { showAlert } from 'App/platform/alert';
import type { MapHandle } from 'App/platform/map/types';
import { useIsHere } from 'App/requests/useIsHere';
import type { Position } from 'App/services/records';
import { useEffect, useRef, useState } from 'react';
import { CLOSE_VIEW, FIRST_VIEW, regionAt } from './resultsMap';

/** Milliseconds between finding the position and moving the map there. */
const MOVE_DELAY = 1000;

/**
 * Finds the member's position and moves the map there once: not if the member has touched the map by then, nor with
 * `staysAway`, for a map that shows a chosen place. `locate` moves the map there at any time, and shows the streets around.
 */
export function useOwnPosition({ staysAway }: { staysAway: boolean }) {
  const t = useT();
  const map = useRef<MapHandle>(null);
  const state = useRef({ isReady: false, isUsed: staysAway });
  const [position, setPosition] = useState<Position | null>(null);
  const [isLocating, setLocating] = useState(false);
  const isHere = useIsHere();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    devicePosition().then((found) => {
      if (!isOpen) return;
      if (typeof found === 'string') return isHere() ? showAlert('', t(found)) : undefined;
      setPosition(found);
      timer = setTimeout(() => {
        if (state.current.isReady && !state.current.isUsed)
          map.current?.showRegion(regionAt(found, FIRST_VIEW));
      }, MOVE_DELAY);
    });
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);

  const locate = async () => {
    state.current.isUsed = true;
    setLocating(true);
    const found = await getUserLocation().catch(() => null);
    setLocating(false);
    if (!isHere()) return;
    if (!found) return showAlert('', t('location_services_question'));
    setPosition(found);
    map.current?.showRegion(regionAt(found, CLOSE_VIEW));
  };

  return {
    isLocating,
    locate,
    /** Properties for the map. */
    mapProps: {
      ref: map,
      ownPosition: position && { latitude: position.lat, longitude: position.lng },
      onReady: () => {
        state.current.isReady = true;
      },
      onTouch: () => {
        state.current.isUsed = true;
      },
    },
  };
}
