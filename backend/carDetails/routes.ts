/*
 * Serves a car's page in the app: its details with a price, the time it can be booked till,
 * similar cars, bookmarks and reports. The handlers look the car up with listedCar and leave
 * availability, prices and search to other modules. Bookmarks are kept on the member as a list of
 * car uuids.
 */
import { periodOf } from 'backend/base/clock';
import { text } from 'backend/base/refusal';
import { bookmarkedCars, type ListedCar, listedCar, listingFor } from 'backend/car/cars';
import { type MemberCall, member } from 'backend/person/signIns';
import { canBeAskedFor, isOffered, possibleAvailability, priceFor } from 'backend/rentals/availability';
import { carsFor } from 'backend/search/search';

/** With the price for the period in the query, if the car is free then. */
function details(call: MemberCall) {
  const { world, params, query, me } = call;
  const car = listedCar(call.world, params.uuid);
  const period = periodOf(query.requestStartAt, query.requestEndAt);
  // Without a period this is falsy and no price is worked out. Keeping the condition in a const
  // also lets TypeScript know, in the next line, that the period exists.
  const isFree = period && canBeAskedFor(world, car, period, me);
  return { ...listingFor(me)(car), bookingPrice: isFree ? priceFor(call, car, period) : undefined };
}

const SUGGESTED = 6;

/** Other cars in the same city that are free in the period, the same kind of car first. */
function suggestions(call: MemberCall) {
  const { world, body, me } = call;
  const car = listedCar(call.world, body.listingUUID);
  // If the request gives no period, the availability filter below lets through every other car
  // that the search finds.
  const period = periodOf(body.requestStartAt, body.requestEndAt);
  // Gives 0 for the same kind of car and 1 for another. Sorting is stable, so ranks 1, 0, 1, 0
  // become 0, 0, 1, 1 and the search order holds within each group.
  const isOther = ({ model }: ListedCar) => Number(model.type !== car.model.type);
  // Country and query are replaced, so the search follows the car being viewed and not the
  // member's own request.
  return carsFor({ ...call, country: car.country, query: { city: car.city } })
    .filter((other) => other !== car)
    .filter((other) => !period || (canBeAskedFor(world, other, period) && isOffered(other, period)))
    .sort((a, b) => isOther(a) - isOther(b))
    .slice(0, SUGGESTED)
    .map(listingFor(me));
}

function setBookmark(call: MemberCall): void {
  const { me, body } = call;
  const { uuid } = listedCar(call.world, body.listingUUID);
  // Removing the uuid first keeps it from being listed twice when the same car is marked again.
  // Any value but true just removes it.
  me.bookmarks = me.bookmarks.filter((marked) => marked !== uuid);
  if (body.bookmark === true) me.bookmarks.push(uuid);
}

export const carDetailsRoutes = [
  member('getCarDetails', 'GET', '/core/v1/listings/:uuid', details),
  member(
    'listingBookingTill',
    'GET',
    '/core/v1/listings/:uuid/possible-availability',
    ({ world, me, params, query }) =>
      possibleAvailability(world, listedCar(world, params.uuid), query.startDate ?? '', me),
  ),
  member('getCarsSuggestion', 'POST', '/core/v1/listings/suggestions', suggestions),
  member('getBookmark', 'GET', '/core/v1/listings/bookmarks', ({ world, me }) => bookmarkedCars(world, me)),
  member('bookmarkListing', 'PUT', '/core/v1/listings/bookmarks', setBookmark),
  member('reportListing', 'POST', '/core/v1/listings/:uuid/report', (call) => {
    listedCar(call.world, call.params.uuid);
    text(call.body, 'comment');
  }),
];
