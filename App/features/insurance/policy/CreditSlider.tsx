/*
 * Lets a member pick an amount between nothing and the balance, and shows the balance, the amount
 * and what would be left. The amount belongs to the parent: a move of the thumb goes out through
 * `onChange`, and the figures here change once it comes back as `amount`.
 */
import { useT } from 'App/base/translations/Translator';
import { TimeSliderStyles } from 'App/domain/period/TimeSliderStyles';
import { Slider } from 'App/ui/forms/Slider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface CreditSliderProps {
  /** What is left to claim, in ringgit. */
  balance: number;
  amount: number;
  /**
   * Gets the first value of the slider, or 0 if the slider hands over an empty list.
   */
  onChange: (amount: number) => void;
  disabled: boolean;
}

/**
 * Falls back to an empty string, so that the labels and the slider's `spoken` get a string even if
 * `formatPrice` has no result.
 */
const inRinggit = (amount: number) => formatPrice(amount, 'myr') ?? '';

/** Chooses how much of a credit to claim, in whole ringgit. */
export function CreditSlider({ balance, amount, onChange, disabled }: CreditSliderProps) {
  const t = useT();
  // With a balance of 500 and an amount of 200, 300 is left, in the primary colour. At 500 nothing
  // is left: the figure takes the error colour and the hint for a used-up credit appears.
  const left = balance - amount;
  return (
    <View style={styles.section}>
      <AppText tKey="replacement_credit" accessibilityRole="header" bold dark />
      <AppText tKey="replacement_credit_caption" caption lighter />
      <AppText tKey="replacement_available" value={{ value: inRinggit(balance) }} alignRight />
      <AppText tKey="replacement_amount" caption />
      <AppText bold dark>
        {inRinggit(amount)}
      </AppText>
      <Slider
        minimumValue={0}
        maximumValue={Math.floor(balance)}
        values={[amount]}
        onChange={([next = 0]) => onChange(next)}
        disabled={disabled}
        labels={[t('replacement_amount')]}
        spoken={inRinggit}
        thumbWidth={80}
        thumb={(value) => (
          <View style={TimeSliderStyles.thumbStyle}>
            <AppText style={TimeSliderStyles.thumbTextStyle}>{inRinggit(value)}</AppText>
          </View>
        )}
      />
      <AppText tKey="replacement_left" caption alignRight />
      <AppText bold alignRight color={left > 0 ? Colors.primary : Colors.error}>
        {inRinggit(left)}
      </AppText>
      {left === 0 && <AppText tKey="replacement_used_up" caption lh={18} style={styles.usedUp} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Metrics.halfSection },
  usedUp: { padding: 12, borderRadius: 8, backgroundColor: Colors.highlightCritical },
});
