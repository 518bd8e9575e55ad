import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import type { RouteName } from 'App/shell/navigation/openRoute';
import type { StoredPayment } from './ActivePaymentIntent';
import { isEWallet, isMalaysian, walletCode, walletData } from './ewallets/walletData';

export interface PaymentState {
  detail: Partial<PaymentIntent>;
  /** How analytics call the means of payment. */
  kind: string;
  /** A chauffeur's booking, which has no car. */
  isChauffeur?: boolean;
}

interface PaymentService {
  getBooking(id: number | string): Promise<HttpResponse<Booking>>;
  getPaymentIntent(uuid: string): Promise<HttpResponse<PaymentIntent>>;
}

/** How a payment stands; null when that can't be learnt now: a failed question says nothing of the payment. */
export async function askPayment(
  api: PaymentService,
  { paymentIntentDetail, ...stored }: StoredPayment,
): Promise<PaymentState | null> {
  if (paymentIntentDetail) {
    const { ok, data } = await api.getPaymentIntent(paymentIntentDetail.uuid);
    const kind = stored.paymentMethod?.channel ?? '';
    return ok ? { detail: { ...paymentIntentDetail, ...data }, kind, isChauffeur: true } : null;
  }
  const wallet = walletCode(stored);
  if (wallet) {
    const { ok, data } = await api.getBooking(stored.entityId ?? '');
    const kind = isMalaysian(wallet) ? wallet : 'e-wallet';
    return ok && data.paymentIntent ? { detail: { ...data.paymentIntent, booking: data }, kind } : null;
  }
  const { ok, data } = await api.getPaymentIntent(stored.uuid ?? '');
  return ok ? { detail: data, kind: stored.meta?.bank_code ? 'virtual-account' : 'card' } : null;
}

export const isOpen = ({ detail }: PaymentState) =>
  detail.status === 'pending' || detail.status === 'processing';

const OVO = { channelCode: 'OVO', name: 'OVO', currency: 'IDR', channelCategory: 'EWALLET' };

/** Where an open payment goes on; null for a means of payment that this version of the app doesn't know. */
export function paymentPage({
  detail,
  isChauffeur,
}: PaymentState): { route: RouteName; params: object } | null {
  const { booking, uuid = '' } = detail;
  if (isChauffeur) {
    const link = walletData(detail.meta).checkoutUrl;
    const params = { booking: detail, paymentIntentId: uuid, link, screen: 'WM' };
    return link ? { route: 'EWalletPaymentMy', params } : null;
  }
  const wallet = walletCode(detail);
  if (wallet === OVO.channelCode) {
    const pricing = booking?.listing?.bookingPrice ?? {};
    return { route: 'EWalletOVOScreen', params: { wallet: OVO, booking, pricing, checkPayment: true } };
  }
  if (!wallet) return { route: 'VirtualBankProcessingScreen', params: { paymentIntentId: uuid } };
  return isEWallet(wallet) ? { route: 'EWalletPaymentWeb', params: { booking, checkPayment: true } } : null;
}
