/*
 * Turns a payout's booking into labelled sums: rent, driver, delivery and commission, in that
 * order. Labels are built for all four first, and those without a sum are dropped at the end.
 */
import type { Translate } from 'App/base/translations/Translator';
import type { Payout } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';

interface PayoutLine {
  left: string;
  leftNote?: string;
  right: string;
}

/** How a host's payout adds up. Leaves out lines for which the service has sent no sum. */
export function payoutLines({ booking, currency }: Payout, t: Translate): PayoutLine[] {
  const { bookingPrice = {}, bookingLines = [], meta } = booking ?? {};
  const { perDayAmount, days, rentalFee, commissionPercent, commissionAmount } = bookingPrice;
  const price = (amount?: number) => formatPrice(amount, currency);
  // Takes the first line with this slug. Without one the amount is undefined, and so the line is
  // left out.
  const feeOf = (slug: string) => price(bookingLines.find((line) => line.slug === slug)?.amount);

  const hours = meta?.driverDuration;
  const driverFee = t('driver_fee');
  // "Driver Fee:" with 12 hours becomes "Driver Fee - 12 hour(s)". With hours unknown or 0 the
  // label keeps its colon.
  const driver = hours
    ? `${driverFee.replace(':', '')} - ${t('checkout_driver_duration', { value: hours })}`
    : driverFee;

  // The commission is checked before its minus sign is added, as "-undefined" would pass for a
  // sum.
  const lines: (Omit<PayoutLine, 'right'> & { right?: string })[] = [
    { left: `${price(perDayAmount)} x ${days} ${t('day_text')}`, right: price(rentalFee) },
    { left: driver, right: feeOf('driver-delivery-fee') },
    { left: t('delivery_fee'), right: feeOf('delivery-fee') },
    {
      left: t('platform_commission_title'),
      leftNote: commissionPercent === undefined ? undefined : `${commissionPercent}%`,
      right: commissionAmount === undefined ? undefined : `-${price(commissionAmount)}`,
    },
  ];
  // An empty array adds nothing to the result, so this filters and narrows `right` to a string in
  // one step.
  return lines.flatMap(({ right, ...line }) => (right === undefined ? [] : { ...line, right }));
}
