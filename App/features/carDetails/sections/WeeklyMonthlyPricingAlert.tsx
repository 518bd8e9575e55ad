/*
 * Words the hint at discounts for long rentals. When the rental is some days short of a discount,
 * one line names the missing days. Otherwise a titled box lists the weekly and monthly discounts,
 * taken from the hint or from usual values.
 */
import { Images } from 'App/ui/theme/images';
import type { StyleProp, ViewStyle } from 'react-native';
import { DiscountHint, DiscountLine } from './DiscountHint';
import type { LongRentalHint } from './discountHints';

interface WeeklyMonthlyPricingAlertProps extends LongRentalHint {
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The leading space parts it from the "OFF" before it.
 */
const PER_DAY = ' per day rate';

/** What cars usually give: said where no car is named. */
const USUAL: LongRentalHint = {
  numberOfDaysAlert: 7,
  dayAlertPercent: 25,
  numberOfMonthsAlert: 30,
  monthAlertPercent: 55,
};

export function WeeklyMonthlyPricingAlert({ customStyle, ...hint }: WeeklyMonthlyPricingAlertProps) {
  const { numOfDays, percentage = '' } = hint;
  // With 2 and "10%" this reads "Book 2 more days to get 10% OFF per day rate".
  if (numOfDays) {
    return (
      <DiscountHint icon={Images.discounts} customStyle={customStyle}>
        <DiscountLine
          length={`${numOfDays} more days`}
          between="to get"
          discount={percentage}
          end={PER_DAY}
        />
      </DiscountHint>
    );
  }
  // The usual values replace the hint as a whole. A car with only a weekly discount keeps its
  // single line and is not given a monthly one.
  const given = hint.numberOfDaysAlert || hint.numberOfMonthsAlert ? hint : USUAL;
  const lines = [
    [given.numberOfDaysAlert, given.dayAlertPercent],
    [given.numberOfMonthsAlert, given.monthAlertPercent],
  ];
  return (
    <DiscountHint icon={Images.discounts} title="Weekly/monthly pricing" customStyle={customStyle}>
      {lines.map(([days, percent]) =>
        days ? (
          <DiscountLine
            key={days}
            length={`${days} days`}
            between="or more:"
            discount={`${percent}%`}
            end={PER_DAY}
          />
        ) : null,
      )}
    </DiscountHint>
  );
}
