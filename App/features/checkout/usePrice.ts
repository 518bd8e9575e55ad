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

type Wish = Omit<AvailabilityCheck, keyof Position>;

/** Whether the price belongs to what is chosen now. "address": it was refused, and an address may be why. */
type Standing = 'asking' | 'current' | 'failed' | 'address';

function troubleOf(answer: Failure<ErrorBody>): { standing: Standing; message: string } {
  const outcome = outcomeOf(answer);
  const refusal = outcome.kind === 'refused' ? outcome.refusal : null;
  const said = refusal ? refusal.message : outcome.kind === 'failed' ? outcome.message : undefined;
  return {
    standing: Number(refusal?.code) === 400 ? 'address' : 'failed',
    message: said || t(answer.status === null ? 'network_error' : 'checkout_trouble'),
  };
}

/**
 * What the car costs with all that is chosen. Every new wish is asked about at once, and only the newest one's answer
 * counts; until it comes, and when none comes, the last price stays.
 */
export function usePrice(first: Quote, wish: Wish) {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const [quote, setQuote] = useState(first);
  const [standing, setStanding] = useState<Standing>('asking');
  const newest = useRef(0);
  const endMessage = useRef(() => {});
  const isHere = useIsHere(() => endMessage.current());

  /** Answers with the new price, if there is one. */
  const ask = async (): Promise<Quote | null> => {
    newest.current += 1;
    const request = newest.current;
    endMessage.current();
    setStanding('asking');
    const position = await positionSoon(lastPosition);
    if (request !== newest.current) return null;
    const answer = await api.checkAvailability({ ...wish, ...position });
    if (request !== newest.current || answer.problem === 'CANCEL_ERROR') return null;
    if (answer.ok) {
      setQuote(answer.data);
      setStanding('current');
      return answer.data;
    }
    const trouble = troubleOf(answer);
    setStanding(trouble.standing);
    if (isHere()) endMessage.current = showMessage({ message: trouble.message, type: 'danger' });
    return null;
  };

  useEffect(() => {
    void ask();
    return () => {
      newest.current += 1;
    };
  }, [JSON.stringify(wish)]);

  return { quote, standing, askAgain: ask };
}
