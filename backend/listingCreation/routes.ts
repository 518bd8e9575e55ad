import type { CountryCode, SuggestedPricing } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { found } from 'backend/base/refusal';
import { type Car, cars, LONG_STAYS } from 'backend/car/cars';
import { changeListing, checkPlate, hostListingRecord } from 'backend/host/listings';
import { type MemberCall, member } from 'backend/person/signIns';
import { carsWithoutTracker, orderTrackers } from './trackers';

/** The host's listing that is not handed in yet. There is one at a time in each country. */
const unfinished = ({ world, me, country }: MemberCall): Car | undefined =>
  cars(world).find((car) => car.host === me && car.status === 'incomplete' && car.country === country);

/** A save whose answer got lost is sent again as a new listing: it goes on with the one that it began. */
function createListing(call: MemberCall) {
  const begun = unfinished(call);
  // The host may have taken the insurance away meanwhile: a new listing without one has no such field.
  if (begun) return changeListing({ ...call, body: { listingInsurance: null, ...call.body } }, begun);
  const { world, me: host, country } = call;
  const uuid = randomUUID();
  const id = 1 + Math.max(500, ...cars(world).map((car) => Number(car.id)));
  const listing: Car = {
    uuid,
    id,
    host,
    country,
    status: 'incomplete',
    url: `https://korvi.test/listing/${uuid}`,
    tags: ['new'],
    features: [],
    featuresList: [],
    listingMedia: [],
    reviews: [],
    availability: [],
    listingInsurance: [],
    listingApprovalFieldsStatus: [],
    availableDates: [],
    bookedDates: [],
    allowBookingWithoutDriver: true,
    bookings: [],
    bookingRequestsCount: 0,
  };
  changeListing(call, listing);
  cars(world).push(listing);
  return hostListingRecord(world, listing);
}

/** Lowest and highest price a day, as a share of what the car is insured for, and the step in which prices go. */
const RATES: Record<CountryCode, { share: [number, number]; usual: number; step: number }> = {
  MY: { share: [1 / 1000, 1 / 300], usual: 60_000, step: 5 },
  ID: { share: [1 / 1000, 1 / 250], usual: 200_000_000, step: 10_000 },
};

function suggestedPricing({ country, body }: MemberCall): SuggestedPricing {
  const { share, usual, step } = RATES[country];
  const value = Number(body.insuredValue) || usual;
  const [minPrice, maxPrice] = share.map((part) => Math.max(1, Math.round((value * part) / step)) * step);
  return { minPrice, maxPrice, pricingPolicy: LONG_STAYS };
}

export const listingCreationRoutes = [
  member('getIncomplete', 'GET', '/core/v1/listings/incomplete', (call) =>
    hostListingRecord(call.world, found(unfinished(call), 'Car')),
  ),
  member('createCarListing', 'POST', '/core/v1/listings', createListing),
  member('registraionCheck', 'POST', '/core/v1/listings/validate-reg-no', (call) =>
    checkPlate(call.world, call.body.registrationNo, unfinished(call)),
  ),
  member('getListingWithoutTracker', 'GET', '/core/v1/listings/without-tracking', (call) =>
    carsWithoutTracker(call).map((car) => hostListingRecord(call.world, car)),
  ),
  member('listingTrackingRequest', 'POST', '/core/v1/listings/tracking-device/request', orderTrackers),
  member('getSuggestedPrice', 'POST', '/core/v1/listings/suggested-pricing', suggestedPricing),
];
