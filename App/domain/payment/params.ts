import type {
  BookingPrice,
  BookingProgress,
  BookingRequest,
  EWalletData,
  Id,
  Listing,
  PaymentChannel,
  PaymentIntent,
  Payout,
  Quote,
} from 'App/services/records';
import type { WheelMateBookingRequest } from 'App/services/records/chauffeur';
import type { Trip } from './openRequests';

/** Reports the payment to analytics. Called once, when the booking is found to be paid. */
export type ReportPayment = (progress: BookingProgress, isInstant?: boolean) => void;

/** A car that the guest has chosen in the checkout, with the price that they have seen. Nothing has been sent yet. */
export interface PayLaterParams {
  booking: BookingRequest;
  listing: Listing | null;
  pricing: Quote;
}

export type EWalletOptionsParams =
  | (PayLaterParams & { screen?: undefined })
  | { booking: WheelMateBookingRequest; screen: 'WM'; paymentType?: string };

/** A booking that was made a moment ago, or an older one whose payment goes on. */
export interface BookingToPay extends Partial<Trip> {
  id: Id;
  source?: string;
  netAmount?: number;
  currency?: string;
  /** Where a new booking is paid. */
  ewalletsData?: EWalletData;
  /** Where an older one is. */
  paymentIntent?: Omit<PaymentIntent, 'booking'>;
}

export interface EWalletPaymentParams {
  booking: BookingToPay;
  /** The payment was begun earlier and goes on. */
  checkPayment?: boolean;
  onAddPaymentAnalyticEvent?: ReportPayment;
}

interface WalletParams {
  wallet: Pick<PaymentChannel, 'channelCode' | 'name'>;
}

export type EWalletPhoneParams =
  | (WalletParams & PayLaterParams & { checkPayment?: undefined })
  /** The guest has booked, and the wallet is being charged. */
  | (WalletParams & EWalletPaymentParams & { checkPayment: true; pricing: Partial<BookingPrice> });

/** For a ride with a chauffeur, paid on the page of an e-wallet. */
export interface EWalletPaymentMyParams {
  link: string;
  /** Uuid of the payment intent. */
  paymentIntentId: string;
  screen: 'WM';
  booking?: WheelMateBookingRequest | Partial<PaymentIntent>;
}

export interface VirtualBankParams {
  /** Uuid of the payment intent. */
  paymentIntentId: string;
}

export type PaymentOptionsParams = { checkout?: boolean; external?: boolean; screen?: string } | undefined;

export type CardPageParams = { checkout?: boolean } | undefined;

/** With `checkout` the form leads back to the payment from which it was opened. `type` stands in its title. */
export type PayoutFormParams = { checkout?: boolean; type?: 'Bank' } | undefined;

export interface PayoutDetailsParams {
  item: Payout;
}
