import { t } from 'App/base/translations/Translator';
import { positionSoon } from 'App/context/location/findPosition';
import type { Failure } from 'App/platform/http/types';
import { useIsHere } from 'App/requests/useIsHere';
import { api } from 'App/services/api';
import type { AvailabilityCheck, ErrorBody, Position, Quote } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { useAppSelector } from 'App/state';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';

/**
 * "current": the price is for what is chosen now. After "failed" and "refused" it is an older one. "refused": the service
 * said no to what is chosen, perhaps because of an address.
 */
type PriceState = 'loading' | 'current' | 'failed' | 'refused';

function readFailure(answer: Failure<ErrorBody>): { state: PriceState; message: string } {
  const outcome = outcomeOf(answer);
  const refusal = outcome.kind === 'refused' ? outcome.refusal : null;
  const said = refusal ? refusal.message : outcome.kind === 'failed' ? outcome.message : undefined;
  return {
    state: Number(refusal?.code) === 400 ? 'refused' : 'failed',
    message: said || t(answer.status === null ? 'network_error' : 'checkout_trouble'),
  };
}

/**
 * The price of the car with all that is chosen. Asks the service again at each change of `choices`. Until the new price has
 * come, the page goes on showing the last one.
 */
export function usePrice(first: Quote, choices: Omit<AvailabilityCheck, keyof Position>) {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const [quote, setQuote] = useState(first);
  const [priceState, setPriceState] = useState<PriceState>('loading');
  const newest = useRef(0);
  const hideMessage = useRef(() => {});
  const isHere = useIsHere(() => hideMessage.current());

  /** Answers with the new price, or null. */
  const loadPrice = async (): Promise<Quote | null> => {
    newest.current += 1;
    const request = newest.current;
    hideMessage.current();
    setPriceState('loading');
    const position = await positionSoon(lastPosition);
    if (request !== newest.current) return null;
    const answer = await api.checkAvailability({ ...choices, ...position });
    if (request !== newest.current || answer.problem === 'CANCEL_ERROR') return null;
    if (answer.ok) {
      setQuote(answer.data);
      setPriceState('current');
      return answer.data;
    }
    const failure = readFailure(answer);
    setPriceState(failure.state);
    if (isHere()) hideMessage.current = showMessage({ message: failure.message, type: 'danger' });
    return null;
  };

  useEffect(() => {
    void loadPrice();
    return () => {
      newest.current += 1;
    };
  }, [JSON.stringify(choices)]);

  return { quote, priceState, loadPrice };
}
