import type { HttpResponse } from 'App/platform/http/types';
import { type Look, lookTwice, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { Booking, BookingProgress, BookingRequest, Id, RequestedBooking } from 'App/services/records';
import { lookForBooking } from './lookForBooking';
import type { Trip } from './openRequests';
import type { BookingToPay } from './params';
import { PAYMENT_TYPE } from './paymentTypes';
import { rememberPayment } from './rememberPayment';
import { standingOf } from './standing';
import { requestedWay, wayAfterBooking } from './walletData';

/** Milliseconds between two questions about a payment. */
const INTERVAL = 3000;
/** After so many questions in a row without an answer the member is told. */
const MAX_FAILURES = 4;

/** What became of a request for a booking. */
export type BookingOutcome =
  | { kind: 'booked'; progress: BookingProgress; isInstant: boolean }
  /** The guest has booked, and pays on a page of its own. `way` is the code of their e-wallet, or "virtual-account". */
  | { kind: 'toPay'; booking: BookingToPay; way: string; paymentIntentId: string }
  /** The payment failed, and the booking has ended. */
  | { kind: 'unpaid'; progress: BookingProgress }
  /** The service said no. */
  | { kind: 'refused'; message?: string }
  /** There is no booking yet, but the request may still arrive. `isLost`: it got no answer at all. */
  | { kind: 'unanswered'; isLost: boolean }
  /** There is a booking, but no answer about its payment. */
  | { kind: 'paymentUnknown'; id: Id }
  /** The member has signed out. */
  | { kind: 'cancelled' };

const CANCELLED = { kind: 'cancelled' } as const;
const UNANSWERED = { kind: 'unanswered', isLost: true } as const;

/** Whether the member who pays is still signed in. */
type IsPresent = () => boolean;

/**
 * Asks how a payment stands, again and again, until `isOpen` says no to the answer; for the first time after `delay`
 * milliseconds. Answers with the last answer, which is a failure when nobody knows. Null when the member has signed out.
 */
export async function followPayment<T>(
  ask: () => Promise<HttpResponse<T>>,
  isOpen: (data: T) => boolean,
  isPresent: IsPresent,
  delay = INTERVAL,
): Promise<HttpResponse<T> | null> {
  let failures = 0;
  for (let pause = delay; ; pause = INTERVAL) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    const answer = isPresent() ? await ask() : null;
    if (!answer || !isPresent()) return null;
    failures = answer.ok ? 0 : failures + 1;
    const isLast = answer.ok ? !isOpen(answer.data) : answer.status === 404 || failures === MAX_FAILURES;
    if (isLast) return answer;
  }
}

/** Follows a booking whose payment is charged at once, until it has gone through or failed. */
export async function followBooking(
  { id, isInstant }: { id: Id; isInstant?: boolean },
  isPresent: IsPresent,
  delay = 0,
): Promise<BookingOutcome> {
  let wasInstant = isInstant;
  const isOpen = (progress: BookingProgress) => {
    if (standingOf(progress.status) !== 'open') return false;
    wasInstant = progress.isInstant;
    return true;
  };
  const answer = await followPayment(() => api.getBookingStatus(id), isOpen, isPresent, delay);
  if (!answer) return CANCELLED;
  // With 404 the service doesn't know this booking. The next press of PAY looks for another one of the same trip.
  if (!answer.ok) return answer.status === 404 ? UNANSWERED : { kind: 'paymentUnknown', id };
  const { data: progress } = answer;
  return standingOf(progress.status) === 'paid'
    ? { kind: 'booked', progress, isInstant: wasInstant === true }
    : { kind: 'unpaid', progress };
}

interface Made {
  booking: BookingToPay;
  way: string;
  paymentIntentId: string | undefined;
}

/** The device keeps the payment, as the guest may leave its page: the banner on the home page leads back there. */
async function preparePayment({ paymentIntentId = '', ...made }: Made): Promise<BookingOutcome> {
  await rememberPayment(made.booking.id);
  // The next press of PAY finds the booking, and with it the account to which the money is transferred.
  if (!paymentIntentId && made.way === PAYMENT_TYPE.VIRTUAL_ACCOUNT) return { ...UNANSWERED, isLost: false };
  return { kind: 'toPay', ...made, paymentIntentId };
}

const wayOf = ({ status, paymentIntent }: Booking) =>
  standingOf(status) === 'open' && paymentIntent ? wayAfterBooking(paymentIntent) : undefined;

/** Goes on with a booking that is there, though no answer has told of it. */
function continueBooking(found: Booking, isPresent: IsPresent): Promise<BookingOutcome> {
  const way = wayOf(found);
  if (!way) return followBooking(found, isPresent);
  const booking = { ...found, listingUUID: found.listing.uuid };
  return preparePayment({ booking, way, paymentIntentId: found.paymentIntent?.uuid });
}

/** What became of a request that was sent earlier. Null when it has led to no booking. */
export async function findBooking(trip: Trip, isPresent: IsPresent): Promise<BookingOutcome | null> {
  const found = await lookTwice(lookForBooking(trip));
  if (!isPresent()) return CANCELLED;
  if (!found) return null;
  return found.kind === 'done' ? continueBooking(found.data, isPresent) : UNANSWERED;
}

/**
 * Requests a booking and follows it until its payment has gone through or failed, or the guest has to pay elsewhere. Makes
 * sure that they don't book twice: with `isRepeated`, when an earlier request for the same trip may have arrived, it first
 * looks for that booking. `confirm` is called right before the request is sent. When it says no, nothing is sent, and the
 * answer is null.
 */
export async function book(
  request: BookingRequest,
  confirm: () => Promise<boolean>,
  isPresent: IsPresent,
  isRepeated: boolean,
): Promise<BookingOutcome | null> {
  const way = requestedWay(request);
  const send = async () => ((await confirm()) ? api.bookingRequest(request) : CANCELLED);
  const look: Look<RequestedBooking | Booking> = async (answer) => {
    // A first request is refused when the guest has booked the same trip before, such as in another window.
    const wasBookedBefore = answer?.kind === 'refused' && !isRepeated;
    if (wasBookedBefore && !way) return null;
    const found = await lookForBooking(request)();
    if (found?.kind !== 'done') return found;
    const openWay = wayOf(found.data);
    if (openWay ? openWay === way : !wasBookedBefore) return found;
    // That booking waits for a payment by another way: the banner on the home page leads there.
    if (openWay) await rememberPayment(found.data.id);
    return null;
  };
  const made = await sendOrLook<RequestedBooking | Booking>(send, look, isRepeated);
  if (!isPresent()) return CANCELLED;
  switch (made.kind) {
    case 'done': {
      const { data } = made;
      if ('listing' in data) return continueBooking(data, isPresent);
      const { listingUUID, requestStartAt, requestEndAt } = request;
      const booking = { ...data, listingUUID, requestStartAt, requestEndAt };
      // A charge that has only just begun is never settled at once.
      return way
        ? preparePayment({ booking, way, paymentIntentId: data.paymentIntentUUID })
        : followBooking(data, isPresent, INTERVAL);
    }
    case 'refused':
      return { kind: 'refused', message: made.refusal.message };
    case 'failed':
      // An answer with words of its own, such as "too many tries", means that the service has not taken the request.
      return made.message
        ? { kind: 'refused', message: made.message }
        : { kind: 'unanswered', isLost: made.isLost === true };
    case 'cancelled':
      return null;
  }
}
