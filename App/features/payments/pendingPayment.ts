import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import { refusalOf } from 'App/services/refusal';
import type { RouteName } from 'App/shell/navigation/openRoute';
import type { StoredPayment } from './ActivePaymentIntent';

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

const PAID_THROUGH_BOOKING = ['dodi', 'grabPay'];

/** A refusal says that there is nothing left to pay; an ended sign-in, a lost connection or a busy server says nothing. */
function read<T>(
  answer: HttpResponse<T>,
  kind: string,
  detailOf: (body: T) => PaymentState['detail'],
): PaymentState | null {
  if (answer.ok) return { kind, detail: detailOf(answer.data) };
  return refusalOf(answer) ? { kind, detail: {} } : null;
}

/** How a payment stands; null when that can't be learnt now. */
export async function askPayment(
  api: PaymentService,
  { uuid = '', entityId = '', meta, paymentMethod, paymentIntentDetail }: StoredPayment,
): Promise<PaymentState | null> {
  const channel = paymentMethod?.channel ?? '';
  const isWallet = Boolean(meta?.ewalletType);
  if (isWallet || PAID_THROUGH_BOOKING.includes(channel)) {
    const answer = await api.getBooking(entityId);
    return read(answer, isWallet ? 'e-wallet' : channel, (booking) => ({
      ...booking.paymentIntent,
      booking,
    }));
  }
  if (paymentIntentDetail) return { detail: paymentIntentDetail, kind: channel, isChauffeur: true };
  return read(
    await api.getPaymentIntent(uuid),
    meta?.bank_code ? 'virtual-account' : 'card',
    (intent) => intent,
  );
}

export const isOpen = ({ detail }: PaymentState) =>
  detail.status === 'pending' || detail.status === 'processing';

const OVO = { channelCode: 'OVO', name: 'OVO', currency: 'IDR', channelCategory: 'EWALLET' };
const WEB_WALLETS = ['DANA', 'LINKAJA', 'SHOPEEPAY', 'GOPAY', 'dodi', 'grabPay'];

/** Where an open payment goes on; null for a means of payment that this version of the app doesn't know. */
export function paymentPage(detail: PaymentState['detail']): { route: RouteName; params: object } | null {
  const { booking, uuid, meta, paymentMethod } = detail;
  const wallet = meta?.ewalletType || paymentMethod?.metadata?.ewalletType;
  if (wallet === 'OVO') {
    const pricing = booking?.listing?.bookingPrice ?? {};
    return { route: 'EWalletOVOScreen', params: { wallet: OVO, booking, pricing, checkPayment: true } };
  }
  if (wallet) {
    const isKnown = WEB_WALLETS.includes(String(wallet));
    return isKnown ? { route: 'EWalletPaymentWeb', params: { booking, checkPayment: true } } : null;
  }
  const link = meta?.checkoutUrl;
  if (!link) return { route: 'VirtualBankProcessingScreen', params: { paymentIntentId: uuid } };
  return { route: 'EWalletPaymentMy', params: { booking: detail, link, screen: 'WM' } };
}
