import { t } from 'App/base/translations/Translator';
import { isMalaysian, walletCode } from 'App/domain/payment/walletData';
import type { BookingRequest } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { requestBooking } from '../requestBooking';

export const paidBy = (booking: BookingRequest, ewalletType: string, phone?: string): BookingRequest =>
  isMalaysian(ewalletType)
    ? { ...booking, paymentType: ewalletType, ewalletsData: {} }
    : { ...booking, ewalletsData: { ...(phone && { phone }), ewalletType } };

/** An answer that only says that the service failed is told apart from one that never came. */
export const withTrouble = <T>(outcome: Outcome<T>): Outcome<T> =>
  outcome.kind === 'failed' && !outcome.isLost
    ? { kind: 'failed', message: outcome.message || t('checkout_trouble') }
    : outcome;

/** Books a car that an e-wallet pays for. */
export const requestByWallet = async (request: BookingRequest, wallet: string, phone?: string) =>
  withTrouble(
    await requestBooking(paidBy(request, wallet, phone), (payment) => walletCode(payment) === wallet),
  );
