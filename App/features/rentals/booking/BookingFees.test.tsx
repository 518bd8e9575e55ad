/*
 * Renders the price of a booking and compares its whole text as one string, so a row that is
 * missing, added or moved fails the test. Two things vary independently: the country of the guest,
 * which sets the time zone, and the currency of the car, which decides the rows.
 */
import { setZoneOf } from 'App/base/time';
import { addShippedTexts } from 'App/base/translations/catalogue';
import { en } from 'App/base/translations/en';
import type { Booking, CountryCode } from 'App/services/records';
import { render } from '@testing-library/react';
import { BookingFees } from './BookingFees';

// The expected strings contain the English texts, so these must be loaded before the first render.
beforeAll(() => addShippedTexts({ en }));

/**
 * The slug doubles as the name, which is why `security-deposit` appears literally in the expected
 * text.
 */
const line = (slug: string, amount: number, more = {}) => ({ slug, name: slug, amount, ...more });

const booking = {
  listing: {
    pricing: { basePrice: 300, currency: 'myr', list: [] },
    bookingPrice: {
      perDayAmount: 300,
      days: 1,
      netAmount: 485,
      bookingLines: [
        line('rental-fee', 300, { pricing: { unit: 'hours', duration: 12 } }),
        line('basic-protection', 20),
        line('delivery-fee', 15),
        line('security-deposit', 100, { currency: 'myr', refunded_at: '2022-03-07T06:05:00Z' }),
      ],
    },
  },
  bookingLines: [
    line('car-drop-off-fee', 50),
    line('car-drop-off-discount-fee', 30),
    line('car-pick-up-fee', 20),
  ],
} as unknown as Booking;

/**
 * The zone has to be set before rendering, as the time of the refund is formatted while drawing.
 */
function textOf(code: CountryCode, shown = booking) {
  setZoneOf(code);
  return render(<BookingFees booking={shown} />).container.textContent;
}

/**
 * Differs from `booking` in the currency alone, and that is enough to bring up the rows for
 * insurance and delivery.
 */
const inRupiah = {
  ...booking,
  listing: { ...booking.listing, pricing: { ...booking.listing.pricing, currency: 'idr' } },
};

const RENT = 'RM300 (12 hours or less)Based on 12 hour booking pricing policyRM300';
/**
 * Delivery shows 50 and its reduced fee of 30; with 20 for the pick-up, the heading adds up to 30
 * + 20 = 50.
 */
const SERVICES = 'Additional servicesRM50Car DeliveryRM50.0 RM30.0Car Pick UpRM20.0';
/**
 * The refund at 06:05 UTC reads 14:05 for a guest in Malaysia (UTC+8) and 13:05 in the zone used
 * for Indonesia (UTC+7).
 */
const deposit = (time: string) =>
  `security-depositYour security deposit was refunded on 07 Mar 2022, ${time}-RM100Refunded`;

const RUPIAH_RENT = RENT.replaceAll('RM', 'Rp');

test.each<[string, CountryCode, Booking, string]>([
  ['Malaysia', 'MY', booking, `${RENT}${SERVICES}Basic protectionRM20${deposit('14:05pm')}TotalRM485`],
  ['Malaysia', 'ID', booking, `${RENT}${SERVICES}Basic protectionRM20${deposit('13:05pm')}TotalRM485`],
  [
    ...(['Indonesia', 'MY', inRupiah] as const),
    `${RUPIAH_RENT}${SERVICES}No InsuranceRp20Delivery feeRp15security-depositRp100${deposit('14:05pm')}TotalRp485`,
  ],
])(
  'the price of a car in %s has all its lines and the right sums for a guest in %s',
  (_, country, shown, expected) => {
    expect(textOf(country, shown)).toBe(expected);
  },
);

// With no booking lines and no rental fee, the section of additional services must be absent.
test('a booked driver has a row, with the hours and the fee', () => {
  const withDriver = {
    ...booking,
    bookingLines: [],
    meta: { bookingAddon: { slug: 'with-driver' }, driverDuration: 12 },
    listing: {
      pricing: { currency: 'idr', list: [] },
      bookingPrice: { netAmount: 350000, bookingLines: [line('driver-delivery-fee', 350000)] },
    },
  } as unknown as Booking;
  expect(textOf('ID', withDriver)).toBe('Driver hour12 hour(s)With driverRp350.000TotalRp350.000');
});
