import type { ActiveSearch, City, Place, Position } from 'App/services/records';
import type { ListingPages } from 'App/state/listing';

/** What the member searches for, without the number of the page. */
export type Search = Omit<ActiveSearch, 'page'>;

/** In metres. So large that no car is left out: the position only puts the nearest cars first. */
const RADIUS = 10_000_000;

const near = ({ lat, lng }: Position) => ({ lat, lng, radius: RADIUS });

export const inCity = (city: Pick<City, 'slug'> | null | undefined): Search => ({ city: city?.slug ?? null });

export function positionOf({ geo }: Place): Position {
  const [lng, lat] = geo.coordinates;
  return { lat, lng };
}

export function atPlace(place: Place | null): Search {
  if (!place) return { lat: null, lng: null, radius: null, city: null };
  return { ...near(positionOf(place)), city: null };
}

/** After a change of country, the chosen city and prices no longer make sense. */
export const IN_ANOTHER_COUNTRY: Search = { city: null, minPrice: null, maxPrice: null };

/** Adds the member's position to a search that names no place. */
export const searchFrom = (search: Search, position: Position | null): Search =>
  search.lat || search.lng || !position ? search : { ...search, ...near(position) };

/** The latest request for a page of cars. */
export interface PageRequest {
  page: number;
  state: 'loading' | 'done' | 'failed';
}

/** The first page of a new search has failed: the cars on the screen are those of the last search. */
export const isOutdated = ({ page, state }: PageRequest) => page === 1 && state === 'failed';

/** The number of the page to load next. Null if there is none, while another one loads, and after a failure: only the button tries again. */
export function nextPage(loaded: ListingPages | null, request: PageRequest): number | null {
  const { currentPage = 0, lastPage = 0 } = loaded ?? {};
  if (request.state !== 'done') return null;
  return currentPage < lastPage ? currentPage + 1 : null;
}
