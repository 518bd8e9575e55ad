/*
 * Turns the pending actions of the home feed into plain card data that a component can draw
 * without knowing the action. homeActions adds an entry for a newer app version, and pendingCard
 * then sends each action to the guest or the host side. Both sides look the type up in a table and
 * complete the row with the action's data. Null means that there is no card to show.
 */
import { compare } from 'App/base/compareVersions';
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { carName } from 'App/domain/car/carCard';
import type { HostTab } from 'App/features/host/params';
import type { RentalTab } from 'App/features/rentals/bookingStages';
import type { RouteName } from 'App/navigation/openRoute';
import type { Listing, PendingAction, PendingActions } from 'App/services/records';
import type { ColorName } from 'App/ui/theme/Colors';
import type { ImageKey } from 'App/ui/theme/images';

/** Something that the member should do next. The app itself adds "version" when there is a newer one. */
export type HomeAction = PendingAction | { userType?: undefined; type: 'version'; data?: undefined };

export function homeActions(feed: PendingActions, appVersion: string): HomeAction[] {
  const { pendingActions, latestAppVersion } = feed;
  // A missing version is ruled out before the comparison. With 1.0.1 as the newest and 1.0.0
  // installed, the update comes last, after the member's own actions. Otherwise the feed's own
  // array is returned, not a copy, so callers must not change it.
  const isOld = Boolean(latestAppVersion) && compare(latestAppVersion, appVersion, '>');
  return isOld ? [...pendingActions, { type: 'version' }] : pendingActions;
}

/**
 * The satisfies clause checks each label and colour, while as const keeps the exact keys, from
 * which PendingCard takes its type for status.
 */
export const PENDING_ACTION_STATUS = {
  guest_upcoming_booking: { label: 'guest_upcoming_booking_status', colour: 'statusWarning' },
  guest_active_booking: { label: 'guest_active_booking_status', colour: 'statusPositive' },
  host_upcoming_bookings: { label: 'host_upcoming_bookings_status', colour: 'statusNegative' },
  host_new_requests: { label: 'host_new_requests_status', colour: 'statusNegative' },
  host_active_bookings: { label: 'host_active_bookings_status', colour: 'statusPositive' },
  app_update: { label: 'app_update_status', colour: 'statusPositive' },
} as const satisfies Record<string, { label: TextKey; colour: ColorName }>;

export interface PendingCard {
  picture: ImageKey;
  status: keyof typeof PENDING_ACTION_STATUS;
  /** Translation key of a message, for cards without a car and a period. */
  text?: TextKey;
  /**
   * Car and period are finished texts, filled for guests only.
   */
  car?: string;
  period?: string;
  /** The booked car. If it is in the other country, the card says in whose time the period is. */
  listing?: Pick<Listing, 'pricing'>;
  button: TextKey;
  /** A route, or the app's page in the store. */
  opens: { route: RouteName; params: { tab: RentalTab | HostTab } } | 'store';
}

/**
 * The keys are the types that the feed sends. What guest cards have in common is set in guestCard.
 */
const GUEST: Record<string, Pick<PendingCard, 'status'> & { tab: RentalTab }> = {
  upcomingBooking: { status: 'guest_upcoming_booking', tab: 'upcoming' },
  activeBooking: { status: 'guest_active_booking', tab: 'active' },
};

/**
 * The row holds two messages, one for a single booking and one for more; hostCard picks between
 * them.
 */
type HostRow = Pick<PendingCard, 'picture' | 'status' | 'button'> & {
  one: TextKey;
  more: TextKey;
  tab: HostTab;
};

/**
 * Upcoming and active bookings both lead to the tab "accepted"; only requests open "new".
 */
const HOST: Record<string, HostRow> = {
  upcomingBookings: {
    picture: 'inspect',
    status: 'host_upcoming_bookings',
    button: 'check_now_btn',
    one: 'one_upcoming_booking_host',
    more: 'multiple_upcoming_bookings_host',
    tab: 'accepted',
  },
  bookingRequests: {
    picture: 'notificationIllustration',
    status: 'host_new_requests',
    button: 'respond_now_btn',
    one: 'one_booking_request_host',
    more: 'multiple_booking_requests_host',
    tab: 'new',
  },
  activeBookings: {
    picture: 'carSubmitted',
    status: 'host_active_bookings',
    button: 'check_now_btn',
    one: 'one_active_booking_host',
    more: 'multiple_active_booking_host',
    tab: 'accepted',
  },
};

const UPDATE: PendingCard = {
  picture: 'update',
  status: 'app_update',
  text: 'app_version_available',
  button: 'update now',
  opens: 'store',
};

/**
 * The type comes from the feed and can be any string. Without the check for an own key,
 * "constructor" would find what each object inherits and pass for a row.
 */
const ofType = <Row>(rows: Record<string, Row>, type: string) =>
  Object.hasOwn(rows, type) ? rows[type] : undefined;

/**
 * With the Malaysian zone set, 2026-03-01T01:00:00.000Z becomes "1 Mar, 09:00 am".
 */
const moment = (instant: string) => local(instant).format('D MMM, hh:mm a');

function guestCard(type: string, trip: PendingAction['data']): PendingCard | null {
  const row = ofType(GUEST, type);
  // A guest's action carries a single trip. An unknown type, missing data, a list or an empty
  // object gives no card.
  if (!row || !trip || Array.isArray(trip) || Object.keys(trip).length === 0) return null;
  // The period needs both ends. A trip without an end still gets its card, with the car but no
  // period.
  const { listing, requestStartAt, requestEndAt } = trip;
  return {
    picture: 'carSubmitted',
    status: row.status,
    car: listing && carName(listing),
    listing,
    period: requestStartAt && requestEndAt && [requestStartAt, requestEndAt].map(moment).join(' - '),
    button: 'view details',
    opens: { route: 'RentScreen', params: { tab: row.tab } },
  };
}

function hostCard(type: string, bookings: PendingAction['data']): PendingCard | null {
  const row = ofType(HOST, type);
  // A host's action carries a list. Anything else counts as 0 bookings and gives no card, just
  // like an empty list.
  const count = Array.isArray(bookings) ? bookings.length : 0;
  if (!row || count === 0) return null;
  // The rest, look, keeps picture, status and button, so the two messages and the tab don't end up
  // in the card. One booking takes the first message, three take the second.
  const { one, more, tab, ...look } = row;
  return { ...look, text: count === 1 ? one : more, opens: { route: 'OverviewScreen', params: { tab } } };
}

/** The card for an action. Null for an action that this version of the app doesn't know. */
export function pendingCard({ userType, type, data }: HomeAction): PendingCard | null {
  // This comes first because the app's own action has no userType and would otherwise end as null.
  // Each call returns the same UPDATE object, so it must not be changed.
  if (type === 'version') return UPDATE;
  if (userType === 'guest') return guestCard(type, data);
  return userType === 'host' ? hostCard(type, data) : null;
}
