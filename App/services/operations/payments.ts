import { type Clients, path } from '../clients';
import type {
  Page,
  PaymentChannels,
  PaymentMethod,
  Period,
  Position,
  PublicPromo,
  UserPromo,
} from '../records';

type Id = string | number;
type Checkout = Partial<Period & Position> & { listingId?: Id };

export const paymentOperations = ({ payment, wallet, promo, promoWheelMate }: Clients) => ({
  getPayments: () => payment.get<PaymentMethod[]>('payment-method'),
  defaultPayment: (id: Id) => payment.patch(path`payment-method/make-primary/${id}`, {}),
  unlinkPayment: (id: Id) => payment.delete(path`payment-method/${id}`),
  getPaymentChannels: () => payment.get<PaymentChannels>('payment-method/xendit/payment-channels'),
  getWalletBalance: () => wallet.get<{ walletBalance: number }>('balance'),

  getPromos: (checkout?: Checkout | null) => promo.get<UserPromo[]>('user-promos', checkout ?? undefined),
  addPromo: (form: { code: string }) => promo.post<UserPromo>('user-promos', form),
  refreshPromo: () => promo.post('user-promos/refresh', {}),
  getPublicPromos: (page: number, perPage: number) =>
    promo.get<Page<PublicPromo>>('promos', { page, perPage }),
  addWMPromo: (form: { code: string }) => promoWheelMate.post<UserPromo>('user-promos', form),
});
