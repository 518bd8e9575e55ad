/*
 * Reports a payment to the analytics services once it has been quiet for a moment. reportPaid
 * turns a payment into an item, and paymentInfo holds the report back on a timer that all callers
 * share.
 */
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Listing, PaymentIntent } from 'App/services/records';

export interface PaymentInfoItem {
  item_id?: string;
  item_brand?: string;
  item_name?: string;
  item_category?: string;
}

interface PaymentInfo {
  items: readonly [PaymentInfoItem];
  currency?: string;
  value?: number;
  coupon?: string;
  paymentType: string;
}

/** Milliseconds. Several screens may report the same payment: only the last report within this time is sent. */
const DELAY = 1000;

function sendPaymentInfo({ items, coupon, currency, value, paymentType: payment_type }: PaymentInfo): void {
  const [{ item_brand: car_brand, item_category: car_type, item_id: car_id }] = items;
  // These three get flat fields of the one item; coupon and currency go only into the stream
  // below.
  logEvent({ key: 'add_payment_info', data: { car_brand, car_type, car_id, value, payment_type } }, [
    'leanplum',
    'firebase',
    'appsflyer',
  ]);
  streamEvent({
    topic: 'add_payment_info',
    data: JSON.stringify({ items, coupon, currency, value, payment_type }),
  });
}

let timer: ReturnType<typeof setTimeout>;

export const AnalyticUtils = {
  paymentInfo: (info: PaymentInfo): void => {
    // Reports at 0 and 400 ms lead to one event at 1400 ms, with the data of the second.
    clearTimeout(timer);
    timer = setTimeout(() => sendPaymentInfo(info), DELAY);
  },
};

export const paymentItemOf = (car: Pick<Listing, 'uuid' | 'model'> | null | undefined): PaymentInfoItem =>
  car
    ? {
        item_id: car.uuid,
        item_brand: car.model.brand.name,
        item_name: car.model.name,
        item_category: car.model.type,
      }
    : {};

/** `paymentType` names the means of payment in the events. */
export function reportPaid({ amount, booking }: Partial<PaymentIntent>, paymentType: string): void {
  // Without a booking the item is empty and the currency undefined, but the amount is still
  // reported.
  const { listing } = booking ?? {};
  AnalyticUtils.paymentInfo({
    items: [paymentItemOf(listing)],
    currency: listing?.pricing.currency,
    value: amount,
    paymentType,
  });
}
