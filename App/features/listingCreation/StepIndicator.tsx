/*
 * Draws a vertical list of steps, each a tappable row with a rail of line, circle, line at its
 * left. Nothing is stored here: `position` alone decides which parts are coloured, which rows can
 * be pressed and which are faded, and a press only reports the row's index to the parent.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * `label` is also the React key of the row, so two steps of one list must not share it.
 */
interface Step {
  /** Translation keys. */
  label: TextKey;
  sublabel: TextKey;
}

interface StepIndicatorProps {
  steps: readonly Step[];
  /** Place of the last step that is finished; -1 when none is. */
  position: number;
  /**
   * Gets the zero-based index, and only of a step that is open, since the other rows are disabled.
   */
  onPress: (step: number) => void;
}

/**
 * Width of the rail and size of the circle; half of it as radius makes the circle round.
 */
const CIRCLE = 18;

/** Steps one below the other, on a line that is coloured as far as the host has got. */
export function StepIndicator({ steps, position, onPress }: StepIndicatorProps) {
  const t = useT();
  return (
    <View>
      {steps.map(({ label, sublabel }, index) => {
        // The first step can always be opened.
        const isOpen = index <= Math.max(position, 0);
        // With `position` 1 of four steps, circles 0 and 1 and the line between them are coloured,
        // while the line below circle 1 stays grey. With -1 nothing is coloured, yet step 0 can be
        // pressed.
        return (
          <Tappable
            key={label}
            disabled={!isOpen}
            onPress={() => onPress(index)}
            accessibilityLabel={`${t(label)}. ${t(sublabel)}`}
            style={styles.step}
          >
            <View style={styles.rail}>
              <View
                style={[styles.line, index <= position && styles.reachedLine, index === 0 && styles.none]}
              />
              <View style={[styles.circle, index <= position && styles.reached]} />
              <View
                style={[
                  styles.line,
                  index < position && styles.reachedLine,
                  index === steps.length - 1 && styles.none,
                ]}
              />
            </View>
            <View style={[styles.texts, !isOpen && styles.later]}>
              <AppText tKey={label} bold />
              <AppText tKey={sublabel} caption light lh={18} style={styles.sublabel} />
            </View>
            <PictureView picture={isOpen ? Images.rightAngle : Images.rightAngleGray} style={styles.arrow} />
          </Tappable>
        );
      })}
    </View>
  );
}

/**
 * `none` stands last in the style arrays, so it overrides the colour of a reached line. The outer
 * lines turn transparent rather than being left out, which keeps their `flex: 1` and so the circle
 * in the middle.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'stretch', gap: Metrics.halfSection },
  rail: { width: CIRCLE, alignItems: 'center' },
  line: { flex: 1, width: 1, backgroundColor: Colors.lightGreyDark },
  none: { backgroundColor: 'transparent' },
  reachedLine: { backgroundColor: Colors.primary },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderWidth: 1,
    borderRadius: CIRCLE / 2,
    borderColor: '#DADADA',
    backgroundColor: Colors.snow,
  },
  reached: { backgroundColor: Colors.primary, borderColor: Colors.primary },
  texts: { flex: 1, paddingVertical: Metrics.section },
  arrow: { alignSelf: 'center' },
  later: { opacity: 0.4 },
  sublabel: { marginTop: 4, marginLeft: 12 },
});
