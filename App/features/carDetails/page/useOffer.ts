/*
 * Keeps the chosen period and turns it into an offer. A caller sets the period and calls check,
 * which raises choice and so asks the service anew; until the first choice the price on the car
 * record counts. The result also decides whether other cars are loaded, and refuse lays a refusal
 * from the checkout over it.
 */
import { t } from 'App/base/translations/Translator';
import { positionSoon } from 'App/context/location/positionSoon';
import { type BookingPeriod, type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { useIsHere } from 'App/requests/useIsHere';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { ErrorBody, ListingDetails } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { type Offer, offerOf, reasonOf } from './offer';
import { daysOf } from './order';

/** The chosen period, what the car costs then, and other cars where this one can hardly be had. */
export function useOffer(car: ListingDetails, given: BookingPeriod) {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const isHere = useIsHere();
  const [period, setPeriod] = useState(given);
  /** Counts the periods chosen here: the same one, chosen again, is checked again. */
  const [choice, setChoice] = useState(0);
  /** The no to the last look before the checkout, and the choice that it is about. */
  const [late, setLate] = useState<{ choice: number; refusal: ErrorBody }>();
  const instants = instantsOf(period);

  const check = useLoaded(async () => {
    const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instants ?? {};
    const position = await positionSoon(lastPosition);
    return api.checkAvailability({ listingUUID: car.uuid, requestStartAt, requestEndAt, ...position });
  }, choice || null);
  // With choice 0 the car's own price counts, and only if the period yields instants; from choice
  // 1 on that price is ignored.
  const first = offerOf(instants && car.bookingPrice, choice ? check : null);
  // The late refusal lasts only for its own choice: one given at choice 2 stops counting as soon
  // as choice is 3. Before any refusal late is undefined, which equals no choice.
  const offer: Offer = late?.choice === choice ? { kind: 'refused', refusal: late.refusal } : first;

  const isOutside = first.kind === 'quote' && first.quote.isOutOfAvailability === true;
  const isTaken = first.kind === 'refused' && reasonOf(first.refusal) === 'not_available';
  const others = useLoaded(
    () => api.getCarsSuggestion({ listingUUID: car.uuid, ...daysOf(period) }),
    isOutside || isTaken ? `choice ${choice}` : null,
  );

  const { isFailed, refusal } = check;
  useEffect(() => {
    // Reasons known to reasonOf are shown by the notice or the dialog, so only other refusals and
    // failures flash a message.
    const isAnswered = refusal === null || reasonOf(refusal);
    if ((isFailed || !isAnswered) && isHere())
      showFlashMessage(refusal?.message || t(isFailed ? 'network_error' : 'something_went_wrong'), 'danger');
  }, [isFailed, refusal]);

  return {
    period,
    instants,
    offer,
    others,
    setPeriod,
    check: () => setChoice((count) => count + 1),
    checkAgain: check.load,
    refuse: (no: ErrorBody) => setLate({ choice, refusal: no }),
  };
}
