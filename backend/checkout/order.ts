import type { Address, BookingLine, BookingRequest, Id, Period, Quote } from 'App/services/records';
import { daysOf, periodOf } from 'backend/base/clock';
import { type Message, say } from 'backend/base/messages';
import { refuse } from 'backend/base/refusal';
import type { World } from 'backend/base/world';
import { type ListedCar, listedCar } from 'backend/car/cars';
import { payFor, paymentOf, settle, startPayment } from 'backend/payments/payments';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { cityAround } from 'backend/place/cities';
import { checkPeriod, isLeft, ownBookingsIn, priceFor } from 'backend/rentals/availability';
import {
  addBooking,
  type Booking,
  type BookingSeed,
  bookedStatus,
  bookings,
  endPayment,
} from 'backend/rentals/bookings';
import type { Extras } from 'backend/rentals/quote';
import { addOnPrice } from './addOns';
import { holdsFor, promoOf } from './promos';

type Wish = Pick<MemberCall, 'world' | 'me' | 'headers' | 'body'>;

/** What a guest has chosen in the checkout, with its price. */
interface Order
  extends Pick<BookingSeed, 'car' | 'meta' | 'pickupDropoffAddress' | 'deliveryAddress'>,
    Period {
  quote: Quote;
  promo: Extras['promo'];
  services: BookingLine[];
}

/** At this code the app asks for another address. */
const WRONG_ADDRESS = { code: 400 };

const tooFar = () => refuse(400, 'This address is too far from the car', WRONG_ADDRESS);

/**
 * An address of the guest's. Cars are brought only to addresses in their own city. With `isDriven`, a driver takes the guest
 * there, and another city of the same country will do.
 */
function addressFor(car: ListedCar, { addresses }: Member, id: Id, isDriven = false): Address {
  const address = addresses.find((saved) => String(saved.id) === String(id));
  if (!address) throw refuse(400, 'Address not found', WRONG_ADDRESS);
  const [lng = 0, lat = 0] = address.geo?.coordinates ?? [];
  const city = cityAround({ lat, lng });
  const isNear = isDriven ? !city || city.country === car.country : city?.slug === car.city;
  if (!isNear) throw tooFar();
  return address;
}

function checkOffer(car: ListedCar, service: 'allowDriver' | 'allowDelivery'): void {
  if (!car[service])
    throw refuse(422, 'This car does not come with this service', { errors: ['not_offered'] });
}

type Place = NonNullable<BookingSeed['pickupDropoffAddress']>[number];
type Services = Pick<Order, 'services' | 'meta' | 'deliveryAddress'> & { places: Place[] };

/** Drivers are paid by 12 hours, rounded to the nearest. */
const blocksOf = (hours: number) => Math.max(1, Math.round(hours / 12));

const INDONESIAN = {
  'with-driver': { fee: 'driver-delivery-fee', name: 'Driver', offer: 'allowDriver' },
  'with-delivery': { fee: 'delivery-fee', name: 'Car delivery', offer: 'allowDelivery' },
} as const;

/** A driver or a delivery. The price depends on the area of the pick-up address, or of the car until one is chosen. */
function indonesianService(
  { me, headers }: Wish,
  car: ListedCar,
  period: Period,
  { deliveryId, ...wish }: Partial<BookingRequest>,
): Services {
  if (!deliveryId || !Object.hasOwn(INDONESIAN, deliveryId.type)) return { services: [], places: [] };
  const { type, pickupAddress, dropOffAddress, geofenceId } = deliveryId;
  const { fee, name, offer } = INDONESIAN[type];
  checkOffer(car, offer);
  const pickup = pickupAddress ? addressFor(car, me, pickupAddress) : undefined;
  const dropOff = dropOffAddress ? addressFor(car, me, dropOffAddress, type === 'with-driver') : undefined;
  const [lng = 0, lat = 0] = pickup?.geo?.coordinates ?? car.location?.geo?.coordinates ?? [];
  const policy = addOnPrice(type, geofenceId ?? cityAround({ lat, lng })?.id);
  if (!policy) throw tooFar();
  const driverDuration = type === 'with-driver' ? Number(wish.driverDuration) || 12 : undefined;
  const language = headers['accept-language'];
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
        // Without the description, which the host may read in another language.
        addonPricingPolicies: { basePrice: policy.basePrice },
      },
      driverDuration,
    },
  };
}

const MALAYSIAN: Record<'car-drop-off' | 'car-pick-up', Message> = {
  'car-drop-off': 'Car delivery',
  'car-pick-up': 'Car pick-up',
};

/** In ringgit, what bringing or fetching a car costs, and what guests pay of that. */
const TRANSPORT = { fee: 25, discounted: 15 };

function malaysianServices(
  { me, headers }: Wish,
  car: ListedCar,
  { addons }: Partial<BookingRequest>,
): Services {
  const asked = Array.isArray(addons) ? addons : [];
  // Each service can be had once.
  const wanted = Object.keys(MALAYSIAN).flatMap((type) => asked.find((addon) => addon?.type === type) ?? []);
  if (wanted.length > 0) checkOffer(car, 'allowDelivery');
  return {
    places: wanted.map(({ type, deliveryId }) => ({ type, delivery: addressFor(car, me, deliveryId) })),
    services: wanted.flatMap(({ type }) => {
      const name = say(MALAYSIAN[type], headers['accept-language']);
      return [
        { slug: `${type}-fee`, name, amount: TRANSPORT.fee },
        { slug: `${type}-discount-fee`, name, amount: TRANSPORT.discounted },
      ];
    }),
  };
}

/** Reads and prices what the guest has chosen. Called for a price and for a booking, so that both are refused for the same reasons. */
export function orderOf(call: Wish): Order {
  const { world, me } = call;
  const wish = call.body as Partial<BookingRequest>;
  const car = listedCar(world, wish.listingUUID);
  const period = periodOf(wish.requestStartAt, wish.requestEndAt);
  if (!period || period.requestStartAt === period.requestEndAt) {
    throw refuse(422, 'Something is missing', { errors: ['requestStartAt', 'requestEndAt'] });
  }
  if (period.requestStartAt < world.clock.in(0)) {
    throw refuse(422, 'This pick-up time has passed. Please choose new dates.', {
      errors: ['requestStartAt'],
    });
  }
  checkPeriod(world, me, car, period);
  const promo = promoOf(world, me, wish.userPromoUUID);
  if (wish.userPromoUUID && !(promo && promo.appName !== 'wheelmate' && holdsFor(promo, car, period))) {
    throw refuse(422, 'This promo cannot be used for this trip', { errors: ['invalid_promo'] });
  }
  const { places, meta, ...services } =
    car.country === 'ID' ? indonesianService(call, car, period, wish) : malaysianServices(call, car, wish);
  const { insurancePackage: protection } = wish;
  const quote = priceFor(call, car, period, { protection, promo, ...services });
  if (protection && !quote.insurancePackages.some(({ slug }) => slug === protection)) {
    throw refuse(422, 'This protection does not exist', { errors: ['insurancePackage'] });
  }
  return {
    car,
    ...period,
    quote,
    promo,
    ...services,
    pickupDropoffAddress: places,
    meta: { ...meta, isOutOfAvailability: quote.isOutOfAvailability },
  };
}

/** Cancels what the guest has left unpaid, if the new booking takes its time or its promo: else both could be paid. */
function dropLeft(world: World, me: Member, { promo, ...period }: Pick<Order, 'promo'> & Period): void {
  const inTheWay = [
    ...ownBookingsIn(world, me, period),
    ...bookings(world).filter((booking) => promo && booking.promo?.id === promo.id),
  ];
  for (const booking of inTheWay) {
    const payment = paymentOf(world, booking);
    if (!payment || !isLeft(world, me, booking)) continue;
    settle(payment, 'The payment was not completed');
    booking.status = 'cancelled';
  }
}

/** Starts the payment first, so that a refused one leaves no booking behind. */
export function bookCar(call: Wish): Booking {
  const { world, me } = call;
  const { quote, services, ...order } = orderOf(call);
  // Else hosts could review themselves.
  if (order.car.host === me) throw refuse(409, 'You cannot book your own car');
  const payment = quote.totalAmount > 0 ? startPayment(call, quote) : undefined;
  dropLeft(world, me, order);
  // For days that the host does not offer, they are asked.
  const isInstant = order.car.isInstant && !quote.isOutOfAvailability;
  const booking = addBooking(world, {
    ...order,
    guest: me,
    quote,
    bookingLines: services,
    isInstant,
    status: payment ? 'processing' : bookedStatus(isInstant),
    paymentIntent: payment?.intent,
    refundToWalletEnabled: Boolean(payment),
  });
  if (payment) {
    const { brand, name } = order.car.model;
    payFor(payment, {
      id: booking.id,
      refNo: booking.refNo,
      name: `${brand.name} ${name}`,
      onEnd: (failure) => endPayment(booking, failure),
    });
  }
  return booking;
}
