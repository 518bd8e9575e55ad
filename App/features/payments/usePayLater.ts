import { AnalyticUtils, paymentItemOf } from 'App/domain/payment/AnalyticUtils';
import { useBookingRun } from 'App/domain/payment/bookingRun';
import type { PayLaterParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { usePrice } from 'App/domain/payment/usePrice';
import { requestedWay } from 'App/domain/payment/walletData';
import type { BookingProgress, BookingRequest } from 'App/services/records';
import { useState } from 'react';

/** How the guest pays: what the request needs beside their choices in the checkout. */
export type Way = Partial<
  Pick<BookingRequest, 'paymentType' | 'ewalletsData' | 'bookingId' | 'virtualBankCode'>
>;

/** For the pages after the checkout, whose PAY books a car that is then paid for on a page of its own. */
export function usePayLater({ booking, listing, pricing }: PayLaterParams) {
  const { paymentType: _, location: __, ...choices } = booking;
  const [userPromoUUID, setPromo] = useState(booking.userPromoUUID);
  const { quote, refusal, promoTrouble, isPriceSeen } = usePrice({
    first: pricing,
    choices: { ...choices, userPromoUUID },
    isSeen: true,
    dropPromo: () => setPromo(null),
  });
  const { isRunning, trouble = refusal, pay } = useBookingRun(booking);
  const order: PayLaterParams = { booking: { ...booking, userPromoUUID }, listing, pricing: quote };

  const payBy = (way: Way) => {
    const request = { ...order.booking, ...way };
    const onPaid = ({ netAmount: value, currency }: BookingProgress) => {
      const wallet = requestedWay(request) ?? '';
      const paymentType = Object.hasOwn(E_WALLET_CODE, wallet) ? 'e-wallet' : wallet;
      AnalyticUtils.paymentInfo({ items: [paymentItemOf(listing)], value, currency, paymentType });
    };
    return pay({ request, confirm: isPriceSeen, onPaid });
  };
  /** `order` is for a next page that asks for more before it books. */
  return { order, quote, promoTrouble, trouble, isPaying: isRunning, payBy };
}

export type PayingLater = ReturnType<typeof usePayLater>;
