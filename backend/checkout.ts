/*
 * Turns what a member asks for in the checkout into a priced order, and that order into a booking.
 * orderOf reads the request body, finds the car, the period and the promo, adds the services of
 * the car's country and has it all priced; whatever does not fit throws a refusal. book goes
 * through the same steps again, so its price comes from the current state and not from an earlier
 * answer. It then starts the payment, adds the booking and ties the two together, in that order.
 */
import type { Address, BookingLine, BookingRequest, Id, Period, Quote } from 'App/services/records';
import { addOnPrice, areaAt, TRANSPORT_FEE } from './addOns';
import { checkPeriod, isOffered, periodOf } from './availability';
import { addBooking, type Booking, type BookingSeed } from './booking';
import { isListed, type ListedCar } from './car';
import type { Member } from './member';
import { type Message, say } from './messages';
import { bookedStatus, payFor, startPayment } from './payments';
import { holdsFor, promoOf } from './promos';
import { type Extras, quoteFor } from './quote';
import { daysOf } from './server/clock';
import { refuse } from './server/refusal';
import { type Call, found } from './server/route';

export type Wish = Pick<Call, 'world' | 'headers' | 'body'> & { me: Member };

/** What a checkout asks a price for, and then books. */
export interface Order
  extends Pick<BookingSeed, 'car' | 'meta' | 'pickupDropoffAddress' | 'deliveryAddress'>,
    Period {
  quote: Quote;
  promo: Extras['promo'];
  services: BookingLine[];
}

/**
 * Only listed cars are searched, so an unlisted one is answered like one that does not exist.
 */
export const listedCar = ({ world }: Pick<Call, 'world'>, uuid: unknown): ListedCar =>
  found(
    world.cars.filter(isListed).find((car) => car.uuid === uuid),
    'Car',
  );

/**
 * Days outside the car's offer are still priced and only flagged. The flag comes after the spread,
 * so it wins over one from quoteFor.
 */
export const priced = (
  { headers }: Pick<Call, 'headers'>,
  car: ListedCar,
  period: Period,
  extras?: Extras,
): Quote => ({
  ...quoteFor(car, period, (message) => say(message, headers['accept-language']), extras),
  isOutOfAvailability: !isOffered(car, period),
});

/** The checkout asks for another address when it hears this code. */
const WRONG_ADDRESS = { code: 400 };

function addressOf({ addresses }: Member, id: Id): Address {
  // Only the member's own addresses are searched, so the id of somebody else's counts as not
  // found. As strings, 7 and '7' are the same id.
  const address = addresses.find((saved) => String(saved.id) === String(id));
  if (!address) throw refuse(400, 'Address not found', WRONG_ADDRESS);
  return address;
}

type Place = NonNullable<BookingSeed['pickupDropoffAddress']>[number];
type Services = Pick<Order, 'services' | 'meta' | 'deliveryAddress'> & { places: Place[] };

/** Half a day each; from its sixth hour on, the last one counts. */
const blocksOf = (hours: number) => Math.max(1, Math.round(hours / 12));

const INDONESIAN = {
  'with-driver': { fee: 'driver-delivery-fee', name: 'Driver' },
  'with-delivery': { fee: 'delivery-fee', name: 'Car delivery' },
} as const;

/** Priced for the area where the trip begins: as long as no address is chosen, where the car is. */
function indonesianService(
  { me, headers }: Wish,
  car: ListedCar,
  period: Period,
  { deliveryId, ...wish }: Partial<BookingRequest>,
): Services {
  // No service, or one of an unknown type, adds nothing and is not refused. hasOwn keeps inherited
  // names such as toString from passing as a type.
  if (!deliveryId || !Object.hasOwn(INDONESIAN, deliveryId.type)) return { services: [], places: [] };
  const { type, pickupAddress, dropOffAddress, geofenceId } = deliveryId;
  const pickup = pickupAddress ? addressOf(me, pickupAddress) : undefined;
  const dropOff = dropOffAddress ? addressOf(me, dropOffAddress) : undefined;
  const [lng = 0, lat = 0] = pickup?.geo?.coordinates ?? car.location?.geo?.coordinates ?? [];
  const policy = addOnPrice(type, geofenceId ?? areaAt({ lat, lng })?.id);
  if (!policy) throw refuse(400, 'Area not found', WRONG_ADDRESS);
  // Twelve hours stand in for a missing, zero or unreadable duration. For a delivery it stays
  // undefined, which makes the amount below count days instead of blocks.
  const driverDuration = type === 'with-driver' ? Number(wish.driverDuration) || 12 : undefined;
  const { fee, name } = INDONESIAN[type];
  const language = headers['accept-language'];
  // At a base price of 100, a driver for 17 hours is one block and costs 100, for 18 hours two
  // blocks and 200. A delivery over three days costs 300.
  const amount = policy.basePrice * (driverDuration ? blocksOf(driverDuration) : daysOf(period));
  return {
    services: [{ slug: fee, name: say(name, language), amount }],
    places: [
      ...(pickup ? [{ type: 'pick-up' as const, delivery: pickup }] : []),
      ...(dropOff ? [{ type: 'drop-off' as const, delivery: dropOff }] : []),
    ],
    deliveryAddress: type === 'with-delivery' ? pickup : undefined,
    meta: {
      bookingAddon: {
        slug: type,
        addonPricingPolicies: { ...policy, description: say(policy.description, language) },
      },
      driverDuration,
    },
  };
}

const MALAYSIAN: Record<'car-drop-off' | 'car-pick-up', Message> = {
  'car-drop-off': 'Car delivery',
  'car-pick-up': 'Car pick-up',
};

function malaysianServices({ me, headers }: Wish, { addons }: Partial<BookingRequest>): Services {
  const asked = Array.isArray(addons) ? addons : [];
  // Each service is there once.
  const wanted = Object.keys(MALAYSIAN).flatMap((type) => asked.find((addon) => addon?.type === type) ?? []);
  const { fee = 0, discounted } = TRANSPORT_FEE.MY ?? {};
  return {
    places: wanted.map(({ type, deliveryId }) => ({ type, delivery: addressOf(me, deliveryId) })),
    services: wanted.flatMap(({ type }) => {
      const name = say(MALAYSIAN[type], headers['accept-language']);
      const full = { slug: `${type}-fee`, name, amount: fee };
      // The discounted amount is a second line beside the full fee, not in its place. Both have
      // the same name, so only the slug tells them apart.
      return discounted ? [full, { slug: `${type}-discount-fee`, name, amount: discounted }] : [full];
    }),
  };
}

/** Refuses what can't be had: the price and the booking hold for the very same wish. */
export function orderOf(call: Wish): Order {
  const { world, me } = call;
  const wish = call.body as Partial<BookingRequest>;
  const car = listedCar(call, wish.listingUUID);
  const period = periodOf(wish.requestStartAt, wish.requestEndAt);
  // A period that has already begun passes here as long as its end is still to come.
  if (!period || period.requestStartAt === period.requestEndAt || period.requestEndAt < world.clock.in(0)) {
    throw refuse(422, 'Something is missing', { errors: ['requestStartAt', 'requestEndAt'] });
  }
  checkPeriod(world, me, car, period);
  const promo = promoOf(world, me, wish.userPromoUUID);
  // A promo that was sent but cannot be used stops the order, instead of being dropped and the
  // full price charged.
  if (wish.userPromoUUID && !(promo && promo.appName !== 'wheelmate' && holdsFor(promo, car, period))) {
    throw refuse(422, 'This promo cannot be used for this trip', { errors: ['invalid_promo'] });
  }
  // Every country but Indonesia takes the Malaysian branch, which returns no meta; spreading
  // undefined further down adds nothing.
  const { places, meta, ...services } =
    car.country === 'ID' ? indonesianService(call, car, period, wish) : malaysianServices(call, wish);
  const { insurancePackage: protection } = wish;
  const quote = priced(call, car, period, { protection, promo, ...services });
  // Can only be checked once there is a price, since the quote lists the packages.
  if (protection && !quote.insurancePackages.some(({ slug }) => slug === protection)) {
    throw refuse(422, 'This protection does not exist', { errors: ['insurancePackage'] });
  }
  return {
    ...{ car, ...period, quote, promo, ...services },
    pickupDropoffAddress: places,
    meta: { ...meta, isOutOfAvailability: quote.isOutOfAvailability },
  };
}

/** Either the whole of it happens or nothing: a refused payment leaves no booking. */
export function book(call: Wish): Booking {
  const { world, me } = call;
  const { quote, services, ...order } = orderOf(call);
  // Hosts could review themselves.
  if (order.car.host === me) throw refuse(409, 'You cannot book your own car');
  const payment = quote.totalAmount > 0 ? startPayment(call, quote) : undefined;
  const booking = addBooking(world, {
    ...{ ...order, guest: me, quote, bookingLines: services },
    status: payment ? 'processing' : bookedStatus(order.car.isInstant),
    paymentIntent: payment?.intent,
    refundToWalletEnabled: Boolean(payment),
  });
  // Comes last because it needs the booking, which itself already carries the payment's intent.
  if (payment) payFor(payment, booking);
  return booking;
}
