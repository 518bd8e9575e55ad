import { getUserLocation } from 'App/context/location';
import { showAlert } from 'App/platform/alert';
import { currentPosition } from 'App/platform/location';
import type { Position } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useEffect, useState } from 'react';

/** Milliseconds. */
const LONGEST_SEARCH = 5000;

/** Null when the device finds no position in time: the report is sent without one. */
const findPosition = (): Promise<Position | null> =>
  Promise.race([
    currentPosition('balanced').then(
      (found) => found && { lat: found.coords.latitude, lng: found.coords.longitude },
      () => null,
    ),
    new Promise<null>((done) => setTimeout(done, LONGEST_SEARCH, null)),
  ]);

/** Looks for the device's position each time the window opens. If none is found, the one from the last time stays. */
export function useReportPosition(isOpen: boolean): Position | null {
  const isHuawei = useAppSelector(({ setting }) => setting.isHmsAvailable);
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    if (!isOpen) return;
    let isStillOpen = true;
    (isHuawei ? getUserLocation() : findPosition()).then(
      (found) => found && isStillOpen && setPosition(found),
      (error) => isStillOpen && showAlert('', error?.message ?? ''),
    );
    return () => {
      isStillOpen = false;
    };
  }, [isOpen, isHuawei]);
  return position;
}
