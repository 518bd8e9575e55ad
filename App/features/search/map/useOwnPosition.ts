import { useT } from 'App/base/translations/Translator';
import { devicePosition, getUserLocation } from 'App/context/location';
import { showAlert } from 'App/platform/alert';
import type { MapHandle } from 'App/platform/map/types';
import { useIsHere } from 'App/requests/useIsHere';
import type { Position } from 'App/services/records';
import { useEffect, useRef, useState } from 'react';
import { CLOSE_VIEW, FIRST_VIEW, regionAt } from './resultsMap';

const PAUSE = 1000;

/**
 * Where the member is. The map goes there by itself a moment after the position is known, unless it is not there yet or
 * somebody uses it by then or it shows a place that was searched, and closer whenever `locate` is called.
 */
export function useOwnPosition({ staysAway }: { staysAway: boolean }) {
  const t = useT();
  const map = useRef<MapHandle>(null);
  const state = useRef({ isReady: false, isUsed: staysAway });
  const [position, setPosition] = useState<Position | null>(null);
  const [isLocating, setLocating] = useState(false);
  const isHere = useIsHere();

  useEffect(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    devicePosition().then((found) => {
      if (!isOpen) return;
      if (typeof found === 'string') return isHere() ? showAlert('', t(found)) : undefined;
      setPosition(found);
      pause = setTimeout(() => {
        if (state.current.isReady && !state.current.isUsed)
          map.current?.showRegion(regionAt(found, FIRST_VIEW));
      }, PAUSE);
    });
    return () => {
      isOpen = false;
      clearTimeout(pause);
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
    ...{ isLocating, locate },
    /** For the map itself. */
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
