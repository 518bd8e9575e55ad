const MAX = 999_999;

/** Translation key of what is wrong with a mileage. Only its upper bound counts. */
export function mileageFault(typed: string): string | null {
  if (typed.trim() === '') return 'mileage_is_required';
  const mileage = Number(typed);
  if (Number.isNaN(mileage)) return 'mileage_is_no_number';
  return mileage > MAX ? 'mileage_is_too_high' : null;
}
