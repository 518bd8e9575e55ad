/*
 * Serves the car search as a paged list and as an unpaged map, both in the form of listings made
 * for the caller, and adds the collection routes to them.
 */
import { pageOf } from 'backend/base/pageOf';
import { listingFor } from 'backend/car/cars';
import { member } from 'backend/person/signIns';
import { collectionRoutes } from './collections';
import { carsFor, carsNear } from './search';

export const searchRoutes = [
  member('getListing', 'GET', '/core/v1/explore', (call) =>
    pageOf(carsNear(call).map(listingFor(call.me)), call.query.page),
  ),
  member('getMapListing', 'GET', '/core/v1/explore/map', (call) => ({
    data: carsFor(call).map(listingFor(call.me)),
  })),
  ...collectionRoutes,
];
