/*
 * Turns the cars of a search into markers for the map. `useCarMarkers` holds them back until a
 * delay has passed and the cars have loaded, then `drawMarkers` counts the cars that share a point
 * and `markerOf` builds a marker for each car that has coordinates. A change of the selected car
 * builds the list again, since each price bubble gets its colours from that selection.
 */
import { carName } from 'App/domain/car/carCard';
import type { MapMarker } from 'App/platform/map/types';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { scale } from 'App/ui/theme/Metrics';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { countBelow, isActive, markerAmount } from './resultsMap';

/** Milliseconds. Hundreds of markers, drawn at once with the map, would delay it. */
const MARKER_DELAY = 700;

interface Selection {
  activePin: Listing | null;
  select: (car: Listing) => void;
  /** True for Huawei's maps: they show pins without prices, and without a delay. */
  isPlain: boolean;
}

/** From one price to the next, where several cars stand at one address. */
const PRICE_STEP = 30;

/**
 * Gives a list of one marker, or an empty list for a car without coordinates, which `flatMap` then
 * drops. The check is for undefined, so that a coordinate of 0 still counts.
 */
function markerOf(car: Listing, below: number, { activePin, select, isPlain }: Selection): MapMarker[] {
  const { latitude, longitude } = car.location;
  if (latitude === undefined || longitude === undefined) return [];
  const price = { amount: markerAmount(car), currency: car.pricing.currency };
  return [
    {
      id: car.uuid,
      latitude,
      longitude,
      anchor: 'bottom',
      rise: below * PRICE_STEP,
      label: [carName(car), price.amount && formatPrice(price.amount, price.currency)]
        .filter(Boolean)
        .join(', '),
      // Passes on the car itself, not its id, so the owner can use it as the next `activePin`.
      onPress: () => select(car),
      view: isPlain ? (
        <PictureView picture={Images.pickup_purple} size={36} />
      ) : (
        <PriceMarker pin={car} activePin={activePin} {...price} />
      ),
    },
  ];
}

function drawMarkers(cars: readonly Listing[], selection: Selection): MapMarker[] {
  // The counts follow the order of `cars`, one for each car, even those without coordinates, so
  // the same index fits both lists. Three cars at one point count 0, 1 and 2, and their markers
  // rise by 0, 30 and 60.
  const below = countBelow(cars);
  return cars.flatMap((car, position) => markerOf(car, below[position] ?? 0, selection));
}

export function useCarMarkers(cars: readonly Listing[] | undefined, selection: Selection) {
  const { activePin, isPlain } = selection;
  // Plain pins are drawn from the first render on; priced markers start hidden until the timer
  // ends.
  const [isDrawn, setDrawn] = useState(isPlain);
  // Runs once, when the map's screen mounts, so the delay is not counted from the arrival of the
  // cars. Cars that load later than that are drawn at once.
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), MARKER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  // Keeps the same list between renders while nothing that shows has changed. `select` is not
  // among the dependencies: a new function alone redraws nothing, and the markers keep the one
  // they were built with.
  return useMemo(
    () => (isDrawn && cars ? drawMarkers(cars, selection) : []),
    [cars, activePin, isDrawn, isPlain],
  );
}

interface PriceMarkerProps {
  pin: Listing;
  /** The selected car. */
  activePin: Listing | null;
  amount: string;
  currency?: string;
}

function PriceMarker({ pin, activePin, amount, currency }: PriceMarkerProps) {
  // Compares points, so pressing one of several cars at an address recolours the bubbles of all of
  // them.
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

export const BADGE_SIZE = scale(36);

export const ClusterBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <AppText bold white>
      {count}
    </AppText>
  </View>
);

/**
 * The arrow is a box without size: its clear side borders cut the top border into a triangle, 12
 * wide and 7 high, that points down.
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
  badge: {
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: Colors.primary,
  },
});
