import { settings } from 'App/base/settings';
import { list, maybe, record, text } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import { readAnswer, unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  Address,
  Directions,
  GeocodingAnswer,
  type Id,
  inData,
  Place,
  type Position,
  Predictions,
} from '../records';
import { Zone } from '../records/chauffeur';

export const placeOperations = ({ core, geofence }: Clients) => ({
  /** Finds places of the app's country, with `abroad` those of the other one, too. */
  getPlaces: (search: { q: string; radius?: number; origin?: string; abroad?: boolean }) =>
    core.get(Predictions, 'place/autocomplete', search),
  getPlaceDetail: (query: { placeid: string }) => core.get(inData(Place), 'place/details', query),
  /** Some services answer with a text for the member. */
  notifyPlaces: (position: Position) => core.get(inData(maybe(text)), 'place/notify', position),
  getAddress: () => core.get(list(Address), 'user/address'),
  userAddress: (place: Place) => core.post(Address, 'user/address/', place),
  deleteUserAddress: (id: Id) => core.delete(unread, path`user/address/${id}`),
  /** The city's area in which a position lies. */
  getGeofenceById: (position: Position) =>
    geofence.post(Zone, 'geofence/search/location-without-geo', position),
  /** The country of the device's network address. */
  checkLocation: () => core.get(record({ countryCode: text }), 'place/user-location'),
  /** Names a position on the map. The service is another company's: it gets neither the token nor the shared headers. */
  getLocationFromGoogle: async (latitude: number, longitude: number) => {
    const query = { latlng: `${latitude},${longitude}`, key: settings.GOOGLE_MAPS_API_KEY };
    const answer = await createClient({ baseAddress: settings.GEOCODING_URL }).get('', query);
    return readAnswer(GeocodingAnswer, answer, 'geocode');
  },
  /** The way by car between two positions. The same company's service as the one above. */
  getDirections: async (from: Position, to: Position) => {
    const [origin, destination] = [from, to].map(({ lat, lng }) => `${lat},${lng}`);
    const query = { origin, destination, key: settings.GOOGLE_MAPS_API_KEY };
    const answer = await createClient({ baseAddress: settings.DIRECTIONS_URL }).get('', query);
    return readAnswer(Directions, answer, 'directions');
  },
});
