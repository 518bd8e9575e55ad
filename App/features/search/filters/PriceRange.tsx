/*
 * Shows the chosen price range as text above a slider whose scale depends on the country. It holds
 * no state: the values come from the caller and go back through onChange.
 */
import { useT } from 'App/base/translations/Translator';
import { Slider } from 'App/ui/forms/Slider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { View } from 'react-native';
import { pricesOf } from './filterModel';

interface PriceRangeProps {
  countryCode: string;
  values: readonly number[];
  onChange: (values: number[]) => void;
}

export function PriceRange({ countryCode, values, onChange }: PriceRangeProps) {
  const title = useT()('filter_price_range_title');
  const prices = pricesOf(countryCode);
  // A price at the very top is open-ended: 1500 in MY gets a plus, 1450 none. Text and slider
  // share this wording.
  const shown = (price: number) =>
    `${formatPrice(price, countryCode)}${price === prices.maximumValue ? '+' : ''}`;
  return (
    <View>
      <AppText bold>{title}</AppText>
      <AppText primaryColor accessibilityLiveRegion="polite">
        {values.map(shown).join(' - ')}
      </AppText>
      <Slider
        {...prices}
        values={values}
        onChange={onChange}
        labels={values.map((_, index) => `${title} ${index + 1}`)}
        spoken={shown}
      />
    </View>
  );
}
