import type { Address, HostListing, Id, PaymentMethod } from 'App/services/records';

export type TrackerOrderParams =
  | {
      /** The cars' `id`s, not their `uuid`s. */
      listings?: Id[];
      /** "listing": right after a listing was handed in. There is nothing to go back to. */
      type?: 'listing' | 'normal';
    }
  | undefined;

export interface TrackerConfirmationParams extends NonNullable<TrackerOrderParams> {
  payment: PaymentMethod;
  delivery: Address;
  /** What the member has in the wallet, in ringgit. */
  balance: number;
}

export interface TrackerParams {
  uuid: string;
}

export type TrackersSelectParams = { list?: readonly HostListing[] } | undefined;
