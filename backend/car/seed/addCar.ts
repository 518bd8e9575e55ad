import type { CountryCode, ListingLocation, ListingMedia } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { idOf } from 'backend/base/ids';
import type { World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { carPicture, INSIDES, insidePicture, type Paint } from 'backend/pictures/addresses';
import type { CarBody } from 'tools/pictures/car';
import type { Place } from 'tools/pictures/cars/places';
import { cars, type ListedCar } from '../cars';
import { featuresOf, slugOf } from '../features';

/**
 * Days from today on which a car can't be had as usual, to try that out in the default scenario:
 *
 * - day 20: Aina and Putri drive another car, and are refused with "booking_exists"
 * - day 24: Farid, Ling, Kavitha, Agus and Wayan don't offer their cars. Cars that are booked at once (`isInstant`,
 *   such as the Perodua Myvi) are refused with "not_available", and the app suggests others. For cars whose host is
 *   asked first (such as the Honda City) there is a price, marked `isOutOfAvailability`. The calendar doesn't let you
 *   choose day 24 itself: choose 23 to 25.
 */
export const NOTED_DAYS = { ownBooking: 20, dayOff: 24 } as const;

export interface CarSeed {
  host: Member;
  city: string;
  /** District and state, as on a letter. */
  area: readonly [district: string, state: string, lng: number, lat: number];
  /** Brand, model and year. */
  name: readonly [brand: string, model: string, year: number];
  type: string;
  look: readonly [body: CarBody, paint: Paint, place: Place];
  price: number;
  slashedPrice?: number;
  features: string;
  /** Any of these, with spaces between them: "instant", "delivery", "driver", "driver-only", "shield". */
  offers?: string;
  tags?: string[];
  description: string;
  /** Guests see only roughly where the car is. */
  hidesPlace?: boolean;
  /** The host offers the car on `dayOff`, too. */
  everyDay?: boolean;
}

/** A car is insured for some 500 times its price a day. */
const PRICES_INSURED = 500;

const VIEWS = ['frontLeft', 'left', 'rearLeft', 'rear', 'front', 'frontRight'] as const;

const photo = (type: 'exterior' | 'interior', url: string): ListingMedia => ({
  id: idOf(`${type} ${url}`),
  type,
  media: { id: idOf(url), url },
});

const photos = ([body, paint, place]: CarSeed['look']): ListingMedia[] => [
  ...VIEWS.map((view) => photo('exterior', carPicture(body, paint, view, place))),
  ...(body === 'motorbike' ? [] : INSIDES.map((part) => photo('interior', insidePicture(part)))),
];

const locationOf = ({
  area: [district, state, longitude, latitude],
  hidesPlace: disableLocation = false,
}: CarSeed): ListingLocation => ({
  name: district,
  addressLine2: district,
  stateRegionProvince: state,
  latitude,
  longitude,
  disableLocation,
  geo: { type: 'Point', coordinates: [longitude, latitude] },
});

function availabilityOf({ clock }: World, country: CountryCode, everyDay = false) {
  const { dayOff } = NOTED_DAYS;
  const ranges = everyDay
    ? [[-1, 180]]
    : [
        [-1, dayOff - 1],
        [dayOff + 1, 180],
      ];
  return ranges.map(([from = 0, to = 0]) => ({
    id: randomUUID(),
    startDate: clock.at(country, from, 0),
    endDate: clock.at(country, to, 23.5),
  }));
}

export function addCar(world: World, seed: CarSeed): ListedCar {
  const [brand, model, year] = seed.name;
  const offers = new Set(seed.offers?.split(' '));
  const country = seed.host.user.country === 'ID' ? 'ID' : 'MY';
  const listingMedia = photos(seed.look);
  const features = seed.features.split(' ');
  const uuid = idOf(`${seed.host.user.email} ${seed.name.join(' ')}`);
  const car: ListedCar = {
    uuid,
    url: `https://korvi.test/listing/${uuid}`,
    id: 501 + cars(world).length,
    host: seed.host,
    country,
    city: seed.city,
    status: 'approved',
    registrationNo: `${country === 'ID' ? 'B' : 'WXK'} ${1000 + cars(world).length * 37}`,
    model: { name: model, year, type: seed.type, brand: { name: brand, slug: slugOf(brand) } },
    featuredMedia: listingMedia[0]?.media.url,
    listingMedia,
    location: locationOf(seed),
    pricing: {
      basePrice: seed.price,
      slashedPrice: seed.slashedPrice,
      currency: country === 'ID' ? 'idr' : 'myr',
      weeklyMonthlyPricing: seed.tags?.includes('long-term') ?? false,
    },
    isInstant: offers.has('instant'),
    allowDelivery: offers.has('delivery'),
    allowDriver: offers.has('driver') || offers.has('driver-only'),
    allowBookingWithoutDriver: !offers.has('driver-only'),
    korviShield: offers.has('shield'),
    tags: seed.tags ?? [],
    features,
    featuresList: featuresOf(features),
    reviews: [],
    availability: availabilityOf(world, country, seed.everyDay),
    allowOutAvailability: !offers.has('instant'),
    description: seed.description,
    listingInsurance: [
      {
        media: [],
        type: 'comprehensive',
        insuredAmount: String(seed.price * PRICES_INSURED),
        insurancePackage: offers.has('shield') ? 'extra-protection' : 'basic-protection',
      },
    ],
    listingApprovalFieldsStatus: [],
    availableDates: [],
    bookedDates: [],
    bookings: [],
    bookingRequestsCount: 0,
  };
  cars(world).push(car);
  return car;
}
