import type {
  Booking,
  BookingPrice,
  BookingProgress,
  BookingRequest,
  Id,
  Listing,
  PaymentChannel,
  PaymentIntent,
  Payout,
  RequestedBooking,
} from 'App/services/records';
import type { WheelMateBookingRequest } from 'App/services/records/chauffeur';

/** Reports the payment to analytics. Called once, when the booking is found to be paid. */
export type ReportPayment = (progress: BookingProgress) => void;

export type EWalletOptionsParams =
  | { booking: BookingRequest; listing: Listing | null; pricing: BookingPrice; screen?: undefined }
  | { booking: WheelMateBookingRequest; screen: 'WM'; paymentType?: string };

/** A booking that was made a moment ago, or an older one whose payment goes on. */
export type BookingToPay =
  | Pick<RequestedBooking, 'id' | 'source' | 'ewalletsData'>
  | (Pick<Booking, 'id' | 'paymentIntent'> & { source?: string });

export interface EWalletPaymentParams {
  booking: BookingToPay;
  /** The payment was begun earlier and goes on. */
  checkPayment?: boolean;
  onAddPaymentAnalyticEvent?: ReportPayment;
}

export interface EWalletPhoneParams {
  wallet: Pick<PaymentChannel, 'channelCode' | 'name'>;
  /** A request that has not been sent yet, or the booking whose payment goes on. */
  booking: BookingRequest | { id: Id };
  pricing: Partial<BookingPrice>;
  checkPayment?: boolean;
  onAddPaymentAnalyticEvent?: ReportPayment;
}

/** For a ride with a chauffeur, paid on the page of an e-wallet. */
export interface EWalletPaymentMyParams {
  link: string;
  /** Uuid of the payment intent. */
  paymentIntentId: string;
  screen: 'WM';
  booking?: WheelMateBookingRequest | Partial<PaymentIntent>;
}

export interface BankOptionsParams {
  booking: BookingRequest;
  listing: Listing | null;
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
