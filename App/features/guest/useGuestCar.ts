import { APP_INFO } from 'App/base/appInfo';
import { t } from 'App/base/translations/Translator';
import { aboutCar } from 'App/domain/car/carCard';
import { goBack } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';

/** `route` is the record of a link; its id wins. */
export interface GuestCarParams {
  uuid?: string;
  route?: { id?: string };
  origin?: string;
}

function logView(car: Listing) {
  const view = aboutCar(car);
  logEvent({ key: 'view_guest_listing', data: view }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'view_guest_listing', ...view } });
}

/** The car that the screen was opened for. One that can't be shown closes the screen. */
export function useGuestCar({ uuid, route }: GuestCarParams): Listing | null {
  const id = (route ? route.id : uuid) || null;
  const {
    data: car,
    isFailed,
    refusal,
  } = useLoaded(() => api.guestCarItem(id ?? '', { deviceId: APP_INFO.DEVICE_ID }), id);
  const isGone = id === null || refusal !== null;

  useEffect(() => {
    if (car) logView(car);
  }, [car]);
  useEffect(() => {
    if (!isGone && !isFailed) return;
    showFlashMessage(t(isGone ? 'guest_car_gone' : 'network_error'), 'danger');
    goBack();
  }, [isGone, isFailed]);

  return car;
}
