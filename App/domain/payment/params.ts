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

/** Tells analytics of a payment, once, when its booking is found paid. */
export type ReportPayment = (progress: BookingProgress) => void;

export type EWalletOptionsParams =
  | { booking: BookingRequest; listing: Listing | null; pricing: BookingPrice; screen?: undefined }
  | { booking: WheelMateBookingRequest; screen: 'WM'; paymentType?: string };

/** A booking that was just asked for, or an older one whose payment goes on. */
export type BookingToPay =
  | Pick<RequestedBooking, 'id' | 'source' | 'ewalletsData'>
  | (Pick<Booking, 'id' | 'paymentIntent'> & { source?: string });

export interface EWalletPaymentParams {
  booking: BookingToPay;
  /** An older payment goes on. */
  checkPayment?: boolean;
  onAddPaymentAnalyticEvent?: ReportPayment;
}

export interface EWalletPhoneParams {
  wallet: Pick<PaymentChannel, 'channelCode' | 'name'>;
  /** A request that is still to be sent, or the booking whose payment goes on. */
  booking: BookingRequest | { id: Id };
  pricing: Partial<BookingPrice>;
  checkPayment?: boolean;
  onAddPaymentAnalyticEvent?: ReportPayment;
}

/** A chauffeur's booking, paid on the provider's page. */
export interface EWalletPaymentMyParams {
  link: string;
  /** Its uuid. */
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

/** Opened in the middle of a payment, which goes on afterwards. `type` stands in the title. */
export type PayoutFormParams = { checkout?: boolean; type?: 'Bank' } | undefined;

export interface PayoutDetailsParams {
  item: Payout;
}
