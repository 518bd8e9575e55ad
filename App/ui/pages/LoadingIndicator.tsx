import { useT } from 'App/base/translations/Translator';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { ArrivingCar } from './ArrivingCar';

interface LoadingIndicatorProps {
  type?: 'large' | 'small';
  /** A drawing that plays once, in place of the spinner. */
  animated?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function LoadingIndicator({
  type = 'large',
  animated,
  color = Colors.primary,
  style,
}: LoadingIndicatorProps) {
  const label = useT()('loading_label', {}, 'Loading');
  return (
    <View style={[styles.area, style]}>
      {animated ? (
        <ArrivingCar label={label} />
      ) : (
        <ActivityIndicator size={type} color={color} accessibilityLabel={label} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
