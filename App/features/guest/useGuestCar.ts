import { APP_INFO } from 'App/base/appInfo';
import { t } from 'App/base/translations/Translator';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { goBack } from 'App/shell/navigation/openRoute';
import { showFlashMessage } from 'App/ui/flashMessage';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** `route` is the record of a link; its id wins. */
type Params = { GuestCarDetailsScreen: { uuid?: string; route?: { id?: string } } | undefined };

function logView({ uuid, model }: Listing) {
  const view = { uuid, brand: model.brand.name, model: model.name, year: model.year };
  logEvent({ key: 'view_guest_listing', data: view }, ['leanplum', 'firebase', 'appsflyer']);
  streamEvent({ data: { type: 'view_guest_listing', ...view } });
}

/** The car that the screen was opened for. One that can't be shown closes the screen. */
export function useGuestCar(): Listing | undefined {
  const { params } = useRoute<RouteProp<Params>>();
  const id = params?.route ? params.route.id : params?.uuid;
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
