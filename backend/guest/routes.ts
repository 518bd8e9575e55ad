/*
 * Serves visitors with cars to explore, the record of one car, and a fixed list of deals. The
 * explore list is turned into JSON text and enciphered, while the other routes return their
 * records directly. Lookups by uuid go through helpers that deal with a missing entry, so the
 * handlers have no branch for it.
 */
import type { Deal } from 'App/services/records';
import { encipher } from 'backend/base/cipher';
import { jsonWithAddresses } from 'backend/base/json';
import { found } from 'backend/base/refusal';
import { visitor } from 'backend/base/route';
import { setting } from 'backend/base/settings';
import { cardRecord, listedCar, listingRecord } from 'backend/car/cars';
import { scenePicture } from 'backend/pictures/addresses';
import { carsFor } from 'backend/search/search';

/**
 * The uuid is also the last part of a deal's address, so it has to stay unique and fit in a path.
 */
const deals: Deal[] = [
  {
    uuid: 'first-trip',
    name: 'RM50 off your first trip',
    description: 'Sign up today and the discount waits for you in your promos.',
    thumbnailImage: scenePicture('square', 'street', 'city', 'purple'),
  },
  {
    uuid: 'free-delivery',
    name: 'Free delivery',
    description: 'We bring your first car to your doorstep.',
    thumbnailImage: scenePicture('square', 'house', 'hatchback', 'red'),
  },
];

/** For visitors who have not signed in. */
export const guestRoutes = [
  visitor('guestExplore', 'GET', '/core/v1/guest/explore', (call) => {
    // The caller's origin goes in while the list becomes text, because encipher is given the
    // finished text.
    const cars = jsonWithAddresses(carsFor(call).map(cardRecord), call.origin);
    return { data: encipher(cars, setting('HASH_KEY')) };
  }),
  visitor('guestCarItem', 'GET', '/core/v1/guest/listings/:uuid', ({ world, params }) =>
    listingRecord(listedCar(world, params.uuid)),
  ),
  visitor('guestDeals', 'GET', '/core/v1/guest/deals', () => deals),
  visitor('guestDealDetail', 'GET', '/core/v1/guest/deals/:uuid', ({ params }) =>
    found(
      deals.find(({ uuid }) => uuid === params.uuid),
      'Deal',
    ),
  ),
];
