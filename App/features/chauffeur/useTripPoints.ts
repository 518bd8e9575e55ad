import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { useIsHere } from 'App/requests/useIsHere';
import type { Place, Prediction } from 'App/services/records';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { useEffect, useRef, useState } from 'react';
import { findOwnPlace } from './ownPlace';
import type { TripEnd } from './params';
import { readPlace } from './readPlace';
import { findTripEnd, isSameZone } from './zones';

type TripPoints = Partial<Record<TripEnd, WheelMateAddress>>;

const otherEnd = (end: TripEnd): TripEnd => (end === 'pickup' ? 'dropoff' : 'pickup');

/** A new point takes away the one at the other end if no driver goes from one to the other. */
export function placePoint(points: TripPoints, end: TripEnd, address: WheelMateAddress): TripPoints {
  const other = points[otherEnd(end)];
  return { [end]: address, ...(other && isSameZone(other, address) && { [otherEnd(end)]: other }) };
}

/** The trip starts at the device's position, unless the member has chosen places meanwhile that don't go with it. */
export const placeOwn = (points: TripPoints, own: WheelMateAddress): TripPoints =>
  points.pickup || (points.dropoff && !isSameZone(points.dropoff, own)) ? points : { ...points, pickup: own };

/** Both ends of the trip, which starts where the member is unless they choose another place. */
export function useTripPoints(onNotServed: () => void) {
  const t = useT();
  const isHere = useIsHere();
  const [points, setPoints] = useState<TripPoints>({});
  const [own, setOwn] = useState<Place>();

  const locate = async () => {
    const place = await findOwnPlace();
    if (!place) return;
    if (typeof place === 'string') {
      if (isHere()) showAlert('', t(place));
      return;
    }
    setOwn(place);
    const found = await findTripEnd(place);
    if (found) setPoints((now) => placeOwn(now, found));
    else if (found === null && isHere()) onNotServed();
  };
  useEffect(() => {
    void locate();
  }, []);

  const latest = useRef(points);
  latest.current = points;
  /** The place that the member has chosen last. Answers about any other are ignored. */
  const lastChosen = useRef<unknown>(undefined);
  const place = (end: TripEnd, address: WheelMateAddress) => {
    lastChosen.current = address;
    setPoints((now) => placePoint(now, end, address));
  };
  /** Makes a place of the last search the end that is still missing. */
  const placeNext = async (found: Prediction) => {
    lastChosen.current = found;
    const whole = await readPlace(found);
    const { pickup, dropoff } = latest.current;
    const address = whole ? await findTripEnd(whole, pickup ?? dropoff) : undefined;
    if (address === undefined || lastChosen.current !== found || !isHere()) return;
    if (address) place(latest.current.pickup ? 'dropoff' : 'pickup', address);
    else onNotServed();
  };
  return { ...points, own, place, placeNext, clearDropoff: () => setPoints(({ pickup }) => ({ pickup })) };
}
