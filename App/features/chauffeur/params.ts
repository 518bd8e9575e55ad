import type { Id, Place } from 'App/services/records';
import type { ServiceCar, WheelMateAddress, WheelMateBooking } from 'App/services/records/chauffeur';

/** Start and end of the hours with a driver, as instants. */
export interface DriverHours {
  startDate: string;
  endDate: string;
}

export interface MapParams {
  selectedDate: DriverHours;
}

/** Where and when a driver is wanted. Each step of the booking passes it on to the next. */
export interface TripParams {
  /** With what the driver should know. */
  pickupAddress: WheelMateAddress;
  dropoffAddress: WheelMateAddress;
  pickupTime: string;
  dropoffTime: string;
}

/** One of the member's own cars. */
export interface WheelMateCar extends Pick<ServiceCar, 'registrationNo' | 'transmission' | 'model'> {
  /** The listing's uuid, or the id of a car that the car service knows. */
  carId: Id;
  isListed: boolean;
}

export interface AddCarParams extends TripParams {
  /** Called once the car is saved, even if the member has gone back from the form by then. */
  callback: () => void;
  /** The list of cars lies below the form. */
  isAboveList?: boolean;
}

export interface DriverCheckoutParams extends TripParams {
  listing: WheelMateCar;
}

export type TripEnd = 'pickup' | 'dropoff';

export interface PlaceSearchParams {
  pickupLocation?: WheelMateAddress;
  dropoffLocation?: WheelMateAddress;
  setPickupLocation: (address: WheelMateAddress) => void;
  setDropoffLocation: (address: WheelMateAddress) => void;
  focus?: TripEnd;
}

/** Stands for a drop-off at the pick-up address. */
export const SAME_AS_PICKUP = { id: 'SAME_AS_PICKUP' } as const;

export type ChosenPlace = WheelMateAddress | typeof SAME_AS_PICKUP;

export const isSameAsPickup = (place: object): place is typeof SAME_AS_PICKUP =>
  'id' in place && place.id === SAME_AS_PICKUP.id;

export interface SavedPlacesParams {
  setAddress: (place: ChosenPlace) => void;
  hidePickupOption?: boolean;
  /** Only places in this area can be chosen. */
  geofenceID?: Id | null;
  /** Called when the saved places may have changed. */
  callback?: () => void;
}

export interface SavePlaceParams {
  location: Place;
  /** How many screens close after saving. */
  jump?: number;
  callback?: () => void;
}

export type HomeParams =
  | { initialTab?: 'overview' | 'activities' | 'history' /** The link that has led here. */; route?: object }
  | undefined;

export interface BookingParams {
  data: WheelMateBooking;
}

export interface TrackingParams extends WheelMateBooking {
  pickupAddressStr: string;
  dropoffAddressStr: string;
}
