import type { TextKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LongRentalHint, ShortRentalHint } from './discountHints';

interface WeeklyMonthlyPricingAlertProps extends LongRentalHint {
  customStyle?: StyleProp<ViewStyle>;
}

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
        <DiscountLine tKey="discount_days_more" value={{ days: numOfDays, percent: percentage }} />
      </DiscountHint>
    );
  }
  const discounts = hint.numberOfDaysAlert || hint.numberOfMonthsAlert ? hint : USUAL_DISCOUNTS;
  const lines = [
    [discounts.numberOfDaysAlert, discounts.dayAlertPercent],
    [discounts.numberOfMonthsAlert, discounts.monthAlertPercent],
  ];
  return (
    <DiscountHint icon={Images.discounts} title="discount_days_title" customStyle={customStyle}>
      {lines.map(([days, percent]) =>
        days ? (
          <DiscountLine key={days} tKey="discount_days" value={{ days, percent: `${percent}%` }} />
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
        <DiscountLine tKey="discount_hours_less" value={{ hours: noOfHours, percent: percentage }} />
      </DiscountHint>
    );
  }
  return (
    <DiscountHint icon={Images.twelvehourIcon} title="discount_hours_title" customStyle={customStyle}>
      <DiscountLine tKey="discount_hours" value={{ percent: currency === 'idr' ? '40%' : '42%' }} />
    </DiscountHint>
  );
}

interface DiscountHintProps {
  icon: Picture;
  /** Translation key. */
  title?: TextKey;
  customStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box around each hint. */
function DiscountHint({ icon, title, customStyle, children }: DiscountHintProps) {
  return (
    <View style={[styles.box, customStyle]}>
      <PictureView picture={icon} />
      <View style={styles.texts}>
        {title && <AppText tKey={title} bold />}
        {children}
      </View>
    </View>
  );
}

/** The text marks the length of the rental, then the discount. */
const MARKS = [{ bold: true }, { bold: true, primaryColor: true }];

const DiscountLine = (text: Pick<ComponentProps<typeof MarkedText>, 'tKey' | 'value'>) => (
  <MarkedText {...text} caption mark={MARKS} />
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
