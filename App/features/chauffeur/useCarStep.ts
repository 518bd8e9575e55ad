import { openRoute } from 'App/navigation/openRoute';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { api } from 'App/services/api';
import { useState } from 'react';
import type { TripParams } from './params';

/** Leads from the places of a trip to its car: to the list of the member's cars or, without one, to the form for a new one. */
export function useCarStep() {
  /** Undefined until it is known. */
  const [hasListings, setHasListings] = useState<boolean>();
  const [hasServiceCars, setHasServiceCars] = useState<boolean>();
  /** The trip for which the member is asked where its car is to come from. */
  const [asked, setAsked] = useState<TripParams>();
  const read = async () => {
    const [listings, cars] = await Promise.all([api.getMyCars(), api.getWMCar()]);
    if (listings.ok) setHasListings(listings.data.length > 0);
    if (cars.ok) setHasServiceCars(cars.data.rows.length > 0);
  };
  // Somebody who has added a car and comes back, such as to change the places, goes on with that car.
  useKeepFresh(read, { onVisit: read });

  const open = (trip: TripParams, isNew: boolean) => {
    setAsked(undefined);
    if (isNew) openRoute('WheelMateAddCarFormScreen', { ...trip, callback: () => void read() });
    else openRoute('WheelMateSelectCarScreen', trip);
  };
  return {
    asked,
    open,
    /** Where it isn't known whether there are cars, the list of cars finds out. */
    goOn: (trip: TripParams) =>
      hasListings ? setAsked(trip) : open(trip, hasListings === false && hasServiceCars === false),
  };
}

export type CarStep = ReturnType<typeof useCarStep>;
