/*
 * Loads the car's record for the visit's period and the member's position, logs the view once it
 * arrives and returns it, or null until then. If the car is refused or the request fails, it takes
 * the screen away itself, so a caller has only the car or null to deal with.
 */
import { t } from 'App/base/translations/Translator';
import { positionSoon } from 'App/context/location/positionSoon';
import { aboutCar } from 'App/domain/car/carCard';
import { instantsOf } from 'App/domain/period/bookingPeriod';
import { useIsHere } from 'App/requests/useIsHere';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { ListingDetails } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { useLeave } from './useLeave';
import type { Visit } from './visit';

function logView(car: ListingDetails, origin: string): void {
  const data = { ...aboutCar(car), origin };
  for (const key of ['view_listing', 'test_view_listing'])
    logEvent({ key, data }, ['leanplum', 'firebase', 'appsflyer']);
  void streamEvent({ data: { type: 'view_listing', ...data } });
}

/** The very car that the page was opened for, priced for the period that led here. */
export function useCar({ id, period, origin }: Visit): ListingDetails | null {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const isHere = useIsHere();
  const leave = useLeave();
  const {
    data: car,
    isFailed,
    refusal,
  } = useLoaded(async () => {
    // The position is waited for first because it goes out with the period in the same request.
    const position = await positionSoon(lastPosition);
    return api.getCarDetails(id ?? '', { ...instantsOf(period), ...position });
  }, id);
  // A missing id counts like a refusal: both get the message that the car is gone, while a failed
  // request gets the network one.
  const isGone = id === null || refusal !== null;

  useEffect(() => {
    if (car) logView(car, origin);
  }, [car]);
  useEffect(() => {
    if (!isGone && !isFailed) return;
    // Only the message depends on isHere; the screen is left in either case.
    if (isHere()) showFlashMessage(t(isGone ? 'guest_car_gone' : 'network_error'), 'danger');
    leave();
  }, [isGone, isFailed]);

  return car;
}
