import type { Booking } from 'App/services/records';

const UNDER_WAY: readonly Booking['status'][] = ['active', 'waiting_for_inspection', 'return_car'];

const isUnderWay = ({ status }: Booking) => UNDER_WAY.includes(status);

/** One trip at a time is shown as active. */
export const bookingsByTab = (list: readonly Booking[], history: readonly Booking[]) => ({
  active: list.filter(isUnderWay).slice(0, 1),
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
