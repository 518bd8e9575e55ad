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

const listeners = new Set<() => void>();

export const ActivePaymentIntent = {
  get: () => storedRecord(KEY, StoredPayment),
  set: async (payment: StoredPayment) => {
    await storage.set(KEY, JSON.stringify(payment));
    for (const listener of listeners) listener();
  },
  /** Hears of each payment that is stored. */
  onStored: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  remove: () => storage.remove(KEY),
};
