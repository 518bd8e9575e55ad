/*
 * Draws a price bubble with an arrow below it, in swapped colours when the marker counts as
 * selected. `isActive` decides that by the point on the map, not by the car's identity.
 */
import type { Listing } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { isActive } from './resultsMap';

interface PriceMarkerProps {
  pin: Listing;
  /** The selected car. */
  activePin: Listing | null;
  /**
   * May be empty for a car without a price: the bubble then stays at its least size, without text.
   */
  amount: string;
  currency?: string;
}

export function PriceMarker({ pin, activePin, amount, currency }: PriceMarkerProps) {
  const active = isActive(pin, activePin);
  return (
    <View style={styles.marker}>
      <View style={[styles.bubble, active && styles.activeBubble]}>
        <AppText caption bold color={active ? Colors.primary : Colors.snow}>
          {amount && formatPrice(amount, currency)}
        </AppText>
      </View>
      <View style={styles.arrow} />
    </View>
  );
}

/**
 * The bubble keeps its primary border when selected, so its outline still shows once the fill
 * turns to snow and matches the arrow.
 */
const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  bubble: {
    minWidth: 32,
    minHeight: 26,
    paddingHorizontal: 8,
    paddingVertical: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 8,
    backgroundColor: Colors.primary,
  },
  activeBubble: { backgroundColor: Colors.snow },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopWidth: 7,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
    borderTopColor: Colors.primary,
  },
});
