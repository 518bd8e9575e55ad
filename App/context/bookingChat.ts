/*
 * Prepares the support chat for one booking: sets the booking's data as chat properties, sends a
 * first message with the reference number, then opens the conversations.
 */
import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import { sendChatMessage, setChatProperties } from 'App/platform/supportChat';
import { lastCountry } from 'App/services/lastCountry';
import type { Booking } from 'App/services/records';
import { openConversations } from './supportChat';

/**
 * The month is in English whatever the app's language, as in 05-Mar-2024 02:30 pm.
 */
const writeTime = (instant: string) => local(instant).locale('en').format('DD-MMM-YYYY hh:mm a');

/** Opens the conversations with a question about this booking, so that support need not ask which one it is. */
export async function initFreshchatBooking(booking: Booking, role: 'guest' | 'host'): Promise<void> {
  const { refNo, requestStartAt, requestEndAt, listing } = booking;
  // A guest is found on the booking itself, a host on its listing.
  const person = role === 'guest' ? booking.user : listing.user;
  const label = role === 'guest' ? 'Guest' : 'Host';
  const type = role.toUpperCase();
  // The wait for the stored country comes before the call, so the properties are set together, and
  // ahead of the message. For a guest the last two keys are `Guest Name` and `Guest Phone`.
  setChatProperties({
    ref: refNo,
    'User Type': type,
    'Booking on Cogwell': `${settings.BACK_OFFICE_URL}/bookings?refNo=${encodeURIComponent(refNo)}`,
    'Request Start': writeTime(requestStartAt),
    'Request End': writeTime(requestEndAt),
    country: (await lastCountry()) ?? '',
    [`${label} Name`]: person?.displayName ?? '',
    [`${label} Phone`]: `${person?.phoneCountryCode ?? ''}${person?.phoneNumber ?? ''}`,
  });
  sendChatMessage(
    `Auto message: \n\nType: ${type}\nThis is a query regarding Booking ref no: ${refNo}`,
    role,
  );
  await openConversations();
}
