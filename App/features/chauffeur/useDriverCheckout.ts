/*
 * Holds the state of the checkout page and turns it into one booking request. Hours, promo and
 * means of payment feed an effect that asks for the price; that price decides whether and how the
 * member can pay. A press on pay passes several checks in order, then either sends the request or
 * hands it to the e-wallet screen. The page gets its values and handlers from the returned object.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { choicesIn, firstChoice, isShort, methodOf } from 'App/domain/payment/choice/paymentMeans';
import { usePaymentChoice } from 'App/domain/payment/choice/usePaymentChoice';
import { PAYMENT_TYPE } from 'App/domain/payment/paymentTypes';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent } from 'App/services/analytics';
import type { Id } from 'App/services/records';
import type { WheelMateBookingRequest } from 'App/services/records/chauffeur';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef, useState } from 'react';
import { bookDriver, bookingAddress } from './driverBooking';
import { openActivities } from './openActivities';
import type { DriverCheckoutParams } from './params';
import { earliestStart } from './startRules';
import { useDriverPrice } from './useDriverPrice';

interface Promo {
  id: Id | null;
  code: string | null;
}
/**
 * One shared object, so setting it again when there is no promo changes no state.
 */
const NO_PROMO: Promo = { id: null, code: null };

/** Price, promo, means of payment and the booking itself. */
export function useDriverCheckout({ listing, ...trip }: DriverCheckoutParams) {
  const t = useT();
  const [hours, setHours] = useState({ start: trip.pickupTime, end: trip.dropoffTime });
  const [promo, setPromo] = useState(NO_PROMO);
  const [hasAgreed, setAgreed] = useState(false);
  // A refused price drops the promo. If there was one, its id changes, and the effect below asks
  // again without it.
  const { price, lastPrice, isLoading, askPrice, reload } = useDriverPrice(() => setPromo(NO_PROMO));
  // Drivers are paid in ringgit, which somebody in Indonesia has no wallet for.
  const isAbroad = useCountry().code === 'ID';
  // The total comes from lastPrice, not price, because price is null while a new one loads. Before
  // the first answer, it is 0.
  const paying = usePaymentChoice({
    total: lastPrice?.netAmount ?? 0,
    choices: choicesIn('MY', isAbroad),
    walletPaysAlone: true,
    firstChoice: (methods) => firstChoice('MY', isAbroad, methods),
  });
  const { type } = paying.means;
  const method = methodOf(paying.means);
  // Only a missing method makes the price wait; once one is chosen, methods that are still loading
  // don't matter.
  const isWaiting = paying.isLoadingMethods && !method;

  // `hours` is compared by identity, and only setHours replaces it, so other renders don't ask for
  // the price again.
  useEffect(() => {
    // The price may depend on the means of payment.
    if (isWaiting) return;
    void askPrice({
      bookingStartAt: hours.start,
      bookingEndAt: hours.end,
      carId: listing.carId,
      paymentMethodId: method?.id,
      ...(promo.id !== null && { userPromoId: promo.id }),
    });
  }, [promo.id, type, hours, method?.id, isWaiting]);

  // Remembers whether the last attempt failed, and tells bookDriver so on the next one. As a ref,
  // it lasts between attempts without causing a render.
  const wasLost = useRef(false);
  const booking = useSubmit({
    send: async (request: WheelMateBookingRequest) => {
      const outcome = await bookDriver(request, listing.registrationNo, wasLost.current);
      wasLost.current = outcome.kind === 'failed';
      if (outcome.kind === 'done') logEvent({ key: 'WM_Checkout_Success' }, ['leanplum', 'appsflyer']);
      return outcome;
    },
    onDone: (_, isTold) => (isTold ? openActivities() : openRoute('WheelMateSuccessBookingScreen')),
    elsewhere: { done: 'wm_request_received', failed: 'wm_not_booked', unknown: 'wm_maybe_booked' },
  });

  /** The page may have been open until after the start: then it moves, and the member sees the new hours first. */
  const renewHours = () => {
    // For a trip from 10:00 to 13:00 that is paid at 10:05, the start moves to 11:05 and the end
    // to 14:05: the length stays. True tells pay to stop, and the new hours make the effect ask
    // for a new price.
    if (local(hours.start).isAfter(local())) return false;
    const start = earliestStart(local());
    const length = Date.parse(hours.end) - Date.parse(hours.start);
    setHours({ start: start.toISOString(), end: start.add(length, 'millisecond').toISOString() });
    showMessage({ message: t('wm_start_moved'), type: 'warning' });
    return true;
  };
  const isEWallet = type === PAYMENT_TYPE.E_WALLET;
  // False while the price is null, so an unknown price never counts as free.
  const isFree = price?.netAmount === 0;
  const pay = () => {
    if (renewHours()) return;
    // The member sees the total first, and presses once more.
    if (!price) return void reload();
    // A free trip needs no method, and an e-wallet is chosen on the next screen.
    if (!isFree && !isEWallet && !method) return paying.setMethodMissing(true);
    // Built from the same hours, car and promo as the request for the price, so the member books
    // what was priced. An e-wallet sends null as its method.
    const request: WheelMateBookingRequest = {
      carId: listing.carId,
      isListed: listing.isListed,
      bookingStartAt: hours.start,
      bookingEndAt: hours.end,
      pickupAddress: bookingAddress(trip.pickupAddress),
      dropoffAddress: bookingAddress(trip.dropoffAddress),
      paymentMethodId: isEWallet ? null : (method?.id ?? null),
      promoCode: promo.code ?? '',
      paymentType: type,
      ...(promo.id !== null && { userPromoId: promo.id }),
    };
    logEvent({ key: 'WM_Checkout' }, ['leanplum']);
    // With an e-wallet, the request isn't sent here but travels to the next screen. A free trip
    // has nothing to pay there and is sent directly, like the other types.
    if (isEWallet && !isFree)
      openRoute('EWalletOptionsScreen', { booking: request, paymentType: type, screen: 'WM' });
    else void booking.submit(request).then(paying.refresh);
  };
  const isPricing = isLoading || isWaiting;
  // A payment type without an entry can't be paid with: canPay compares with true, and undefined
  // fails that.
  const isPayable = {
    [PAYMENT_TYPE.WALLET]: !isShort(paying.means) && !isWaiting,
    [PAYMENT_TYPE.CREDIT_CARD]: method !== undefined,
    [PAYMENT_TYPE.E_WALLET]: true,
  } as Partial<Record<typeof type, boolean>>;
  // The promo screen answers through setPromo. A new id then makes the effect ask for the price
  // with it.
  const choosePromo = () =>
    openRoute('PromoTabScreen', {
      selectedPromoUUID: promo.id,
      selectedPromoCode: promo.code,
      checkout: true,
      booking: {
        requestStartAt: hours.start,
        requestEndAt: hours.end,
        listingUUID: String(listing.carId),
        bookingType: 'wheelmate',
      },
      setPromo: (id, code) => setPromo({ id, code }),
      bookingPrice: {},
      defaultPolicy: null,
      promoService: 'wheelmate',
    });
  return {
    hours,
    promo,
    choosePromo,
    price,
    isPricing,
    paying,
    hasAgreed,
    setAgreed,
    pay,
    isSending: booking.isSending,
    canPay: hasAgreed && !isPricing && (isFree || isPayable[type] === true),
    payTitle: isEWallet && !isFree ? ('next_btn' as const) : ('pay_btn' as const),
  };
}
