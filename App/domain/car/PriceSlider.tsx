/*
 * Sets up the general slider for a single daily price. The price is the caller's state: a move is
 * reported through onChange, and the text on the thumb follows once the new price is passed in.
 * Without onChange the slider is disabled.
 */
import { useT } from 'App/base/translations/Translator';
import { TimeSliderStyles } from 'App/domain/period/TimeSliderStyles';
import { Slider } from 'App/ui/forms/Slider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import type { PriceRange } from './price';

interface PriceSliderProps {
  range: Pick<PriceRange, 'minPrice' | 'maxPrice'>;
  step: number;
  /**
   * May lie outside the range. The thumb then stays at the nearer end but shows the real price: in
   * a range of 50 to 200, a price of 250 stands at 200 and reads 250.
   */
  price: number;
  currency: string;
  /** Without it, the slider only shows where the price lies in the range. */
  onChange?: (price: number) => void;
}

/** Room for prices in rupiah. */
const THUMB_WIDTH = 90;

/** The price a day. It stands on the thumb. */
export function PriceSlider({ range, step, price, currency, onChange }: PriceSliderProps) {
  const t = useT();
  const text = onChange ? TimeSliderStyles.thumbTextStyle : TimeSliderStyles.thumbDisabledStyle;
  // The slider works with lists, so the price goes in as a list of one.
  return (
    <Slider
      minimumValue={range.minPrice}
      maximumValue={range.maxPrice}
      step={step}
      values={[Math.min(Math.max(price, range.minPrice), range.maxPrice)]}
      onChange={([next = price]) => onChange?.(next)}
      disabled={!onChange}
      labels={[t('set_daily_rate')]}
      spoken={(value) => formatPrice(value, currency) ?? ''}
      thumbWidth={THUMB_WIDTH}
      thumb={() => (
        <View style={[TimeSliderStyles.thumbStyle, styles.thumb]}>
          <AppText style={text}>{formatPrice(price, currency)}</AppText>
        </View>
      )}
      trackColor={onChange ? undefined : Colors.lightGreyDarker}
    />
  );
}

const styles = StyleSheet.create({ thumb: { width: THUMB_WIDTH } });
