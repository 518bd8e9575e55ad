/*
 * Answers guests who search for cars, look at one, ask for similar ones, bookmark or report.
 * Handlers that are given a car's uuid resolve it through listedCar, and listingFor(me) shapes
 * cars for the member who asks. The period is optional: without one the car is still shown, only
 * without a price.
 */
import { canBeAskedFor, isOffered, periodOf, possibleAvailability } from '../availability';
import { bookmarkedCars, type ListedCar, listingFor } from '../car';
import { listedCar, priced } from '../checkout';
import type { Member } from '../member';
import { carsFor, pageOf } from '../search';
import { type Call, member, type Route, text } from '../server/route';

type MemberCall = Call & { me: Member };

/** Priced for the period that it is asked for, unless the car cannot be had then. */
function details(call: MemberCall) {
  const { world, params, query, me } = call;
  const car = listedCar(call, params.uuid);
  const period = periodOf(query.requestStartAt, query.requestEndAt);
  // Without a period this is falsy and the car goes out with bookingPrice undefined. The check of
  // period inside it also tells TypeScript that priced gets a real period.
  const isFree = period && canBeAskedFor(world, car, period);
  return { ...listingFor(me)(car), bookingPrice: isFree ? priced(call, car, period) : undefined };
}

/**
 * The cut comes after the sort, so cars of another kind appear only when fewer than six of the
 * same kind are left.
 */
const SUGGESTED = 6;

/** Others nearby that can be had then, the same kind of car first. */
function suggestions(call: MemberCall) {
  const { world, body, me } = call;
  const car = listedCar(call, body.listingUUID);
  const period = periodOf(body.requestStartAt, body.requestEndAt);
  // Gives 0 for the same type and 1 for another, so the subtraction in the sort puts 0 first. Ties
  // keep the order of carsFor, as the sort is stable.
  const isOther = ({ model }: ListedCar) => Number(model.type !== car.model.type);
  // The car's own country and city replace those of the call, and no other search filter is passed
  // on.
  return carsFor({ ...call, country: car.country, query: { city: car.city } })
    .filter((other) => other !== car)
    .filter((other) => !period || (canBeAskedFor(world, other, period) && isOffered(other, period)))
    .sort((a, b) => isOther(a) - isOther(b))
    .slice(0, SUGGESTED)
    .map(listingFor(me));
}

function setBookmark(call: MemberCall): void {
  const { me, body } = call;
  const { uuid } = listedCar(call, body.listingUUID);
  // Taking the mark out first keeps it from being listed twice: marking a car again only moves it
  // to the end. Anything but a literal true, even the string 'true', leaves it removed.
  me.bookmarks = me.bookmarks.filter((marked) => marked !== uuid);
  if (body.bookmark === true) me.bookmarks.push(uuid);
}

/** What guests find, look at closely and ask the price of. */
export const listingRoutes: Route[] = [
  member('getListing', 'GET', '/core/v1/explore', (call) =>
    pageOf(carsFor(call).map(listingFor(call.me)), call.query.page),
  ),
  member('getMapListing', 'GET', '/core/v1/explore/map', (call) => ({
    data: carsFor(call).map(listingFor(call.me)),
  })),
  member('getCarDetails', 'GET', '/core/v1/listings/:uuid', details),
  member('listingBookingTill', 'GET', '/core/v1/listings/:uuid/possible-availability', (call) =>
    possibleAvailability(call.world, listedCar(call, call.params.uuid), call.query.startDate ?? ''),
  ),
  member('getCarsSuggestion', 'POST', '/core/v1/listings/suggestions', suggestions),
  member('getBookmark', 'GET', '/core/v1/listings/bookmarks', ({ world, me }) => bookmarkedCars(world, me)),
  member('bookmarkListing', 'PUT', '/core/v1/listings/bookmarks', setBookmark),
  member('reportListing', 'POST', '/core/v1/listings/:uuid/report', (call) => {
    // Both results are dropped, so these calls matter only for what they refuse.
    listedCar(call, call.params.uuid);
    text(call.body, 'comment');
  }),
];
