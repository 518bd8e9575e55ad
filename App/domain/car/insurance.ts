import type { Translate } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';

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
 * A comma at the end, with at most two digits or a dash behind it: Indonesians write whole amounts as "150.000,-". Insured
 * amounts are read without these cents.
 */
const CENTS = /,(\d{0,2}|-)$/;

/**
 * The amount that somebody has typed, or null when it is no number. Malaysians write "RM100,000.50", and Indonesians
 * "Rp150.000.000", with the comma and the point the other way round.
 */
export function amountOf(text: string, country: CountryCode): number | null {
  const number = text.replace(/^\s*R[mp]?|\s/gi, '').replace(CENTS, '');
  // Some paste "150,000,000.00" or "150000000.00": only there the point stands before cents.
  const whole = country === 'ID' ? number.replace(/(,.*|\d{4})\.\d\d$/, '$1').replaceAll('.', '') : number;
  const digits = whole.replaceAll(',', '');
  return /^\d+(\.\d+)?$/.test(digits) ? Number(digits) : null;
}

/**
 * As rupiah are written. A comma at the end stays in the field, as more digits may follow. So does a point, as a comma: else
 * the cents of "150000000.00" would make the amount a hundred times as much.
 */
export function writeRupiah(text: string): string | undefined {
  const typed = text.replace(/\.$/, ',');
  const amount = amountOf(typed, 'ID');
  return amount === null ? undefined : `${formatPrice(amount, 'idr')}${CENTS.exec(typed)?.[0] ?? ''}`;
}
