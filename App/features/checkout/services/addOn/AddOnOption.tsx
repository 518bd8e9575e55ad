/*
 * Draws an add-on as a checkbox with title, subtitle and an optional fee, and its details below
 * while it is marked. It keeps no state: the parent decides what is marked and changes that in
 * `onPress`.
 */
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface AddOnOptionProps {
  /** Translation keys. */
  title: TextKey;
  subtitle: TextKey;
  /**
   * Finished text with sign and currency. Without it the place beside the title stays empty.
   */
  fee?: string;
  isMarked: boolean;
  /** Undefined when the option is part of another one and can't be removed. */
  onPress?: () => void;
  /** Shown while the option is marked. */
  children: ReactNode;
}

/**
 * The details lie outside the pressable row, so a press on them does not toggle the option. They
 * are unmounted when the mark goes, and state kept inside them is lost; what must survive belongs
 * in the parent.
 */
export const AddOnOption = ({ title, subtitle, fee, isMarked, onPress, children }: AddOnOptionProps) => (
  <View style={styles.option}>
    <Tappable
      accessibilityRole="checkbox"
      aria-checked={isMarked}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <SelectionCircle isChosen={isMarked} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <AppText tKey={title} bold shrink />
          {fee && <AppText bold>{fee}</AppText>}
        </View>
        <AppText tKey={subtitle} caption lh={17} />
      </View>
    </Tappable>
    {isMarked && <View style={styles.details}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  option: { gap: 12 },
  row: { flexDirection: 'row', gap: Metrics.halfSection },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.halfSection },
  details: { gap: 12, marginLeft: 44 },
});
