/*
 * Holds the fixed list of promo codes for Malaysia and Indonesia, with what each takes off and
 * under which conditions. The codes are written as short rows, one table for each country, and
 * termsOf turns every row into a full record when the module loads. promos.ts searches the
 * resulting list when a code is redeemed, shows the public part of it and works out expiry dates
 * from it. Nothing here changes at run time; what a member has redeemed is kept there, by member.
 */
import type { CountryCode, PublicPromo } from 'App/services/records';
import type { Reduction } from 'backend/rentals/quote';

export interface PromoTerms extends Pick<PublicPromo, 'code' | 'name' | 'description'>, Reduction {
  /**
   * A code is redeemed only in its own country, and the country also sets the currency that a car
   * must be priced in for the promo to hold.
   */
  country: CountryCode;
  /**
   * With 'wheelmate' the promo is for chauffeurs: the checkout for cars refuses it, while
   * redeeming through the chauffeurs' app accepts no other kind.
   */
  appName: 'korvi' | 'wheelmate';
  /** Only for trips of so many days or more. */
  minDays?: number;
  /** For a first booking only. */
  isMFT?: boolean;
  /** Not shown to anybody: one has to know the code. */
  isSecret?: boolean;
}

/**
 * The last part is spread over the defaults, so it can add conditions or replace the app. Whatever
 * a description promises, such as a number of days, has to be repeated there as a field, because
 * the text is never read.
 */
type Row = readonly [
  code: string,
  name: string,
  description: string,
  off: Reduction,
  more?: Partial<PromoTerms>,
];

const DRIVER = { appName: 'wheelmate' } as const;
/**
 * Keeps a code out of the public list only. It can be redeemed like the others, and the mark is
 * taken off before the member gets the promo.
 */
const SECRET = { isSecret: true } as const;

/**
 * Amounts are in ringgit. A code must be unique within its country, since the first match is
 * taken, and in capitals: redeem compares exactly. Places and seasons in the texts are no
 * conditions; PENANGFOOD holds for a car anywhere in the country.
 */
const malaysian: Row[] = [
  [
    'CUTI15',
    'School holidays',
    '15% off the rent, for trips of 3 days or more.',
    { percent: 15 },
    { minDays: 3 },
  ],
  ['BALIKKAMPUNG', 'Balik kampung', 'RM40 off the long way home.', { amount: 40 }],
  ['WEEKEND10', 'Weekend getaway', '10% off any car, Friday or not.', { percent: 10 }],
  ['PENANGFOOD', 'Hungry in Penang', 'RM25 off: more left for char kuey teow.', { amount: 25 }],
  ['DRIVEME20', 'Let somebody else drive', 'RM20 off a driver for your own car.', { amount: 20 }, DRIVER],
  ['GENTING', 'Up to the highlands', 'RM30 off a car that likes the climb.', { amount: 30 }],
  ['SEMINGGU', 'A whole week', '20% off trips of 7 days or more.', { percent: 20 }, { minDays: 7 }],
  ['KLIAHOP', 'Fresh off the plane', 'RM15 off the rent.', { amount: 15 }],
  ['MERDEKA31', 'Merdeka', 'RM31 off, for the 31st.', { amount: 31 }],
  ['RAYA25', 'Open house tour', '25% off trips of 4 days or more.', { percent: 25 }, { minDays: 4 }],
  ['ONGMALI', 'Ong mali!', 'RM88 off trips of 5 days or more.', { amount: 88 }, { minDays: 5 }],
  ['DEEPAVALI', 'Festival of lights', '12% off the rent.', { percent: 12 }],
  ['NIGHTOUT', 'Home after midnight', 'RM15 off a driver at night.', { amount: 15 }, DRIVER],
  ['CAMERON', 'Tea at 1,500 metres', 'RM35 off the rent.', { amount: 35 }],
  ['PANTAI', 'Sand in your shoes', '10% off a trip to the coast.', { percent: 10 }],
  ['MOVINGDAY', 'Moving house', 'RM20 off: pick-ups and vans included.', { amount: 20 }],
  ['GREENRIDE', 'Plug in', '10% off. Electric or not, we trust you.', { percent: 10 }],
  ['RAINYDAY', 'Rainy day', 'RM10 off. Nobody likes wet shoes.', { amount: 10 }],
  ['MELAKA', 'Melaka and back', 'RM20 off the rent.', { amount: 20 }],
  ['TWODAYS', 'Two is better', '8% off trips of 2 days or more.', { percent: 8 }, { minDays: 2 }],
  ['GOLFBAG', 'Eighteen holes', 'RM25 off a driver for the day.', { amount: 25 }, DRIVER],
  ['DURIAN', 'Durian run', 'RM12 off. Windows down, please.', { amount: 12 }],
  ['BULANMADU', 'Honeymoon', '18% off trips of 4 days or more.', { percent: 18 }, { minDays: 4 }],
  ['IPOHWHITE', 'White coffee', 'RM18 off the way to Ipoh.', { amount: 18 }],
  ['FIRSTTRIP', 'Your first trip', '30% off the rent.', { percent: 30 }, { ...SECRET, isMFT: true }],
  ['WEEKEND20', 'Weekend away', '20% off any car.', { percent: 20 }, SECRET],
  ['KORVIKAWAN', 'From a friend', 'RM50 off, because somebody thought of you.', { amount: 50 }, SECRET],
];

/**
 * Amounts are in whole rupiah. SEMINGGU20 and the Malaysian SEMINGGU are separate codes, each
 * known only in its own country.
 */
const indonesian: Row[] = [
  ['MUDIK15', 'Mudik nyaman', 'Diskon 15% untuk sewa 3 hari atau lebih.', { percent: 15 }, { minDays: 3 }],
  ['AKHIRPEKAN', 'Akhir pekan', 'Diskon 10% untuk semua mobil.', { percent: 10 }],
  ['BALIASIK', 'Keliling Bali', 'Potongan Rp75.000 untuk jalan-jalan di pulau.', { amount: 75_000 }],
  ['PUNCAK', 'Udara Puncak', 'Potongan Rp50.000.', { amount: 50_000 }],
  ['BANDUNG', 'Ke Bandung, yuk', 'Potongan Rp60.000.', { amount: 60_000 }],
  [
    'SEMINGGU20',
    'Seminggu penuh',
    'Diskon 20% untuk sewa 7 hari atau lebih.',
    { percent: 20 },
    { minDays: 7 },
  ],
  ['MERDEKA17', 'Dirgahayu', 'Diskon 17% untuk sewa 2 hari atau lebih.', { percent: 17 }, { minDays: 2 }],
  ['GAJIAN', 'Habis gajian', 'Potongan Rp45.000.', { amount: 45_000 }],
  ['LEBARAN', 'Silaturahmi', 'Diskon 25% untuk sewa 5 hari atau lebih.', { percent: 25 }, { minDays: 5 }],
  ['UBUD', 'Sawah dan kopi', 'Potongan Rp40.000.', { amount: 40_000 }],
  ['BANDARA', 'Baru mendarat', 'Potongan Rp35.000.', { amount: 35_000 }],
  ['KONDANGAN', 'Kondangan', 'Diskon 10%. Amplop tetap tanggung jawabmu.', { percent: 10 }],
  [
    'TAHUNBARU',
    'Tahun baru',
    'Potongan Rp100.000 untuk sewa 3 hari atau lebih.',
    { amount: 100_000 },
    { minDays: 3 },
  ],
  ['ANTIHUJAN', 'Musim hujan', 'Potongan Rp25.000. Motor boleh istirahat.', { amount: 25_000 }],
  ['PINDAHAN', 'Hari pindahan', 'Potongan Rp55.000, mobil barang juga bisa.', { amount: 55_000 }],
  ['CANGGU', 'Kejar matahari terbenam', 'Diskon 12%.', { percent: 12 }],
  ['DUAHARI', 'Sehari kurang', 'Diskon 8% untuk sewa 2 hari atau lebih.', { percent: 8 }, { minDays: 2 }],
  ['KULINER', 'Wisata kuliner', 'Potongan Rp30.000.', { amount: 30_000 }],
  ['BULANMADU', 'Bulan madu', 'Diskon 18% untuk sewa 4 hari atau lebih.', { percent: 18 }, { minDays: 4 }],
  [
    'RAMERAME',
    'Rame-rame',
    'Potongan Rp65.000 untuk mobil tujuh kursi, atau berapa pun.',
    { amount: 65_000 },
  ],
  ['MALAMMINGGU', 'Malam Minggu', 'Diskon 10%.', { percent: 10 }],
  ['SANUR', 'Pagi di Sanur', 'Potongan Rp35.000.', { amount: 35_000 }],
  ['PERTAMA', 'Perjalanan pertamamu', 'Diskon 30%.', { percent: 30 }, { ...SECRET, isMFT: true }],
  [
    'BALI15',
    'Liburan di Bali',
    'Diskon 15% untuk sewa 3 hari atau lebih.',
    { percent: 15 },
    { ...SECRET, minDays: 3 },
  ],
  [
    'TEMANKORVI',
    'Dari teman',
    'Potongan Rp100.000, karena ada yang ingat kamu.',
    { amount: 100_000 },
    SECRET,
  ],
];

/**
 * The order of the spreads matters: the row's extras come after the default app, so GOLFBAG ends
 * up with 'wheelmate' and GENTING, which has no extras, keeps 'korvi'.
 */
const termsOf =
  (country: CountryCode) =>
  ([code, name, description, off, more]: Row): PromoTerms => ({
    country,
    code,
    name,
    description,
    appName: 'korvi',
    ...off,
    ...more,
  });

/**
 * The position in this list sets the expiry: 12 days plus index times 17, modulo 70. MUDIK15 at
 * index 27 gets 12 + 39 = 51 days; one more Malaysian row would move it to index 28 and 68 days.
 * Expiry also looks records up by identity, so a copy of one would count as a code issued to a
 * single member.
 */
export const promoTerms = [...malaysian.map(termsOf('MY')), ...indonesian.map(termsOf('ID'))];
