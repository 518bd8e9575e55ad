import { logEvent, streamEvent } from 'App/services/analytics';

export interface PaymentInfoItem {
  item_id?: string;
  item_brand?: string;
  item_name?: string;
  item_category?: string;
}

export interface PaymentInfo {
  items: readonly [PaymentInfoItem];
  currency?: string;
  value?: number;
  coupon?: string;
  paymentType: string;
}

/** Several screens may report the same payment: the last one within this time counts. */
const WAIT = 1000;

function report({ items, coupon, currency, value, paymentType: payment_type }: PaymentInfo): void {
  const [{ item_brand: car_brand, item_category: car_type, item_id: car_id }] = items;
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
    clearTimeout(timer);
    timer = setTimeout(() => report(info), WAIT);
  },
};
