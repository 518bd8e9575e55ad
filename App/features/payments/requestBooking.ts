import { t } from 'App/base/translations/Translator';
import { lookForBooking, openPaymentOf } from 'App/domain/payment/lookForBooking';
import { OpenRequest } from 'App/domain/payment/openRequests';
import type { BookingToPay } from 'App/domain/payment/params';
import { rememberPayment } from 'App/domain/payment/rememberPayment';
import { isMalaysianWallet, walletCode } from 'App/domain/payment/walletData';
import { type Look, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { BookingRequest, PaymentIntent } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';

type UnpaidBooking = BookingToPay & { paymentIntentUUID?: string };

/**
 * Books a car that is paid for afterwards, on a page of its own. When no answer comes, looks for the booking among the
 * guest's: if it is there, and waits for a payment that `isChosenWay` accepts, the guest goes on with that one.
 */
export async function requestBooking(
  request: BookingRequest,
  isChosenWay: (payment: Partial<PaymentIntent>) => boolean,
): Promise<Outcome<UnpaidBooking>> {
  const look: Look<UnpaidBooking> = async () => {
    const found = await lookForBooking(request)();
    if (found?.kind !== 'done') return found;
    const payment = openPaymentOf(found.data);
    if (payment && isChosenWay(payment)) {
      return { kind: 'done', data: { ...found.data, paymentIntentUUID: payment.uuid } };
    }
    // The guest has booked this trip before, by another way to pay: the banner on the home page leads to that payment.
    if (payment) await rememberPayment(found.data.id);
    return null;
  };
  const isRepeated = await OpenRequest.has(request);
  await OpenRequest.set(request, true);
  const outcome = await sendOrLook<UnpaidBooking>(() => api.bookingRequest(request), look, isRepeated);
  // The guest may leave the payment's page before they have paid. The banner on the home page leads back there.
  if (outcome.kind === 'done') await rememberPayment(outcome.data.id);
  if (outcome.kind === 'done' || outcome.kind === 'refused') await OpenRequest.remove();
  return outcome;
}

/** Names the e-wallet in the request: a Malaysian one as the payment type, an Indonesian one in `ewalletsData`. */
export const addWallet = (request: BookingRequest, wallet: string, phone?: string): BookingRequest =>
  isMalaysianWallet(wallet)
    ? { ...request, paymentType: wallet, ewalletsData: {} }
    : { ...request, ewalletsData: { ...(phone && { phone }), ewalletType: wallet } };

/** Without a message, the guest would read that there is no connection, although the service has answered. */
export const addFailureText = <T>(outcome: Outcome<T>): Outcome<T> =>
  outcome.kind === 'failed' && !outcome.isLost
    ? { kind: 'failed', message: outcome.message || t('checkout_trouble') }
    : outcome;

/** `phone` is for wallets that are charged by their phone number. */
export const requestByWallet = async (request: BookingRequest, wallet: string, phone?: string) =>
  addFailureText(
    await requestBooking(addWallet(request, wallet, phone), (payment) => walletCode(payment) === wallet),
  );
