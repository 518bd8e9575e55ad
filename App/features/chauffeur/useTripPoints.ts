import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { useIsHere } from 'App/requests/useIsHere';
import type { Place } from 'App/services/records';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { useEffect, useState } from 'react';
import { findOwnPlace } from './ownPlace';
import type { TripEnd } from './params';
import { findTripEnd, isSameZone } from './zones';

type TripPoints = Partial<Record<TripEnd, WheelMateAddress>>;

const otherEnd = (end: TripEnd): TripEnd => (end === 'pickup' ? 'dropoff' : 'pickup');

/** A new point takes away the one at the other end if no driver goes from one to the other. */
export function placePoint(points: TripPoints, end: TripEnd, address: WheelMateAddress): TripPoints {
  const other = points[otherEnd(end)];
  return { [end]: address, ...(other && isSameZone(other, address) && { [otherEnd(end)]: other }) };
}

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
    // The member may have chosen a place meanwhile.
    if (found) setPoints((now) => (now.pickup ? now : placePoint(now, 'pickup', found)));
    else if (found === null && isHere()) onNotServed();
  };
  useEffect(() => {
    void locate();
  }, []);

  return {
    ...points,
    own,
    place: (end: TripEnd, address: WheelMateAddress) => setPoints((now) => placePoint(now, end, address)),
    clearDropoff: () => setPoints(({ pickup }) => ({ pickup })),
  };
}
