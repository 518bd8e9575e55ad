/*
 * Joins the offer and the checkout: refuse goes from useOffer into useCheckout, so a no at the
 * last look becomes the offer that the page shows.
 */
import type { ListingDetails } from 'App/services/records';
import { useCheckout } from './useCheckout';
import { useOffer } from './useOffer';
import type { Visit } from './visit';

/** From the choice of a period to the checkout. */
export function useBooking(car: ListingDetails, { period: given, origin }: Visit) {
  const { refuse, ...choice } = useOffer(car, given);
  const { isSending, submit } = useCheckout(refuse);
  const { offer, period, instants } = choice;
  return {
    ...choice,
    isSending,
    goToCheckout: () => {
      // Does nothing without a price or with a period that has no instants.
      if (offer.kind === 'quote' && instants)
        void submit({ car, quote: offer.quote, period, instants, origin });
    },
  };
}

export type Booking = ReturnType<typeof useBooking>;
