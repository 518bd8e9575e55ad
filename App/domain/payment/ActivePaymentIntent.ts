import { type Of, partial } from 'App/base/shape';
import { sharedValue } from 'App/base/sharedValue';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import { Booking, PaymentIntent, paymentIntent } from 'App/services/records';

/** A car's payment stands in the record itself, a chauffeur's in `paymentIntentDetail`. */
const StoredPayment = partial({
  ...paymentIntent,
  paymentIntentDetail: PaymentIntent,
  booking: Booking,
});
export type StoredPayment = Of<typeof StoredPayment>;

const KEY = '@activePaymentIntent';

const lastStored = sharedValue<StoredPayment | null>(null);

/** The one payment that the member has begun and not finished. The device keeps it, so that the banner can lead back. */
export const ActivePaymentIntent = {
  get: () => storedRecord(KEY, StoredPayment),
  set: async (payment: StoredPayment) => {
    await storage.set(KEY, JSON.stringify(payment));
    lastStored.set(payment);
  },
  /** Calls the listener with each payment that is stored, until the answered function is called. */
  onStored: lastStored.subscribe,
  remove: () => storage.remove(KEY),
};
