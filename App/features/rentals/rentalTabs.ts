import type { Booking } from 'App/services/records';

const UNDER_WAY: readonly Booking['status'][] = ['active', 'waiting_for_inspection', 'return_car'];

const isUnderWay = ({ status }: Pick<Booking, 'status'>) => UNDER_WAY.includes(status);

/** A trip can be on although its booking still stands among those to come: its guest needs the same card. */
export const isOnTrip = (booking: Pick<Booking, 'status'>) =>
  isUnderWay(booking) || booking.status === 'start_driving';

export const bookingsByTab = (list: readonly Booking[], history: readonly Booking[]) => ({
  active: list.filter(isUnderWay),
  upcoming: list.filter((booking) => !isUnderWay(booking)),
  history,
});

export type RentalTab = keyof ReturnType<typeof bookingsByTab>;

/** Where the guest arrives. */
export function firstTab(wanted: string | undefined, list: readonly Booking[]): RentalTab {
  const { active, upcoming } = bookingsByTab(list, []);
  if (wanted === 'upcoming') return 'upcoming';
  return active.length || !upcoming.length ? 'active' : 'upcoming';
}
