/*
 * Draws a titled bar of options that works as a radio group, with the choice kept by the caller.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface SegmentedChoiceProps {
  /** Both are translation keys, or the texts themselves. */
  title: string;
  /**
   * Each value doubles as the React key, so it may occur once.
   */
  options: readonly { value: string; label: string }[];
  chosen: string;
  /**
   * Also called when the chosen option is pressed again; there is no way to deselect.
   */
  onChoose: (value: string) => void;
}

/** One of a few, side by side in a bar. */
export const SegmentedChoice = ({ title, options, chosen, onChoose }: SegmentedChoiceProps) => (
  <View style={styles.block}>
    <AppText tKey={title} bold>
      {title}
    </AppText>
    <RadioGroup style={styles.bar}>
      {options.map(({ value, label }) => {
        // Ignores case, so "both" and "Both" count as the same option. The caller still gets the
        // spelling from options.
        const isChosen = value.toLowerCase() === chosen.toLowerCase();
        return (
          <Tappable
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
            style={[styles.segment, isChosen && styles.chosen]}
          >
            <AppText tKey={label} white={isChosen} bold={isChosen}>
              {label}
            </AppText>
          </Tappable>
        );
      })}
    </RadioGroup>
  </View>
);

/**
 * Segments share the width equally through flex: 1, and overflow hidden keeps the colour of an
 * outer one within the rounded border.
 */
const styles = StyleSheet.create({
  block: { gap: Metrics.halfSection },
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primary,
  },
  segment: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: Colors.primary },
});
