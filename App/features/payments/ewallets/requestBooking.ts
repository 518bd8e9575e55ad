import { t } from 'App/base/translations/Translator';
import { openBooking, rememberOther } from 'App/domain/payment/openBooking';
import { OpenRequest } from 'App/domain/payment/openRequest';
import type { BookingToPay } from 'App/domain/payment/params';
import { rememberPayment } from 'App/domain/payment/rememberPayment';
import { isMalaysian, walletCode } from 'App/domain/payment/walletData';
import type { Failure } from 'App/platform/http/types';
import { api } from 'App/services/api';
import type { BookingRequest, ErrorBody } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';

export const paidBy = (booking: BookingRequest, ewalletType: string, phone?: string): BookingRequest =>
  isMalaysian(ewalletType)
    ? { ...booking, paymentType: ewalletType, ewalletsData: {} }
    : { ...booking, ewalletsData: { ...(phone && { phone }), ewalletType } };

/** An answer that only says that the service failed is told apart from one that never came. */
export function outcomeOfFailure(answer: Failure<ErrorBody>): Outcome<never> {
  const outcome = outcomeOf<never>(answer);
  if (outcome.kind !== 'failed' || outcome.message || answer.status === null) return outcome;
  return { kind: 'failed', message: t('checkout_trouble') };
}

/**
 * Books a car that an e-wallet pays for. When the answer to this or an earlier try was lost, the car is taken by the
 * guest's own booking: then that one is paid, and no second one is made.
 */
export async function requestBooking(
  request: BookingRequest,
  wallet: string,
  phone?: string,
): Promise<Outcome<BookingToPay>> {
  await OpenRequest.set(request, true);
  const answer = await api.bookingRequest(paidBy(request, wallet, phone));
  const booking = answer.ok
    ? answer.data
    : await openBooking(request, (payment) => walletCode(payment) === wallet);
  if (!booking) {
    await rememberOther(request);
    return answer.ok ? { kind: 'failed' } : outcomeOfFailure(answer);
  }
  // Whoever leaves the payment must find the way back to it.
  await rememberPayment(booking.id);
  await OpenRequest.remove();
  return { kind: 'done', data: booking };
}
