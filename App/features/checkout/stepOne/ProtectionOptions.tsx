/*
 * Shows the ways to cover damage as radio buttons, with a line of advice beneath them. The chosen
 * option comes in as a prop and a tap answers through selectOption, so nothing is stored here.
 * isExtraProtected decides whether the better option can be tapped and shows a price, and which
 * advice appears. extraProtectionOf reads that price from the quote and is exported, so a caller
 * can show the same sum.
 */
import type { TextKey } from 'App/base/translations/en';
import { CarCardContentStyles } from 'App/domain/car/CarCardContentStyles';
import type { CountryCode, Quote } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { AlertStyles } from 'App/ui/pages/Alerts';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Protection } from '../params';

export interface ProtectionOptionsProps {
  selectedOption: Protection;
  selectOption: (option: Protection) => void;
  /** The host's car qualifies for the better protection. */
  isExtraProtected: boolean;
  /**
   * Supplies the currency for both prices, and the amount for the better one.
   */
  price: Quote;
  countryCode: CountryCode;
}

/** The price of the better protection for the whole booking. */
export const extraProtectionOf = ({ insurancePackages }: Quote): number =>
  insurancePackages.find(({ slug }) => slug === 'extra-protection')?.amount ?? 0;

/**
 * Each entry also serves as the React key of its line, so it may stand here only once.
 */
const COVERED = [
  'third_party_liability_protection',
  'windows_mirros_coverage',
  'towing_roadside_assistance',
  'reduced_excess',
] as const;

/**
 * Indexed with selectedOption, so each value of Protection needs an entry.
 */
const ADVICE = { basic: 'basic_protection_scdw_alert', super: 'scdw_chosen_alert' } as const;

/**
 * For the country ID only the basic option is rendered. Elsewhere, if the car doesn't qualify, the
 * better option stays visible but faded, without a price and without a choose function, which
 * disables it.
 */
export function ProtectionOptions(props: ProtectionOptionsProps) {
  const { selectedOption, selectOption, isExtraProtected, price, countryCode } = props;
  // If the car doesn't qualify, the choice doesn't matter and the advice is 'not_scdw_alert'. If
  // it does, 'super' gives 'scdw_chosen_alert'.
  const advice = isExtraProtected ? ADVICE[selectedOption] : 'not_scdw_alert';
  return (
    <>
      <RadioGroup style={styles.options}>
        <Option
          title="basic_protection_title"
          isChosen={selectedOption === 'basic'}
          choose={() => selectOption('basic')}
          price={<AppText bold>+{formatPrice(0, price.currency)}</AppText>}
        >
          <AppText tKey="basic_protection_details" caption lh={17} />
        </Option>
        {countryCode !== 'ID' && (
          <Option
            title="scdw_title"
            isChosen={selectedOption === 'super'}
            choose={isExtraProtected ? () => selectOption('super') : undefined}
            price={isExtraProtected && <ExtraPrice quote={price} />}
          >
            <View style={[styles.lines, !isExtraProtected && styles.faded]}>
              {COVERED.map((line) => (
                <View key={line} style={styles.line}>
                  <AppText color={Colors.green}>*</AppText>
                  <AppText tKey={line} caption lh={17} style={styles.text} />
                </View>
              ))}
            </View>
          </Option>
        )}
      </RadioGroup>
      <View style={[AlertStyles.container, styles.advice]}>
        <AppText tKey={advice} value={{ value: 'RM 6,000' }} caption lh={17} />
      </View>
    </>
  );
}

/**
 * A quote without the package shows +0 in its currency here, as extraProtectionOf falls back to 0.
 */
const ExtraPrice = ({ quote }: { quote: Quote }) => (
  <>
    <GradientView colors={['#14C8C8', Colors.green]} style={CarCardContentStyles.tagContent}>
      <PictureView picture={Images.thumb} style={CarCardContentStyles.tagImage} />
      <AppText tKey="recommended_tag" small white style={CarCardContentStyles.tagText} />
    </GradientView>
    <AppText bold color={Colors.green}>
      +{formatPrice(extraProtectionOf(quote), quote.currency)}
    </AppText>
  </>
);

interface OptionProps {
  title: TextKey;
  isChosen: boolean;
  /** Undefined when the option can't be chosen. */
  choose?: () => void;
  /**
   * May be false, which React renders as nothing.
   */
  price: ReactNode;
  children: ReactNode;
}

/**
 * The whole row is the button, children included, so a tap on the details chooses too.
 * aria-checked tells screen readers what the dot shows to the eye.
 */
const Option = ({ title, isChosen, choose, price, children }: OptionProps) => (
  <Tappable
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={!choose}
    onPress={choose}
    style={styles.option}
  >
    <View style={[styles.mark, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
    <View style={styles.text}>
      <View style={styles.heading}>
        <AppText tKey={title} bold dark style={styles.text} />
        {price}
      </View>
      {children}
    </View>
  </Tappable>
);

/**
 * The mark is 22 wide with a radius of 11, thus a circle. Its border takes 2 on each side, which
 * leaves 18, and the dot of 12 sits in it with 3 all round. The heading's minHeight of 22 matches
 * the mark.
 */
const styles = StyleSheet.create({
  options: { gap: Metrics.section },
  option: { flexDirection: 'row', gap: 12 },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 11,
    borderColor: Colors.lightGrey,
  },
  chosen: { borderColor: Colors.primary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.primary },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 22,
    marginBottom: 6,
  },
  text: { flex: 1 },
  lines: { gap: 4 },
  faded: { opacity: 0.4 },
  line: { flexDirection: 'row', gap: 6 },
  advice: { backgroundColor: Colors.lightGreyLighter },
});
