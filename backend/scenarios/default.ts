/*
 * Fills a world with members, cars, bookings and reviews that refer to each other. People come
 * first, since cars need their hosts and bookings need both. The members and cars are then handed
 * on by name, first to the money seed and then to the rentals, which build on what the money seed
 * has stored. Dates are counted from the world's clock, so the data keeps its distance from today.
 */
import type { CountryCode } from 'App/services/records';
import { addBooking } from '../booking';
import { reputation, reviews } from '../reviews';
import { DAY } from '../server/clock';
import { sendLink } from '../server/links';
import type { World } from '../server/world';
import { addCar } from './cars';
import { indonesianCars } from './indonesianCars';
import { malaysianCars } from './malaysianCars';
import { malaysianFleets } from './malaysianFleets';
import { seedMoney } from './money';
import { addPerson, papers } from './people';
import { seedRentals } from './rentals';

/**
 * Without statuses papers() returns no documents, so these differ from other empty papers in the
 * variant alone.
 */
const checkedByMachine = (country: CountryCode) => ({ ...papers(country), variant: 'ml-kyc-a' as const });

/** Members who are still on their way in, each at another point of it. */
function addNewcomers(world: World): void {
  // The kyc given here replaces the approved papers of addPerson as a whole, which is why both
  // countries are spelt out.
  addPerson(world, 'MY', 'Nurul Huda', { kyc: { MY: papers('MY'), ID: papers('ID') } });
  // Has not said where she is from.
  addPerson(world, 'MY', 'Dewi Lestari', {
    kyc: { MY: checkedByMachine('MY'), ID: checkedByMachine('ID') },
    user: { country: undefined },
  });
  // Uses the app in Indonesia with Malaysian papers.
  addPerson(world, 'MY', 'Hafiz Osman', { kyc: { MY: papers('MY'), ID: checkedByMachine('ID') } });

  // Statuses go by position: the selfie is rejected, the identity card and the licence are
  // approved.
  const mei = addPerson(world, 'MY', 'Mei Tan', {
    kyc: { MY: papers('MY', 'rejected', 'approved', 'approved'), ID: papers('ID') },
  });
  // papers() sets no comment, so the reason for the rejection is added to the finished document.
  for (const document of mei.kyc.MY.documents) {
    if (document.status === 'rejected') document.comment = 'The card in your hand is not readable';
  }
  addPerson(world, 'MY', 'Arjun Pillai', {
    kyc: { MY: papers('MY', 'pending', 'pending', 'pending'), ID: papers('ID') },
  });
  // Came from a partner's site: one link, no password yet.
  const siti = addPerson(world, 'MY', 'Siti Aminah', {
    password: null,
    user: { attributions: [{ key: 'no-password', value: 'true' }] },
  });
  // The link is for an existing member, so it follows addPerson.
  sendLink(world, 'magic-link', siti);
}

/**
 * Tags and figures of a member who both lends and rents. The defaults describe a quick host; Ravi
 * gets 79.5, 88 and 3, Izzat 44, 60 and 6.
 */
const host = (acceptance = 96, response = 99, hours = 0.5) => ({
  tags: ['lender', 'renter'],
  user: {
    attributions: [
      { key: 'acceptance-rate', value: acceptance },
      { key: 'response-rate', value: response },
      { key: 'response-time', value: hours },
    ],
  },
});

export function seedDefault(world: World): void {
  const { clock } = world;
  const aina = addPerson(world, 'MY', 'Aina Rahman', {
    tags: ['renter'],
    user: {
      notifications: [
        {
          id: 'welcome',
          title: 'Welcome to Korvi',
          text: 'Your documents are approved. Where will you drive first?',
          date: clock.in(-2 * DAY),
          status: 'unread',
        },
      ],
    },
  });
  const putri = addPerson(world, 'ID', 'Putri Wulandari', { tags: ['renter'] });
  const farid = addPerson(world, 'MY', 'Farid Ismail', host());
  const meiLing = addPerson(world, 'MY', 'Ling Wong', host());
  const kavitha = addPerson(world, 'MY', 'Kavitha Nair', { tags: ['lender'] });
  const agus = addPerson(world, 'ID', 'Agus Santoso', host());
  const wayan = addPerson(world, 'ID', 'Wayan Sudarma', host());
  // Phone numbers are derived from the number of members so far, so moving this call would change
  // those of the hosts around it.
  addNewcomers(world);
  const ravi = addPerson(world, 'MY', 'Ravi Menon', host(79.5, 88, 3));
  const izzat = addPerson(world, 'MY', 'Izzat Yusof', host(44, 60, 6));

  // The order of the seeds is kept, with the fleets at the end; bookmarks and the first bookings
  // pick cars by position.
  const malaysian = [...malaysianCars({ farid, meiLing, kavitha }), ...malaysianFleets({ ravi, izzat })].map(
    (seed) => addCar(world, seed),
  );
  const indonesian = indonesianCars({ agus, wayan }).map((seed) => addCar(world, seed));
  // Four cars, the second to the fifth; the first one stays without a bookmark.
  aina.bookmarks = malaysian.slice(1, 5).map(({ uuid }) => uuid);
  putri.bookmarks = indonesian.slice(0, 3).map(({ uuid }) => uuid);

  // Position decides, not the name: the Malaysian seeds have to begin with the Myvi and the City.
  // With fewer than two cars the seeding ends here, without bookings, reviews, money or rentals.
  const [myvi, city] = malaysian;
  if (!myvi || !city) return;
  // Days from today in Malaysian time: period(3, 5) runs from 9:00 in three days until 18:00 in
  // five.
  const period = (from: number, to: number) => ({
    requestStartAt: clock.at('MY', from, 9),
    requestEndAt: clock.at('MY', to, 18),
  });
  const telawi = { name: 'Jalan Telawi 3', addressLine2: 'Bangsar' };
  addBooking(world, {
    ...{ guest: kavitha, car: myvi, status: 'requested', ...period(3, 5) },
    deliveryAddress: telawi,
    pickupDropoffAddress: [{ type: 'car-drop-off', delivery: telawi }],
  });
  addBooking(world, { guest: meiLing, car: city, status: 'accepted', ...period(1, 2) });
  // Yesterday at 9:00 until today at 18:00. Kept in a constant because the start of the trip
  // repeats the requested start.
  const today = period(-1, 0);
  addBooking(world, {
    ...{ guest: kavitha, car: city, status: 'start_driving', ...today },
    bookingStartAt: today.requestStartAt,
  });
  // Shared by the two reviews that Aina and Farid wrote about each other; it falls after the trip
  // to which the rentals attach them.
  const createdAt = clock.in(-17 * DAY);
  reviews(world).push(
    {
      ...{ from: aina, about: farid, writtenBy: 'renter', rating: 5, createdAt },
      review: 'Clean car, full tank, and Farid walked me through everything.',
    },
    {
      ...{ from: kavitha, about: farid, writtenBy: 'renter', rating: 4, createdAt: clock.in(-40 * DAY) },
      review: 'A good car. We met ten minutes late, but he had called before.',
    },
    {
      ...{ from: farid, about: aina, writtenBy: 'host', rating: 5, createdAt },
      review: 'On time and very careful. Welcome back any day.',
    },
  );
  // What guests say of the host, they say of the car.
  myvi.reviews = reputation(world, farid).renterReviews;
  // Must run before the rentals, which pay with a member's first payment method and take Putri's
  // addresses for delivery and pick-up.
  seedMoney(world, { aina, putri, farid, kavitha, ling: meiLing, agus, wayan, izzat });
  seedRentals(world, { aina, putri, ling: meiLing });
}
