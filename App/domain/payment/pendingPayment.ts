import type { RouteName } from 'App/navigation/openRoute';
import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, Id, PaymentIntent } from 'App/services/records';
import type { StoredPayment } from './ActivePaymentIntent';
import type { EWalletPaymentMyParams, EWalletPaymentParams, EWalletPhoneParams } from './params';
import { E_WALLET_CODE, PAYMENT_TYPE } from './paymentTypes';
import { isMalaysianWallet, walletCode, walletData } from './walletData';

export interface PaymentState {
  detail: PaymentIntent;
  /** Names the means of payment in the analytics events. */
  kind: string;
  /** For a ride with a chauffeur, which has no car. */
  isChauffeur?: boolean;
}

interface PaymentService {
  getBooking(id: Id): Promise<HttpResponse<Booking>>;
  getPaymentIntent(uuid: string): Promise<HttpResponse<PaymentIntent>>;
}

/** Reads how a payment stands. Null when there is no good answer, which doesn't mean that the payment has ended. */
export async function readPayment(api: PaymentService, stored: StoredPayment): Promise<PaymentState | null> {
  const { uuid = '', entityId = '', meta, paymentMethod, paymentIntentDetail } = stored;
  const wallet = paymentIntentDetail ? undefined : walletCode(stored);
  if (wallet) {
    const { ok, data: booking } = await api.getBooking(entityId);
    if (!ok || !booking.paymentIntent?.status) return null;
    const kind = isMalaysianWallet(wallet) ? wallet : 'e-wallet';
    return { kind, detail: { ...booking.paymentIntent, booking } };
  }
  if (paymentIntentDetail) {
    const answer = paymentIntentDetail.uuid ? await api.getPaymentIntent(paymentIntentDetail.uuid) : null;
    // Some services don't tell by which id to ask about a driver's payment, or don't know it: it stays as it was stored.
    if (answer && !answer.ok && answer.status !== 404) return null;
    const detail = answer?.ok ? answer.data : paymentIntentDetail;
    return { detail, kind: paymentMethod?.channel ?? '', isChauffeur: true };
  }
  const { ok, data: detail } = await api.getPaymentIntent(uuid);
  if (!ok) return null;
  return { detail, kind: meta?.bank_code ? PAYMENT_TYPE.VIRTUAL_ACCOUNT : 'card' };
}

const OVO = { channelCode: E_WALLET_CODE.OVO, name: 'OVO' };
const WALLETS: readonly string[] = Object.values(E_WALLET_CODE);

export interface Page {
  route: RouteName;
  params: object;
}

/**
 * The page on which the guest pays for a booked car. `way` is the code of their e-wallet, or "virtual-account". Null for an
 * e-wallet that this version of the app doesn't know.
 */
export function pageToPay(way: string, paymentIntentId: string, params: EWalletPaymentParams): Page | null {
  if (way === PAYMENT_TYPE.VIRTUAL_ACCOUNT) {
    return { route: 'VirtualBankProcessingScreen', params: { paymentIntentId } };
  }
  if (way === E_WALLET_CODE.OVO) {
    const { netAmount: totalAmount, currency } = params.booking;
    const charged: EWalletPhoneParams = {
      ...params,
      wallet: OVO,
      pricing: { totalAmount, currency },
      checkPayment: true,
    };
    return { route: 'EWalletOVOScreen', params: charged };
  }
  return isMalaysianWallet(way) || WALLETS.includes(way) ? { route: 'EWalletPaymentWeb', params } : null;
}

/** The page on which an open payment goes on. */
export function paymentPage({ detail, isChauffeur }: PaymentState): Page | null {
  const { booking, uuid, meta } = detail;
  if (isChauffeur) {
    const link = walletData(meta).checkoutUrl ?? '';
    const params: EWalletPaymentMyParams = { booking: detail, paymentIntentId: uuid, link, screen: 'WM' };
    return link ? { route: 'EWalletPaymentMy', params } : null;
  }
  const way = walletCode(detail);
  return way && booking
    ? pageToPay(way, uuid, {
        booking: { ...booking, listingUUID: booking.listing.uuid },
        checkPayment: true,
      })
    : pageToPay(PAYMENT_TYPE.VIRTUAL_ACCOUNT, uuid, { booking: { id: detail.entityId ?? '' } });
}
