import type { User } from 'App/services/records';

/** How reliably a host answers requests: rates in percent, the time in hours. */
export interface HostTrackedRate {
  acceptanceRate?: number;
  responseRate?: number;
  responseTime?: number;
}

const FIELDS = new Map<string, keyof HostTrackedRate>([
  ['acceptance-rate', 'acceptanceRate'],
  ['response-rate', 'responseRate'],
  ['response-time', 'responseTime'],
]);

export function useHostTrackedRate(user?: Pick<User, 'attributions'> | null): HostTrackedRate {
  const rates: HostTrackedRate = {};
  for (const { key, value } of user?.attributions ?? []) {
    const field = FIELDS.get(key);
    if (field) rates[field] = Number(value);
  }
  return rates;
}

export const isSuperhost = ({ acceptanceRate, responseRate, responseTime }: HostTrackedRate): boolean =>
  Number(acceptanceRate) >= 80 && Number(responseRate) >= 90 && Number(responseTime) <= 1;

/** From good to bad. */
const COLOURS = ['green', 'pending', 'error'] as const;

export interface Figure {
  text: string;
  color: (typeof COLOURS)[number] | 'darkGrey';
}

const UNKNOWN: Figure = { text: '---', color: 'darkGrey' };

/** 0 for a good value, 1 for a fair one, 2 for all below. */
function gradeOf(value: number, good: number, fair: number): 0 | 1 | 2 {
  if (value >= good) return 0;
  return value >= fair ? 1 : 2;
}

const rateFigure = (rate: number | undefined, good: number, fair: number): Figure =>
  rate ? { text: `${Math.round(rate)}%`, color: COLOURS[gradeOf(rate, good, fair)] } : UNKNOWN;

/** By language, for a good, a fair and a bad time. */
const RESPONSE_TIMES: Record<string, readonly [string, string, string]> = {
  id: ['± 4 Jam', '± 4 Jam', '± 4 Jam'],
  ms: ['1 jam', '4 jam', '> 4 jam'],
};
const ENGLISH_TIMES = ['within 1 hour', 'within 4 hours', '> 4 hours'] as const;

function timeFigure(hours: number | undefined, locale: string): Figure {
  if (!hours) return UNKNOWN;
  // Negative, as fewer hours are better.
  const grade = gradeOf(-hours, -1, -4);
  return { text: (RESPONSE_TIMES[locale] ?? ENGLISH_TIMES)[grade], color: COLOURS[grade] };
}

export const trackedFigures = (rates: HostTrackedRate, locale: string) => ({
  acceptance_rate: rateFigure(rates.acceptanceRate, 80, 60),
  response_rate: rateFigure(rates.responseRate, 90, 70),
  response_time: timeFigure(rates.responseTime, locale),
});
