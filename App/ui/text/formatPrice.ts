const RUPIAH = new Set(['idr', 'ID']);

function magnitude(amount: number | string): number {
  const number = Number(amount);
  if (Number.isFinite(number) && number !== 0) return Math.abs(number);
  // For texts such as "Rp 1.500", where the dot stands between thousands.
  return Number(String(amount).replace(/\D/g, ''));
}

/** For texts that name a sum in ringgit: where people pay in rupiah, this chooses the text without the sum. */
export const chooseSumText = <Key extends string>(key: Key, currency: string | undefined) =>
  RUPIAH.has(currency ?? '') ? (`${key}_without_sum` as const) : key;

/** "RM150.5", "Rp1.500.000". The currency is a currency or a country code, whichever the caller has. */
export function formatPrice(
  amount: number | string | null | undefined,
  currency?: string,
): string | undefined {
  if (amount === null || amount === undefined) return undefined;
  // Rounded: 0.1 + 0.2 is 0.30000000000000004.
  if (!RUPIAH.has(currency ?? '')) return `RM${typeof amount === 'number' ? +amount.toFixed(2) : amount}`;
  const [whole = '0', fraction = ''] = magnitude(amount).toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  const decimals = fraction.replace(/0+$/, '');
  return `Rp${grouped}${decimals && `,${decimals}`}`;
}
