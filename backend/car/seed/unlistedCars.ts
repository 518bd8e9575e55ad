/*
 * Seeds cars whose listings are still short of being open to guests, for one Malaysian and one
 * Indonesian host. Two builders return pairs: what addCar needs to make the car, and the fields
 * that put its listing into a certain state. The seeding function makes each car first and then
 * writes the papers and the state over the finished record. Both countries go through the same
 * four states, so a change to one list usually needs its twin in the other.
 */
import type { HostListing, ListingApprovalField } from 'App/services/records';
import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { documentPicture } from 'backend/pictures/addresses';
import { addCar, type CarSeed } from './addCar';

/**
 * The slug is the fixed key of the checked item, while the name is only a label in the host's
 * language: 'listing-media' is 'Photos' for one host and 'Foto' for the other.
 */
const turnedDown = (slug: string, name: string, comment: string): ListingApprovalField => ({
  slug,
  name,
  comment,
  status: 'rejected',
});

const accepted = (slug: string, name: string): ListingApprovalField => ({
  slug,
  name,
  comment: '',
  status: 'approved',
});

/** What the operator has said of a car, and how far its listing has come. */
type Standing = Pick<HostListing, 'status'> & Partial<HostListing>;

/**
 * One array is shared by both papers of every car seeded here, so changing it in place through one
 * car would show on the others.
 */
const paper = [{ id: 'paper', url: documentPicture('licence-my') }];

const malaysian = ({ farid: host }: People): [CarSeed, Standing][] => {
  // The area holds longitude before latitude. `as const` keeps it a tuple of four and the city a
  // literal; otherwise TypeScript would widen them to a mixed array and a plain string.
  const bangsar = {
    host,
    city: 'klang-valley',
    area: ['Bangsar', 'Kuala Lumpur', 101.6723, 3.1291],
  } as const;
  const everyday = {
    features: 'trans-auto dr-2w seat-4 fuel-p95 mileage-50-100',
    description: 'Clean and cool.',
  };
  return [
    [
      {
        ...bangsar,
        ...everyday,
        name: ['Proton', 'Saga', 2021],
        type: 'sedan',
        price: 90,
        look: ['sedan', 'teal', 'house'],
      },
      { status: 'incomplete', pricing: undefined, listingMedia: [], featuredMedia: undefined },
    ],
    [
      {
        ...bangsar,
        ...everyday,
        name: ['Perodua', 'Bezza', 2022],
        type: 'sedan',
        price: 95,
        look: ['sedan', 'grey', 'street'],
      },
      { status: 'processing' },
    ],
    [
      {
        ...bangsar,
        ...everyday,
        name: ['Honda', 'Jazz', 2019],
        type: 'hatchback',
        price: 120,
        look: ['hatchback', 'blue', 'house'],
      },
      {
        status: 'rejected',
        listingApprovalFieldsStatus: [
          accepted('car-grant', 'Car grant'),
          turnedDown('road-tax', 'Road tax', 'It ended last month. Please send this year’s.'),
          turnedDown('listing-media', 'Photos', 'The number plate can be read in two of them.'),
          turnedDown('listing-insurance', 'Insurance', 'The first page of the policy is missing.'),
        ],
      },
    ],
    [
      {
        ...bangsar,
        ...everyday,
        name: ['Nissan', 'Almera', 2023],
        type: 'sedan',
        price: 140,
        look: ['sedan', 'red', 'street'],
      },
      { status: 'set_availability', availability: [] },
    ],
  ];
};

const indonesian = ({ agus: host }: People): [CarSeed, Standing][] => {
  // The place is spread into each car below, so all four share the same host and the same spot on
  // the map.
  const menteng = { host, city: 'jakarta', area: ['Menteng', 'Jakarta Pusat', 106.8341, -6.1969] } as const;
  const everyday = {
    features: 'trans-auto dr-2w seat-6-plus fuel-p95 mileage-50-100',
    description: 'Bersih.',
  };
  return [
    [
      {
        ...menteng,
        ...everyday,
        name: ['Daihatsu', 'Xenia', 2021],
        type: 'mpv',
        price: 300_000,
        look: ['mpv', 'grey', 'house'],
      },
      { status: 'incomplete', pricing: undefined, listingMedia: [], featuredMedia: undefined },
    ],
    [
      {
        ...menteng,
        ...everyday,
        name: ['Mitsubishi', 'Xpander', 2022],
        type: 'mpv',
        price: 400_000,
        look: ['mpv', 'black', 'street'],
      },
      { status: 'processing' },
    ],
    [
      {
        ...menteng,
        ...everyday,
        name: ['Toyota', 'Calya', 2020],
        type: 'mpv',
        price: 275_000,
        look: ['mpv', 'red', 'house'],
      },
      {
        status: 'rejected',
        listingApprovalFieldsStatus: [
          turnedDown('ownership-book', 'BPKB', 'Foto buram, nomor rangka tidak terbaca.'),
          turnedDown('registration-no', 'Nomor polisi', 'Tidak sama dengan yang ada di STNK.'),
          accepted('listing-media', 'Foto'),
        ],
      },
    ],
    [
      {
        ...menteng,
        ...everyday,
        name: ['Suzuki', 'Ignis', 2022],
        type: 'hatchback',
        price: 260_000,
        look: ['city', 'yellow', 'street'],
      },
      { status: 'set_availability', availability: [] },
    ],
  ];
};

/** Farid and Agus each have a car in every other state that a listing can have. Guests find none of these. */
export function seedUnlistedCars(world: World, people: People): void {
  for (const [seed, standing] of [...malaysian(people), ...indonesian(people)]) {
    const car = addCar(world, seed);
    // The papers depend on the country that the finished car carries, which is why addCar has to
    // run first.
    const papers =
      car.country === 'ID'
        ? { ownershipBook: paper, registrationNumberCertificate: paper }
        : { carGrant: paper, roadTax: paper };
    // The standing comes last, so that its fields win. Object.assign also copies keys whose value
    // is undefined: an incomplete car is given a price of 90 for addCar, and `pricing: undefined`
    // then blanks the pricing on the record.
    Object.assign(car, { ...papers, trackingDevice: false, ...standing });
  }
}
