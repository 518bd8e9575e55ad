/*
 * Turns a short seed row into a complete car record and puts it into the world. The rows use fixed
 * tuples and space-separated words; addCar unpacks them, while small helpers build the photos and
 * the location. Country and currency come from the host, so the host must exist before the car
 * does. Id and registration number are counted from the cars already there, so the order of the
 * calls shapes the data.
 */
import type { ListingLocation, ListingMedia } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { CarBody } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';
import type { ListedCar } from '../car';
import { featuresOf, slugOf } from '../data/features';
import type { Member } from '../member';
import { carPicture, INSIDES, insidePicture, type Paint } from '../pictures';
import { DAY } from '../server/clock';
import { idOf } from '../server/ids';
import type { World } from '../server/world';

export interface CarSeed {
  host: Member;
  city: string;
  /** District and state, as on a letter. */
  area: readonly [district: string, state: string, lng: number, lat: number];
  /** Brand, model and year. */
  name: readonly [brand: string, model: string, year: number];
  type: string;
  look: readonly [body: CarBody, paint: Paint, place: Place];
  /**
   * In the currency that follows from the host's country: rupiah for "ID", ringgit otherwise.
   */
  price: number;
  slashedPrice?: number;
  ratings: readonly [average: number, count: number];
  /**
   * Feature slugs with one space between them; a double space would yield an empty slug.
   */
  features: string;
  /** What the car offers besides: "instant", "delivery", "driver", "driver-only", "shield". */
  offers?: string;
  tags?: string[];
  description: string;
}

/**
 * The order counts: the first view becomes the first photo, which addCar also takes as the
 * featured picture.
 */
const VIEWS = ['frontLeft', 'left', 'rearLeft', 'rear', 'front', 'frontRight'] as const;

const photo = (type: 'exterior' | 'interior', url: string): ListingMedia => ({
  id: idOf(`${type} ${url}`),
  type,
  media: { id: idOf(url), url },
});

/**
 * Six outside views, then the insides, which a motorbike does not have. Inside pictures depend on
 * the part alone, so cars share their addresses.
 */
const photos = ([body, paint, place]: CarSeed['look']): ListingMedia[] => [
  ...VIEWS.map((view) => photo('exterior', carPicture(body, paint, view, place))),
  ...(body === 'motorbike' ? [] : INSIDES.map((part) => photo('interior', insidePicture(part)))),
];

/**
 * The area and the GeoJSON point both put longitude before latitude; swapping them would move the
 * car to another part of the world.
 */
const locationOf = ([district, state, longitude, latitude]: CarSeed['area']): ListingLocation => ({
  name: district,
  addressLine2: district,
  stateRegionProvince: state,
  ...{ latitude, longitude, disableLocation: true },
  geo: { type: 'Point', coordinates: [longitude, latitude] },
});

export function addCar(world: World, seed: CarSeed): ListedCar {
  const [brand, model, year] = seed.name;
  // Without offers the set is empty: every flag below is then false except
  // allowBookingWithoutDriver, which only "driver-only" takes away.
  const offers = new Set(seed.offers?.split(' '));
  // Whatever is not "ID", an undefined country included, counts as Malaysia.
  const country = seed.host.user.country === 'ID' ? 'ID' : 'MY';
  const listingMedia = photos(seed.look);
  const features = seed.features.split(' ');
  // Built from the host's e-mail and the brand, model and year, so two cars of one host must
  // differ in one of these three.
  const uuid = idOf(`${seed.host.user.email} ${seed.name.join(' ')}`);
  const car: ListedCar = {
    uuid,
    url: `https://korvi.test/listing/${uuid}`,
    ...{ id: 501 + world.cars.length, host: seed.host, country, city: seed.city, status: 'approved' },
    registrationNo: `${country === 'ID' ? 'B' : 'WXK'} ${1000 + world.cars.length * 37}`,
    model: { name: model, year, type: seed.type, brand: { name: brand, slug: slugOf(brand) } },
    featuredMedia: listingMedia[0]?.media.url,
    listingMedia,
    location: locationOf(seed.area),
    pricing: {
      basePrice: seed.price,
      slashedPrice: seed.slashedPrice,
      currency: country === 'ID' ? 'idr' : 'myr',
      weeklyMonthlyPricing: true,
    },
    isInstant: offers.has('instant'),
    allowDelivery: offers.has('delivery'),
    allowDriver: offers.has('driver') || offers.has('driver-only'),
    allowBookingWithoutDriver: !offers.has('driver-only'),
    korviShield: offers.has('shield'),
    tags: seed.tags ?? [],
    features,
    featuresList: featuresOf(features),
    ratings: { average: seed.ratings[0], count: seed.ratings[1] },
    reviews: [],
    availability: [{ id: randomUUID(), startDate: world.clock.in(-DAY), endDate: world.clock.in(180 * DAY) }],
    description: seed.description,
    ...{ listingInsurance: [], listingApprovalFieldsStatus: [], availableDates: [], bookedDates: [] },
    ...{ bookings: [], bookingRequestsCount: 0 },
  };
  // Pushed last, because the record counts the cars before it: the first gets id 501 and number
  // 1000, the second 502 and 1037.
  world.cars.push(car);
  return car;
}
