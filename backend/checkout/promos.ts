import type { CountryCode, Id, Period, UserPromo } from 'App/services/records';
import { DAY, daysOf } from 'backend/base/clock';
import { idOf } from 'backend/base/ids';
import { refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { ListedCar } from 'backend/car/cars';
import { isSpentOnDriver } from 'backend/chauffeur/trips';
import type { Member } from 'backend/person/members';
import { isLeft } from 'backend/rentals/availability';
import { type Booking, bookings } from 'backend/rentals/bookings';
import type { Reduction } from 'backend/rentals/quote';
import { currencyOf } from 'backend/wallet/wallet';
import { type PromoTerms, promoTerms } from './promoTerms';

/** A promo that a member has redeemed. */
export interface HeldPromo extends Omit<UserPromo, 'applicable'>, Reduction {
  /** Of the cars for which the promo can be used. */
  currency: 'myr' | 'idr';
  minDays?: number;
}

/** By the member's uuid. */
export const heldPromos = stateOf(() => new Map<string, HeldPromo[]>());

/** Codes that a member has redeemed, those of used promos included: no code can be redeemed twice. */
const redeemedCodes = stateOf(() => new Map<string, Set<string>>());

const CAME_TO_NOTHING = ['payment_failed', 'cancelled', 'withdrawn', 'pending_refund'];

/** Also a trip to come. What the member has left unpaid gives way to the next booking. */
const takesPlace = (world: World, booking: Booking) =>
  !CAME_TO_NOTHING.includes(booking.status) && !isLeft(world, booking.guest, booking);

const hasBooked = (world: World, me: Member) =>
  bookings(world).some((booking) => booking.guest === me && takesPlace(world, booking));

/** Terms of the codes that were made for one member, by the member's uuid. */
const issuedTerms = stateOf(() => new Map<string, PromoTerms[]>());

/** Makes a code that only this member can redeem. */
export function issuePromo(world: World, { user: { uuid } }: Member, terms: PromoTerms): void {
  issuedTerms(world).set(uuid, [...(issuedTerms(world).get(uuid) ?? []), terms]);
}

const isOver = ({ clock }: World, expires: string | undefined) => new Date(expires ?? 0) <= clock.now();

/** A promo can be used for one trip. When the trip does not take place, it can be used again. */
const isSpent = (world: World, id: Id) =>
  isSpentOnDriver(world, id) ||
  bookings(world).some((booking) => booking.promo?.id === id && takesPlace(world, booking));

/** What the member can still use, the newest last. */
export const promosOf = (world: World, me: Member): HeldPromo[] =>
  (heldPromos(world).get(me.user.uuid) ?? []).filter(
    ({ id, expires, isMFT }) =>
      !isOver(world, expires) && !isSpent(world, id) && !(isMFT && hasBooked(world, me)),
  );

export const promoOf = (world: World, me: Member, id: Id | null | undefined) =>
  promosOf(world, me).find((promo) => String(promo.id) === String(id));

/** Whether a promo can be used for the car and the period. Chauffeurs drive the member's own car: any will do. */
export const holdsFor = (
  { appName, currency, minDays = 0 }: HeldPromo,
  car: ListedCar | undefined,
  period: Partial<Period>,
) => appName === 'wheelmate' || (car?.pricing.currency === currency && daysOf(period) >= minDays);

const expiries = stateOf(({ clock }) => {
  const midnight = clock.at('MY', 0, 23.98);
  return promoTerms.map((_, index) => new Date(Date.parse(midnight) + (12 + ((index * 17) % 70)) * DAY));
});

/** A code that was made for one member holds for a year. */
const expiryOf = (world: World, terms: PromoTerms) =>
  promoTerms.includes(terms)
    ? expiries(world)[promoTerms.indexOf(terms)]?.toISOString()
    : world.clock.in(365 * DAY);

/** The promos that everybody is shown. */
export const publicPromos = (world: World, country: CountryCode) =>
  promoTerms
    .filter((terms) => terms.country === country && !terms.isSecret)
    .map((terms) => {
      const { code, name, description, appName } = terms;
      const expires = expiryOf(world, terms);
      return { id: idOf(`${country} ${code}`), code, name, description, appName, expires };
    })
    .filter(({ expires }) => !isOver(world, expires));

/** Gives the member the promo of a code. `app` is "wheelmate" for the chauffeurs, who accept only their own codes. */
export function redeem(world: World, me: Member, country: CountryCode, code: string, app = 'korvi') {
  const { uuid } = me.user;
  const known = [...promoTerms, ...(issuedTerms(world).get(uuid) ?? [])];
  const terms = known.find((one) => one.country === country && one.code === code);
  const expires = terms && expiryOf(world, terms);
  if (!terms || isOver(world, expires) || (app === 'wheelmate' && terms.appName !== app)) {
    throw refuse(400, 'There is no such promo code', { errors: ['invalid_promo_code'] });
  }
  const redeemed = redeemedCodes(world).get(uuid) ?? new Set();
  if (redeemed.has(`${country} ${code}`)) {
    throw refuse(400, 'You have redeemed this promo code already', { errors: ['promo_code_is_used'] });
  }
  if (terms.isMFT && hasBooked(world, me)) {
    throw refuse(400, 'This promo is for a first booking', { errors: ['invalid_promo_condition'] });
  }
  redeemedCodes(world).set(uuid, redeemed.add(`${country} ${code}`));
  const { country: _, isSecret, ...promo } = terms;
  const held = { ...promo, id: idOf(`${uuid} ${country} ${code}`), currency: currencyOf(country), expires };
  heldPromos(world).set(uuid, [...(heldPromos(world).get(uuid) ?? []), held]);
  return held;
}
