/*
 * Turns the price lines of a booking into rows, with amounts in the currency of the car's pricing.
 * `FeeLine` takes one line: the rental fee gets a text about its rate and perhaps a note, any
 * other line just a label from `labelOf`. `DriverFee` works on the whole booking instead and shows
 * the hours and the cost of the driver.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { countryOf } from 'App/domain/car/countryOf';
import type { Booking, BookingLine, CountryCode, Listing } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';
import { bookedDriver, indonesianLabel, rateTexts } from './bookingPriceRules';
import { Detail, PriceRow } from './PriceRows';

/**
 * Indonesia is asked first, so its own labels win for the two protection slugs as well. Elsewhere
 * a slug without a translation here shows the name that the line itself carries.
 */
function labelOf(line: BookingLine, country: CountryCode, t: Translate): string {
  if (country === 'ID') return indonesianLabel(line, t);
  if (line.slug === 'basic-protection') return t('basic_protection');
  return line.slug === 'extra-protection' ? t('scdw_title') : line.name;
}

/** One line of a booking's price; the rental fee also says how it was calculated. */
export function FeeLine({ line, car }: { line: BookingLine; car: Listing }) {
  const t = useT();
  // The default `{}` keeps a car without a `bookingPrice` from failing here; `days` and
  // `perDayAmount` are then undefined.
  const { bookingPrice: { days, perDayAmount } = {}, pricing } = car;
  const amount = formatPrice(line.amount, pricing.currency);
  if (line.slug !== 'rental-fee')
    return <PriceRow label={labelOf(line, countryOf(pricing), t)} amount={amount} />;
  const { rate, note } = rateTexts(line, days);
  // One set of values fills both the rate text and the note.
  const value = { rate: formatPrice(perDayAmount, pricing.currency), days, hours: line.pricing?.duration };
  return (
    <PriceRow label={t(rate, value)} amount={amount}>
      {note && <Detail text={t(note, value)} />}
    </PriceRow>
  );
}

/** Draws nothing for a booking without a driver. */
export function DriverFee({ booking }: { booking: Booking }) {
  const t = useT();
  const driver = bookedDriver(booking);
  if (!driver) return null;
  // Missing or zero hours leave out the row with the duration, but the row with the amount stays.
  const { hours, description, amount } = driver;
  return (
    <>
      {hours ? (
        <PriceRow
          label={t('checkout_driver_hour_title')}
          amount={t('checkout_driver_duration', { value: hours })}
        />
      ) : null}
      <PriceRow
        label={t('filter_korvi_with_driver_title')}
        amount={formatPrice(amount, booking.listing.pricing.currency)}
      >
        <Detail text={description} />
      </PriceRow>
    </>
  );
}
