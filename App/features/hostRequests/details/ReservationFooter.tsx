/*
 * Picks the footer by booking status: answer buttons for 'requested', support for the statuses
 * listed in SUPPORTED, and nothing for others such as 'cancelled' or 'active'. Once a reread
 * booking is no longer 'requested', RequestFooter gives way and its local outcome goes with it.
 */
import type { Reservation } from 'App/services/records';
import { RequestFooter } from './RequestFooter';
import { SupportFooter } from './SupportFooter';

const SUPPORTED: readonly Reservation['status'][] = [
  'accepted',
  'completed',
  'return_car',
  'start_driving',
  'waiting_for_inspection',
];

interface ReservationFooterProps {
  reservation: Reservation;
  readAgain: () => void;
}

/** What the host can do about the booking now. */
export function ReservationFooter({ reservation, readAgain }: ReservationFooterProps) {
  const { status } = reservation;
  if (status === 'requested') return <RequestFooter reservation={reservation} readAgain={readAgain} />;
  return SUPPORTED.includes(status) ? <SupportFooter reservation={reservation} /> : null;
}
