import { positionSoon } from 'App/context/location/findPosition';
import { useAppDispatch, useAppSelector } from 'App/state';
import PromoActions from 'App/state/promo';
import { useEffect, useRef, useState } from 'react';
import type { PromoTabParams } from '../params';

export type PromoBooking = NonNullable<PromoTabParams>['booking'];

export const queryOf = ({ listingUUID, requestStartAt, requestEndAt }: PromoBooking = {}) => ({
  listingId: listingUUID,
  ...{ requestStartAt, requestEndAt },
});

/** Loads the member's promos, and says which of them can be used for the booking, where the member is now. */
export function useUserPromos(booking: PromoBooking) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ location }) => location.location);
  const [isLocating, setLocating] = useState(true);
  /** A later load, or the way back to another booking, makes this one pointless. */
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );

  const load = async () => {
    newest.current += 1;
    const own = newest.current;
    setLocating(true);
    const position = await positionSoon(saved);
    if (newest.current !== own) return;
    dispatch(PromoActions.promoRequest({ ...queryOf(booking), ...position }));
    setLocating(false);
  };
  return { isLocating, load };
}
