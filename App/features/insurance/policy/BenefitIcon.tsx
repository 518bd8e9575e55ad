/*
 * Draws the picture of a benefit category in a filled circle, with both picture and colour taken
 * from `lookOf`, so an unknown category gets an icon too.
 */
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { lookOf } from './benefitCategories';

/**
 * Everything scales with `size`: 32 gives a radius of 16, which makes the square a circle, and a
 * picture of 17.6.
 */
export function BenefitIcon({ category, size }: { category: string; size: number }) {
  const { icon, backgroundColor } = lookOf(category);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
      <PictureView picture={icon} tint={Colors.snow} size={size * 0.55} />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
