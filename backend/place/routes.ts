/*
 * Answers the requests about places: search, details, geocoding, directions, a member's saved
 * addresses, and the map's style and glyphs. Search and geocoding work on the fixed list of
 * places, while saved addresses live on the member who calls. Coordinates arrive in queries as
 * "lat,lng" but are kept as longitude first, so the helpers swap them before they measure a
 * distance or draw a way. Whatever `found` gets as missing ends the request there.
 */
import type { Address, CountryCode, Place, Prediction } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { DAY } from 'backend/base/clock';
import { say } from 'backend/base/messages';
import { found } from 'backend/base/refusal';
import { type Call, Content, open, type Route, visitor } from 'backend/base/route';
import { member } from 'backend/person/signIns';
import { COUNTRY_NAMES, cityAround, kilometresBetween } from './cities';
import { glyphRange } from './map/glyphs';
import { createMapStyle } from './map/style';
import { places } from './places';
import { directionsOf, wayBetween } from './ways';

/**
 * For KLCC this gives "Jalan Ampang, Kuala Lumpur, Wilayah Persekutuan". Name and postal code are
 * left out, so a search for a postal code finds nothing through it.
 */
const lineOf = ({ addressLine1, addressLine2, stateRegionProvince }: Place) =>
  [addressLine1, addressLine2, stateRegionProvince].join(', ');

/** A place is also found by its city, such as "Klang Valley", which no address names. */
const wordsOf = (place: Place) => {
  // Stored points have the longitude first, while `cityAround` takes named fields. With no city
  // around, `join` puts an empty text in its place, so the word "undefined" can't be found.
  const [lng, lat] = place.geo.coordinates;
  return [place.name, lineOf(place), cityAround({ lat, lng })?.name].join(' ').toLowerCase();
};

/**
 * The longitude alone decides: Penang at 100.3 and Kuala Lumpur at 101.7 give "MY", Jakarta at
 * 106.8 gives "ID". A new place has to fit this border.
 */
const countryOf = ({ geo }: Place): CountryCode => (geo.coordinates[0] > 104 ? 'ID' : 'MY');

function predictions({ country, query }: Call): Prediction[] {
  // Each word may match anywhere, in any order and also inside a longer word: "sentral kl" finds
  // KL Sentral. An empty query leaves no words, and `every` then accepts each place.
  const words = (query.q ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  // Without an origin, `lat` is 0 and `lng` undefined, which switches the distance filter off
  // below, as does text that is no number.
  const [lat, lng] = (query.origin ?? '').split(',').map(Number);
  const isNear = ({ geo }: Place) =>
    !lat || !lng || kilometresBetween([lng, lat], geo.coordinates) <= Number(query.radius ?? 20);
  // Only the exact text "true" opens the search to both countries; otherwise the caller's country
  // limits it.
  return places
    .filter((place) => query.abroad === 'true' || countryOf(place) === country)
    .filter((place) => words.every((word) => wordsOf(place).includes(word)))
    .filter(isNear)
    .map((place) => ({ placeId: place.placeId, mainText: place.name, secondaryText: lineOf(place) }));
}

/** The geocoding service's form of the nearest known place. */
function geocode(latlng: string | undefined) {
  // A missing query counts as 0,0 and still gets the nearest place, however far away it is. The
  // list is copied before sorting, because `sort` would reorder the shared `places`.
  const [lat = 0, lng = 0] = (latlng ?? '').split(',').map(Number);
  const distance = ({ geo }: Place) => kilometresBetween([lng, lat], geo.coordinates);
  const [place] = [...places].sort((a, b) => distance(a) - distance(b));
  if (!place) return { status: 'ZERO_RESULTS', results: [] };
  const part = (type: string, name = '') => ({ long_name: name, types: [type] });
  const country = COUNTRY_NAMES[countryOf(place)];
  const address_components = [
    part('administrative_area_level_1', place.stateRegionProvince),
    part('country', country),
    part('postal_code', place.postalCode),
  ];
  const formatted_address = `${place.name}, ${lineOf(place)}, ${country}`;
  return { status: 'OK', results: [{ place_id: place.placeId, formatted_address, address_components }] };
}

/** Drawn once, when somebody first looks at a map. */
let mapStyle: ReturnType<typeof createMapStyle> | undefined;

/** "lat,lng" of a query. */
function spotOf(text = ''): [lng: number, lat: number] {
  // "3.1,101.7" becomes [101.7, 3.1], the order that `wayBetween` expects. A missing part becomes
  // 0.
  const [lat = 0, lng = 0] = text.split(',').map(Number);
  return [lng, lat];
}

export const placeRoutes: Route[] = [
  // A test plays somebody in another country: `world.next('GET /core/v1/place/user-location').answer(…)`
  visitor('checkLocation', 'GET', '/core/v1/place/user-location', () => ({ countryCode: 'MY' })),
  member('getPlaces', 'GET', '/core/v1/place/autocomplete', (call) => ({
    predictions: predictions(call),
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
  member('getGeofenceById', 'POST', '/geofence/geofence/search/location-without-geo', ({ body }) => {
    // The body's values may be texts, hence `Number`. A point with no city around it has no area,
    // and is refused.
    const { id } = found(cityAround({ lat: Number(body.lat), lng: Number(body.lng) }), 'Area');
    return { id, category: ['korvi', 'vosk'] };
  }),
  visitor('getLocationFromGoogle', 'GET', '/maps/api/geocode/json', ({ query }) => geocode(query.latlng)),
  visitor('getDirections', 'GET', '/maps/api/directions/json', ({ query }) =>
    directionsOf(wayBetween(spotOf(query.origin), spotOf(query.destination))),
  ),

  // The places that a member has saved, for nobody else to see
  member('getAddress', 'GET', '/core/v1/user/address', ({ me }) => me.addresses),
  member('userAddress', 'POST', '/core/v1/user/address', ({ me, body }) => {
    // The new id comes after the spread, so an id sent in the body can't replace it.
    const address: Address = { ...body, id: randomUUID() };
    me.addresses.push(address);
    return address;
  }),
  member('deleteUserAddress', 'DELETE', '/core/v1/user/address/:id', ({ me, params }) => {
    // Only the caller's own list is searched, so another member's address counts as not found. Ids
    // are compared as texts, since the path holds nothing else.
    const gone = found(
      me.addresses.find(({ id }) => String(id) === params.id),
      'Address',
    );
    me.addresses = me.addresses.filter((address) => address !== gone);
  }),

  open('GET', '/map/style.json', () => {
    // The style is kept for as long as the process runs, so later changes to cities or places
    // would not show in it.
    mapStyle ??= createMapStyle();
    return mapStyle;
  }),
  open('GET', '/map/glyphs/:font/:range', ({ params }) => {
    // Only the number before the dash counts: "256-511.pbf" gives 256. Text that is no number
    // gives NaN, which fails the test below.
    const [first = Number.NaN] = params.range.split('-').map(Number);
    // Ranges start at multiples of 256 below 65,536: 512 passes, 300 leaves a remainder of 44 and
    // is not found.
    const letters = found(first % 256 === 0 && first < 65_536 ? glyphRange(first) : null, 'File');
    return new Content('application/x-protobuf', letters, DAY / 1000);
  }),
];
