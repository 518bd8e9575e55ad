import { t } from 'App/base/translations/Translator';
import { getUserLocation } from 'App/context/location';
import { positionSoon } from 'App/context/location/findPosition';
import { type BookingPeriod, type Instants, instantsOf, NO_PERIOD } from 'App/domain/period/bookingPeriod';
import { warnIfBegun } from 'App/domain/period/warnIfBegun';
import { openRoute } from 'App/navigation/openRoute';
import { platformKind } from 'App/platform/device';
import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { ErrorBody, ListingDetails, User } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useAppDispatch, useAppSelector } from 'App/state';
import setting from 'App/state/setting';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { isOutsideAvailability, isTaken, type Offer, offerOf, reasonOf } from './offer';
import { checkoutParams, daysOf, type Order, orderEventData } from './order';
import type { Visit } from './visit';

/** The period that the member chooses, the price of the car for it, and the way to the checkout. */
export function useBooking(car: ListingDetails, { period: firstPeriod, origin }: Visit) {
  const { refuseChoice, ...choice } = useOffer(car, firstPeriod);
  const { isSending, submit } = useCheckout(refuseChoice);
  const { offer, period, instants } = choice;
  return {
    ...choice,
    isSending,
    goToCheckout: () => {
      if (offer.kind === 'quote' && instants && !choice.dropIfBegun())
        void submit({ car, quote: offer.quote, period, instants, origin });
    },
  };
}

export type Booking = ReturnType<typeof useBooking>;

/** Checks each period that the member chooses. If the car isn't free then, also loads other cars. */
function useOffer(car: ListingDetails, firstPeriod: BookingPeriod) {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const isHere = useIsHere();
  const [period, setPeriod] = useState(firstPeriod);
  /**
   * Counts the choices, so that a period is also checked when it is chosen a second time. The first period needs no check if
   * the car came with its price. Without one the car may be taken, and only the check tells.
   */
  const [choice, setChoice] = useState(() => (instantsOf(firstPeriod) && !car.bookingPrice ? 1 : 0));
  /** A choice whose price was shown, but which the check before the checkout refused. */
  const [refused, setRefused] = useState<{ choice: number; refusal: ErrorBody }>();
  const instants = instantsOf(period);

  const check = useLoaded(async () => {
    const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instants ?? {};
    const position = await positionSoon(lastPosition);
    return api.checkAvailability({ listingUUID: car.uuid, requestStartAt, requestEndAt, ...position });
  }, choice || null);
  const checkedOffer = offerOf(instants && car.bookingPrice, instants && choice ? check : null);
  const offer: Offer =
    instants && refused?.choice === choice ? { kind: 'refused', refusal: refused.refusal } : checkedOffer;

  const otherCars = useLoaded(
    () => api.getCarsSuggestion({ listingUUID: car.uuid, ...daysOf(period) }),
    isOutsideAvailability(checkedOffer) || isTaken(checkedOffer) ? `choice ${choice}` : null,
  );

  const dropIfBegun = (): boolean => {
    const isOver = warnIfBegun(period);
    if (isOver) setPeriod(NO_PERIOD);
    return isOver;
  };
  useKeepFresh(dropIfBegun);

  const { isFailed, refusal } = check;
  useEffect(() => {
    const isExplained = refusal === null || reasonOf(refusal);
    if ((isFailed || !isExplained) && isHere())
      showFlashMessage(refusal?.message || t(isFailed ? 'network_error' : 'something_went_wrong'), 'danger');
  }, [isFailed, refusal]);

  return {
    period,
    instants,
    offer,
    otherCars,
    setPeriod,
    checkPeriod: () => setChoice((count) => count + 1),
    checkAgain: check.load,
    dropIfBegun,
    refuseChoice: (reason: ErrorBody) => setRefused({ choice, refusal: reason }),
  };
}

function logOrder(order: Order, member: User | null): void {
  const data = orderEventData(order, member);
  logEvent({ key: 'request_book', data }, ['leanplum', 'firebase', 'appsflyer']);
  void streamEvent({ data: { ...data, type: 'request_book', booking_type: data.type } });
}

/** Checks once more that the car is free, and opens the checkout. Calls `onRefused` if the page can explain the refusal. */
function useCheckout(onRefused: (refusal: ErrorBody) => void) {
  const dispatch = useAppDispatch();
  const member = useAppSelector(({ user }) => user.info);

  /** iPhones need the member's position for the checkout. Where it can't be read, a window asks for it. */
  const isPositionKnown = async () => {
    try {
      if (platformKind === 'ios') await getUserLocation();
      return true;
    } catch {
      dispatch(setting.settingLocationModal({ forceShow: true }));
      return false;
    }
  };

  return useSubmit({
    send: async (order: Order): Promise<Outcome<Order>> => {
      if (!(await isPositionKnown())) return { kind: 'cancelled' };
      const answer = await api.checkAvailability({ listingUUID: order.car.uuid, ...order.instants });
      const outcome = outcomeOf(answer);
      return outcome.kind === 'done' ? { kind: 'done', data: order } : outcome;
    },
    onDone: (order) => {
      logOrder(order, member);
      openRoute('CheckoutScreenStepOne', checkoutParams(order));
    },
    onRefused: (refusal, say) =>
      reasonOf(refusal) ? onRefused(refusal) : say(refusal.message || t('something_went_wrong')),
  });
}
