import { settings } from 'App/base/settings';
import { createClient } from 'App/platform/http';
import { read } from '../answer';
import { GeocodingAnswer } from '../records';

/** Names a position on the map. The service is not the operator's: it gets neither token nor shared headers. */
export async function getLocationFromGoogle(latitude: number, longitude: number) {
  const query = { latlng: `${latitude},${longitude}`, key: settings.GOOGLE_MAPS_API_KEY };
  const answer = await createClient({ baseAddress: settings.GEOCODING_URL }).get('', query);
  return read(GeocodingAnswer, answer, 'geocode');
}
