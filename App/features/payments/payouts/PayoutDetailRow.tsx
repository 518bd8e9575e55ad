/*
 * Lays out one line of a payout's details: a label on the left, its value on the right, each with
 * an optional note below.
 */
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface PayoutDetailRowProps {
  /** Translation keys, or the texts themselves. */
  left: string;
  /**
   * Notes are shown as they are, so pass them already translated.
   */
  leftNote?: string;
  /**
   * Serves as translation key and as text at once, as `left` does, so a status and a formatted
   * price can both be passed.
   */
  right?: string;
  rightNote?: string;
  /**
   * Wins over the dark shade that `bold` would give the value. The label on the left stays dark.
   */
  rightColor?: string;
  /**
   * Applies to the label and the value, not to the notes.
   */
  bold?: boolean;
}

export function PayoutDetailRow(props: PayoutDetailRowProps) {
  const { left, leftNote, right, rightNote, rightColor, bold } = props;
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <AppText tKey={left} bold={bold} dark={bold}>
          {left}
        </AppText>
        {leftNote && (
          <AppText caption lighter>
            {leftNote}
          </AppText>
        )}
      </View>
      <View style={styles.right}>
        <AppText
          tKey={right}
          bold={bold}
          dark={bold && !rightColor}
          color={rightColor}
          alignRight
          style={styles.value}
        >
          {right}
        </AppText>
        {rightNote && <AppText alignRight>{rightNote}</AppText>}
      </View>
    </View>
  );
}

/**
 * Both sides may shrink, so neither pushes the other off the row. Only the value is capitalised:
 * "pending" shows as "Pending".
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Metrics.section,
    paddingVertical: Metrics.halfSection,
  },
  left: { flexShrink: 1, gap: 2 },
  right: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  value: { textTransform: 'capitalize' },
});
