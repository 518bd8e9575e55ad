import { t } from 'App/base/translations/Translator';
import { positionSoon } from 'App/context/location/findPosition';
import type { Failure } from 'App/platform/http/types';
import { useIsHere } from 'App/requests/useIsHere';
import { api } from 'App/services/api';
import type { AvailabilityCheck, ErrorBody, Position, Quote } from 'App/services/records';
import { outcomeOf, refusalOf } from 'App/services/refusal';
import { useAppSelector } from 'App/state';
import { formatPrice } from 'App/ui/text/formatPrice';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';

/**
 * "current": the price is for what is chosen now. After "failed" and "refused" it is an older one. "refused": the service
 * said no to what is chosen, perhaps because of an address.
 */
type PriceState = 'loading' | 'current' | 'failed' | 'refused';

function readFailure(answer: Failure<ErrorBody>): { state: PriceState; refusal?: string; message: string } {
  const outcome = outcomeOf(answer);
  const refusal = outcome.kind === 'refused' ? outcome.refusal : null;
  const said = refusal ? refusal.message : outcome.kind === 'failed' ? outcome.message : undefined;
  return {
    state: Number(refusal?.code) === 400 ? 'refused' : 'failed',
    refusal: refusal?.message,
    message: said || t(answer.status === null ? 'network_error' : 'checkout_trouble'),
  };
}

/** What the price of a trip depends on, beside the guest's position. */
type Choices = Omit<AvailabilityCheck, keyof Position>;

/** Asks for the price. When the service refuses the promo, the price is without it, and `promoTrouble` says why. */
async function askForPrice(trip: AvailabilityCheck) {
  const answer = await api.checkAvailability(trip);
  const refusal = trip.userPromoUUID ? refusalOf<ErrorBody>(answer) : null;
  if (!refusal) return { answer };
  const without = await api.checkAvailability({ ...trip, userPromoUUID: null });
  // When the service says no without the promo, too, something else is wrong.
  return without.ok
    ? { answer: without, promoTrouble: refusal.message || t('invalid_promo_condition') }
    : { answer };
}

interface PriceOptions {
  /** The price that is shown until another one has come. */
  first: Quote;
  choices: Choices;
  /** The guest has just seen `first` on the page before, and it is for these choices. */
  isSeen?: boolean;
  /** Takes the promo out of `choices`, as the service does not accept it. */
  dropPromo?: () => void;
}

/**
 * The price of the car with all that is chosen. Asks the service again at each change of `choices`. Until the new price has
 * come, the page goes on showing the last one.
 */
export function usePrice({ first, choices, isSeen = false, dropPromo }: PriceOptions) {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const [quote, setQuote] = useState(first);
  const [priceState, setPriceState] = useState<PriceState>(isSeen ? 'current' : 'loading');
  /** What the service said when it refused the latest price, such as that the car has just been booked. */
  const [refusal, setRefusal] = useState<string>();
  const [promoTrouble, setPromoTrouble] = useState<string>();
  const chosen = JSON.stringify(choices);
  /** The choices for which `quote` is the price. */
  const priced = useRef(isSeen ? chosen : undefined);
  const newest = useRef(0);
  const hideMessage = useRef(() => {});
  const isHere = useIsHere(() => hideMessage.current());

  /** Answers with the new price, or null. */
  const loadPrice = async (): Promise<Quote | null> => {
    newest.current += 1;
    const request = newest.current;
    priced.current = undefined;
    hideMessage.current();
    setPriceState('loading');
    setRefusal(undefined);
    const position = await positionSoon(lastPosition);
    if (request !== newest.current) return null;
    const { answer, promoTrouble: trouble } = await askForPrice({ ...choices, ...position });
    if (request !== newest.current || answer.problem === 'CANCEL_ERROR') return null;
    if (!answer.ok) {
      const failure = readFailure(answer);
      setPriceState(failure.state);
      setRefusal(failure.refusal);
      if (isHere()) hideMessage.current = showMessage({ message: failure.message, type: 'danger' });
      return null;
    }
    priced.current = JSON.stringify(trouble ? { ...choices, userPromoUUID: null } : choices);
    setQuote(answer.data);
    setPriceState('current');
    // Without a promo, the reason why the last one was dropped goes on being shown.
    if (choices.userPromoUUID) setPromoTrouble(trouble);
    if (trouble) dropPromo?.();
    return answer.data;
  };

  /**
   * To be asked right before PAY sends anything: whether the guest has seen the price that holds now. The host may have
   * changed it a moment ago, or a promo may have ended.
   */
  const isPriceSeen = async (): Promise<boolean> => {
    const now = await loadPrice();
    if (!now) return false;
    const isSame =
      now.totalAmount === quote.totalAmount && now.bookingPromo?.code === quote.bookingPromo?.code;
    if (priceState === 'current' && isSame) return true;
    const value = formatPrice(now.totalAmount, now.currency);
    showMessage({ message: t('checkout_price_updated', { value }), type: 'warning' });
    return false;
  };

  // Goes on when the guest leaves the page: PAY may be waiting for this price.
  useEffect(() => {
    if (chosen !== priced.current) void loadPrice();
  }, [chosen]);

  return { quote, priceState, refusal, promoTrouble, loadPrice, isPriceSeen };
}
