import type { InsurancePackage } from 'App/services/records';

export const NO_INSURANCE: InsurancePackage = {
  name: 'No Insurance',
  description: 'Basic Protection',
  slug: 'basic-protection',
  serviceCharge: 0,
};

/** A share of the trip's price, in whole rupiah. */
export const packagePrice = ({ serviceCharge }: InsurancePackage, tripPrice: number) =>
  Math.round((serviceCharge * tripPrice) / 100);
