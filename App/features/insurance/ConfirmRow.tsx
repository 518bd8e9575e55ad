/*
 * Draws a row that works as a checkbox as a whole, with the tick itself kept by the caller.
 */
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet } from 'react-native';

interface ConfirmRowProps {
  /** Translation key. */
  text: TextKey;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

/**
 * `onTick` gets the opposite of the present state, so the row changes only once the caller passes
 * the new `isTicked` back.
 */
export const ConfirmRow = ({ text, isTicked, onTick }: ConfirmRowProps) => (
  <Tappable
    accessibilityRole="checkbox"
    aria-checked={isTicked}
    onPress={() => onTick(!isTicked)}
    style={styles.row}
  >
    <SelectionCircle isChosen={isTicked} />
    <AppText tKey={text} shrink lh={18} />
  </Tappable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
});
