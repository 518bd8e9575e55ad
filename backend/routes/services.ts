/*
 * Tells what can be booked along with a car: delivery hours, prices of add-ons, insurance
 * packages, and the area in which a point lies. A price or area that does not exist ends in found,
 * and coordinates may come as strings, since they are converted first.
 */
import type { AddonSetting } from 'App/services/records';
import { addOnPrice, areaAt, insurancePackages } from '../addOns';
import { say } from '../messages';
import { found, member, type Route } from '../server/route';

/** When cars are brought and fetched in Malaysia. */
const HOURS: AddonSetting[] = [
  { type: 'car-drop-off', operationalHourFrom: '08:00', operationalHourTo: '22:00' },
  { type: 'car-pick-up', operationalHourFrom: '08:00', operationalHourTo: '20:00' },
];

/** What goes with a car: its way to the guest, a driver, an insurance. */
export const serviceRoutes: Route[] = [
  member('getAddonsSetting', 'GET', '/core/v1/booking/addonsSetting', () => HOURS),
  member('getAddonPolicy', 'GET', '/core/v1/manage/addons/price', ({ query, headers }) => {
    const price = found(addOnPrice(query.slug ?? '', query.geofenceId), 'Price');
    // Both texts are put into the caller's language. They follow the spread below, so they replace
    // the originals in the answer while price itself stays unchanged.
    const [name, description] = [price.name, price.description].map((text) =>
      say(text, headers['accept-language']),
    );
    return { ...price, name, description };
  }),
  member('getSCDWPackages', 'GET', '/core/v1/manage/addons/indo-insurance-package', () => ({
    data: insurancePackages,
  })),
  member('getGeofenceById', 'POST', '/geofence/geofence/search/location-without-geo', ({ body }) =>
    found(areaAt({ lat: Number(body.lat), lng: Number(body.lng) }), 'Area'),
  ),
];
