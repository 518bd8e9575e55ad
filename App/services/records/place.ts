import { id, list, mainList, maybe, number, type Of, or, pair, record, text, word } from 'App/base/shape';

export const GeoPoint = record({
  /** Some services leave it out of their answers. */
  type: or(word<'Point'>(), 'Point'),
  /** Longitude first. */
  coordinates: pair(number),
});
export type GeoPoint = Of<typeof GeoPoint>;

export const address = {
  id: maybe(id),
  name: maybe(text),
  placeId: maybe(text),
  geo: maybe(GeoPoint),
  /** Floor, unit or building. */
  addressLine1: maybe(text),
  /** Street or area. */
  addressLine2: maybe(text),
  stateRegionProvince: maybe(text),
  postalCode: maybe(text),
  country: maybe(text),
};

/** Somewhere on the map. */
export const Place = record({ ...address, geo: GeoPoint });
export type Place = Of<typeof Place>;

/** A place that the member has saved, with all that the place's own record held. */
export const Address = record({ ...address, id });
export type Address = Of<typeof Address>;

/** Where a car was brought or fetched. */
export const BookedPlace = record(address);
export type BookedPlace = Of<typeof BookedPlace>;

/** What a search offers while somebody types. */
export const Prediction = record({
  placeId: text,
  mainText: text,
  secondaryText: maybe(text),
  /** The whole place, where the back end holds it already. */
  data: maybe(Place),
});
export type Prediction = Of<typeof Prediction>;

export const Predictions = record({ predictions: mainList(Prediction) });
export type Predictions = Of<typeof Predictions>;

export const GeocodingAnswer = record({
  results: list(
    record({
      place_id: text,
      formatted_address: text,
      address_components: list(record({ long_name: text, types: list(text) })),
    }),
  ),
});
export type GeocodingAnswer = Of<typeof GeocodingAnswer>;

/** Ways by car, the best one first. */
export const Directions = record({
  routes: list(
    record({
      /** The line on the map, in the letters of Google's Encoded Polyline Algorithm Format. */
      overview_polyline: record({ points: text }),
      legs: list(record({ duration: maybe(record({ text })) })),
    }),
  ),
});
export type Directions = Of<typeof Directions>;
