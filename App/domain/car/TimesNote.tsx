import { useCountry } from 'App/context/country';
import type { Listing } from 'App/services/records';
import { AppText, type AppTextProps } from 'App/ui/text/AppText';
import { countryOf } from './countryOf';

const TEXTS = { MY: 'times_in_malaysia', ID: 'times_in_indonesia' } as const;

interface TimesNoteProps extends Pick<AppTextProps, 'style'> {
  car: Pick<Listing, 'pricing'>;
}

/** For a car in the other country: says whose time a page shows, as the host reads another hour. */
export function TimesNote({ car, style }: TimesNoteProps) {
  const { code } = useCountry();
  // The price's currency tells a car's country, and some services leave the price out of their lists.
  if (!code || !car.pricing.currency || code === countryOf(car.pricing)) return null;
  return <AppText tKey={TEXTS[code]} caption style={style} />;
}
