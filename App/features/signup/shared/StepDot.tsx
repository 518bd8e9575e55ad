/*
 * Draws a small round dot that is filled when active and only outlined otherwise; its radius is
 * half its side.
 */
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';

export function StepDot({ active = false }: { active?: boolean }) {
  return <View style={[styles.dot, active && styles.active]} />;
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, margin: 3, borderWidth: 1, borderRadius: 4, borderColor: Colors.primary },
  active: { backgroundColor: Colors.primary },
});
