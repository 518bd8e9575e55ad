import type { Booking } from 'App/services/records';

type ServiceAddresses = Booking['pickupDropoffAddress'];
type Kind = ServiceAddresses[number]['type'];

const addressOf = (rows: ServiceAddresses, kind: Kind) => rows.find(({ type }) => type === kind)?.delivery;

/** Indonesia, with a driver: where the trip begins, then where it ends. One without the other is nothing. */
export function getBookingAddresses(rows: ServiceAddresses) {
  const [pickUp, dropOff] = [addressOf(rows, 'pick-up'), addressOf(rows, 'drop-off')];
  return pickUp && dropOff ? ([pickUp, dropOff] as const) : [];
}

/** Malaysia: where the car is brought to the guest, and where it is fetched. What is missing, the guest does. */
export const getAdditionalServicesDetails = (rows: ServiceAddresses = []) => ({
  deliverTo: addressOf(rows, 'car-drop-off'),
  pickUpAt: addressOf(rows, 'car-pick-up'),
});
