import { bookings } from 'backend/rentals/bookings';
import type { Walk } from '../main';

/** A host reads the code on the guest's phone, and rejects the inspection: two windows close at once. */
export const walk: Walk = async ({ logIn, press, wait, scan, world }) => {
  const trip = bookings(world).find(({ status }) => status === 'waiting_for_inspection');
  await logIn(trip?.car.host.user.email ?? '');
  await press(/^Host/);
  await press(/^Upcoming/);
  await press(/^Confirming inspection/);
  await press('Confirm inspection');
  await scan(`car_inspection:${trip?.bookingInspection?.at(-1)?.id}`);
  await press('REJECT');
  await press(/^Car damage/);
  await press('OKAY');
  await press('CONFIRM');
  await wait('You rejected the inspection');
  await press('Back');
  await press(/^Explore/);
};
