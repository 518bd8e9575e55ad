/*
 * Derives a host's payouts from the completed bookings of one country, grouped by month.
 * `payoutsOf` selects and sorts the bookings, has each turned into a payout and adds up the
 * amounts. Only the accounts are stored, by host; amounts and statuses are worked out anew on each
 * call from the quotes and the world's clock.
 */
import type { CountryCode, Payout, PayoutAccount, PayoutSummary } from 'App/services/records';
import type { Booking } from './booking';
import type { Member } from './member';
import { DAY } from './server/clock';
import { stateOf } from './server/state';
import type { World } from './server/world';

/** By the host's uuid. */
export const payoutAccounts = stateOf(() => new Map<string, PayoutAccount>());

/**
 * Taken from the rent only; delivery fees go to the host in full.
 */
const COMMISSION_PERCENT = 20;

/** How long after a trip its money is on the way. */
const DUE_DAYS = 7;

/** What is left of the rent and of the host's own services once the operator has taken its share of the rent. */
function payoutOf(world: World, { car, ...booking }: Booking, account: PayoutAccount | undefined): Payout {
  const { currency, days = 0, perDayAmount = 0 } = booking.quote;
  const rentalFee = perDayAmount * days;
  // Multiplying by the percentage gives the commission in hundredths, which are rounded before the
  // division: a rent of 33.33 gives 666.6, then 667, then 6.67.
  const commissionAmount = Math.round(rentalFee * COMMISSION_PERCENT) / 100;
  // The anchors admit only `delivery-fee` and `driver-delivery-fee`; other lines are left out of
  // both the sum and the answer.
  const bookingLines = booking.bookingLines.filter(({ slug }) => /^(driver-)?delivery-fee$/.test(slug));
  const services = bookingLines.reduce((sum, { amount }) => sum + amount, 0);
  // The comparison is strict: exactly seven days after the trip the payout is still pending.
  const isPaid = Date.parse(booking.requestEndAt) + DUE_DAYS * DAY < world.clock.now().getTime();
  const { refNo, requestStartAt, requestEndAt, meta } = booking;
  const { featuredMedia, registrationNo, model } = car;
  return {
    ...{ amount: rentalFee + services - commissionAmount, currency, status: isPaid ? 'paid' : 'pending' },
    payoutAccount: account && { accountNumber: account.accountNumber, bank: account.bank },
    booking: {
      ...{ refNo, requestStartAt, requestEndAt, meta, bookingLines },
      listing: { featuredMedia, registrationNo, model },
      bookingPrice: {
        ...{ perDayAmount, days, rentalFee },
        ...{ commissionPercent: COMMISSION_PERCENT, commissionAmount },
      },
    },
  };
}

const TIME_ZONES: Record<CountryCode, string> = { MY: 'Asia/Kuala_Lumpur', ID: 'Asia/Jakarta' };

/** What a host's cars in that country have earned, month by month, the newest first. */
export function payoutsOf(world: World, host: Member, country: CountryCode, language = ''): PayoutSummary {
  // The label is made in the country's own time zone, since a trip that ends near midnight can
  // fall into another month in UTC. Languages other than Malay and Indonesian get English.
  const monthOf = ({ requestEndAt }: Booking) =>
    new Date(requestEndAt).toLocaleDateString(/^(ms|id)/.exec(language)?.[0] ?? 'en', {
      ...{ month: 'long', year: 'numeric', timeZone: TIME_ZONES[country] },
    });
  // The sort works on the new array from `filter`, so the world's own list keeps its order.
  const bookings = world.bookings
    .filter(({ car, status }) => car.host === host && car.country === country && status === 'completed')
    .sort((a, b) => Date.parse(b.requestEndAt) - Date.parse(a.requestEndAt));
  const account = payoutAccounts(world).get(host.user.uuid);
  // The set keeps the first appearance of each label, so the months stay newest first. Bookings
  // are matched to a month by the same label, which includes the year.
  const payouts = [...new Set(bookings.map(monthOf))].map((groupBy) => ({
    groupBy,
    data: bookings
      .filter((booking) => monthOf(booking) === groupBy)
      .map((booking) => payoutOf(world, booking, account)),
  }));
  // The total is added up from the grouped payouts, so it covers the same rows that the answer
  // lists.
  const amounts = payouts.flatMap(({ data }) => data.map(({ amount }) => amount));
  const totalEarnings = amounts.reduce((sum, amount) => sum + amount, 0);
  return { totalPayouts: bookings.length, totalEarnings, payouts };
}
