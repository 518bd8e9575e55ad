import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { getUserLocation } from 'App/context/location';
import type { PaymentType } from 'App/domain/payment/paymentTypes';
import { paymentItemOf, reportPromo } from 'App/domain/payment/reportBooking';
import { type Instants, instantsOf } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { BookingProgress, Id, Position } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { formatPrice } from 'App/ui/text/formatPrice';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { wishesOf } from '../availabilityCheck';
import type { CheckoutParams } from '../params';
import { usePrice } from '../usePrice';
import { bookingRequestOf } from './bookingRequest';
import { firstChoice, payButtonOf, wayToPay } from './paymentRules';
import { useBookingRun } from './useBookingRun';
import { useWalletBalance } from './useWalletBalance';

interface Promo {
  id: Id | null;
  code: string | null;
}

function usePositionAtStart(): Position | null {
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    getUserLocation().then(setPosition, () => {});
  }, []);
  return position;
}

function usePromo({ item, ...params }: CheckoutParams, instants: Instants) {
  const { code } = useCountry();
  const { bookingPromo, pricingPolicy } = item.bookingPrice;
  const [promo, setPromo] = useState<Promo>({
    id: bookingPromo?.userPromoUUID ?? null,
    code: bookingPromo?.code || null,
  });
  const price = usePrice(item.bookingPrice, {
    listingUUID: item.uuid,
    ...instants,
    userPromoUUID: promo.id,
    ...wishesOf(code, params),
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

/** Back to the tabs, which show the new booking; in Malaysia with the survey above them. */
function useWayOn() {
  const { code } = useCountry();
  const user = useAppSelector((state) => state.user);
  return ({ refNo }: BookingProgress) => {
    openRoute('RentScreen', { tab: 'upcoming' });
    if (code !== 'ID') openRoute('SurveyScreen', { refNo, user });
  };
}

function usePayment(total: number) {
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const methods = useAppSelector((state) => state.payment.list);
  const [type, setType] = useState<PaymentType>(() => firstChoice(code, methods));
  const [isMissing, setMissing] = useState(false);
  const wallet = useWalletBalance(total, code !== 'ID');
  useEffect(() => {
    dispatch(payment.paymentListRequest());
  }, [dispatch]);
  const means = { type, total, balance: wallet.balance, methods };
  return { means, wallet, setType, isMissing, setMissing };
}

/** The price, the promo and the payment of a booking, and its way from the button on. */
export function useStepTwo(params: CheckoutParams, showPayment: () => void) {
  const t = useT();
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const { item, origin } = params;
  const { requestStartAt = '', requestEndAt = '' }: Partial<Instants> = instantsOf(params) ?? {};
  const instants = { requestStartAt, requestEndAt };
  const position = usePositionAtStart();
  const { promo, choosePromo, price } = usePromo(params, instants);
  const { quote, standing, askAgain } = price;
  const run = useBookingRun({ listingUUID: item.uuid, ...instants }, useWayOn());
  const paying = usePayment(quote.totalAmount);

  /** Nobody pays what they have not seen: the host may have changed the price a moment ago. */
  const isSeen = async () => {
    const updated = await askAgain();
    if (!updated) return false;
    if (standing === 'current' && updated.totalAmount === quote.totalAmount) return true;
    const value = formatPrice(updated.totalAmount, updated.currency);
    showMessage({ message: t('checkout_price_updated', { value }), type: 'warning' });
    return false;
  };

  const press = async () => {
    const way = wayToPay(paying.means);
    const method = 'method' in way ? way.method : undefined;
    const request = bookingRequestOf({
      ...{ country: code, params, instants, promoId: promo.id, position },
      ...{ paymentType: paying.means.type, paymentMethodId: method?.id },
    });
    if (promo.id !== null) reportPromo(promo.code, request);
    await run.pay(async () => {
      if (!(await isSeen())) return null;
      if (method) dispatch(payment.paymentDefaultRequest(method.id));
      if (way.to === 'request') {
        return { request, item: paymentItemOf(item), origin, promoCode: promo.code };
      }
      if (way.to === 'alert') {
        paying.setMissing(true);
        showPayment();
      } else openRoute(way.to, { booking: request, listing: item, pricing: { ...quote } });
      return null;
    });
    paying.wallet.refresh();
  };

  return {
    ...{ code, promo, choosePromo, quote, paying, press, showPrice: isSeen },
    ...{ isPricing: standing === 'asking', isOutdated: standing !== 'asking' && standing !== 'current' },
    ...{ isSending: run.isRunning || run.booked !== undefined, trouble: run.trouble },
    button: payButtonOf(paying.means),
  };
}

export type StepTwo = ReturnType<typeof useStepTwo>;
