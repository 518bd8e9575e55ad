/*
 * Stores a payment, calls off the driver of booking 7 and looks whether the payment is still
 * stored.
 */
import { ActivePaymentIntent, type StoredPayment } from './ActivePaymentIntent';
import { forgetDriverPayment } from './rememberPayment';

/**
 * It has no entityId, so forgetDriverPayment compares the booking's id with itself and removes it.
 */
const detail = { uuid: '', status: 'pending' as const };

test.each<[string, StoredPayment, boolean]>([
  ['of that driver is forgotten', { paymentIntentDetail: { ...detail, entityId: 7 } }, false],
  ['of an unknown driver is forgotten', { paymentIntentDetail: detail }, false],
  ['of another driver is kept', { paymentIntentDetail: { ...detail, entityId: 8 } }, true],
  ['of a car is kept', { ...detail, entityId: 7 }, true],
])('when a driver is called off, the payment %s', async (_, payment, isKept) => {
  await ActivePaymentIntent.set(payment);
  // The id is text here and a number in the rows: the first row passes only if both count as the
  // same.
  await forgetDriverPayment('7');
  expect((await ActivePaymentIntent.get()) !== null).toBe(isKept);
});
