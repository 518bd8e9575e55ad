import { minutesAhead } from './timeZone';

/** Whole calendar years from a date of birth ("YYYY-MM-DD") to now; 0 or less for a date to come. */
export function ageOn(dateOfBirth: string, now: string | number = Date.now()): number | null {
  const born = new Date(`${dateOfBirth}T00:00:00Z`);
  // 30 February is read as a day in March.
  if (Number.isNaN(born.getTime()) || born.toISOString().slice(0, 10) !== dateOfBirth) return null;
  const today = new Date(new Date(now).getTime() + minutesAhead() * 60_000);
  const birthday = new Date(born);
  birthday.setUTCFullYear(today.getUTCFullYear());
  // Who was born on 29 February has the birthday on the 28th in most years.
  if (birthday.getUTCDate() !== born.getUTCDate()) birthday.setUTCDate(0);
  const years = today.getUTCFullYear() - born.getUTCFullYear();
  return birthday > today ? years - 1 : years;
}
