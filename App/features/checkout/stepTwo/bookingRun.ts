import { t } from 'App/base/translations/Translator';
import { presentSignIn } from 'App/services/session';
import { showMessage } from 'App/ui/flashMessage';
import { book, type Ending, lookBack, type Pending } from './followBooking';
import { type Order, reportBooked, reportFailed } from './reportBooking';

export interface RunState {
  isRunning: boolean;
  /** Why there is no booking, or why nobody knows: a translation key, or the text itself. */
  trouble?: string;
  booked?: Extract<Ending, { kind: 'booked' }>['progress'];
}

/** What is said in a banner, and what stays on the screen for who is there. */
function tell(ending: Ending, isFollowed: boolean): Omit<RunState, 'isRunning'> {
  const warn = (message: string) => showMessage({ message, type: 'danger' });
  switch (ending.kind) {
    case 'booked': {
      const { refNo } = ending.progress;
      showMessage({
        message: t('booking_successful'),
        description: refNo && t('booking_successful_ref', { value: refNo }),
        type: 'success',
        duration: 8000,
      });
      return { booked: ending.progress };
    }
    case 'failed': {
      const trouble = ending.progress.errorMessage || ending.progress.message;
      if (!trouble || !isFollowed) warn(trouble || t('booking_payment_failed'));
      return { trouble };
    }
    case 'refused':
      warn(ending.message || t('checkout_trouble'));
      return {};
    case 'lost':
      warn(t(ending.isAnswered ? 'checkout_trouble' : 'network_error'));
      return { trouble: 'booking_request_unanswered' };
    case 'unknown':
      warn(t(ending.pending.id === undefined ? 'network_error' : 'booking_status_unknown'));
      return { trouble: ending.pending.id === undefined ? 'booking_request_unanswered' : 'booking_unclear' };
    case 'cancelled':
      return {};
  }
}

/** The way of one wish, a car for a time, to its booking. It goes on when the guest leaves the screen. */
function bookingRun() {
  const isPresent = presentSignIn();
  const listeners = new Set<() => void>();
  let state: RunState = { isRunning: false };
  let pending: Pending | undefined;
  /** Of the latest request that was sent. */
  let sent: Order | undefined;

  const change = (next: RunState) => {
    state = next;
    for (const listener of listeners) listener();
  };

  /** An earlier request comes first: only when nothing became of it, another one is sent. */
  const follow = async (next: () => Order | null): Promise<Ending | null> => {
    const earlier = pending && (await lookBack(pending, isPresent));
    if (earlier) return earlier;
    const order = next();
    if (!order) return null;
    sent = order;
    return book(order.request, isPresent, pending !== undefined);
  };

  const finish = (ending: Ending) => {
    pending = 'pending' in ending ? ending.pending : undefined;
    if (sent && ending.kind === 'booked') reportBooked(sent, ending);
    if (ending.kind === 'failed') reportFailed(ending.progress);
    change({ isRunning: false, ...tell(ending, listeners.size > 0) });
  };

  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    state: () => state,
    /** The same wish goes on here, for the same member. */
    isOpen: () => isPresent() && (state.isRunning || pending !== undefined),
    /** `next` is asked for what to send, and may lead elsewhere instead. */
    pay: async (next: () => Order | null): Promise<void> => {
      if (state.isRunning || state.booked) return;
      change({ isRunning: true });
      const ending = await follow(next);
      if (ending) finish(ending);
      else change({ isRunning: false });
    },
  };
}

export type BookingRun = ReturnType<typeof bookingRun>;

const runs = new Map<string, BookingRun>();

/** One for each wish: a guest who comes back to the checkout finds what they have begun there. */
export function runFor(wish: string): BookingRun {
  const known = runs.get(wish);
  if (known?.isOpen()) return known;
  const run = bookingRun();
  runs.set(wish, run);
  return run;
}
