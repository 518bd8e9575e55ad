/*
 * Gives the seeded members what has to do with money: addresses, cards and wallets, redeemed
 * promos, payout accounts and finished trips. The data stands in tables keyed by a member's short
 * name, and seedMoney matches those names with the member objects it is handed. Cars must already
 * be in the world, because the trips are spread over each host's cars. Later seeds rely on the
 * order of the payment methods and of the addresses set here.
 */
import type { Address, CountryCode } from 'App/services/records';
import { addBooking } from '../booking';
import type { ListedCar } from '../car';
import type { Member } from '../member';
import { addCard, addMethod, CARDS, currencyOf, purseOf } from '../paymentMethods';
import { payoutAccounts } from '../payouts';
import { redeem } from '../promos';
import { idOf } from '../server/ids';
import type { World } from '../server/world';

/**
 * Longitude before latitude, in the order in which the GeoJSON point takes them.
 */
type AddressRow = readonly [
  name: string,
  unit: string,
  street: string,
  state: string,
  postalCode: string,
  lng: number,
  lat: number,
];

const KL = 'Kuala Lumpur';

/**
 * Putri's order matters: the rentals take her first address as home and her second as the office.
 */
const ADDRESSES: Record<'aina' | 'putri', AddressRow[]> = {
  aina: [
    ['Home', 'B-12-3, Pantai Hillpark', 'Jalan Pantai Permai', KL, '59200', 101.6638, 3.1075],
    ['Office', 'Level 18, Menara UOA', 'Jalan Bangsar Utama 1', KL, '59000', 101.6784, 3.1276],
    ['Mak and Abah', 'No. 27', 'Jalan SS 2/24', 'Selangor', '47300', 101.6212, 3.1186],
  ],
  putri: [
    ['Rumah', 'No. 14', 'Jalan Tebet Barat Dalam III', 'DKI Jakarta', '12810', 106.8483, -6.2367],
    ['Kantor', 'Lantai 9, Menara Thamrin', 'Jalan M.H. Thamrin', 'DKI Jakarta', '10250', 106.8229, -6.1867],
    ['Rumah Nenek', 'No. 8', 'Jalan Tukad Badung, Denpasar', 'Bali', '80226', 115.2302, -8.6811],
  ],
};

/**
 * The id comes from name and street, the placeId from the street alone, so two names for one
 * street share a place but not an id.
 */
const saved = ([name, unit, street, state, postalCode, lng, lat]: AddressRow): Address => ({
  ...{ id: idOf(`${name} ${street}`), placeId: idOf(street), name, addressLine1: unit, addressLine2: street },
  ...{ stateRegionProvince: state, postalCode, geo: { type: 'Point', coordinates: [lng, lat] } },
});

/** A wallet, and the first so many of the country's cards, the primary method first. */
function fillPurse(world: World, me: Member, country: CountryCode, balance: number, cards: number): void {
  // Cards go in before the wallet because the first method is the primary one. With a count of 0
  // the slice is empty and the wallet is all there is.
  for (const card of CARDS[country].slice(0, cards)) addCard(world, me, card);
  addMethod(world, me, { type: 'wallet', channel: 'wallet' });
  // Sets the balance in the country's own currency and leaves other currencies as they are.
  purseOf(world, me).balances[currencyOf(country)] = balance;
}

/**
 * Codes are separated by one space and redeemed in the order in which they are written.
 */
const redeemAll = (world: World, me: Member, country: CountryCode, codes: string) =>
  codes.split(' ').forEach((code) => {
    redeem(world, me, country, code);
  });

type Name = 'aina' | 'putri' | 'farid' | 'kavitha' | 'ling' | 'agus' | 'wayan' | 'izzat';

/** Days ago on which a trip began and ended. */
type Trip = readonly [guest: Name, from: number, to: number];

/** What the hosts' cars have earned so far; who drove is on nobody's way to a first booking. */
const TRIPS: Partial<Record<Name, Trip[]>> = {
  farid: [
    ['ling', 4, 3],
    ['kavitha', 38, 35],
    ['ling', 47, 46],
    ['kavitha', 79, 72],
  ],
  kavitha: [['ling', 33, 31]],
  agus: [
    ['wayan', 6, 4],
    ['wayan', 41, 39],
    ['wayan', 70, 66],
  ],
  wayan: [['agus', 52, 49]],
};

/**
 * Books each host's trips on that host's cars in turn. With three cars, four trips go to the
 * first, second, third and first again.
 */
function addTrips(world: World, people: Record<Name, Member>): void {
  // Object.entries widens the keys to string, hence the cast. Hosts without a row are simply not
  // visited.
  for (const [host, trips] of Object.entries(TRIPS) as [Name, Trip[]][]) {
    // Compares member objects, not ids, so people must hold the very objects with which the cars
    // were added.
    const cars = world.cars.filter((car) => car.host === people[host]) as ListedCar[];
    trips.forEach(([guest, from, to], index) => {
      // For a host without cars the index is NaN and the lookup undefined, so the guard below
      // skips the trip.
      const car = cars[index % cars.length];
      if (!car) return;
      // The table counts days back, the clock counts forward, hence the minus: ['ling', 4, 3]
      // starts four days ago at 9:00 and ends three days ago at 18:00, in the time of the car's
      // country.
      const requestStartAt = world.clock.at(car.country, -from, 9);
      const requestEndAt = world.clock.at(car.country, -to, 18);
      // The trip began and ended exactly as requested, so nothing was late or cut short.
      const ends = { bookingStartAt: requestStartAt, bookingEndAt: requestEndAt };
      addBooking(world, {
        ...{ guest: people[guest], car, status: 'completed', requestStartAt, requestEndAt, ...ends },
      });
    });
  }
}

/**
 * Ways to pay, promos, addresses and earnings. Kavitha has the wallet alone, Ling no way to pay at all; Izzat has never
 * booked a car.
 */
export function seedMoney(world: World, people: Record<Name, Member>): void {
  const { aina, putri, farid, kavitha, agus, izzat } = people;
  aina.addresses = ADDRESSES.aina.map(saved);
  putri.addresses = ADDRESSES.putri.map(saved);

  // Amounts are in each country's currency. The last number is how many cards are added: one for
  // Aina, none for Kavitha.
  fillPurse(world, aina, 'MY', 1_250.5, 1);
  fillPurse(world, putri, 'ID', 750_000, 2);
  fillPurse(world, izzat, 'MY', 40, 2);
  fillPurse(world, kavitha, 'MY', 320, 0);

  redeemAll(world, aina, 'MY', 'CUTI15 WEEKEND10 DRIVEME20 KORVIKAWAN');
  redeemAll(world, putri, 'ID', 'MUDIK15 BALIASIK');
  redeemAll(world, izzat, 'MY', 'FIRSTTRIP GENTING');

  // Accounts are keyed by the user's uuid. Farid and Agus get one here; Kavitha and Wayan have
  // earnings from trips but are given no account.
  const accounts = payoutAccounts(world);
  const savings = { accountType: 'savings' };
  accounts.set(farid.user.uuid, {
    ...{
      bank: 'Maybank Berhad',
      bankCode: 'MBBEMYKL',
      accountNumber: '164021884307',
      name: 'Farid bin Ismail',
    },
    ...savings,
  });
  accounts.set(agus.user.uuid, {
    ...{ bank: 'BCA', bankCode: 'BCA', accountNumber: '5270381946', name: 'Agus Santoso' },
    ...savings,
  });
  // Needs the cars in the world and takes all eight people, since Ling and Wayan appear as guests.
  addTrips(world, people);
}
