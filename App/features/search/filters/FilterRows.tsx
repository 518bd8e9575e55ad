/*
 * Holds the building blocks of the filter window: a checkbox row, a bar with one chosen option, a
 * price slider and a grid of car types. They are controlled components, so the chosen value comes
 * in through props and a press or drag reports the new one to the caller, who must pass it back
 * before the picture changes. Prices and type names come from filterModel by country.
 */
import { toggled } from 'App/base/toggled';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { RadioOptionsStyles } from 'App/ui/forms/RadioOptionsStyles';
import { Slider } from 'App/ui/forms/Slider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { pricesOf, typesOf } from './filterModel';

interface CheckRowProps {
  /** Translation keys. */
  title: TextKey;
  /**
   * Left out, the title stands alone in the row.
   */
  subtitle?: TextKey;
  isOn: boolean;
  /**
   * Gets no value; the caller works out the new state from its own.
   */
  onPress: () => void;
}

/** A checkbox whose round mark stands at the end of the row. */
export const CheckRow = ({ title, subtitle, isOn, onPress }: CheckRowProps) => (
  <Tappable accessibilityRole="checkbox" aria-checked={isOn} onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <AppText tKey={title} bold />
      {subtitle && <AppText tKey={subtitle} caption lighter />}
    </View>
    <CheckMark isOn={isOn} />
  </Tappable>
);

/**
 * The circle is drawn in both states and keeps its place, but the picture inside appears only when
 * isOn is true.
 */
export const CheckMark = ({ isOn }: { isOn: boolean }) => (
  <View
    style={[
      RadioOptionsStyles.circle,
      isOn ? RadioOptionsStyles.checkedCircle : RadioOptionsStyles.uncheckedCircle,
    ]}
  >
    {isOn && <PictureView picture={Images.checked} />}
  </View>
);

interface SegmentedChoiceProps {
  title: TextKey;
  /**
   * The values must be unique even when case is ignored: they are the React keys, and two that
   * differ in case alone would both look chosen.
   */
  options: readonly { value: string; label: TextKey }[];
  chosen: string;
  /**
   * Receives the value as written in options. Pressing the option that is already chosen calls it
   * again.
   */
  onChoose: (value: string) => void;
}

/** A bar of options, of which one is chosen. */
export const SegmentedChoice = ({ title, options, chosen, onChoose }: SegmentedChoiceProps) => (
  <View style={styles.block}>
    <AppText tKey={title} bold />
    <RadioGroup style={styles.bar}>
      {options.map(({ value, label }) => {
        // Case is ignored, so a chosen "Car" still marks the option "car". If chosen matches no
        // option, no segment is marked.
        const isChosen = value.toLowerCase() === chosen.toLowerCase();
        return (
          <Tappable
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
            style={[styles.segment, isChosen && styles.chosenSegment]}
          >
            <AppText tKey={label} white={isChosen} bold={isChosen} />
          </Tappable>
        );
      })}
    </RadioGroup>
  </View>
);

interface PriceRangeProps {
  countryCode: string;
  /**
   * Lowest price first, then the highest, as in multiSliderValue.
   */
  values: readonly number[];
  onChange: (values: number[]) => void;
}

export function PriceRange({ countryCode, values, onChange }: PriceRangeProps) {
  // Fetched as plain text, not left to tKey, because the slider labels below are built from it
  // too.
  const title = useT()('filter_price_range_title');
  const prices = pricesOf(countryCode);
  // The top of the scale means that price or more, hence the plus. In MY 1500 gets one and 1450
  // does not; in ID it appears at 2,000,000.
  const nameOf = (price: number) =>
    `${formatPrice(price, countryCode)}${price === prices.maximumValue ? '+' : ''}`;
  // The spread hands minimumValue, maximumValue and step to the slider, so its scale follows the
  // country. The labels number the handles, title 1 and title 2, to tell them apart, and nameOf
  // words the spoken prices just like the visible ones.
  return (
    <View>
      <AppText bold>{title}</AppText>
      <AppText primaryColor accessibilityLiveRegion="polite">
        {values.map(nameOf).join(' - ')}
      </AppText>
      <Slider
        {...prices}
        values={values}
        onChange={onChange}
        labels={values.map((_, index) => `${title} ${index + 1}`)}
        spoken={nameOf}
      />
    </View>
  );
}

interface TypeGridProps {
  countryCode: string;
  /** Names of the chosen types, in small letters. */
  chosen: readonly string[];
  /**
   * Receives the whole new list, not the type that was pressed.
   */
  onChange: (types: readonly string[]) => void;
}

export const TypeGrid = ({ countryCode, chosen, onChange }: TypeGridProps) => (
  <View style={styles.block}>
    <AppText tKey="filter_car_types_title" bold />
    <View style={styles.grid}>
      {typesOf(countryCode).map((name) => {
        // The choice holds small letters while typesOf gives display names: "Naked bike" is looked
        // up and stored as "naked bike". Storing the name as shown would leave the cell unmarked,
        // as includes compares exactly.
        const type = name.toLowerCase();
        const isChosen = chosen.includes(type);
        // Any number of types can be chosen, hence checkboxes, unlike the radio options above. A
        // press adds the type or, if it is there already, takes it out.
        return (
          <Tappable
            key={name}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onChange(toggled(chosen, type))}
            style={[styles.type, isChosen && styles.chosenType]}
          >
            <AppText caption centered white={isChosen}>
              {name}
            </AppText>
          </Tappable>
        );
      })}
    </View>
  </View>
);

/**
 * Three cells of 31% and two gaps of 3% make 99%, so three fit in a row and a fourth wraps. In the
 * bar, overflow hidden cuts the filled segment to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  block: { gap: Metrics.halfSection },
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primary,
  },
  segment: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  chosenSegment: { backgroundColor: Colors.primary },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: '3%', rowGap: 10 },
  type: {
    width: '31%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightGreyDark,
  },
  chosenType: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
