import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { t } from 'App/base/translations/Translator';
import type { BookingProgress } from 'App/services/records';
import { presentSignIn } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { announceBooking } from './announceBooking';
import { type BookingOutcome, book, findBooking, followBooking } from './followBooking';
import { OpenRequest, type Trip } from './openRequests';
import { type Order, reportBooked, reportFailed } from './reportBooking';

interface RunState {
  isRunning: boolean;
  /** Why there is no booking, or that nobody knows: a translation key, or the text itself. */
  trouble?: string;
  booked?: BookingProgress;
}

let hideMessage = () => {};

/** Shows a banner, and answers what the checkout itself shows. `isCheckoutOpen`: the guest has not left it. */
function showOutcome(outcome: BookingOutcome, isCheckoutOpen: boolean): Omit<RunState, 'isRunning'> {
  const warn = (message: string) => {
    hideMessage = showMessage({ message, type: 'danger' });
  };
  switch (outcome.kind) {
    case 'booked':
      announceBooking(outcome.progress);
      return { booked: outcome.progress };
    case 'unpaid': {
      const trouble = outcome.progress.errorMessage || outcome.progress.message;
      if (!trouble || !isCheckoutOpen) warn(trouble || t('booking_payment_failed'));
      return { trouble };
    }
    case 'refused':
      warn(outcome.message || t('checkout_trouble'));
      return {};
    case 'unanswered':
      warn(t(outcome.isLost ? 'network_error' : 'checkout_trouble'));
      return { trouble: 'booking_request_unanswered' };
    case 'paymentUnknown':
      warn(t('booking_status_unknown'));
      return { trouble: 'booking_unclear' };
    case 'cancelled':
      return {};
  }
}

type PrepareOrder = () => Order | null | Promise<Order | null>;

type OpenOutcome = Extract<BookingOutcome, { kind: 'unanswered' | 'paymentUnknown' }>;

const isOpenOutcome = (outcome: BookingOutcome | null): outcome is OpenOutcome =>
  outcome?.kind === 'unanswered' || outcome?.kind === 'paymentUnknown';

/** Books one trip, from PAY until its payment has gone through or failed. Goes on when the guest leaves the checkout. */
function createRun(trip: Trip) {
  const isPresent = presentSignIn();
  const state = sharedValue<RunState>({ isRunning: false });
  /** Set while nobody knows what became of the latest request. */
  let open: OpenOutcome | undefined;
  /** The latest order. Undefined for a request from before the app was closed, which may have been reported then. */
  let order: Order | undefined;
  /** An earlier request got no answer, and may still arrive. */
  let isRepeated = false;

  const finish = async (outcome: BookingOutcome | null): Promise<void> => {
    open = isOpenOutcome(outcome) ? outcome : undefined;
    // Null after a repeated try: the look before it has shown that the earlier request led to no booking.
    const isSettled = outcome ? !open && outcome.kind !== 'cancelled' : isRepeated;
    if (isSettled) await OpenRequest.remove();
    if (order && outcome?.kind === 'booked') reportBooked(order, outcome);
    if (order && outcome?.kind === 'unpaid') reportFailed(outcome.progress);
    state.set({ isRunning: false, ...(outcome && showOutcome(outcome, state.isFollowed())) });
  };

  const bookOrFollow = (prepare: PrepareOrder): Promise<BookingOutcome | null> => {
    if (open?.kind === 'paymentUnknown') return followBooking(open, isPresent);
    isRepeated ||= open !== undefined;
    const prepareRequest = async () => {
      const next = await prepare();
      if (!next) return null;
      await OpenRequest.set(next.request);
      order = next;
      return next.request;
    };
    return book(trip, prepareRequest, isPresent, isRepeated);
  };

  return {
    state,
    /** Whether the same member finds this run again when they come back to the checkout. */
    isUnfinished: () => isPresent() && (state.get().isRunning || open !== undefined),
    /** `prepare` is called right before something is sent. It answers null when it leads the guest elsewhere instead. */
    pay: async (prepare: PrepareOrder): Promise<void> => {
      if (state.get().isRunning || state.get().booked) return;
      hideMessage();
      state.set({ isRunning: true });
      await finish(await bookOrFollow(prepare));
    },
    /** Finds out what became of a request from before the app was closed, and tells the guest. */
    resume: async (): Promise<void> => {
      if (state.get().isRunning) return;
      state.set({ isRunning: true });
      const outcome = await findBooking(trip, isPresent);
      // The guest hasn't asked, so they hear nothing of a failed look. The next start of the app looks again.
      if (isOpenOutcome(outcome)) return state.set({ isRunning: false });
      await finish(outcome ?? { kind: 'refused', message: t('booking_not_made') });
    },
  };
}

type BookingRun = ReturnType<typeof createRun>;

const runs = new Map<string, BookingRun>();

/** The unfinished run of this trip, or a new one. */
export function runFor(trip: Trip): BookingRun {
  const key = [trip.listingUUID, trip.requestStartAt, trip.requestEndAt].join(' ');
  const known = runs.get(key);
  if (known?.isUnfinished()) return known;
  const run = createRun(trip);
  runs.set(key, run);
  return run;
}

export const resumeBooking = (trip: Trip) => runFor(trip).resume();

/** `onBooked` is called once the trip is booked and the checkout is in view. */
export function useBookingRun(trip: Trip, onBooked: (progress: BookingProgress) => void) {
  const [run] = useState(() => runFor(trip));
  const state = useSharedValue(run.state);
  const isFocused = useIsFocused();
  const latest = useRef(onBooked);
  latest.current = onBooked;
  const { booked } = state;
  useEffect(() => {
    if (booked && isFocused) latest.current(booked);
  }, [booked, isFocused]);
  return { ...state, pay: run.pay };
}
