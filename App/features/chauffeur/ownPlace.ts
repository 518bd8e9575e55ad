/*
 * Turns the device's position into a Place in two steps: first the coordinates, then the address
 * that the map service finds for them. A text ends it early with the reason, and null means that
 * no usable address was found.
 */
import { t } from 'App/base/translations/Translator';
import { devicePosition } from 'App/context/location';
import { api } from 'App/services/api';
import type { Place } from 'App/services/records';

/** The place where the device is, by its address. A text is the translation key of the reason why there is no position. */
export async function findOwnPlace(): Promise<Place | string | null> {
  const position = await devicePosition();
  if (typeof position === 'string') return position;
  const { lat, lng } = position;
  const answer = await api.getLocationFromGoogle(lat, lng);
  // A failed answer and an empty list of results both leave `found` undefined.
  const [found] = answer.ok && answer.status === 200 ? answer.data.results : [];
  if (!found) return null;
  const part = (type: string) =>
    found.address_components.find(({ types }) => types.includes(type))?.long_name;
  const [stateRegionProvince, country, postalCode] = [
    part('administrative_area_level_1'),
    part('country'),
    part('postal_code'),
  ];
  // The postal code may be missing; the region and the country may not.
  if (!stateRegionProvince || !country) return null;
  // The coordinates put longitude first, as GeoJSON does, unlike the arguments of the call above.
  return {
    placeId: found.place_id,
    name: t('wm_current_location'),
    geo: { type: 'Point', coordinates: [lng, lat] },
    addressLine1: found.formatted_address,
    addressLine2: found.formatted_address,
    stateRegionProvince,
    country,
    ...(postalCode && { postalCode }),
  };
}
