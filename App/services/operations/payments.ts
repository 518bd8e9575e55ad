import { list, maybe, number, record, text } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  type Id,
  PaymentChannels,
  PaymentMethod,
  type Period,
  type Position,
  PublicPromo,
  pageOf,
  UserPromo,
} from '../records';

type Checkout = Partial<Period & Position> & { listingId?: Id };

/** Until when the promo holds. */
const Redeemed = record({ expires: maybe(text) });

export const paymentOperations = ({ payment, wallet, promo, promoWheelMate }: Clients) => ({
  getPayments: () => payment.get(list(PaymentMethod), 'payment-method'),
  defaultPayment: (id: Id) => payment.patch(unread, path`payment-method/make-primary/${id}`, {}),
  unlinkPayment: (id: Id) => payment.delete(unread, path`payment-method/${id}`),
  getPaymentChannels: () => payment.get(PaymentChannels, 'payment-method/xendit/payment-channels'),
  getWalletBalance: () => wallet.get(record({ walletBalance: number }), 'balance'),

  getPromos: (checkout?: Checkout | null) => promo.get(list(UserPromo), 'user-promos', checkout ?? undefined),
  addPromo: (form: { code: string }) => promo.post(Redeemed, 'user-promos', form),
  refreshPromo: () => promo.post(unread, 'user-promos/refresh', {}),
  getPublicPromos: (page: number, perPage: number) =>
    promo.get(pageOf(PublicPromo), 'promos', { page, perPage }),
  addWMPromo: (form: { code: string }) => promoWheelMate.post(Redeemed, 'user-promos', form),
});
