import type { World } from 'backend/base/world';
import { seedCars } from 'backend/car/seed';
import { seedDriverTrips } from 'backend/chauffeur/seed';
import { seedPromos } from 'backend/checkout/seed';
import { seedPolicies } from 'backend/insurance/policySeed';
import { seedPaymentMethods, seedPayoutAccounts } from 'backend/payments/seed';
import { addMember } from 'backend/person/members';
import { seedPeople } from 'backend/person/seed';
import { seedAddresses } from 'backend/place/seed';
import { seedBookings } from 'backend/rentals/seed';
import { sendLink } from 'backend/signup/links';
import { seedWallets } from 'backend/wallet/seed';
import { seedRentals } from './rentals';

/** People, cars and bookings as in a real week. Each area seeds its own records. */
function seedDefault(world: World): void {
  const people = seedPeople(world);
  // Siti has no password: she can only come in by this link.
  sendLink(world, 'magic-link', people.siti);
  seedCars(world, people);
  seedAddresses(people);
  seedPaymentMethods(world, people);
  seedPayoutAccounts(world, people);
  seedWallets(world, people);
  seedBookings(world, people);
  seedPromos(world, people);
  seedRentals(world, people);
  seedPolicies(world, people);
  seedDriverTrips(world, people);
}

/** One fresh member and nothing to book. */
function seedEmpty(world: World): void {
  addMember(world, {
    user: { email: 'baru@korvi.test', firstName: 'Nur', lastName: 'Iman', country: 'MY' },
    consents: [],
  });
}

/** By name: what fills the world at its start and after each reset. */
export const scenarios = {
  default: seedDefault,
  empty: seedEmpty,
} satisfies Record<string, (world: World) => void>;

export type ScenarioName = keyof typeof scenarios;
