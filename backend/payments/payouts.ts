/*
 * Works out what hosts have earned from completed trips, and keeps the bank accounts that the
 * money goes to. Payouts themselves are not stored: each request derives them from the bookings'
 * quotes, the host's account and the world's clock, then groups them by month. A payout thus turns
 * from pending to paid merely because time passes. The accounts are the only state kept here, and
 * the seed fills the same map.
 */
import { hostShare } from 'App/domain/car/price';
import type { CountryCode, Payout, PayoutAccount, PayoutSummary } from 'App/services/records';
import { DAY } from 'backend/base/clock';
import { refuse, text } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { member } from 'backend/person/signIns';
import { type Booking, bookings } from 'backend/rentals/bookings';
import { rounded } from 'backend/rentals/quote';

/**
 * Seeded accounts have no `addedAt`. `payoutOf` then counts the bank's day from the end of the
 * trip, so that only the seven days matter.
 */
interface KeptAccount extends PayoutAccount {
  addedAt?: string;
}

/** By the host's uuid. */
export const payoutAccounts = stateOf(() => new Map<string, KeptAccount>());

/** How many days after a trip its host is paid. */
const DUE_DAYS = 7;

/** The host gets the rent, less the operator's commission, and all of the delivery fees. */
function payoutOf(world: World, { car, ...booking }: Booking, account: KeptAccount | undefined): Payout {
  const { currency, days = 0, perDayAmount = 0 } = booking.quote;
  // With 100 a day for 3 days, a host's share of 75% and a delivery fee of 20, the rent is 300,
  // the commission 75 and the payout 300 + 20 - 75 = 245.
  const rentalFee = perDayAmount * days;
  const commissionPercent = 100 - hostShare(car.korviShield, currency);
  // The commission is rounded, not the payout, so the two still add up to the rent plus the
  // services.
  const commissionAmount = rounded((rentalFee * commissionPercent) / 100, currency);
  // Matches exactly `delivery-fee` and `driver-delivery-fee`. Other lines of the booking neither
  // count towards the payout nor appear in it.
  const bookingLines = booking.bookingLines.filter(({ slug }) => /^(driver-)?delivery-fee$/.test(slug));
  const services = bookingLines.reduce((sum, { amount }) => sum + amount, 0);
  const due = Date.parse(booking.requestEndAt) + DUE_DAYS * DAY;
  // Nobody can be paid without an account, and the bank takes a day once there is one.
  const possible = Date.parse(account?.addedAt ?? booking.requestEndAt) + DAY;
  // The later of the two moments decides. For a trip that ended ten days ago and an account added
  // just now, the payout stays pending for one more day.
  const isPaid = account !== undefined && Math.max(due, possible) < world.clock.now().getTime();
  const { refNo, requestStartAt, requestEndAt, meta } = booking;
  const { featuredMedia, registrationNo, model } = car;
  return {
    amount: rentalFee + services - commissionAmount,
    currency,
    status: isPaid ? 'paid' : 'pending',
    payoutAccount: account && { accountNumber: account.accountNumber, bank: account.bank },
    booking: {
      refNo,
      requestStartAt,
      requestEndAt,
      meta,
      bookingLines,
      listing: { featuredMedia, registrationNo, model },
      bookingPrice: {
        perDayAmount,
        days,
        rentalFee,
        commissionPercent,
        commissionAmount,
      },
    },
  };
}

/**
 * The zone decides the month of a trip that ends near midnight: 31 January, 16:30 UTC, is already
 * February in Kuala Lumpur but still January in Jakarta.
 */
const TIME_ZONES: Record<CountryCode, string> = { MY: 'Asia/Kuala_Lumpur', ID: 'Asia/Jakarta' };

/** What a host's cars in that country have earned, month by month, the newest first. */
function payoutsOf(world: World, host: Member, country: CountryCode, language = ''): PayoutSummary {
  // Only the start of the header counts: "ms-MY,en" gives Malay, and "en-US,id" gives English.
  const monthOf = ({ requestEndAt }: Booking) =>
    new Date(requestEndAt).toLocaleDateString(/^(ms|id)/.exec(language)?.[0] ?? 'en', {
      month: 'long',
      year: 'numeric',
      timeZone: TIME_ZONES[country],
    });
  const account = payoutAccounts(world).get(host.user.uuid);
  // `filter` makes a new array, so sorting doesn't reorder the stored bookings.
  const trips = bookings(world)
    .filter(({ car, status }) => car.host === host && car.country === country && status === 'completed')
    .sort((a, b) => Date.parse(b.requestEndAt) - Date.parse(a.requestEndAt))
    .map((booking) => ({ month: monthOf(booking), payout: payoutOf(world, booking, account) }));
  // A set keeps the order of first appearance, so the months inherit the newest-first order of the
  // trips. The year in the label keeps the same month of two years apart.
  const payouts = [...new Set(trips.map(({ month }) => month))].map((groupBy) => ({
    groupBy,
    data: trips.flatMap(({ month, payout }) => (month === groupBy ? payout : [])),
  }));
  const totalEarnings = trips.reduce((sum, { payout }) => sum + payout.amount, 0);
  return { totalPayouts: trips.length, totalEarnings, payouts };
}

export const payoutRoutes = [
  member('getPayout', 'GET', '/core/v1/payout/account', ({ world, me }) =>
    payoutAccounts(world).get(me.user.uuid),
  ),
  member('addPayout', 'POST', '/core/v1/payout/account', ({ world, me, body }) => {
    // Spaces around the number are cut off before the check for digits. It stays a string, as a
    // number would lose leading zeros.
    const [bankCode, accountNumber] = [text(body, 'bankCode'), text(body, 'accountNumber').trim()];
    if (!/^\d+$/.test(accountNumber)) {
      throw refuse(422, 'An account number has digits only', { errors: ['accountNumber'] });
    }
    const written = (field: string) => String(body[field] ?? '');
    // A later post replaces the account and sets `addedAt` anew, so the bank's day starts again.
    payoutAccounts(world).set(me.user.uuid, {
      bankCode,
      accountNumber,
      bank: written('bank'),
      accountType: written('accountType'),
      name: written('name'),
      addedAt: world.clock.in(0),
    });
  }),
  member('getPayoutDetails', 'GET', '/core/v1/payout', ({ world, me, country, headers }) =>
    payoutsOf(world, me, country, headers['accept-language']),
  ),
];
