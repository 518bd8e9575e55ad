import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { useEffect, useState } from 'react';
import type { TripParams } from './params';

/** Leads from the places of a trip to its car: to the list of the member's cars or, without one, to the form for a new one. */
export function useCarStep() {
  const [hasListings, setHasListings] = useState(false);
  const [hasServiceCars, setHasServiceCars] = useState(false);
  /** The trip for which the member is asked where its car is to come from. */
  const [asked, setAsked] = useState<TripParams>();
  const read = async () => {
    const listings = await api.getMyCars();
    if (!listings.ok) return;
    setHasListings(listings.data.length > 0);
    const cars = await api.getWMCar();
    if (cars.ok) setHasServiceCars(cars.data.rows.length > 0);
  };
  useEffect(() => {
    void read();
  }, []);

  const open = (trip: TripParams, isNew: boolean) => {
    setAsked(undefined);
    if (isNew) openRoute('WheelMateAddCarFormScreen', trip);
    else openRoute('WheelMateSelectCarScreen', trip);
  };
  return {
    asked,
    open,
    goOn: (trip: TripParams) => (hasListings ? setAsked(trip) : open(trip, !hasServiceCars)),
  };
}

export type CarStep = ReturnType<typeof useCarStep>;
