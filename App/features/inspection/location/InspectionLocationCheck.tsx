/*
 * Asks for the position once on mounting and reports it to the newest listener, unless the
 * component is gone by then.
 */
import { useEffect, useRef } from 'react';
import { findPosition, type PositionListener } from './findPosition';

/** Looks once where the car is inspected. Draws nothing. */
export function InspectionLocationCheck(listener: PositionListener) {
  const latest = useRef(listener);
  // The effect runs once; without this it would call the first render's callbacks.
  latest.current = listener;
  useEffect(() => {
    let isHere = true;
    void findPosition({
      onCurrentLocation: (position) => isHere && latest.current.onCurrentLocation?.(position),
      onError: () => isHere && latest.current.onError?.(),
    });
    return () => {
      isHere = false;
    };
  }, []);
  return null;
}
