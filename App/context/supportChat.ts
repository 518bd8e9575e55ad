import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import { storage } from 'App/platform/storage';
import {
  sendChatMessage,
  setChatProperties,
  setChatUser,
  showConversations,
  startChat,
} from 'App/platform/supportChat';
import type { Booking, CountryCode, User } from 'App/services/records';

export function initFreshchat(country: CountryCode | undefined): void {
  if (!country) {
    console.log('countryCode not found in freshchat init');
    return;
  }
  startChat(
    country === 'MY'
      ? { appId: settings.FRESHCHAT_MY_APP_ID, appKey: settings.FRESHCHAT_MY_APP_KEY }
      : { appId: settings.FRESHCHAT_ID_APP_ID, appKey: settings.FRESHCHAT_ID_APP_KEY },
  );
}

const FIELDS = ['email', 'firstName', 'lastName', 'phoneCountryCode', 'phone'] as const;

/** A member's record, or what a sign-up form knows of somebody so far. */
export type ChatPerson = Partial<Record<(typeof FIELDS)[number] | 'phoneNumber', string | null>>;

function tellWhoAsks(person: ChatPerson): void {
  const known = { ...person, phone: person.phone || person.phoneNumber };
  setChatUser(Object.fromEntries(FIELDS.flatMap((field) => (known[field] ? [[field, known[field]]] : []))));
}

export const initFreshchatUser = (user: User): void => tellWhoAsks(user);

/** Opens the conversations with support. */
export function initSupportChat(person?: ChatPerson): void {
  if (person) tellWhoAsks(person);
  showConversations();
}

const writeTime = (instant: string) => local(instant).locale('en').format('DD-MMM-YYYY hh:mm a');

/** Opens the conversations with a question about this booking, so that support need not ask which one it is. */
export async function initFreshchatBooking(booking: Booking, role: 'guest' | 'host'): Promise<void> {
  const { refNo, requestStartAt, requestEndAt, listing } = booking;
  const person = role === 'guest' ? booking.user : listing.user;
  const label = role === 'guest' ? 'Guest' : 'Host';
  const type = role.toUpperCase();
  setChatProperties({
    ref: refNo,
    'User Type': type,
    'Booking on Cogwell': `${settings.BACK_OFFICE_URL}/bookings?refNo=${encodeURIComponent(refNo)}`,
    'Request Start': writeTime(requestStartAt),
    'Request End': writeTime(requestEndAt),
    country: (await storage.get('@countryCode')) ?? '',
    [`${label} Name`]: person?.displayName ?? '',
    [`${label} Phone`]: `${person?.phoneCountryCode ?? ''}${person?.phoneNumber ?? ''}`,
  });
  sendChatMessage(
    `Auto message: \n\nType: ${type}\nThis is a query regarding Booking ref no: ${refNo}`,
    role,
  );
  showConversations();
}
