import { APP_INFO } from 'App/base/appInfo';
import { t } from 'App/base/translations/Translator';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { goBack } from 'App/shell/navigation/openRoute';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useEffect, useState } from 'react';

/** `route` is the record of a link; its id wins. */
export interface GuestCarParams {
  uuid?: string;
  route?: { id?: string };
  origin?: string;
}

function logView({ uuid, model }: Listing) {
  const view = { uuid, brand: model.brand.name, model: model.name, year: model.year };
  logEvent({ key: 'view_guest_listing', data: view }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'view_guest_listing', ...view } });
}

/** The car that the screen was opened for. One that can't be shown closes the screen. */
export function useGuestCar({ uuid, route }: GuestCarParams): Listing | undefined {
  const id = route ? route.id : uuid;
  const [car, setCar] = useState<Listing>();

  useEffect(() => {
    let current = true;
    setCar(undefined);
    api.guestCarItem(id ?? '', { deviceId: APP_INFO.DEVICE_ID }).then(({ ok, status, data }) => {
      if (!current) return;
      if (!ok) {
        showFlashMessage(t(status === 404 ? 'guest_car_gone' : 'network_error'), 'danger');
        return goBack();
      }
      logView(data);
      setCar(data);
    });
    return () => {
      current = false;
    };
  }, [id]);

  return car;
}
