/*
 * Turns a quote and the guest's choices into the lines of the price breakdown. Each helper returns
 * a list of rows, empty when its fee does not apply, and feeRows joins them in the order they are
 * shown; only the rent is always there. Indonesia and the other countries differ in the middle
 * part, and in where the host's discount appears. Amounts leave here as formatted text, so nothing
 * can be added up from the rows.
 */
import type { Translate } from 'App/base/translations/Translator';
import { transportFees } from 'App/domain/booking/bookingPriceRules';
import { PAYMENT_TYPE, type PaymentType } from 'App/domain/payment/paymentTypes';
import type { CountryCode, Quote } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';
import type { CheckoutParams } from '../params';

/** One of several services that share a row. */
export interface Figure {
  title: string;
  amount: string;
  /** The price before the discount, struck through. */
  struck?: string;
}

/**
 * `label` has to differ between the rows of one quote, because the list that draws them uses it as
 * its key.
 */
export interface FeeRow {
  label: string;
  /** Lines below the label. */
  details?: (string | undefined)[];
  amount?: string;
  /** The price before the discount, struck through. */
  struck?: string;
  figures?: Figure[];
  /** The amount is a discount. */
  isTaken?: boolean;
  /** Adds the note that a return later in the day than the pick-up costs another day. */
  isRent?: boolean;
}

type Choices = Pick<CheckoutParams, 'selectedCdw' | 'addOn' | 'delivery' | 'pickup'>;

interface Fees {
  quote: Quote;
  choices: Choices;
  country: CountryCode;
  paymentType: PaymentType;
  t: Translate;
}

/**
 * Shown struck through in rupiah beside a charge of 0; it is not part of any sum here.
 */
const SERVICE_FEE = 20_000;

/**
 * A line missing from the quote counts as 0, so callers can add or compare without a check.
 */
const amountOf = ({ bookingLines }: Quote, slug: string) =>
  bookingLines.find((line) => line.slug === slug)?.amount ?? 0;

const packagePrice = ({ insurancePackages }: Quote, slug: string) =>
  insurancePackages.find((offered) => offered.slug === slug)?.amount ?? 0;

/** In Indonesia the host's discount has no row of its own but lowers the rent, unless the guest uses a promo instead. */
function rentRow({ quote, country, t }: Fees): FeeRow {
  const money = (amount: number) => formatPrice(amount, quote.currency);
  const rent = amountOf(quote, 'rental-fee');
  // Any condition that fails, or a missing discount, ends as 0. With a rent of 300,000 and a
  // discount of 30,000 the row strikes 300,000 and shows 270,000; with 0 nothing is struck.
  const discount = (country === 'ID' && !quote.bookingPromo && quote.slashedPrice?.discount) || 0;
  return {
    label: `${formatPrice(quote.perDayAmount, quote.currency)} x ${quote.days} ${t('days_title')}`,
    struck: discount ? money(rent) : undefined,
    amount: money(rent - discount),
    isRent: true,
  };
}

function protectionRow({ quote, choices: { selectedCdw = 'basic' }, country, t }: Fees): FeeRow[] {
  const money = (amount: number) => formatPrice(amount, quote.currency);
  // A chosen package is an object and is handled before the country check, so it gets a row in
  // Indonesia too. The plain choices 'basic' and 'super' get one only elsewhere, and no choice
  // counts as 'basic'.
  if (typeof selectedCdw === 'object') {
    return [
      {
        label: t(`${selectedCdw.slug}_title`, undefined, selectedCdw.name),
        amount: money(packagePrice(quote, selectedCdw.slug)),
      },
    ];
  }
  if (country === 'ID') return [];
  return selectedCdw === 'basic'
    ? [{ label: t('basic_protection_title'), amount: money(0) }]
    : [{ label: t('extra_protection_title'), amount: money(packagePrice(quote, 'extra-protection')) }];
}

function promoRow({ bookingPromo, currency }: Quote): FeeRow[] {
  // The quote decides, not the guest's choice: a promo appears here only once it is part of the
  // price.
  if (!bookingPromo) return [];
  const { code, name, description, discountAmount } = bookingPromo;
  const amount = `-${formatPrice(discountAmount, currency)}`;
  return [{ label: `Promo (${code})`, details: [name, description], amount, isTaken: true }];
}

/** Malaysia: the fees for delivering and fetching the car. */
function transportRow({ quote, choices: { delivery, pickup }, t }: Fees): FeeRow[] {
  if (!delivery && !pickup) return [];
  // Takes the discounted fee of each way if the quote has one, else the full fee. Delivery at 50
  // reduced to 30 and pick-up at a full 40 give 30 + 40 = 70.
  const sum = ['car-drop-off', 'car-pick-up']
    .map((slug) => amountOf(quote, `${slug}-discount-fee`) || amountOf(quote, `${slug}-fee`))
    .reduce((one, other) => one + other);
  // `discounted` replaces the fee as the amount, and the fee is then struck through. Without a
  // discount `struck` stays empty.
  const figures = transportFees(quote, 'MY').map(({ title, fee, discounted }) => ({
    title: t(title),
    amount: discounted ?? fee,
    struck: discounted && fee,
  }));
  return [
    {
      label: t('additional_services'),
      details: [delivery && t('car_delivery'), pickup && t('car_pickup')],
      amount: figures.length > 0 ? formatPrice(sum, 'myr') : undefined,
      figures,
    },
  ];
}

/** Malaysia: the host's own discount. */
function offerRow({ bookingPromo, pricingPolicy, slashedPrice, currency }: Quote, t: Translate): FeeRow[] {
  // A promo displaces the host's discount, as it does in rentRow. There the discount lowers the
  // rent, here it is a row of its own and the rent stays whole.
  if (bookingPromo || !pricingPolicy) return [];
  const { name = '', description } = pricingPolicy;
  const amount = `-${formatPrice(slashedPrice?.discount ?? 0, currency)}`;
  return [{ label: t('price_policy_discount', { name }), details: [description], amount, isTaken: true }];
}

/**
 * With these ways to pay, the Indonesian rows also include a deposit line of 0.
 */
const PAID_LATER: readonly PaymentType[] = [PAYMENT_TYPE.VIRTUAL_ACCOUNT, PAYMENT_TYPE.E_WALLET];

function indonesianFees({ paymentType, t }: Fees): FeeRow[] {
  const money = (amount: number) => formatPrice(amount, 'idr');
  const serviceFee = { label: t('checkout_price_service_fee'), struck: money(SERVICE_FEE), amount: money(0) };
  const deposit = { label: t('deposit'), details: [t('deposit_description')], amount: money(0) };
  return PAID_LATER.includes(paymentType) ? [serviceFee, deposit] : [serviceFee];
}

function addOnRows({ quote, choices: { addOn }, country, t }: Fees): FeeRow[] {
  // No choice and the explicit 'no-addon' both mean no rows. Anything other than 'with-delivery'
  // is treated as a driver below.
  if (!addOn || addOn.type === 'no-addon') return [];
  const details = [addOn.addOnPolicy?.description];
  const fee = (slug: string) => formatPrice(amountOf(quote, slug), country);
  if (addOn.type === 'with-delivery') {
    return [{ label: t('checkout_price_delivery_fee'), details, amount: fee('delivery-fee') }];
  }
  const value = addOn.driverDuration;
  const hours = {
    label: t('checkout_driver_hour_title'),
    amount: t('checkout_driver_duration', { value }),
  };
  const driver = {
    label: t('filter_korvi_with_driver_title'),
    details,
    amount: fee('driver-delivery-fee'),
  };
  // The row with the hours appears only when a duration is set, and it carries no price of its
  // own.
  return value ? [hours, driver] : [driver];
}

/** All lines of the price except the total. */
export function feeRows(fees: Fees): FeeRow[] {
  const { quote, country, t } = fees;
  return [
    rentRow(fees),
    ...protectionRow(fees),
    ...promoRow(quote),
    ...(country === 'ID' ? indonesianFees(fees) : [...transportRow(fees), ...offerRow(quote, t)]),
    ...addOnRows(fees),
  ];
}
