import { type Of, partial } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { Booking, PaymentIntent, paymentIntent } from 'App/services/records';

/** The one payment that the member has begun and not finished. A chauffeur's booking holds its intent in a field. */
const StoredPayment = partial({
  ...paymentIntent,
  paymentIntentDetail: PaymentIntent,
  booking: Booking,
});
export type StoredPayment = Of<typeof StoredPayment>;

const KEY = '@activePaymentIntent';

export const ActivePaymentIntent = {
  get: () => storedRecord(KEY, StoredPayment),
  set: (payment: StoredPayment) => storage.set(KEY, JSON.stringify(payment)),
  remove: () => storage.remove(KEY),
};
