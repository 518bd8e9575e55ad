/*
 * Words the hint at the discount for short rentals, either for the rental at hand or in general.
 */
import { Images } from 'App/ui/theme/images';
import type { StyleProp, ViewStyle } from 'react-native';
import { DiscountHint, DiscountLine } from './DiscountHint';
import type { ShortRentalHint } from './discountHints';

interface HourlyPricingAlertProps extends ShortRentalHint {
  customStyle?: StyleProp<ViewStyle>;
}

export function HourlyPricingAlert({
  noOfHours,
  percentage = '',
  currency = 'idr',
  customStyle,
}: HourlyPricingAlertProps) {
  // With 12 and "40%" this reads "Book 12 hours or less to get 40% OFF". Zero counts as missing
  // and leads to the general form.
  if (noOfHours) {
    return (
      <DiscountHint icon={Images.twelvehourIcon} customStyle={customStyle}>
        <DiscountLine length={`${noOfHours} hours`} between="or less to get" discount={percentage} />
      </DiscountHint>
    );
  }
  // Here `percentage` is not used: the currency alone picks 40% or 42%, and a missing currency
  // counts as "idr".
  return (
    <DiscountHint icon={Images.twelvehourIcon} title="Hourly pricing" customStyle={customStyle}>
      <DiscountLine
        length="12 hours"
        between="or less to get:"
        discount={currency === 'idr' ? '40%' : '42%'}
      />
    </DiscountHint>
  );
}
