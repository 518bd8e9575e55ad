import { awaitsHost } from 'App/domain/inspection/inspections';
import type { Booking, BookingStatus } from 'App/services/records';
import type { RentParams } from './params';

type WithStatus = Pick<Booking, 'status'>;

const UNDER_WAY: readonly BookingStatus[] = ['active', 'waiting_for_inspection', 'return_car'];

const isUnderWay = ({ status }: WithStatus) => UNDER_WAY.includes(status);

/** "start_driving" stands among the upcoming bookings, though the guest has the car already. */
export const isOnTrip = (booking: WithStatus) => isUnderWay(booking) || booking.status === 'start_driving';

const ENDED: readonly BookingStatus[] = ['cancelled', 'withdrawn', 'completed', 'pending_refund'];

/** A booking can end while the app still has it in the list of current ones. */
export const hasEnded = ({ status }: WithStatus) => ENDED.includes(status);

/** Whether the guest waits: for their payment to arrive, or for the host's answer to the request or to an inspection. */
export const awaitsAnswer = (booking: WithStatus) =>
  booking.status === 'processing' || booking.status === 'requested' || awaitsHost(booking);

export const bookingsByTab = (list: readonly Booking[], history: readonly Booking[]) => ({
  active: list.filter(isUnderWay),
  upcoming: list.filter((booking) => !isUnderWay(booking)),
  history,
});

export type RentalTab = keyof ReturnType<typeof bookingsByTab>;

/** The tab that is open when the guest arrives. */
export function firstTab({ tab, refNo }: NonNullable<RentParams>, list: readonly Booking[]): RentalTab {
  const { active, upcoming } = bookingsByTab(list, []);
  // A trip that was booked for the next hours is under way at once.
  if (active.some((booking) => booking.refNo === refNo)) return 'active';
  if (tab === 'upcoming' || refNo) return 'upcoming';
  return active.length || !upcoming.length ? 'active' : 'upcoming';
}

/** The tab that is open once the bookings have changed: the page follows a trip that was the last one in its tab. */
export function tabAfter(open: RentalTab, before: readonly Booking[], now: readonly Booking[]): RentalTab {
  const trips = bookingsByTab(before, [])[open];
  const moved = now.find(({ id }) => trips.some((trip) => trip.id === id));
  return moved && !bookingsByTab(now, [])[open].length ? firstTab({ refNo: moved.refNo }, now) : open;
}

type Tags = Partial<Record<BookingStatus, string>>;

const CURRENT_TAGS: Tags = {
  requested: 'requested',
  accepted: 'accepted',
  payment_failed: 'payment_failed',
  waiting_for_inspection: 'waiting_for_inspection',
  start_driving: 'start_driving',
  return_car: 'return_car',
  incomplete_profile: 'incomplete_profile',
  processing: 'pending_payment',
};

const PAST_TAGS: Tags = { completed: 'completed', cancelled: 'cancelled', pending_refund: 'rejected' };

/** What `BookingStatusTag` shows on a card. Some bookings need no tag. */
export const getStatusTag = (status: BookingStatus, history?: boolean) =>
  (history ? PAST_TAGS : CURRENT_TAGS)[status];
