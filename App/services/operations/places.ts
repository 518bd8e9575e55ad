import type { Clients } from '../clients';
import type { CountryCode, Place, PlaceDetail, Position } from '../records';

export const placeOperations = ({ core }: Clients) => ({
  getPlaces: (search: { q: string; radius?: number; origin?: string }) =>
    core.get<{ predictions: Place[] }>('place/autocomplete', search),
  getPlaceDetail: (query: { placeid: string }) => core.get<{ data: PlaceDetail }>('place/details', query),
  /** Answers with a text for the member. */
  notifyPlaces: (position: Position) => core.get<{ data: string }>('place/notify', position),
  /** By the caller's network address. */
  checkLocation: () => core.get<{ countryCode: CountryCode | string }>('place/user-location'),
});
