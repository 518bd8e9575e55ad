/*
 * Shows one car as a card fixed to the bottom edge, which fades in, opens through `onPress` and
 * reports its own height to the owner. The photo with its chips and the text below it form a
 * single button, spoken as one description of the car.
 */
import { CarCardContent, CarCardPhoto } from 'App/domain/car/CarCardContent';
import { describeCar } from 'App/domain/car/carCard';
import { FeatureChips } from 'App/domain/car/FeatureChips';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { useArrival } from 'App/ui/pages/useArrival';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const OFFERS = ['allowDriver', 'allowDelivery', 'korviShield', 'isInstant'] as const;

interface SelectedCarCardProps {
  car: Listing;
  onPress: () => void;
  /**
   * Called after the first layout and again whenever the layout changes. The height includes the
   * padding for the safe area.
   */
  onHeight: (height: number) => void;
  /** The card covers a part of the map, instead of standing below it. */
  isOverMap: boolean;
}

/** The car whose marker was pressed, along the bottom of the screen. */
export function SelectedCarCard({ car, onPress, onHeight, isOverMap }: SelectedCarCardProps) {
  // Added as padding inside the card, so its background reaches the screen's edge while its
  // content stays above the system's bar.
  const { bottom } = useSafeAreaInsets();
  const opacity = useArrival(600);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.card, isOverMap && styles.overMap, { opacity, paddingBottom: bottom }]}
    >
      <Tappable accessibilityLabel={describeCar(car)} onPress={onPress}>
        <View style={styles.photo}>
          <CarCardPhoto car={car} />
          <FeatureChips car={car} order={OFFERS} />
        </View>
        <CarCardContent data={{ ...car, tags: [] }} />
      </Tappable>
    </Animated.View>
  );
}

/**
 * The card is placed absolutely in both modes; `overMap` only adds space above the photo.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: Metrics.section,
    backgroundColor: Colors.background,
  },
  overMap: { paddingTop: Metrics.section },
  photo: {
    height: 180,
    padding: Metrics.halfSection,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
  },
});
