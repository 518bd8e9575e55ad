/*
 * Draws a small rounded control that serves as a plain button or as one of several choices. Which
 * of the two it is depends only on whether checked is given.
 */
import { Colors, Fonts } from 'App/ui/theme';
import { Pressable, StyleSheet, Text } from 'react-native';

interface ChipProps {
  text: string;
  /**
   * Read out in place of the text, for chips that show just a sign such as ⚙.
   */
  label?: string;
  /** Makes the chip one of several choices; without it, the chip is a button. */
  checked?: boolean;
  onPress: () => void;
}

export function Chip({ text, label = text, checked, onPress }: ChipProps) {
  // False still means a choice: undefined gives a strong button, true a strong radio and false a
  // pale one.
  const isChoice = checked !== undefined;
  return (
    <Pressable
      accessibilityRole={isChoice ? 'radio' : 'button'}
      accessibilityLabel={label}
      aria-checked={checked}
      hitSlop={6}
      onPress={onPress}
      style={[styles.chip, (checked || !isChoice) && styles.strong]}
    >
      <Text style={[styles.text, (checked || !isChoice) && styles.strongText]}>{text}</Text>
    </Pressable>
  );
}

/**
 * The least height of 32 and the hitSlop of 6 on both sides make 44 to tap.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 32,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: Colors.lightGrey,
  },
  strong: { backgroundColor: Colors.primary },
  text: { fontFamily: Fonts.type.base, fontSize: Fonts.size.regular, color: Colors.darkGreyDark },
  strongText: { color: Colors.snow },
});
