import { sharedValue } from 'App/base/sharedValue';
import { t } from 'App/base/translations/Translator';
import { book, type Ending, findBooking, followBooking } from 'App/domain/payment/followBooking';
import { OpenRequest, type Wish } from 'App/domain/payment/openRequest';
import { type Order, reportBooked, reportFailed } from 'App/domain/payment/reportBooking';
import { sayBooked } from 'App/domain/payment/sayBooked';
import { presentSignIn } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';

export interface RunState {
  isRunning: boolean;
  /** Why there is no booking, or why nobody knows: a translation key, or the text itself. */
  trouble?: string;
  booked?: Extract<Ending, { kind: 'booked' }>['progress'];
}

let endMessage = () => {};

/** What is said in a banner, and what stays on the screen for who is there. */
function tell(ending: Ending, isFollowed: boolean): Omit<RunState, 'isRunning'> {
  const warn = (message: string) => {
    endMessage = showMessage({ message, type: 'danger' });
  };
  switch (ending.kind) {
    case 'booked':
      sayBooked(ending.progress);
      return { booked: ending.progress };
    case 'failed': {
      const trouble = ending.progress.errorMessage || ending.progress.message;
      if (!trouble || !isFollowed) warn(trouble || t('booking_payment_failed'));
      return { trouble };
    }
    case 'refused':
      warn(ending.message || t('checkout_trouble'));
      return {};
    case 'unheard':
      warn(t(ending.isLost ? 'network_error' : 'checkout_trouble'));
      return { trouble: 'booking_request_unanswered' };
    case 'unclear':
      warn(t('booking_status_unknown'));
      return { trouble: 'booking_unclear' };
    case 'cancelled':
      return {};
  }
}

type Next = () => Order | null | Promise<Order | null>;

/** The way of one wish to its booking. It goes on when the guest leaves the screen. */
function bookingRun(wish: Wish) {
  const isPresent = presentSignIn();
  const state = sharedValue<RunState>({ isRunning: false });
  /** What became of the latest request is not known yet. */
  let open: Extract<Ending, { kind: 'unheard' | 'unclear' }> | undefined;
  /** The latest request from here. One from before the app was opened anew is not reported: it may have been. */
  let sent: Order | undefined;
  /** An earlier request got no answer, and may still arrive. */
  let isRepeated = false;

  const finish = async (ending: Ending | null): Promise<void> => {
    open = ending?.kind === 'unheard' || ending?.kind === 'unclear' ? ending : undefined;
    const isSettled = ending ? !open && ending.kind !== 'cancelled' : isRepeated;
    if (isSettled) await OpenRequest.remove();
    if (sent && ending?.kind === 'booked') reportBooked(sent, ending);
    if (sent && ending?.kind === 'failed') reportFailed(ending.progress);
    state.set({ isRunning: false, ...(ending && tell(ending, state.isFollowed())) });
  };

  const follow = (next: Next): Promise<Ending | null> => {
    if (open?.kind === 'unclear') return followBooking(open, isPresent);
    isRepeated ||= open !== undefined;
    const send = async () => {
      const order = await next();
      if (!order) return null;
      await OpenRequest.set(order.request);
      sent = order;
      return order.request;
    };
    return book(wish, send, isPresent, isRepeated);
  };

  return {
    state,
    /** The same wish goes on here, for the same member. */
    isOpen: () => isPresent() && (state.get().isRunning || open !== undefined),
    /** `next` is asked for what to send, and may lead elsewhere instead. */
    pay: async (next: Next): Promise<void> => {
      if (state.get().isRunning || state.get().booked) return;
      endMessage();
      state.set({ isRunning: true });
      await finish(await follow(next));
    },
    resume: async (): Promise<void> => {
      if (state.get().isRunning) return;
      state.set({ isRunning: true });
      const ending = await findBooking(wish, isPresent);
      // Nobody is waiting for it: the next start asks again.
      if (ending?.kind === 'unheard' || ending?.kind === 'unclear') return state.set({ isRunning: false });
      await finish(ending ?? { kind: 'refused', message: t('booking_not_made') });
    },
  };
}

export type BookingRun = ReturnType<typeof bookingRun>;

const runs = new Map<string, BookingRun>();

/** One for each wish: a guest who comes back to the checkout finds what they have begun there. */
export function runFor(wish: Wish): BookingRun {
  const key = [wish.listingUUID, wish.requestStartAt, wish.requestEndAt].join(' ');
  const known = runs.get(key);
  if (known?.isOpen()) return known;
  const run = bookingRun(wish);
  runs.set(key, run);
  return run;
}

export const resume = (wish: Wish) => runFor(wish).resume();
