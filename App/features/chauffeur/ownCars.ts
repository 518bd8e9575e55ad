/*
 * Brings two kinds of car into one WheelMateCar shape, so that later steps tell them apart only by
 * isListed. useOwnCars reads the listings, then the service's cars, and ownCars filters and joins
 * them, listings first.
 */
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { HostListing } from 'App/services/records';
import type { ServiceCar } from 'App/services/records/chauffeur';
import type { WheelMateCar } from './params';

/**
 * A year that is missing or not a number becomes undefined: Number('abc') gives NaN, which ||
 * replaces.
 */
const listedCar = ({ uuid, registrationNo = '', model, features }: HostListing): WheelMateCar => ({
  carId: uuid,
  registrationNo,
  isListed: true,
  model: {
    name: model?.name ?? '',
    year: Number(model?.year) || undefined,
    brand: { name: model?.brand?.name ?? '' },
  },
  transmission: features.find((slug) => slug.includes('trans')) ?? '',
});

const serviceCar = ({ id, registrationNo, model, transmission }: ServiceCar): WheelMateCar => ({
  carId: id,
  isListed: false,
  registrationNo,
  model,
  transmission,
});

/** The cars that a driver can drive: those that the operator has approved for renting, and those added for this. */
export const ownCars = (listings: readonly HostListing[], cars: readonly ServiceCar[]): WheelMateCar[] => [
  ...listings.filter(({ status }) => status === 'approved').map(listedCar),
  ...cars.filter(({ deletedAt }) => !deletedAt).map(serviceCar),
];

/**
 * Compares the ids as text, so 7 and '7' are the same car.
 */
export const isSameCar = (one: WheelMateCar | undefined, other: WheelMateCar) =>
  String(one?.carId) === String(other.carId);

export const useOwnCars = () =>
  useLoaded(async () => {
    const listings = await api.getMyCars();
    // A failed answer is handed on as it is, and the second request isn't made.
    if (!listings.ok) return listings;
    const cars = await api.getWMCar();
    return cars.ok ? { ...cars, data: ownCars(listings.data, cars.data.rows) } : cars;
  });
