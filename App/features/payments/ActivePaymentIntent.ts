import { storage } from 'App/platform/storage';
import type { PaymentIntent } from 'App/services/records';

/** The one payment that the member has begun and not finished. A chauffeur's booking holds its intent in a field. */
export interface StoredPayment extends Partial<PaymentIntent> {
  paymentIntentDetail?: PaymentIntent;
}

const KEY = '@activePaymentIntent';

export const ActivePaymentIntent = {
  /** Rejects when the stored text can't be read. */
  get: async (): Promise<StoredPayment | null> => JSON.parse((await storage.get(KEY)) ?? 'null'),
  set: (payment: StoredPayment) => storage.set(KEY, JSON.stringify(payment)),
  remove: () => storage.remove(KEY),
};
