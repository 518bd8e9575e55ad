import { jobQueue } from 'App/base/jobQueue';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { t } from 'App/base/translations/Translator';
import { countryOf } from 'App/domain/car/countryOf';
import { openRoute } from 'App/navigation/openRoute';
import type { BookingProgress, BookingRequest } from 'App/services/records';
import { presentSignIn } from 'App/services/session';
import { useAppSelector } from 'App/state';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { announceBooking } from './announceBooking';
import { type BookingOutcome, book, findBooking, followBooking } from './followPayment';
import { OpenRequests, type Trip, tripName } from './openRequests';
import type { ReportPayment } from './params';
import { type Page, pageToPay } from './pendingPayment';
import { reportFailed } from './reportBooking';

interface RunState {
  isRunning: boolean;
  /** Why there is no booking, or that nobody knows: a translation key, or the text itself. */
  trouble?: string;
  booked?: BookingProgress;
  /** Where the guest pays for the booking that was made. */
  payPage?: Page;
}

let hideMessage = () => {};

const warn = (message: string) => {
  hideMessage = showMessage({ message, type: 'danger' });
};

/** Shows a banner, and answers what the checkout itself shows. `isCheckoutOpen`: the guest has not left it. */
function showOutcome(
  outcome: BookingOutcome,
  isCheckoutOpen: boolean,
  onAddPaymentAnalyticEvent?: ReportPayment,
): Omit<RunState, 'isRunning'> {
  switch (outcome.kind) {
    case 'booked':
      announceBooking(outcome.progress);
      return { booked: outcome.progress };
    case 'toPay': {
      const { booking, way, paymentIntentId } = outcome;
      const payPage = pageToPay(way, paymentIntentId, { booking, onAddPaymentAnalyticEvent });
      if (!payPage) warn(t('payment_not_found'));
      else if (!isCheckoutOpen) showMessage({ message: t('booking_awaits_payment'), type: 'info' });
      return payPage ? { payPage } : {};
    }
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

interface Order {
  request: BookingRequest;
  /** Called right before the request is sent. Says no when the guest has to see or do something else first. */
  confirm: () => Promise<boolean>;
  /** Called once, when the booking is found to be paid. */
  onPaid: ReportPayment;
}

type OpenOutcome = Extract<BookingOutcome, { kind: 'unanswered' | 'paymentUnknown' }>;

const isOpenOutcome = (outcome: BookingOutcome | null): outcome is OpenOutcome =>
  outcome?.kind === 'unanswered' || outcome?.kind === 'paymentUnknown';

/**
 * Books one trip, by whatever way to pay: from PAY until its payment has gone through or failed, or until the guest has to
 * pay on another page. Goes on when they leave the checkout.
 */
function createRun(trip: Trip) {
  const isPresent = presentSignIn();
  const state = sharedValue<RunState>({ isRunning: false });
  /** Set while nobody knows what became of the latest request. */
  let open: OpenOutcome | undefined;
  /** Undefined for a request from before the app was closed, which may have been reported then. */
  let reportPaid: ReportPayment | undefined;
  /** The guest is looking at the checkout. Another page may lie above it. */
  let isSeen = false;
  /** An earlier request got no answer, and may still arrive. */
  let isRepeated = false;

  const finish = async (outcome: BookingOutcome | null): Promise<void> => {
    open = isOpenOutcome(outcome) ? outcome : undefined;
    // Null after a repeated try: the look before it has shown that the earlier request led to no booking.
    const isSettled = outcome ? !open && outcome.kind !== 'cancelled' : isRepeated;
    if (isSettled) await OpenRequests.remove(trip);
    if (outcome?.kind === 'booked') reportPaid?.(outcome.progress, outcome.isInstant);
    if (reportPaid && outcome?.kind === 'unpaid') reportFailed(outcome.progress);
    state.set({
      isRunning: false,
      ...(outcome && showOutcome(outcome, isSeen, reportPaid)),
    });
  };

  const bookOrFollow = async ({ request, confirm, onPaid }: Order): Promise<BookingOutcome | null> => {
    if (open?.kind === 'paymentUnknown') return followBooking(open, isPresent);
    isRepeated ||= open !== undefined || (await OpenRequests.has(trip));
    const confirmAndNote = async () => {
      if (!(await confirm())) return false;
      await OpenRequests.add(trip);
      reportPaid = onPaid;
      return true;
    };
    return book(request, confirmAndNote, isPresent, isRepeated);
  };

  const isOver = () => {
    const { booked, payPage } = state.get();
    return Boolean(booked || payPage);
  };

  return {
    state,
    setSeen: (isNow: boolean) => {
      isSeen = isNow;
    },
    /** Whether the same member finds this run again when they come back, or on the next page of the checkout. */
    isKept: () =>
      isPresent() && !isOver() && (state.get().isRunning || open !== undefined || state.isFollowed()),
    pay: async (order: Order): Promise<void> => {
      if (state.get().isRunning || isOver()) return;
      hideMessage();
      state.set({ isRunning: true });
      const outcome = await bookOrFollow(order);
      await finish(outcome);
      // The price has changed, for example, and the guest has left before they could see it.
      if (!outcome && !state.isFollowed()) warn(t('booking_not_made'));
    },
    /** Takes away the reason why the last payment failed. Called when the guest chooses another way to pay, or another card. */
    forgetFailure: (): void => {
      if (state.get().trouble && !open) state.set({ isRunning: false });
    },
    /** Finds out what became of an earlier request, and tells the guest. */
    resume: async (): Promise<void> => {
      const before = state.get();
      if (before.isRunning || isOver()) return;
      state.set({ isRunning: true });
      const outcome =
        open?.kind === 'paymentUnknown'
          ? await followBooking(open, isPresent)
          : await findBooking(trip, isPresent);
      // The guest hasn't asked, so they hear nothing of a failed look. There will be another one.
      if (isOpenOutcome(outcome)) return state.set(before);
      await finish(outcome ?? { kind: 'refused', message: t('booking_not_made') });
    },
  };
}

type BookingRun = ReturnType<typeof createRun>;

const runs = new Map<string, BookingRun>();

/** The unfinished run of this trip, or a new one. */
export function runFor(trip: Trip): BookingRun {
  const name = tripName(trip);
  const known = runs.get(name);
  if (known?.isKept()) return known;
  const run = createRun(trip);
  runs.set(name, run);
  return run;
}

/** A look that began without a connection may fail only after the line is back. So the next one waits for its end. */
const looks = jobQueue();

/** Looks once for each request whose outcome the guest does not know, and tells them what became of it. */
export const followOpenRequests = (): Promise<void> =>
  looks(async () => {
    const trips = await OpenRequests.all();
    await Promise.all(trips.map((trip) => runFor(trip).resume()));
  });

/** Opens the guest's bookings with the new one; for a car in Malaysia with a survey above them. */
function useShowBooking() {
  const user = useAppSelector((state) => state.user);
  return ({ refNo, currency }: BookingProgress) => {
    openRoute('RentScreen', { tab: 'upcoming', refNo });
    if (countryOf({ currency }) === 'MY') openRoute('SurveyScreen', { refNo, user });
  };
}

/** For a page with a PAY button. Leads the guest on as soon as they have booked and the page is in view. */
export function useBookingRun(trip: Trip) {
  const [run] = useState(() => runFor(trip));
  const { isRunning, trouble, booked, payPage } = useSharedValue(run.state);
  const isFocused = useIsFocused();
  useEffect(() => {
    run.setSeen(isFocused);
    return () => run.setSeen(false);
  }, [run, isFocused]);
  const showBooking = useShowBooking();

  useEffect(() => {
    if (!isFocused) return;
    if (booked) showBooking(booked);
    if (!payPage) return;
    openRoute('AppTab');
    openRoute(payPage.route, { ...payPage.params });
  }, [booked, payPage, isFocused]);
  // Whoever leaves with an open request is told as soon as there is an answer.
  useEffect(() => (isFocused ? () => void followOpenRequests() : undefined), [isFocused]);

  const { pay, forgetFailure } = run;
  return { isRunning: isRunning || Boolean(booked || payPage), trouble, pay, forgetFailure };
}
