/*
 * Finds places, reads their details and tells the caller's country, through `core`.
 */
import { record, text } from 'App/base/shape';
import type { Clients } from '../clients';
import { inData, Place, type Position, Predictions } from '../records';

export const placeOperations = ({ core }: Clients) => ({
  getPlaces: (search: { q: string; radius?: number; origin?: string }) =>
    core.get(Predictions, 'place/autocomplete', search),
  // The object is passed on as the query, so the key keeps its spelling, `placeid`, in lower case.
  getPlaceDetail: (query: { placeid: string }) => core.get(inData(Place), 'place/details', query),
  /** Answers with a text for the member. */
  notifyPlaces: (position: Position) => core.get(inData(text), 'place/notify', position),
  /** By the caller's network address. */
  checkLocation: () => core.get(record({ countryCode: text }), 'place/user-location'),
});
