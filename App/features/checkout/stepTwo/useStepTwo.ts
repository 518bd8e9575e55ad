import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { getUserLocation } from 'App/context/location';
import { paymentItemOf } from 'App/domain/payment/AnalyticUtils';
import { useBookingRun } from 'App/domain/payment/bookingRun';
import { usePaymentChoice } from 'App/domain/payment/choice/usePaymentChoice';
import { reportPromo } from 'App/domain/payment/reportBooking';
import { usePrice } from 'App/domain/payment/usePrice';
import { type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { warnIfBegun } from 'App/domain/period/warnIfBegun';
import { openRoute } from 'App/navigation/openRoute';
import type { BookingProgress, Position } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { formatPrice } from 'App/ui/text/formatPrice';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { bookingRequestOf, extrasOf } from '../bookingRequest';
import type { CheckoutParams } from '../params';
import type { PromoChoice } from '../promos/promoRules';
import { choicesIn, firstChoice, payButtonOf, wayToPay } from './paymentRules';

function usePositionAtStart(): Position | null {
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    getUserLocation().then(setPosition, () => {});
  }, []);
  return position;
}

/** The chosen promo, and the price with it. */
function usePromo({ item, ...params }: CheckoutParams, instants: Instants) {
  const { code } = useCountry();
  const { bookingPromo, pricingPolicy } = item.bookingPrice;
  const [promo, setPromo] = useState<PromoChoice>({
    id: bookingPromo?.userPromoUUID ?? null,
    code: bookingPromo?.code || null,
  });
  const price = usePrice(item.bookingPrice, {
    listingUUID: item.uuid,
    ...instants,
    userPromoUUID: promo.id,
    ...extrasOf(code, params),
  });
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

/** Opens the guest's bookings with the new one; in Malaysia with a survey above them. */
function useShowBooking() {
  const { code } = useCountry();
  const user = useAppSelector((state) => state.user);
  return ({ refNo }: BookingProgress) => {
    openRoute('RentScreen', { tab: 'upcoming' });
    if (code !== 'ID') openRoute('SurveyScreen', { refNo, user });
  };
}

/** What the second step shows, and what PAY does. `showPayment` scrolls to the ways to pay. */
export function useStepTwo(params: CheckoutParams, showPayment: () => void) {
  const t = useT();
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const { item, origin } = params;
  const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instantsOf(params) ?? {};
  const instants = { requestStartAt, requestEndAt };
  const position = usePositionAtStart();
  const { promo, choosePromo, price } = usePromo(params, instants);
  const { quote, priceState, loadPrice } = price;
  const run = useBookingRun({ listingUUID: item.uuid, ...instants }, useShowBooking());
  const paying = usePaymentChoice({
    total: quote.totalAmount,
    choices: choicesIn(code),
    firstChoice: (methods) => firstChoice(code, methods),
  });

  /** Answers whether the guest has seen the price that holds now: the host may have changed it a moment ago. */
  const checkPrice = async () => {
    const updated = await loadPrice();
    if (!updated) return false;
    if (priceState === 'current' && updated.totalAmount === quote.totalAmount) return true;
    const value = formatPrice(updated.totalAmount, updated.currency);
    showMessage({ message: t('checkout_price_updated', { value }), type: 'warning' });
    return false;
  };

  const pay = async () => {
    const way = wayToPay(paying.means);
    const method = 'method' in way ? way.method : undefined;
    const request = bookingRequestOf({
      ...{ country: code, params, instants, promoId: promo.id, position },
      ...{ paymentType: paying.means.type, paymentMethodId: method?.id },
    });
    if (promo.id !== null) reportPromo(promo.code, request);
    await run.pay(async () => {
      if (warnIfBegun(params) || !(await checkPrice())) return null;
      if (method) dispatch(payment.paymentDefaultRequest(method.id));
      if (way.to === 'request') {
        return { request, item: paymentItemOf(item), origin, promoCode: promo.code };
      }
      if (way.to === 'alert') {
        paying.setMethodMissing(true);
        showPayment();
      } else openRoute(way.to, { booking: request, listing: item, pricing: { ...quote } });
      return null;
    });
    paying.wallet.refresh();
  };

  return {
    ...{ code, promo, choosePromo, quote, paying, pay, checkPrice },
    isPriceLoading: priceState === 'loading',
    isPriceOutdated: priceState === 'failed' || priceState === 'refused',
    isSending: run.isRunning || run.booked !== undefined,
    trouble: run.trouble,
    button: payButtonOf(paying.means),
  };
}

export type StepTwo = ReturnType<typeof useStepTwo>;
