/*
 * Lists the host's cars that still lack a tracker and takes orders for one. An order is checked as
 * a whole first; then each car remembers the payment method, has its deposit taken if its listing
 * is through, and is marked as requested, which drops it from the list.
 */
import { found, refuse } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { type Car, cars } from 'backend/car/cars';
import { methodOf } from 'backend/payments/methods';
import type { MemberCall } from 'backend/person/signIns';
import { changeBalance } from 'backend/wallet/wallet';

/** Ringgit for each tracker. */
const DEPOSIT = 180;

/**
 * A request that is still 'incomplete' counts as no tracker, so such a car can be ordered for.
 */
const hasTracker = ({ trackingDeviceRequest }: Car) =>
  trackingDeviceRequest !== undefined && trackingDeviceRequest.status !== 'incomplete';

/** The host's Malaysian cars that guests can find, and that have no tracker yet. */
export const carsWithoutTracker = ({ world, me }: MemberCall): Car[] =>
  cars(world).filter(
    (car) => car.host === me && car.country === 'MY' && car.status === 'approved' && !hasTracker(car),
  );

/** Takes the deposit for a tracker that was ordered. Before the operator has let the listing through, nothing is taken. */
export function takeDeposit(world: World, car: Car): void {
  const isThrough = car.status === 'approved' || car.status === 'set_availability';
  if (!car.depositFrom || !isThrough) return;
  const method = methodOf(world, car.host, car.depositFrom);
  if (method?.channel === 'wallet') changeBalance(world, car.host, -DEPOSIT, { type: 'payment' });
  // Clearing the mark keeps a second call from charging again; a car that is not through keeps it,
  // so a later call can still take the deposit.
  car.depositFrom = undefined;
}

export function orderTrackers({ world, me, body }: MemberCall): void {
  const ids = Array.isArray(body.listingIds) ? body.listingIds.map(String) : [];
  const ordered = cars(world).filter((car) => car.host === me && ids.includes(String(car.id)));
  // An unknown id, another host's car or a repeated id makes the counts differ: [12, 12] is two
  // ids but one car.
  if (ordered.length === 0 || ordered.length !== ids.length)
    throw refuse(422, 'Something is missing', { errors: ['listingIds'] });
  if (ordered.some(hasTracker)) throw refuse(409, 'This car has a tracker already');
  const { id } = found(methodOf(world, me, String(body.paymentMethodId)), 'Payment method');
  const deliveryAddress = found(
    me.addresses.find((address) => String(address.id) === String(body.deliveryId)),
    'Address',
  );
  // Starts only after the checks above, so that their refusal leaves no car half ordered.
  for (const car of ordered) {
    car.depositFrom = id;
    takeDeposit(world, car);
    car.trackingDeviceRequest = { status: 'requested', shipped: false, deliveryAddress };
  }
}
