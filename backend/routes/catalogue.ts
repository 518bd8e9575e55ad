/*
 * Answers what the app shows for browsing: the home page, campaigns, collections, deals and cars,
 * along with the actions that wait for a member. Nothing here changes a booking or a car; each
 * answer is computed from the world and the campaign data at the time of the call. Cars mostly
 * come from one search for the call, which also decides which collections are offered, and record
 * functions then cut them down to what is sent. Members get listings made for them, while visitors
 * get plain records.
 */
import type { BannerPage, Collection, HomeFeed, PendingAction, PendingActions } from 'App/services/records';
import { jsonWithAddresses } from '../addresses';
import { appSettings } from '../appSettings';
import { type Booking, bookingRecord, bookingsAs, hostListingRecord, reservationRecord } from '../booking';
import { bookmarkedCars, cardRecord, isListed, listingFor, listingRecord } from '../car';
import { encipher } from '../cipher';
import { banners, collections, deals } from '../data/campaigns';
import type { Member } from '../member';
import { carsFor } from '../search';
import { DAY } from '../server/clock';
import { type Call, found, member, type Route, visitor } from '../server/route';
import { setting } from '../server/settings';

type MemberCall = Call & { me: Member };

/**
 * Copies the named fields only, so that others, such as the country used for filtering, stay on
 * the server.
 */
const bannerRecord = ({ id, url, content }: BannerPage): BannerPage => ({ id, url, content });

/**
 * Leaves out the holds test and the country, which only serve to choose collections and their
 * cars.
 */
const collectionRecord = ({ id, title, coverImage, thumbnailImage }: Collection): Collection => ({
  ...{ id, title, coverImage, thumbnailImage },
});

/**
 * A collection is offered only in its own country and if at least one car found for this call
 * passes its holds test, so none opens empty from the list.
 */
const collectionsWithCars = (call: Call) => {
  const cars = carsFor(call);
  return collections.filter((one) => one.country === call.country && cars.some(one.holds));
};

/**
 * An upper limit: with four cars found, the home page shows four.
 */
const POPULAR = 6;

function home(call: MemberCall): HomeFeed {
  const { world, me, country } = call;
  return {
    marketingBanners: banners.filter((banner) => banner.country === country).map(bannerRecord),
    collections: collectionsWithCars(call).map(collectionRecord),
    popularCars: carsFor(call).slice(0, POPULAR).map(listingFor(me)),
    bookmarkCars: bookmarkedCars(world, me),
  };
}

const DRIVING: Booking['status'][] = ['start_driving', 'waiting_for_inspection', 'return_car', 'active'];

function pendingActions(call: MemberCall): PendingActions {
  const { world } = call;
  // Both sides share this limit. At 10:00 on 1 May, an accepted booking that starts on 2 May at
  // 09:00 counts, one at 11:00 doesn't. There is no lower limit, so an accepted booking whose
  // start has passed still counts.
  const tomorrow = world.clock.in(DAY);
  const startsSoon = ({ status, requestStartAt }: Booking) =>
    status === 'accepted' && requestStartAt < tomorrow;
  const isDriving = ({ status }: Booking) => DRIVING.includes(status);
  const mine = bookingsAs('guest', call);
  const hosted = bookingsAs('host', call);
  // A guest gets one booking per entry, the first match. Without a match the list is empty, and
  // spreading it adds nothing.
  const forGuest = (type: string, booking: Booking | undefined): PendingAction[] =>
    booking ? [{ userType: 'guest', type, data: bookingRecord(booking) }] : [];
  // A host gets a single entry that holds all matching bookings, and no entry when there are none.
  const forHost = (type: string, bookings: Booking[]): PendingAction[] =>
    bookings.length ? [{ userType: 'host', type, data: bookings.map(reservationRecord) }] : [];
  return {
    latestAppVersion: appSettings(world).latestAppVersion,
    pendingActions: [
      ...forGuest('upcomingBooking', mine.find(startsSoon)),
      ...forGuest('activeBooking', mine.find(isDriving)),
      ...(mine.some(({ status }) => status === 'processing')
        ? [{ userType: 'guest' as const, type: 'pendingPaymentBooking' }]
        : []),
      ...forHost('upcomingBookings', hosted.filter(startsSoon)),
      ...forHost(
        'bookingRequests',
        hosted.filter(({ status }) => status === 'requested'),
      ),
      ...forHost('activeBookings', hosted.filter(isDriving)),
    ],
  };
}

export const catalogueRoutes: Route[] = [
  member('home', 'GET', '/core/v1/home', home),
  member('pendingActions', 'GET', '/core/v1/pending-actions', pendingActions),
  member('getBanner', 'GET', '/core/v1/banners/:id', ({ params }) => {
    const banner = banners.find(({ id }) => id === params.id);
    return bannerRecord(found(banner, 'Campaign'));
  }),
  member('getCollections', 'GET', '/core/v1/collections', (call) =>
    collectionsWithCars(call).map(collectionRecord),
  ),
  member('getCollectionDetails', 'GET', '/core/v1/collections/detail/:id', (call) => {
    // Looked up by id alone, without the country or the cars: a collection missing from the list
    // can still be opened, perhaps with no listings.
    const collection = found(
      collections.find(({ id }) => id === call.params.id),
      'Collection',
    );
    return {
      collection: collectionRecord(collection),
      listings: carsFor(call).filter(collection.holds).map(listingFor(call.me)),
    };
  }),
  visitor('guestExplore', 'GET', '/core/v1/guest/explore', (call) => {
    // The order matters: addresses depend on the origin of the call and must be in place before
    // the cards are enciphered.
    const cars = jsonWithAddresses(carsFor(call).map(cardRecord), call.origin);
    return { data: encipher(cars, setting('HASH_KEY')) };
  }),
  visitor('guestCarItem', 'GET', '/core/v1/guest/listings/:uuid', ({ world, params }) => {
    // An unlisted car is filtered out first, so it is answered just like an unknown uuid.
    const car = world.cars.filter(isListed).find(({ uuid }) => uuid === params.uuid);
    return listingRecord(found(car, 'Car'));
  }),
  visitor('guestDeals', 'GET', '/core/v1/guest/deals', () => deals),
  visitor('guestDealDetail', 'GET', '/core/v1/guest/deals/:uuid', ({ params }) =>
    found(
      deals.find(({ uuid }) => uuid === params.uuid),
      'Deal',
    ),
  ),
  member('getMyCars', 'GET', '/core/v1/listings', ({ world, me }) =>
    world.cars.filter(({ host }) => host === me).map((car) => hostListingRecord(world, car)),
  ),
  // How many requests wait follows from the bookings, whatever the app has counted.
  member('patchListingData', 'PATCH', '/core/v1/listings/:uuid', ({ world, me, params }) => {
    // The host is part of the search, so somebody else's car counts as not found.
    const car = world.cars.find(({ uuid, host }) => uuid === params.uuid && host === me);
    return hostListingRecord(world, found(car, 'Car'));
  }),
  member('refreshPromo', 'POST', '/promo/user-promos/refresh', () => undefined),
];
