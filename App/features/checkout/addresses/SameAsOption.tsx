/*
 * Draws a labelled checkbox that keeps no state of its own: the tick follows isTicked, and a press
 * only reports the wish to change it.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface SameAsOptionProps {
  /** Translation key. */
  label: string;
  /**
   * The box changes only when the parent passes a new value, so a parent that ignores onTick
   * leaves it as it was.
   */
  isTicked: boolean;
  /**
   * Gets the state the guest wants, the opposite of the one shown: a press on a ticked box passes
   * false.
   */
  onTick: (isTicked: boolean) => void;
}

/** Both ends of a trip often lie at one place. */
export const SameAsOption = ({ label, isTicked, onTick }: SameAsOptionProps) => (
  <Tappable
    accessibilityRole="checkbox"
    aria-checked={isTicked}
    onPress={() => onTick(!isTicked)}
    style={styles.row}
  >
    <View style={[styles.box, isTicked && styles.ticked]}>
      {isTicked && <PictureView picture={Images.checked} size={14} />}
    </View>
    <AppText tKey={label} />
  </Tappable>
);

/**
 * The row is at least 44 high, so the area to press is larger than the box of 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.lightGreyDark,
    borderRadius: 4,
  },
  ticked: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
