/*
 * Joins the parts of the second checkout step into one hook: the price with its promo, the ways to
 * pay, and the run that sends the booking. The chosen promo feeds the price, the total of that
 * price feeds the payment choice, and the means of payment decide the button and where a press
 * leads. `pay` builds the request from what is chosen at the press and hands it to the run with a
 * `confirm` that can still hold it back. The promo and payment type are also reported to
 * `keepChosen`, and `params.chosen` is where both start from.
 */
import { useCountry } from 'App/context/country';
import { getUserLocation } from 'App/context/location';
import { countryOf } from 'App/domain/car/countryOf';
import { paymentItemOf } from 'App/domain/payment/AnalyticUtils';
import { useBookingRun } from 'App/domain/payment/bookingRun';
import { choicesIn, firstChoice, methodOf } from 'App/domain/payment/choice/paymentMeans';
import { usePaymentChoice } from 'App/domain/payment/choice/usePaymentChoice';
import type { ReportPayment } from 'App/domain/payment/params';
import { reportBooked, reportPromo } from 'App/domain/payment/reportBooking';
import { usePrice } from 'App/domain/payment/usePrice';
import { type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { warnIfBegun } from 'App/domain/period/warnIfBegun';
import { openRoute } from 'App/navigation/openRoute';
import type { Position } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import payment from 'App/state/payment';
import { useEffect, useState } from 'react';
import { bookingRequestOf, extrasOf } from '../bookingRequest';
import type { CheckoutParams, PromoChoice } from '../params';
import { NO_PROMO } from '../promos/promoRules';
import { payButtonOf, wayToPay } from './paymentRules';

function usePositionAtStart(): Position | null {
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    // A failed lookup is swallowed on purpose: the position stays null and the booking request is
    // built with that.
    getUserLocation().then(setPosition, () => {});
  }, []);
  return position;
}

/** The chosen promo, and the price with it. */
function usePromo({ item, chosen, ...params }: CheckoutParams, instants: Instants) {
  const { bookingPromo, pricingPolicy } = item.bookingPrice;
  // Read on the first render only. A promo kept from before wins over the one in the booking
  // price, even if it says that there is none; an empty code becomes null.
  const [promo, setPromo] = useState<PromoChoice>(
    chosen?.promo ?? { id: bookingPromo?.userPromoUUID ?? null, code: bookingPromo?.code || null },
  );
  const price = usePrice({
    first: item.bookingPrice,
    choices: {
      listingUUID: item.uuid,
      ...instants,
      userPromoUUID: promo.id,
      ...extrasOf(countryOf(item.pricing), params),
    },
    dropPromo: () => setPromo(NO_PROMO),
  });
  // The promo page gets a callback through its route and answers by calling it, which changes
  // `promo` here and with it the choices given to `usePrice`.
  const choosePromo = () =>
    openRoute('PromoTabScreen', {
      selectedPromoUUID: promo.id,
      selectedPromoCode: promo.code,
      booking: { ...instants, listingUUID: item.uuid },
      setPromo: (id, chosen) => setPromo({ id, code: chosen }),
      checkout: true,
      bookingPrice: price.quote,
      defaultPolicy: pricingPolicy,
    });
  return { promo, choosePromo, price };
}

/** What the second step shows, and what PAY does. `showPayment` scrolls to the ways to pay. */
export function useStepTwo(params: CheckoutParams, showPayment: () => void) {
  const dispatch = useAppDispatch();
  const { item, origin } = params;
  const country = countryOf(item.pricing);
  // While the guest's country is unknown, the car's own is assumed, so the guest doesn't count as
  // being abroad.
  const { code = country } = useCountry();
  const isAbroad = code !== country;
  // Without a period both instants are empty strings, so the hooks below still run in the same
  // order on each render.
  const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instantsOf(params) ?? {};
  const instants = { requestStartAt, requestEndAt };
  const position = usePositionAtStart();
  const { promo, choosePromo, price } = usePromo(params, instants);
  const { quote, priceState, promoTrouble, isPriceSeen } = price;
  const run = useBookingRun({ listingUUID: item.uuid, ...instants });
  const paying = usePaymentChoice({
    total: quote.totalAmount,
    choices: choicesIn(country, isAbroad),
    firstChoice: (methods) => params.chosen?.paymentType ?? firstChoice(country, isAbroad, methods),
  });
  const paymentType = paying.means.type;
  // An earlier failure belongs to the way of paying it happened with. The effect compares the
  // method's id, so a reloaded list with the same method doesn't clear it.
  useEffect(run.forgetFailure, [paymentType, methodOf(paying.means)?.id]);
  useEffect(() => params.keepChosen?.({ promo, paymentType }), [promo, paymentType]);

  const pay = async () => {
    // Worked out once per press, so the method in the request and the one handled in `confirm` are
    // the same.
    const way = wayToPay(paying.means);
    const method = 'method' in way ? way.method : undefined;
    const request = bookingRequestOf({
      country,
      params,
      instants,
      promoId: promo.id,
      position,
      paymentType,
      paymentMethodId: method?.id,
    });
    if (promo.id !== null) reportPromo(promo.code, request);
    // Answers true only if the request may go out. The checks come first, so a trip that has begun
    // or an unseen price changes nothing; after them the method is made the default, even where
    // the way then leads to the alert.
    const confirm = async () => {
      if (warnIfBegun(params) || !(await isPriceSeen())) return false;
      if (method) dispatch(payment.paymentDefaultRequest(method.id));
      if (way.to === 'request') return true;
      if (way.to === 'alert') {
        paying.setMethodMissing(true);
        showPayment();
      } else openRoute(way.to, { booking: request, listing: item, pricing: quote });
      return false;
    };
    const onPaid: ReportPayment = (progress, isInstant = false) =>
      reportBooked(
        { request, item: paymentItemOf(item), origin, promoCode: promo.code },
        { progress, isInstant },
      );
    await run.pay({ request, confirm, onPaid });
    // Runs once the attempt is over, whatever came of it, as paying may have changed what the
    // guest can pay with.
    paying.refresh();
  };

  return {
    country,
    promo,
    promoTrouble,
    choosePromo,
    quote,
    paying,
    pay,
    isPriceSeen,
    isPriceLoading: priceState === 'loading',
    isPriceOutdated: priceState === 'failed' || priceState === 'refused',
    priceRefusal: price.refusal,
    isSending: run.isRunning,
    trouble: run.trouble,
    button: payButtonOf(paying.means),
  };
}

export type StepTwo = ReturnType<typeof useStepTwo>;
