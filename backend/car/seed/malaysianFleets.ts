/*
 * Describes the cars of two hosts with many listings, as compact rows that become full car seeds.
 * Each row holds what differs from car to car, and seedOf adds the host and the defaults that the
 * row may override. Nothing is stored here: the caller passes the seeds to addCar, city cars first
 * and family cars after them.
 */
import type { Member } from 'backend/person/members';
import type { People } from 'backend/person/seed';
import type { CarSeed } from './addCar';

/**
 * The features of a row that names none. Slugs are separated by single spaces, because addCar
 * splits the string at each one.
 */
const EVERYDAY = 'trans-auto dr-2w seat-4 fuel-p95 mileage-0-50 card-tng connect-bt';
/**
 * Rows that use this pass it as their own features, which replaces the everyday string as a whole:
 * nothing of the two is merged.
 */
const FAMILY = 'trans-auto dr-2w seat-6-plus fuel-p95 mileage-50-100 card-tng connect-bt';

/**
 * The order of the fields must match the destructuring in seedOf. Brand, model and year together
 * must be unique for one host, since addCar derives the uuid from them and the host's email: a
 * second row with the same three would get the same uuid. The area gives longitude before
 * latitude. The price is per day, in the currency that addCar picks by the host's country.
 */
type Row = readonly [
  name: CarSeed['name'],
  type: string,
  look: CarSeed['look'],
  area: CarSeed['area'],
  price: number,
  description: string,
  more?: Partial<CarSeed>,
];

/**
 * Stands in the place of the state in an area, so it ends up as the stateRegionProvince of the
 * location.
 */
const KL = 'Kuala Lumpur';

/** Most stand around one station: on the map they are one cluster until somebody looks closer. */
const cityCars: Row[] = [
  [
    ...([['Proton', 'Saga', 2023], 'sedan', ['sedan', 'red', 'street']] as const),
    ...([['Brickfields', KL, 101.6841, 3.1291], 95, 'Fresh from the showroom, with a full tank.'] as const),
    { tags: ['new'], offers: 'instant' },
  ],
  [
    ...([['Perodua', 'Bezza', 2022], 'sedan', ['sedan', 'blue', 'carPark']] as const),
    ...([['KL Sentral', KL, 101.6863, 3.1342], 105, 'Two minutes from the train, bay B12.'] as const),
    { offers: 'instant shield' },
  ],
  [
    ...([['Honda', 'Jazz', 2019], 'hatchback', ['hatchback', 'white', 'street']] as const),
    ...([['KL Sentral', KL, 101.6871, 3.1337], 130, 'The seats fold flat: it swallows a bicycle.'] as const),
    { tags: ['12-hour', 'long-term'], offers: 'instant' },
  ],
  [
    ...([['Toyota', 'Yaris', 2021], 'hatchback', ['hatchback', 'yellow', 'carPark']] as const),
    ...([['Brickfields', KL, 101.6852, 3.1305], 140, 'Easy to find, even in a full car park.'] as const),
  ],
  [
    ...([['Proton', 'X50', 2022], 'suv', ['suv', 'teal', 'street']] as const),
    ...([
      ['Bukit Bintang', KL, 101.7109, 3.1466],
      190,
      'High seats, small turns, and a camera behind.',
    ] as const),
    { slashedPrice: 165, tags: ['fire-deal'], offers: 'delivery shield' },
  ],
  [
    ...([['Hyundai', 'Ioniq 5', 2023], 'suv', ['suv', 'grey', 'carPark']] as const),
    ...([['KLCC', KL, 101.7123, 3.1579], 420, 'All electric. Charging at the tower is on me.'] as const),
    { features: 'trans-auto dr-2w seat-4 fuel-electric mileage-0-50 connect-bt loc-gps', offers: 'shield' },
  ],
  [
    ...([['Toyota', 'Corolla Cross', 2022], 'suv', ['suv', 'white', 'house']] as const),
    ...([
      ['Bangsar South', KL, 101.6661, 3.1107],
      240,
      'A hybrid: KL to Ipoh and back on one tank.',
    ] as const),
    { features: 'trans-auto dr-2w seat-4 fuel-hybrid mileage-0-50 card-tng connect-bt loc-gps' },
  ],
  [
    ...([['Honda', 'Vario', 2021], 'scooter', ['motorbike', 'red', 'street']] as const),
    ...([['Brickfields', KL, 101.6833, 3.1287], 45, 'Past every jam. Two helmets under the seat.'] as const),
    { features: 'trans-auto seat-2 fuel-p95 mileage-0-50', offers: 'instant', tags: ['12-hour'] },
  ],
  [
    ...([['Yamaha', 'MT-25', 2020], 'naked-bike', ['motorbike', 'black', 'carPark']] as const),
    ...([['Cheras', KL, 101.7302, 3.1021], 120, 'For riders with a full licence, please.'] as const),
    { features: 'trans-manual seat-2 fuel-p97 mileage-0-50' },
  ],
];

/**
 * Two rows need care. The Exora gets its mileage by replacing "50-100" in the family string, which
 * gives "mileage-150-plus"; if that string ever had another mileage, the replacement would change
 * nothing and raise no error. The CX-5 hides its place, so guests see it at about 101.7591, 3.1541
 * instead of 101.7626, 3.1496.
 */
const familyCars: Row[] = [
  [
    ...([['Toyota', 'Innova', 2020], 'mpv', ['mpv', 'grey', 'house']] as const),
    ...([
      ['Subang Jaya', 'Selangor', 101.5851, 3.0567],
      260,
      'Three generations fit, with their luggage.',
    ] as const),
    { features: FAMILY, tags: ['reviewed', 'long-term'], offers: 'delivery' },
  ],
  [
    ...([['Perodua', 'Aruz', 2021], 'suv', ['suv', 'red', 'house']] as const),
    ...([['Puchong', 'Selangor', 101.6167, 3.0327], 200, 'Seven seats that climb to Genting.'] as const),
    { features: FAMILY },
  ],
  [
    ...([['Nissan', 'Serena', 2022], 'mpv', ['mpv', 'black', 'street']] as const),
    ...([['Damansara', 'Selangor', 101.6179, 3.1524], 330, 'The doors slide open by themselves.'] as const),
    { features: FAMILY, offers: 'delivery shield' },
  ],
  [
    ...([['Proton', 'Exora', 2018], 'mpv', ['mpv', 'white', 'carPark']] as const),
    ...([['Kajang', 'Selangor', 101.7874, 2.9935], 150, 'Not the youngest, always on time.'] as const),
    { features: FAMILY.replace('50-100', '150-plus'), tags: ['12-hour'] },
  ],
  [
    ...([['Mazda', 'CX-5', 2021], 'suv', ['suv', 'purple', 'house']] as const),
    ...([['Ampang', 'Selangor', 101.7626, 3.1496], 290, 'A quiet cabin for long roads.'] as const),
    { offers: 'instant delivery shield', hidesPlace: true },
  ],
  [
    ...([['Toyota', 'Hilux', 2020], 'pickup', ['pickup', 'teal', 'house']] as const),
    ...([['Klang', 'Selangor', 101.4455, 3.0449], 250, 'For movers, builders and campers.'] as const),
    { features: 'trans-manual dr-4w seat-4 fuel-d mileage-100-150 connect-bt' },
  ],
  [
    ...([['Honda', 'HR-V', 2023], 'suv', ['suv', 'blue', 'beach']] as const),
    ...([
      ['Batu Ferringhi', 'Pulau Pinang', 100.2466, 5.4717],
      230,
      'Sand is fine. I have a vacuum cleaner.',
    ] as const),
    { city: 'penang', offers: 'delivery', tags: ['new'] },
  ],
  [
    ...([['Perodua', 'Myvi', 2018], 'hatchback', ['hatchback', 'yellow', 'beach']] as const),
    ...([
      ['George Town', 'Pulau Pinang', 100.3361, 5.4189],
      90,
      'Knows every hawker stall on the island.',
    ] as const),
    { city: 'penang', offers: 'instant', tags: ['recommended'] },
  ],
];

/**
 * Takes the host first, so that the result can be handed straight to map. The row's extras are
 * spread last and therefore win over the defaults: the HR-V moves to "penang" but keeps the
 * everyday features. A row without extras, such as the Yaris, spreads undefined, which adds
 * nothing. With everyDay set, addCar makes one unbroken range of availability, so these cars can
 * still be had on the noted day off, when others can't.
 */
const seedOf =
  (host: Member) =>
  ([name, type, look, area, price, description, more]: Row): CarSeed => ({
    host,
    name,
    type,
    look,
    area,
    price,
    description,
    city: 'klang-valley',
    features: EVERYDAY,
    everyDay: true,
    ...more,
  });

/** Hosts who rent out one car after the other. */
export const malaysianFleets = ({ ravi, izzat }: People): CarSeed[] => [
  ...cityCars.map(seedOf(ravi)),
  ...familyCars.map(seedOf(izzat)),
];
