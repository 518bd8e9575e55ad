/*
 * Draws a thin line as the bottom border of an empty view, which `customStyle` can adjust.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';

export function Divider({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) {
  return <View style={[styles.rule, customStyle]} />;
}

const styles = StyleSheet.create({
  rule: { borderBottomWidth: 1, borderBottomColor: Colors.lightGreyLight },
});
