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

/** A phone without free space refuses to store anything. Whoever books and pays there must get on all the same. */
const unlessRefused = (change: Promise<void>) =>
  change.catch((error) => console.error('The open payment could not be stored:', error));

/** The one payment that the member has begun and not finished. The device keeps it, so that the banner can lead back. */
export const ActivePaymentIntent = {
  get: () => storedRecord(KEY, StoredPayment),
  set: async (payment: StoredPayment) => {
    await unlessRefused(storage.set(KEY, JSON.stringify(payment)));
    lastStored.set(payment);
  },
  /** Calls the listener with each payment that is stored, until the answered function is called. */
  onStored: lastStored.subscribe,
  remove: () => unlessRefused(storage.remove(KEY)),
};
