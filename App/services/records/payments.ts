import type { Booking } from './bookings';

export interface PaymentIntent {
  uuid: string;
  status: 'pending' | 'processing' | 'succeeded';
  amount?: number;
  createdAt?: string;
  booking?: Booking;
  /** The booking that it pays. */
  entityId?: number | string;
  paymentMethod?: { channel?: string; metadata?: Record<string, unknown> };
  meta?: Record<string, unknown>;
}

export interface PaymentMethod {
  id: number | string;
  type: string;
  channel?: string;
  isPrimary: boolean;
  metadata?: { brand?: string; last4?: string; cardType?: string };
}

export interface PayoutAccount {
  bank: string;
  bankCode: string;
  accountType?: string;
  accountNumber: string;
  name: string;
}

export interface PayoutSummary {
  totalPayouts: number;
  totalEarnings: number;
  payouts: { groupBy: string; data: Record<string, unknown>[] }[];
}

/** A bank or e-wallet that the payment provider offers. */
export interface PaymentChannel {
  channelCode: string;
  name: string;
  channelCategory: string;
}

export interface PaymentChannels {
  paymentChannels?: PaymentChannel[];
}
