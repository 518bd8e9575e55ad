import type { HttpResponse } from 'App/platform/http/types';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { AddOnPolicy, Address, ErrorBody } from 'App/services/records';
import { useEffect, useState } from 'react';
import type { AddOnSelection } from '../../params';
import {
  type AddOnOptionName,
  dropPlace,
  initialHours,
  optionAfterPress,
  type TripPlaces,
} from './addOnRules';

type Price = { policy: AddOnPolicy; isKnown: boolean };

/** Reads the price for the area in which the address lies. `isKnown` is false when only the area was found. */
async function loadPrice(option: AddOnOptionName, address: Address): Promise<HttpResponse<Price, ErrorBody>> {
  const [lng = 0, lat = 0] = address.geo?.coordinates ?? [];
  const area = await api.getGeofenceById({ lat, lng });
  if (!area.ok) return area;
  const { id: geofenceId } = area.data;
  const price = await api.getAddonPolicy({ policySlug: option, geofenceId });
  const policy = price.ok ? price.data : { basePrice: 0, geofenceId };
  return { ...area, data: { policy, isKnown: price.ok } };
}

const NO_PLACES: TripPlaces = {};

export interface AddOnOffer {
  allowDriver?: boolean;
  allowDelivery?: boolean;
  allowBookingWithoutDriver?: boolean;
  /** Whole hours. */
  bookingDuration: number;
  /** Called with true while the price of the service is being loaded. */
  setLoading: (loading: boolean) => void;
  /** Called at each change of the service, its addresses, hours or price. */
  onSelectAddress: (choice: AddOnSelection) => void;
}

/** Indonesia: the chosen service with its addresses, hours and price. */
export function useAddOn(offer: AddOnOffer) {
  const { allowDriver = false, allowDelivery = false, allowBookingWithoutDriver = true } = offer;
  const needsDriver = allowDriver && !allowBookingWithoutDriver;
  const [option, setOption] = useState<AddOnOptionName | undefined>(needsDriver ? 'with-driver' : undefined);
  const [{ pickup, dropOff }, setPlaces] = useState(NO_PLACES);
  const [driverHours, setDriverHours] = useState(() => initialHours(offer.bookingDuration));

  const price = useLoaded<Price>(
    () => loadPrice(option as AddOnOptionName, pickup as Address),
    option && pickup ? `${option} ${pickup.id}` : null,
  );
  useEffect(() => offer.setLoading(price.isLoading), [price.isLoading]);

  const policy = price.data?.policy;
  useEffect(() => {
    offer.onSelectAddress({
      type: option ?? 'no-addon',
      pickupAddress: pickup,
      dropOffAddress: dropOff,
      addOnPolicy: policy,
      driverDuration: option === 'with-driver' ? driverHours : undefined,
    });
  }, [option, pickup, dropOff, policy, driverHours]);

  return {
    option,
    pressOption: (pressed: AddOnOptionName) => {
      const next = optionAfterPress(option, pressed, { allowDelivery, needsDriver });
      if (next === option) return;
      setOption(next);
      setPlaces(NO_PLACES);
    },
    pickup,
    dropOff,
    setPickup: (address: Address) => setPlaces((places) => ({ ...places, pickup: address })),
    setDropOff: (address: Address) => setPlaces((places) => ({ ...places, dropOff: address })),
    dropAddress: (deleted: Address) => setPlaces((places) => dropPlace(places, deleted)),
    driverHours,
    setDriverHours,
    policy,
    /** The price could not be loaded. Without this flag, the service would look free of charge. */
    isPriceMissing:
      !price.isLoading && (price.isFailed || price.refusal !== null || price.data?.isKnown === false),
    loadPrice: price.load,
  };
}

export type AddOn = ReturnType<typeof useAddOn>;
