import type { TextKey } from 'App/base/translations/en';
import type { Address } from 'App/services/records';
import type { AddressKind } from '../params';

interface Purpose {
  heading: TextKey;
  /** Offers the address of the trip's other end, where there is one. */
  sameAs?: TextKey;
}

export const PURPOSES: Record<AddressKind, Purpose> = {
  delivery: { heading: 'select_delivery_address' },
  'pick-up': { heading: 'select_pick_up_address', sameAs: 'same_as_drop_off' },
  'drop-off': { heading: 'select_drop_off_address', sameAs: 'same_as_pick_up' },
  billing: { heading: 'select_billing_address' },
  tracker: { heading: 'car_detail_address_title' },
  normal: { heading: 'car_detail_address_title' },
};

export const isSame = (one: Address | undefined, other: Address | undefined) =>
  one !== undefined && other !== undefined && String(one.id) === String(other.id);

/** The only address there is needs no choosing. */
export const choiceAmong = (addresses: readonly Address[], choice: Address | undefined) =>
  addresses.length === 1 ? addresses[0] : choice;

/** Places often repeat one line in the other. */
export const linesOf = ({ addressLine1, addressLine2 }: Address): string[] =>
  [...new Set([addressLine1, addressLine2])].filter((line) => line !== undefined && line !== '') as string[];
