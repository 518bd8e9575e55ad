const RUPIAH = new Set(['idr', 'ID']);

function magnitude(amount: number | string): number {
  const number = Number(amount);
  if (Number.isFinite(number) && number !== 0) return Math.abs(number);
  // A text such as "Rp 1.500": its separators group thousands.
  return Number(String(amount).replace(/\D/g, ''));
}

/**
 * The key of a text that names a sum in ringgit. Where people pay in rupiah another one leaves the sum out, as long as
 * none in rupiah is known.
 */
export const withSum = (key: string, currency: string | undefined) =>
  RUPIAH.has(currency ?? '') ? `${key}_without_sum` : key;

/** "RM150.5", "Rp1.500.000". The currency is a currency or a country code, whichever the caller has. */
export function formatPrice(
  amount: number | string | null | undefined,
  currency?: string,
): string | undefined {
  if (amount === null || amount === undefined) return undefined;
  // Sums such as 0.1 + 0.2 carry digits that are no money.
  if (!RUPIAH.has(currency ?? '')) return `RM${typeof amount === 'number' ? +amount.toFixed(2) : amount}`;
  const [whole = '0', fraction = ''] = magnitude(amount).toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  const decimals = fraction.replace(/0+$/, '');
  return `Rp${grouped}${decimals && `,${decimals}`}`;
}
