import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LongRentalHint, ShortRentalHint } from './discountHints';

interface WeeklyMonthlyPricingAlertProps extends LongRentalHint {
  customStyle?: StyleProp<ViewStyle>;
}

const PER_DAY = ' per day rate';

/** Named when the caller gives no discounts of a car. */
const USUAL_DISCOUNTS: LongRentalHint = {
  numberOfDaysAlert: 7,
  dayAlertPercent: 25,
  numberOfMonthsAlert: 30,
  monthAlertPercent: 55,
};

export function WeeklyMonthlyPricingAlert({ customStyle, ...hint }: WeeklyMonthlyPricingAlertProps) {
  const { numOfDays, percentage = '' } = hint;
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
  const discounts = hint.numberOfDaysAlert || hint.numberOfMonthsAlert ? hint : USUAL_DISCOUNTS;
  const lines = [
    [discounts.numberOfDaysAlert, discounts.dayAlertPercent],
    [discounts.numberOfMonthsAlert, discounts.monthAlertPercent],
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

interface HourlyPricingAlertProps extends ShortRentalHint {
  customStyle?: StyleProp<ViewStyle>;
}

export function HourlyPricingAlert({
  noOfHours,
  percentage = '',
  currency = 'idr',
  customStyle,
}: HourlyPricingAlertProps) {
  if (noOfHours) {
    return (
      <DiscountHint icon={Images.twelvehourIcon} customStyle={customStyle}>
        <DiscountLine length={`${noOfHours} hours`} between="or less to get" discount={percentage} />
      </DiscountHint>
    );
  }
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

interface DiscountHintProps {
  icon: Picture;
  title?: string;
  customStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box around each hint. The texts in it are English in every language. */
function DiscountHint({ icon, title, customStyle, children }: DiscountHintProps) {
  return (
    <View style={[styles.box, customStyle]}>
      <PictureView picture={icon} />
      <View style={styles.texts}>
        {title && <AppText bold>{title}</AppText>}
        {children}
      </View>
    </View>
  );
}

interface DiscountLineProps {
  length: string;
  between: string;
  discount: string;
  end?: string;
}

const DiscountLine = ({ length, between, discount, end }: DiscountLineProps) => (
  <AppText caption>
    {'Book '}
    <AppText caption bold>
      {length}
    </AppText>
    {` ${between} `}
    <AppText caption bold primaryColor>
      {`${discount} OFF`}
    </AppText>
    {end}
  </AppText>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: scale(15),
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightPrimary,
  },
  texts: { flexShrink: 1, gap: 2 },
});
