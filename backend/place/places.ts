/*
 * Turns a hand-written table of Malaysian and Indonesian spots into place records with address
 * lines and a GeoJSON point. The table is read once, when the module loads, and the resulting list
 * is shared: search, geocoding and the map's labels read the same array, so a caller that wants
 * another order has to sort a copy. Search keeps the order of the rows.
 */
import type { Place } from 'App/services/records';

/**
 * The longitude comes before the latitude, as in the point made from it. Both are plain numbers,
 * so the compiler would not notice a swap.
 */
type Row = readonly [
  name: string,
  street: string,
  district: string,
  state: string,
  postalCode: string,
  lng: number,
  lat: number,
];

/**
 * A row's position decides its id, so add new rows at the end: the next one becomes `place-18`,
 * while a row put in earlier would renumber those after it.
 */
const rows: Row[] = [
  ['KLCC', 'Jalan Ampang', 'Kuala Lumpur', 'Wilayah Persekutuan', '50088', 101.7123, 3.1579],
  ['KL Sentral', 'Jalan Stesen Sentral', 'Brickfields', 'Wilayah Persekutuan', '50470', 101.6865, 3.1343],
  [
    'Mid Valley Megamall',
    'Lingkaran Syed Putra',
    'Kuala Lumpur',
    'Wilayah Persekutuan',
    '59200',
    101.6774,
    3.1176,
  ],
  ['Damansara', 'Jalan Damansara', 'Petaling Jaya', 'Selangor', '47400', 101.6179, 3.1524],
  ['Bangsar Village', 'Jalan Telawi Satu', 'Bangsar', 'Wilayah Persekutuan', '59100', 101.6712, 3.1303],
  ['Sunway Pyramid', 'Jalan PJS 11/15', 'Petaling Jaya', 'Selangor', '47500', 101.6071, 3.0733],
  ['Kuala Lumpur International Airport', 'Jalan KLIA', 'Sepang', 'Selangor', '64000', 101.7099, 2.7456],
  [
    'Penang International Airport',
    'Jalan Sultan Azlan Shah',
    'Bayan Lepas',
    'Pulau Pinang',
    '11900',
    100.2767,
    5.2971,
  ],
  ['Gurney Plaza', 'Persiaran Gurney', 'George Town', 'Pulau Pinang', '10250', 100.3093, 5.4373],
  ['Penang Sentral', 'Jalan Bagan Dalam', 'Butterworth', 'Pulau Pinang', '12100', 100.3663, 5.3947],
  ['Grand Indonesia', 'Jalan M.H. Thamrin No. 1', 'Jakarta Pusat', 'DKI Jakarta', '10310', 106.8206, -6.1951],
  [
    'Stasiun Gambir',
    'Jalan Medan Merdeka Timur No. 1',
    'Jakarta Pusat',
    'DKI Jakarta',
    '10110',
    106.8306,
    -6.1767,
  ],
  ['Blok M Plaza', 'Jalan Bulungan No. 76', 'Jakarta Selatan', 'DKI Jakarta', '12130', 106.7974, -6.2443],
  ['Soekarno-Hatta International Airport', 'Jalan P2', 'Tangerang', 'Banten', '15126', 106.6559, -6.1256],
  [
    'Ngurah Rai International Airport',
    'Jalan Raya Gusti Ngurah Rai',
    'Kuta',
    'Bali',
    '80362',
    115.1671,
    -8.7482,
  ],
  ['Seminyak Square', 'Jalan Kayu Aya No. 1', 'Seminyak', 'Bali', '80361', 115.1559, -8.6825],
  ['Ubud Palace', 'Jalan Raya Ubud No. 8', 'Ubud', 'Bali', '80571', 115.2625, -8.5069],
];

/**
 * The index starts at 0 and the ids at 1, so KLCC is `place-1`. `id` and `placeId` hold the same
 * text, and the type makes `placeId` and `name` certain, which predictions and map labels rely on.
 */
export const places: (Place & Record<'placeId' | 'name', string>)[] = rows.map(
  ([name, street, district, state, postalCode, lng, lat], index) => ({
    id: `place-${index + 1}`,
    placeId: `place-${index + 1}`,
    name,
    addressLine1: street,
    addressLine2: district,
    stateRegionProvince: state,
    postalCode,
    geo: { type: 'Point', coordinates: [lng, lat] },
  }),
);
