/*
 * Reports a paid booking to analytics as a single item, the car, with the amount of the payment.
 */
import type { PaymentIntent } from 'App/services/records';
import { AnalyticUtils } from './AnalyticUtils';

/** `paymentType` is how analytics call the means of payment. */
export function reportPaid({ amount, booking }: Partial<PaymentIntent>, paymentType: string): void {
  // Without a booking the event still goes out, with the amount but no car or currency.
  const { listing } = booking ?? {};
  AnalyticUtils.paymentInfo({
    items: [
      {
        item_id: listing?.uuid,
        item_brand: listing?.model.brand.name,
        item_name: listing?.model.name,
        item_category: listing?.model.type,
      },
    ],
    currency: listing?.pricing.currency,
    value: amount,
    paymentType,
  });
}
