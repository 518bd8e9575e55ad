const MAX = 999_999;

/** Translation key of what is wrong with a mileage. Only its upper bound counts. */
export function mileageFault(typed: string): string | null {
  if (typed.trim() === '') return 'mileage_is_required';
  // "41.700" is meant as thousands, and would be read as 41.7.
  if (!/^-?\d+$/.test(typed.trim())) return 'mileage_is_no_number';
  return Number(typed) > MAX ? 'mileage_is_too_high' : null;
}

export const isBelow = (typed: string, earlier: number) =>
  mileageFault(typed) === null && Number(typed) < earlier;
