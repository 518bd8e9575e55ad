import type { Translate } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';

export interface InsuranceType {
  slug: string;
  text: string;
}

export const insuranceTypes = (t: Translate): InsuranceType[] => [
  { slug: 'comprehensive', text: t('comprehensive_coverage') },
  { slug: '3party-fire-damage', text: t('thirdparty_fire_damage') },
  { slug: '3party', text: t('thirdparty_coverage') },
];

/** The least for which a car must be insured. */
export const LEAST_INSURED: Record<CountryCode, number> = { MY: 10_000, ID: 150_000_000 };

/**
 * The amount that somebody has typed, or null when it is no number. Malaysians write "100,000.50", and Indonesians
 * "Rp150.000.000".
 */
export function amountOf(text: string, country: CountryCode): number | null {
  const digits = country === 'ID' ? text.replace(/^\s*Rp|[.\s]/g, '') : text.replace(/[,\s]/g, '');
  return /^\d+(\.\d+)?$/.test(digits) ? Number(digits) : null;
}
