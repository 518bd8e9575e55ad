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

const BANDS = ['green', 'pending', 'error'] as const;
type Band = (typeof BANDS)[number] | 'darkGrey';

export interface Figure {
  text: string;
  color: Band;
}

const NONE: Figure = { text: '---', color: 'darkGrey' };

/** The first of the bounds that the value reaches, else the worst band. */
const bandOf = (value: number, bounds: readonly [good: number, fair: number]): number => {
  const reached = bounds.findIndex((bound) => value >= bound);
  return reached < 0 ? bounds.length : reached;
};

const colour = (band: number): Band => BANDS[band] ?? 'error';

const rate = (value: number | undefined, bounds: readonly [number, number]): Figure =>
  value ? { text: `${Math.round(value)}%`, color: colour(bandOf(value, bounds)) } : NONE;

const RESPONSE_TIMES = ['within 1 hour', 'within 4 hours', '> 4 hours'];

function time(hours: number | undefined, locale: string): Figure {
  if (!hours) return NONE;
  const band = bandOf(-hours, [-1, -4]);
  return { text: locale === 'id' ? '± 4 Jam' : (RESPONSE_TIMES[band] ?? ''), color: colour(band) };
}

export const trackedFigures = (rates: HostTrackedRate, locale: string) => ({
  acceptance_rate: rate(rates.acceptanceRate, [80, 60]),
  response_rate: rate(rates.responseRate, [90, 70]),
  response_time: time(rates.responseTime, locale),
});
