/*
 * Builds the rows that tell a guest what comes with the rental: services at the ends of the trip,
 * insurance and free mileage. The first two depend on the country, the mileage on the currency and
 * the number of days. A row that doesn't apply stays in the list as `false`, so a reader of the
 * list has to skip such entries.
 */
import type { CountryCode, Quote } from 'App/services/records';
import type { IncludedRow } from '../IncludedList';
import type { CheckoutParams } from '../params';

/** By the currency of the price. */
const MILEAGE = {
  idr: { aDay: 400, excess: 'Rp1.500' },
  myr: { aDay: 200, excess: 'RM0.50' },
} as const;

export function includedRows(
  { days = 0, currency }: Pick<Quote, 'days' | 'currency'>,
  country: CountryCode | undefined,
  { selectedCdw, delivery, pickup }: Pick<CheckoutParams, 'selectedCdw' | 'delivery' | 'pickup'>,
): (IncludedRow | false)[] {
  // An undefined country counts as Malaysia, since nothing but 'ID' turns the first two rows off.
  const isMalaysia = country !== 'ID';
  // Any currency but 'idr' gets the 'myr' terms.
  const { aDay, excess } = MILEAGE[currency === 'idr' ? 'idr' : 'myr'];
  return [
    isMalaysia &&
      Boolean(delivery || pickup) && {
        slug: 'additional_services',
        title: 'additional_services',
        values: { delivery, pickup },
      },
    isMalaysia && {
      slug: 'insurance',
      title: 'insurance_package_title',
      values: { name: selectedCdw === 'super' ? 'scdw_title' : 'basic_cover' },
    },
    {
      slug: 'mileage',
      title: 'checkout_mileage_limit',
      titleValue: aDay * days,
      additionalData: { mileage: `${aDay}km` },
      values: { name: 'checkout_mileage_excess_usage_rate', value: excess },
    },
  ];
}

export const NOT_INCLUDED: IncludedRow[] = [
  { slug: 'petrol', title: 'petrol_title', values: { name: 'checkout_not_included_petrol' } },
];
