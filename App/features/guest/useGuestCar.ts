/*
 * Finds the id of a guest's car, loads the record and logs a view once it is there. If there is no
 * id, or the request is refused or fails, it leaves a message for the next screen and goes back.
 */
import { APP_INFO } from 'App/base/appInfo';
import { t } from 'App/base/translations/Translator';
import { carEventData } from 'App/domain/car/carCard';
import type { VisitOrigin } from 'App/domain/car/visit';
import { goBack } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';

export interface GuestCarParams {
  uuid?: string;
  /** Shown while the whole record loads. */
  data?: Listing;
  /** Set by a link. Its id counts, not `uuid`. */
  route?: { id?: string };
  origin?: VisitOrigin;
}

function logView(car: Listing) {
  const view = carEventData(car);
  logEvent({ key: 'view_guest_listing', data: view }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'view_guest_listing', ...view } });
}

/** Loads the car for which the screen was opened. Closes the screen if that fails. */
export function useGuestCar({ uuid, route }: GuestCarParams): Listing | null {
  // A `route` wins even when it has no id: { uuid: 'c3', route: {} } gives null, not 'c3'. An
  // empty id becomes null too.
  const id = (route ? route.id : uuid) || null;
  const {
    data: car,
    isFailed,
    refusal,
  } = useLoaded(() => api.guestCarItem(id ?? '', { deviceId: APP_INFO.DEVICE_ID }), id);
  const isGone = id === null || refusal !== null;

  // Depends on the car object, so a new object after another load logs a second view.
  useEffect(() => {
    if (car) logView(car);
  }, [car]);
  // A missing id or a refusal takes precedence over a failure when the text is chosen.
  useEffect(() => {
    if (!isGone && !isFailed) return;
    tellNextScreen(t(isGone ? 'guest_car_gone' : 'network_error'), 'danger');
    goBack();
  }, [isGone, isFailed]);

  return car;
}
