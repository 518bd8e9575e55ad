import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type {
  BookingAddress,
  WheelMateAddress,
  WheelMateBookingRequest,
} from 'App/services/records/chauffeur';
import type { Outcome } from 'App/services/refusal';

const KEPT = ['placeId', 'name', 'description', 'addressLine_1', 'addressLine_2', 'postalCode'];
/** How the dispatch service names the parts of an address. It gets no others. */
const SENT_AS: Readonly<Record<string, string>> = {
  ...Object.fromEntries([...KEPT, 'country', 'region', 'city', 'geo', 'notes'].map((key) => [key, key])),
  addressLine1: 'addressLine_1',
  addressLine2: 'addressLine_2',
  stateRegionProvince: 'region',
};

/** `region` and `stateRegionProvince` are both sent as `region`: the one that stands later in the record counts. */
export const bookingAddress = (address: WheelMateAddress): BookingAddress =>
  Object.fromEntries(
    Object.entries(address).flatMap(([key, value]) =>
      Object.hasOwn(SENT_AS, key) ? [[SENT_AS[key], value]] : [],
    ),
  );

/**
 * Whether the back end has the booking already, though its answer got lost. If the very first request is refused, nothing
 * was booked: a booking found for these hours is an older one, perhaps to another place.
 */
function lookFor(
  request: WheelMateBookingRequest,
  registrationNo: string,
  isFirstTry: boolean,
): Look<unknown> {
  const isSameTime = (one: string, other: string) => Date.parse(one) === Date.parse(other);
  return async (outcome) => {
    if (isFirstTry && outcome?.kind === 'refused') return null;
    const answer = await api.getWMBooking(1, 50, 'accepted');
    if (!answer.ok) return OUTCOME_UNKNOWN;
    const made = answer.data.rows.find(
      ({ car, bookingStartAt, bookingEndAt }) =>
        car?.registrationNo === registrationNo &&
        isSameTime(bookingStartAt, request.bookingStartAt) &&
        isSameTime(bookingEndAt, request.bookingEndAt),
    );
    return made ? { kind: 'done', data: made } : null;
  };
}

/** Books a driver and pays, once. `looksFirst` is for another try after a lost answer. */
export function bookDriver(
  request: WheelMateBookingRequest,
  registrationNo: string,
  looksFirst: boolean,
): Promise<Outcome<unknown>> {
  const look = lookFor(request, registrationNo, !looksFirst);
  return sendOrLook<unknown>(() => api.postWMBooking(request), look, looksFirst);
}
