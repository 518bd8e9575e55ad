import type { VisitOrigin } from 'App/domain/car/visit';
import { type BookingPeriod, instantsOf } from 'App/domain/period/bookingPeriod';
import type { ListingDetails, Quote } from 'App/services/records';
import { checkoutParams, type Order, orderEventData } from './order';

const car: ListingDetails = {
  uuid: 'myvi',
  isInstant: true,
  tags: ['recommended'],
  model: { name: 'Myvi', year: 2022, brand: { name: 'Perodua' } },
  listingMedia: [],
  location: {},
  pricing: { list: [] },
  features: [],
  reviews: [],
  availability: [],
};
const quote: Quote = {
  totalAmount: 300,
  netAmount: 290,
  currency: 'myr',
  bookingLines: [],
  insurancePackages: [],
};
const period: BookingPeriod = {
  startDate: '2026-03-05',
  startTime: '10:00am',
  endDate: '2026-03-07',
  endTime: '03:30pm',
};

function order(origin: VisitOrigin): Order {
  const instants = instantsOf(period);
  if (!instants) throw new Error('No period');
  return { car, quote, period, instants, origin };
}

test('the checkout gets the car with the price that was shown, and the period in whole hours', () => {
  expect(checkoutParams(order('home'))).toEqual({
    ...period,
    item: { ...car, bookingPrice: quote },
    bookingDuration: 53,
    origin: 'algo-recommended',
    type: 'delivery',
  });
  expect(checkoutParams(order('bookmark')).origin).toBe('bookmark');
});

test('events name the days of an order, not its times', () => {
  expect(orderEventData(order('home'), { uuid: 'aina', email: 'aina@korvi.test' })).toEqual({
    type: 'instant',
    uuid: 'myvi',
    brand: 'Perodua',
    model: 'Myvi',
    year: 2022,
    user_uuid: 'aina',
    user_email: 'aina@korvi.test',
    start_date: '2026-03-04T16:00:00.000Z',
    end_date: '2026-03-06T16:00:00.000Z',
    price: 290,
    origin: 'algo-recommended',
  });
});
