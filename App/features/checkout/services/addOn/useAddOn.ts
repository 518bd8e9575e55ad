import type { HttpResponse } from 'App/platform/http/types';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { AddOnPolicy, Address, ErrorBody } from 'App/services/records';
import { useEffect, useState } from 'react';
import type { AddOnServicesProps } from '../AddOnServices';
import { type AddOnOptionName, hoursToStartWith, optionAfter } from './addOnRules';

type Price = { policy: AddOnPolicy; isKnown: boolean };

/** The price of the area that the address lies in. Where only the area is known, the booking's own price counts. */
async function priceAt(option: AddOnOptionName, address: Address): Promise<HttpResponse<Price, ErrorBody>> {
  const [lng = 0, lat = 0] = address.geo?.coordinates ?? [];
  const area = await api.getGeofenceById({ lat, lng });
  if (!area.ok) return area;
  const { id: geofenceId } = area.data;
  const price = await api.getAddonPolicy({ policySlug: option, geofenceId });
  const policy = price.ok ? price.data : { basePrice: 0, geofenceId };
  return { ...area, data: { policy, isKnown: price.ok } };
}

const NO_PLACES: { pickup?: Address; dropOff?: Address } = {};

/** The chosen service with its places and hours. Each change is told to whoever prices the booking. */
export function useAddOn(props: AddOnServicesProps) {
  const { allowDriver = false, allowDelivery = false, allowBookingWithoutDriver = true } = props;
  const needsDriver = allowDriver && !allowBookingWithoutDriver;
  const [option, setOption] = useState<AddOnOptionName | undefined>(needsDriver ? 'with-driver' : undefined);
  const [{ pickup, dropOff }, setPlaces] = useState(NO_PLACES);
  const [driverHours, setDriverHours] = useState(() => hoursToStartWith(props.bookingDuration));

  const price = useLoaded<Price>(
    () => priceAt(option as AddOnOptionName, pickup as Address),
    option && pickup ? `${option} ${pickup.id}` : null,
  );
  useEffect(() => props.setLoading(price.isLoading), [price.isLoading]);

  const policy = price.data?.policy;
  useEffect(() => {
    props.onSelectAddress({
      type: option ?? 'no-addon',
      pickupAddress: pickup,
      dropOffAddress: dropOff,
      addOnPolicy: policy,
      driverDuration: option === 'with-driver' ? driverHours : undefined,
    });
  }, [option, pickup, dropOff, policy, driverHours]);

  return {
    option,
    press: (pressed: AddOnOptionName) => {
      const next = optionAfter(option, pressed, { allowDelivery, needsDriver });
      if (next === option) return;
      setOption(next);
      setPlaces(NO_PLACES);
    },
    pickup,
    dropOff,
    setPickup: (address: Address | undefined) => setPlaces((places) => ({ ...places, pickup: address })),
    setDropOff: (address: Address | undefined) => setPlaces((places) => ({ ...places, dropOff: address })),
    driverHours,
    setDriverHours,
    policy,
    /** A price that did not come does not mean free of charge. */
    isPriceMissing:
      !price.isLoading && (price.isFailed || price.refusal !== null || price.data?.isKnown === false),
    askPrice: price.load,
  };
}

export type AddOn = ReturnType<typeof useAddOn>;
