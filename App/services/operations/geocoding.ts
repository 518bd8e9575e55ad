import { settings } from 'App/base/settings';
import { createClient } from 'App/platform/http';
import type { GeocodingAnswer } from '../records';

/** Names a position on the map. The service is not the operator's: it gets neither token nor shared headers. */
export const getLocationFromGoogle = (latitude: number, longitude: number) =>
  createClient({ baseAddress: settings.GEOCODING_URL }).get<GeocodingAnswer>('', {
    latlng: `${latitude},${longitude}`,
    key: settings.GOOGLE_MAPS_API_KEY,
  });
