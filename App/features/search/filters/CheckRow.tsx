/*
 * Draws a full-width checkbox row and, as a separate export, the round mark at its end. The row
 * keeps no state of its own: isOn comes from the caller, and a press calls onPress without saying
 * what the new value is.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioOptionsStyles } from 'App/ui/forms/RadioOptionsStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

interface CheckRowProps {
  /** Translation keys. */
  title: string;
  /**
   * Without it, or with an empty string, the row shows the title alone.
   */
  subtitle?: string;
  isOn: boolean;
  onPress: () => void;
}

/** A title with a round mark at its end. */
export const CheckRow = ({ title, subtitle, isOn, onPress }: CheckRowProps) => (
  <Tappable accessibilityRole="checkbox" aria-checked={isOn} onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <AppText tKey={title} bold>
        {title}
      </AppText>
      {subtitle && <AppText tKey={subtitle} caption lighter />}
    </View>
    <CheckMark isOn={isOn} />
  </Tappable>
);

/**
 * Has a picture for both states, so the circle is filled when isOn is false too.
 */
export const CheckMark = ({ isOn }: { isOn: boolean }) => (
  <View
    style={[
      RadioOptionsStyles.circle,
      isOn ? RadioOptionsStyles.checkedCircle : RadioOptionsStyles.uncheckedCircle,
    ]}
  >
    <PictureView picture={isOn ? Images.checked : Images.unchecked} />
  </View>
);

/**
 * flex: 1 gives the texts the width that is left, which pushes the mark to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
