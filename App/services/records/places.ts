/**
 * Plain types with no check at run time: a `Place` may carry a whole `Address` in `data`, and a
 * `PlaceDetail` is an `Address` whose `geo` is certain to the compiler.
 */
export interface GeoPoint {
  type: 'Point';
  /** Longitude first. */
  coordinates: [number, number];
}

export interface Address {
  id: string;
  name?: string;
  placeId?: string;
  geo?: GeoPoint;
  addressLine1?: string;
  addressLine2?: string;
  stateRegionProvince?: string;
  postalCode?: string;
}

export interface Place {
  placeId: string;
  name?: string;
  mainText: string;
  secondaryText?: string;
  data?: Address;
}

export interface PlaceDetail extends Address {
  geo: GeoPoint;
}

export interface GeocodingAnswer {
  results: {
    place_id: string;
    formatted_address: string;
    address_components: { long_name: string; types: string[] }[];
  }[];
}
