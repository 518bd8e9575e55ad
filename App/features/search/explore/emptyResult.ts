import type { CountryCode, Position } from 'App/services/records';
import { Images } from 'App/ui/theme/images';

const NOTHING_FITS = {
  picture: Images.comingSoon,
  title: 'explore_nothing_title',
  text: 'explore_nothing_text',
  offersCities: false,
  offersNotice: false,
};
const OTHER_COUNTRY = {
  picture: Images.asean,
  title: 'explore_country_title',
  text: 'explore_country_text',
  offersCities: false,
  offersNotice: true,
};
const OTHER_AREA = {
  picture: Images.comingSoon,
  title: 'explore_area_title',
  text: 'explore_area_text',
  offersCities: true,
  offersNotice: true,
};

interface Searched {
  position: Position | null;
  /** The one that holds the position. */
  country: CountryCode | undefined;
  isForcedCity: boolean;
  /** Days or filters were chosen: the place may well have cars. */
  isNarrowed: boolean;
}

/** Why no car was found. Only with a position something can be said about where the member is. */
export function emptyResult({ position, country, isForcedCity, isNarrowed }: Searched) {
  if (isNarrowed || isForcedCity || !position) return NOTHING_FITS;
  return country ? OTHER_AREA : OTHER_COUNTRY;
}
