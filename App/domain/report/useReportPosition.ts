import { getUserLocation } from 'App/context/location';
import { showAlert } from 'App/platform/alert';
import { currentPosition } from 'App/platform/location';
import type { Position } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useEffect, useState } from 'react';

const WAIT = 5000;

/** Null where none is found soon: a report does without. */
const positionSoon = (): Promise<Position | null> =>
  Promise.race([
    currentPosition('balanced').then(
      (found) => found && { lat: found.coords.latitude, lng: found.coords.longitude },
      () => null,
    ),
    new Promise<null>((done) => setTimeout(done, WAIT, null)),
  ]);

/** Where the device is, looked for at each opening. Where nothing is found, the place of the last time stays. */
export function useReportPosition(isOpen: boolean): Position | null {
  const isHuawei = useAppSelector(({ setting }) => setting.isHmsAvailable);
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    if (!isOpen) return;
    let isWaiting = true;
    (isHuawei ? getUserLocation() : positionSoon()).then(
      (found) => found && isWaiting && setPosition(found),
      (error) => isWaiting && showAlert('', error?.message ?? ''),
    );
    return () => {
      isWaiting = false;
    };
  }, [isOpen, isHuawei]);
  return position;
}
