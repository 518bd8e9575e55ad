/*
 * Turns what a host sends about a car into changes of its listing, and a listing into the record
 * that its host sees. `changeListing` works on a shallow copy: each field goes through its own
 * reader, which checks or converts it, and only when none has refused is the copy written back
 * over the stored object. The readers must therefore put new lists and objects in place, and not
 * alter those that the copy shares with the listing. `setDays` is also used by the routes for
 * single ranges, and keeps booked days on offer whatever it is given. Both end in
 * `hostListingRecord`, which works out days, counts and ratings afresh.
 */
import type {
  HostListing,
  ListingInsurance,
  ListingLocation,
  ListingMedia,
  Media,
} from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { found, refuse } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { type Car, cars, ratingsOf } from 'backend/car/cars';
import { dayName, markedDays, offeredDays, rangesOf } from 'backend/car/days';
import { brands, featuresOf, slugOf } from 'backend/car/features';
import { publicUser } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { cityAround } from 'backend/place/cities';
import { bookedDays, tripsOf } from 'backend/rentals/availability';
import { bookings, TAGS } from 'backend/rentals/bookings';
import { ownFile, ownPicture } from 'backend/uploads/files';

/** A listing as its host sees it, with its days, and the number of bookings and requests. */
export function hostListingRecord(
  world: World,
  { host, country, city, depositFrom, deletedAt, ...listing }: Car,
): HostListing {
  const tags = bookings(world)
    .filter(({ car }) => car.uuid === listing.uuid)
    .map(({ status }) => TAGS[status]);
  // The country was taken out of `listing` in the parameters, so it is handed on separately here
  // and below.
  const booked = bookedDays(world, { country, uuid: listing.uuid });
  const offered = offeredDays({ country, availability: listing.availability });
  // Host, country, city, deposit and deletion date were split off above and so stay out of the
  // answer; of the host, only the public part goes in. `bookings` holds an empty object for each
  // trip, as only their number counts, which `deleteCar` relies on.
  return {
    ...listing,
    user: publicUser(host),
    ratings: ratingsOf(listing.reviews),
    bookings: tripsOf(world, listing).map(() => ({})),
    bookingRequestsCount: tags.filter((tag) => tag === 'new-request').length,
    availableDates: offered.map(dayName),
    bookedDates: booked.map(dayName),
  };
}

/**
 * Finds a car by the `uuid` in the path among those of the caller. The host is compared as an
 * object, and a foreign car is refused just as an unknown one.
 */
export const ownCar = ({ world, me, params }: Pick<MemberCall, 'world' | 'me' | 'params'>): Car =>
  found(
    cars(world).find(({ uuid, host }) => uuid === params.uuid && host === me),
    'Car',
  );

/**
 * Nothing is known about values from a request, so each reader has to check or convert them.
 */
type Fields = Record<string, unknown>;

const isText = (value: unknown): value is string => typeof value === 'string';

/** Switches are sent as texts once the car is listed, and as they are before. */
const isOn = (value: unknown) => value === true || value === 'true';

/**
 * A switch that is not sent stays as it is. Any value other than true or "true" turns it off.
 */
const SWITCHES = [
  'isInstant',
  'allowDelivery',
  'allowDriver',
  'allowBookingWithoutDriver',
  'allowOutAvailability',
  'trackingDevice',
] as const;

/**
 * Each of these fields holds a list of files. An empty list that is sent takes the files away.
 */
const PAPERS = ['carGrant', 'roadTax', 'ownershipBook', 'registrationNumberCertificate'] as const;

/**
 * Longer texts are cut to these lengths, not refused.
 */
const LONGEST = { registrationNo: 20, description: 5000 } as const;

/** The files that a field names. Those that the listing holds already stay, others must be the host's own uploads. */
function sentFiles(call: MemberCall, sent: unknown, held: Media[] = []): Media[] {
  // Anything but a list counts as an empty one. `Object(row)` lets a null entry be looked at
  // without an exception; it matches no held file and goes on to `ownFile`.
  const rows = Array.isArray(sent) ? sent : [];
  return rows.map((row) => held.find(({ id }) => id === Object(row).id) ?? ownFile(call, row));
}

/** A list of photos replaces all of that kind. Its entries are photos of the listing, or new uploads. */
function sentPhotos(
  call: MemberCall,
  car: Car,
  type: 'exterior' | 'interior',
  sent: unknown,
): ListingMedia[] {
  const rows = Array.isArray(sent) ? sent : [];
  // An entry may name a photo by its own id or by that of its media. The app holds the second kind
  // right after an upload.
  return rows.map(
    (row) =>
      car.listingMedia.find(({ id, media }) => id === Object(row).id || media.id === Object(row).id) ?? {
        id: randomUUID(),
        type,
        media: ownPicture(call, row),
      },
  );
}

function changePhotos(call: MemberCall, car: Car, { exteriorMedia, interiorMedia }: Fields): void {
  // Without either field, the photos and the cover stay as they are. An empty list does pass, and
  // removes the photos of its kind.
  if (!exteriorMedia && !interiorMedia) return;
  const keep = (type: string) => car.listingMedia.filter((photo) => photo.type === type);
  const outside = exteriorMedia ? sentPhotos(call, car, 'exterior', exteriorMedia) : keep('exterior');
  const inside = interiorMedia ? sentPhotos(call, car, 'interior', interiorMedia) : keep('interior');
  const rows = Array.isArray(exteriorMedia) ? exteriorMedia : [];
  // `sentPhotos` gives one photo for each row in the same order, so an index in one fits the
  // other. If no row is marked, the index is -1 and `chosen` is undefined.
  const chosen = outside[rows.findIndex((row) => Object(row).setFeatured)];
  // The cover is the photo marked now, else the earlier cover if it is still among the outside
  // ones, else the first outside, else the first inside. With [A, B] sent, A the cover so far and
  // B marked, B wins.
  const cover = chosen ?? outside.find(({ isFeatured }) => isFeatured) ?? outside[0] ?? inside[0];
  // The photos are copied and not marked in place, because the stored listing still shares them
  // until the whole change has passed.
  car.listingMedia = [...outside, ...inside].map((photo) => ({ ...photo, isFeatured: photo === cover }));
  car.featuredMedia = cover?.media.url;
}

function modelOf(sent: Fields): HostListing['model'] {
  const { name, type, year, brand } = sent;
  // The brand may be a slug, as "perodua", or an object, as { name: "Perodua", slug: "perodua" }.
  // One that is not in `brands` is refused.
  const slug = isText(brand) ? brand : slugOf(String(Object(brand).slug ?? Object(brand).name ?? ''));
  const known = found(
    brands.find((one) => one.slug === slug),
    'Brand',
  );
  // A year sent as "2021" becomes 2021. One that is no number, or zero, is left undefined.
  return {
    name: String(name ?? '').slice(0, 100),
    type: String(type ?? ''),
    year: Number(year) || undefined,
    brand: { id: known.id, name: known.name, slug },
  };
}

function insuranceOf(call: MemberCall, [held]: ListingInsurance[], sent: unknown): ListingInsurance[] {
  // Accepts one insurance or a list, of which the first counts. Null or an empty list removes the
  // insurance.
  const change = Array.isArray(sent) ? sent[0] : sent;
  if (!change) return [];
  // Fields that are not sent keep their held values. Held files then go through `sentFiles` as
  // well, which finds them by id and keeps them.
  const { media, type, insuredAmount, insurancePackage } = { ...held, ...change };
  return [{ media: sentFiles(call, media, held?.media), type, insuredAmount, insurancePackage }];
}

function locationOf(sent: Fields): ListingLocation {
  const { name, placeId, geo, addressLine1, addressLine2, stateRegionProvince, postalCode } =
    sent as ListingLocation;
  // Coordinates have the longitude first: [101.44, 3.04] is longitude 101.44 and latitude 3.04.
  const [longitude, latitude] = geo?.coordinates ?? [sent.longitude, sent.latitude].map(Number);
  // This replaces the whole location, so a part that is not sent is not carried over from the old
  // one.
  return {
    name,
    placeId,
    geo,
    addressLine1,
    addressLine2,
    stateRegionProvince,
    postalCode,
    latitude,
    longitude,
    disableLocation: isOn(sent.disableLocation),
  };
}

/** The same plate, however it is written: "WXK 1234" and "wxk1234". */
const plateOf = (registrationNo: unknown) =>
  String(registrationNo ?? '')
    .replace(/\W/g, '')
    .toUpperCase();

/** Refuses a number plate that stands on somebody's listing, or on another one of the host's. */
export function checkPlate(world: World, registrationNo: unknown, own?: Car): void {
  const plate = plateOf(registrationNo);
  // A plate of nothing but spaces or signs is empty after `plateOf`, and is refused like a missing
  // one.
  if (!plate) throw refuse(422, 'Something is missing', { errors: ['registrationNo'] });
  if (cars(world).some((car) => car !== own && plateOf(car.registrationNo) === plate))
    throw refuse(409, 'This number plate is listed already', { errors: ['registrationNo'] });
}

/** Offers the car on exactly these days, and on those of its bookings: what a guest has booked can't be taken away. */
export function setDays(world: World, car: Car, days: readonly number[]): HostListing {
  // Replaces all earlier days. A caller that only wants to add some must pass the present ones,
  // too.
  car.availability = rangesOf(car, [...days, ...bookedDays(world, car)]);
  // The first days complete a car that was let through without any.
  if (car.status === 'set_availability' && car.availability.length > 0) car.status = 'approved';
  return hostListingRecord(world, car);
}

function handIn(car: Car): void {
  // Collects the names of parts that are empty, so no photos and a price of 0 count as missing.
  const missing = Object.entries({
    model: car.model?.name,
    pricing: car.pricing?.basePrice,
    listingMedia: car.listingMedia.length,
  }).flatMap(([name, value]) => (value ? [] : [name]));
  if (missing.length > 0) throw refuse(422, 'Something is missing', { errors: missing });
  // A listing in any other status, such as an approved one, is left in it, although its parts were
  // checked.
  if (car.status !== 'incomplete' && car.status !== 'rejected') return;
  car.status = 'processing';
  car.listingApprovalFieldsStatus = [];
}

/** Writes the fields that the request carries into the listing, and leaves all others. */
export function changeListing(call: MemberCall, listing: Car): HostListing {
  const { body, world } = call;
  // A change that is refused half-way must leave the listing as it was.
  const car = { ...listing };
  const { registrationNo, description, model, location, pricing, features, availability } = body;
  if (registrationNo !== undefined && registrationNo !== car.registrationNo) {
    // The stored listing is passed, not the copy: `checkPlate` compares objects, and would
    // otherwise take the car's own plate for somebody else's.
    checkPlate(world, registrationNo, listing);
    car.registrationNo = String(registrationNo).slice(0, LONGEST.registrationNo);
  }
  if (isText(description)) car.description = description.slice(0, LONGEST.description);
  if (model) car.model = modelOf(Object(model));
  if (location) {
    car.location = locationOf(Object(location));
    const { latitude: lat = 0, longitude: lng = 0 } = car.location;
    // The city follows from the coordinates, and is undefined if there is none around them.
    car.city = cityAround({ lat, lng })?.slug;
  }
  if (pricing) {
    const { basePrice, weeklyMonthlyPricing } = { ...car.pricing, ...Object(pricing) };
    // Written as "not above 0" so that NaN, from a missing or unreadable price, is refused as
    // well.
    if (!(Number(basePrice) > 0)) throw refuse(422, 'Something is missing', { errors: ['basePrice'] });
    car.pricing = {
      ...car.pricing,
      basePrice: Number(basePrice),
      weeklyMonthlyPricing: isOn(weeklyMonthlyPricing),
      currency: car.country === 'ID' ? 'idr' : 'myr',
    };
    // The tag is taken out before it may be added, so sending the same pricing twice does not
    // double it.
    const others = car.tags.filter((tag) => tag !== 'long-term');
    car.tags = car.pricing.weeklyMonthlyPricing ? [...others, 'long-term'] : others;
  }
  if (Array.isArray(features)) {
    car.features = [...new Set(features.filter(isText))];
    car.featuresList = featuresOf(car.features);
  }
  // Compared with undefined, since false is a value that must be written.
  for (const name of SWITCHES) if (body[name] !== undefined) car[name] = isOn(body[name]);
  for (const name of PAPERS) if (body[name]) car[name] = sentFiles(call, body[name], car[name]);
  if (body.listingInsurance !== undefined) {
    car.listingInsurance = insuranceOf(call, car.listingInsurance, body.listingInsurance);
    car.korviShield = car.listingInsurance[0]?.insurancePackage === 'extra-protection';
  }
  changePhotos(call, car, body);
  // One entry that is no text makes the whole list be passed over. An empty list counts, and
  // leaves only the booked days.
  if (Array.isArray(availability) && availability.every(isText))
    setDays(world, car, markedDays(availability));
  // Comes last, so that parts sent in this same request count as present.
  if (body.isProcessing === true) handIn(car);
  // Writes into the stored object itself, so its place in `cars` and all references to it remain
  // valid.
  return hostListingRecord(world, Object.assign(listing, car));
}
