/*
 * Draws a small ring that is filled while `active`. The radius of 4, half the side, makes it
 * round.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/Colors';

export function StepDot({ active = false }: { active?: boolean }) {
  return <View style={[styles.dot, active && styles.active]} />;
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, margin: 3, borderWidth: 1, borderRadius: 4, borderColor: Colors.primary },
  active: { backgroundColor: Colors.primary },
});
