import type { Booking, BookingStatus, User } from 'App/services/records';
import { isOnTrip } from '../rentalTabs';

type Act = 'complete' | 'abandon' | 'pay' | 'end' | 'again';

export interface ActionButton {
  act: Act;
  /** Translation key. */
  title: string;
  disabled?: boolean;
}

type ShownBooking = Pick<Booking, 'status'> & {
  listing: Pick<Booking['listing'], 'status' | 'deletedAt' | 'availability'>;
};

const canBookAgain = ({ status, deletedAt, availability }: ShownBooking['listing']) =>
  status === 'approved' && deletedAt === null && availability.length > 0;

/** A booking can end while it still stands among the current ones. */
const ENDED: readonly BookingStatus[] = ['cancelled', 'withdrawn', 'completed', 'pending_refund'];
export const hasEnded = ({ status }: Pick<Booking, 'status'>) => ENDED.includes(status);

/** For a booking that waits for its guest's papers. */
export function profileAction(kycStatus: User['kycStatus']): ActionButton {
  const isPending = kycStatus === 'pending';
  const title = isPending ? 'PENDING APPROVAL' : 'COMPLETE MY PROFILE';
  return { act: 'complete', title, disabled: isPending };
}

/** What a guest can do with a booking. `history`: it was opened among the past ones. */
export function bookingActions(
  { status, listing }: ShownBooking,
  history: boolean,
  kycStatus: User['kycStatus'],
): ActionButton[] {
  if (status === 'incomplete_profile') return [profileAction(kycStatus)];
  if (history || hasEnded({ status })) {
    return [{ act: 'again', title: 'book_again_btn', disabled: !canBookAgain(listing) }];
  }
  if (status === 'processing') {
    return [
      { act: 'abandon', title: 'cancel_btn' },
      { act: 'pay', title: 'pay_btn' },
    ];
  }
  const title = status === 'accepted' ? 'cancel_book_btn' : 'withdraw_book_btn';
  return [{ act: 'end', title, disabled: isOnTrip({ status }) }];
}
