/*
 * Answers questions about places from a fixed list: completing what is typed, details, and the
 * known place nearest to a point. The placeId links them, since predictions and geocode hand it
 * out and getPlaceDetail takes it. Queries name latitude first, while the stored coordinates and
 * kilometresBetween have longitude first, so each handler swaps them.
 */
import type { Place, Prediction } from 'App/services/records';
import { appSettings } from '../appSettings';
import { kilometresBetween } from '../car';
import { places } from '../data/places';
import { say } from '../messages';
import { found, member, type Route, visitor } from '../server/route';

const lineOf = ({ addressLine1, addressLine2, stateRegionProvince }: Place) =>
  [addressLine1, addressLine2, stateRegionProvince].join(', ');

function predictions(query: Record<string, string | undefined>): Prediction[] {
  // Each word must occur somewhere in name or address, in any order and also as part of a longer
  // word. An empty query gives no words, and then every place matches.
  const words = (query.q ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const [lat, lng] = (query.origin ?? '').split(',').map(Number);
  // Without a usable origin the distance does not count, and a 0 in either coordinate is taken as
  // no origin. The radius is in kilometres, 20 if none is given.
  const isNear = ({ geo }: Place) =>
    !lat || !lng || kilometresBetween([lng, lat], geo.coordinates) <= Number(query.radius ?? 20);
  return places
    .filter((place) => words.every((word) => `${place.name} ${lineOf(place)}`.toLowerCase().includes(word)))
    .filter(isNear)
    .map((place) => ({ placeId: place.placeId, mainText: place.name, secondaryText: lineOf(place) }));
}

/** The geocoding service's form of the nearest known place. */
function geocode(latlng: string | undefined) {
  // Missing parts become 0, so even an empty value gets the place nearest to 0,0. ZERO_RESULTS
  // comes only when the list of places is empty.
  const [lat = 0, lng = 0] = (latlng ?? '').split(',').map(Number);
  const distance = ({ geo }: Place) => kilometresBetween([lng, lat], geo.coordinates);
  // Sorts a copy, because sort works in place and predictions returns places in the list's own
  // order.
  const [place] = [...places].sort((a, b) => distance(a) - distance(b));
  if (!place) return { status: 'ZERO_RESULTS', results: [] };
  const part = (type: string, name = '') => ({ long_name: name, types: [type] });
  // Decided by longitude alone: 101.7 gives Malaysia and 106.8 gives Indonesia. A place added to
  // the list has to fit this split.
  const country = place.geo.coordinates[0] > 104 ? 'Indonesia' : 'Malaysia';
  const address_components = [
    part('administrative_area_level_1', place.stateRegionProvince),
    part('country', country),
    part('postal_code', place.postalCode),
  ];
  const formatted_address = `${place.name}, ${lineOf(place)}, ${country}`;
  return { status: 'OK', results: [{ place_id: place.placeId, formatted_address, address_components }] };
}

export const placeRoutes: Route[] = [
  visitor('getSettings', 'GET', '/core/v1/app-settings', ({ world }) => appSettings(world)),
  visitor('checkLocation', 'GET', '/core/v1/place/user-location', ({ world }) => ({
    countryCode: world.callerCountry,
  })),
  member('getPlaces', 'GET', '/core/v1/place/autocomplete', ({ query }) => ({
    predictions: predictions(query),
  })),
  member('getPlaceDetail', 'GET', '/core/v1/place/details', ({ query }) => ({
    data: found(
      places.find(({ placeId }) => placeId === query.placeid),
      'Place',
    ),
  })),
  member('notifyPlaces', 'GET', '/core/v1/place/notify', ({ headers }) => ({
    data: say('Thank you! We will tell you as soon as there are cars near you.', headers['accept-language']),
  })),
  visitor('getLocationFromGoogle', 'GET', '/maps/api/geocode/json', ({ query }) => geocode(query.latlng)),
];
