/*
 * Decides which buttons a guest gets, from the status of the booking, the list it was opened from
 * and the state of the car. The functions only return descriptions; drawing and handling them is
 * left to the caller. The checks run in order and the first match wins, so an unfinished profile
 * comes before everything else, even for a past booking.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Booking, User } from 'App/services/records';
import { hasEnded, isOnTrip } from '../bookingStages';

export interface ActionButton {
  action: 'completeProfile' | 'abandon' | 'pay' | 'cancel' | 'bookAgain';
  title: TextKey;
  disabled?: boolean;
}

type ShownBooking = Pick<Booking, 'status'> & {
  listing: Pick<Booking['listing'], 'status' | 'deletedAt' | 'availability'>;
};

/**
 * `deletedAt` must be exactly `null`; with `undefined` the car counts as not bookable.
 */
const canBookAgain = ({ status, deletedAt, availability }: ShownBooking['listing']) =>
  status === 'approved' && deletedAt === null && availability.length > 0;

/** For a booking that waits until its guest is verified. */
export function profileAction(kycStatus: User['kycStatus']): ActionButton {
  const isPending = kycStatus === 'pending';
  const title = isPending ? 'PENDING APPROVAL' : 'COMPLETE MY PROFILE';
  return { action: 'completeProfile', title, disabled: isPending };
}

/** What a guest can do with a booking. `history`: the guest opened it from the list of past ones. */
export function bookingActions(
  { status, listing }: ShownBooking,
  history: boolean,
  kycStatus: User['kycStatus'],
): ActionButton[] {
  if (status === 'incomplete_profile') return [profileAction(kycStatus)];
  // The button stays visible when the car can't be booked again, but disabled.
  if (history || hasEnded({ status })) {
    return [{ action: 'bookAgain', title: 'book_again_btn', disabled: !canBookAgain(listing) }];
  }
  if (status === 'processing') {
    return [
      { action: 'abandon', title: 'cancel_btn' },
      { action: 'pay', title: 'pay_btn' },
    ];
  }
  // The title varies, the action doesn't: both wordings lead to `cancel`.
  const title = status === 'accepted' ? 'cancel_book_btn' : 'withdraw_book_btn';
  return [{ action: 'cancel', title, disabled: isOnTrip({ status }) }];
}
