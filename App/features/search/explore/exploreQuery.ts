import type { ActiveSearch, City, Place, Position } from 'App/services/records';
import type { ListingPages } from 'App/state/listing';

/** What the member looks for; pages come and go with it. */
export type Search = Omit<ActiveSearch, 'page'>;

/** In metres: a position puts the nearest cars first and leaves none out. */
const EVERYWHERE = 10_000_000;

const from = ({ lat, lng }: Position) => ({ lat, lng, radius: EVERYWHERE });

export const inCity = (city: Pick<City, 'slug'> | null | undefined): Search => ({ city: city?.slug ?? null });

export function positionOf({ geo }: Place): Position {
  const [lng, lat] = geo.coordinates;
  return { lat, lng };
}

export function atPlace(place: Place | null): Search {
  if (!place) return { lat: null, lng: null, radius: null, city: null };
  return { ...from(positionOf(place)), city: null };
}

/** Cities and prices belong to a country. */
export const IN_ANOTHER_COUNTRY: Search = { city: null, minPrice: null, maxPrice: null };

/** A search without a place starts from where the member is. */
export const searchFrom = (search: Search, position: Position | null): Search =>
  search.lat || search.lng || !position ? search : { ...search, ...from(position) };

/** Where it stands with the page that was asked for last. */
export interface PageRequest {
  page: number;
  state: 'loading' | 'done' | 'failed';
}

/** The cars that are held are those of an earlier search: the present one did not load. */
export const isOutdated = ({ page, state }: PageRequest) => page === 1 && state === 'failed';

/** The page after those that are held, so that none is passed over; one at a time. */
export function nextPage(held: ListingPages | null, request: PageRequest): number | null {
  const { currentPage = 0, lastPage = 0 } = held ?? {};
  if (request.state === 'loading' || isOutdated(request)) return null;
  return currentPage < lastPage ? currentPage + 1 : null;
}
