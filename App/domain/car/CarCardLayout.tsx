/*
 * Builds a whole car card out of the photo, the chips on it and the text block below, inside one
 * area that opens the car when pressed. The optional button is a sibling of that area and is drawn
 * after it, so it lies on top in the upper right corner. Everything shown comes from the one `car`
 * passed in; the card keeps no state.
 */
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarCardContent, CarCardPhoto } from './CarCardContent';
import { describeCar } from './carCard';
import { FeatureChips } from './FeatureChips';

/**
 * Handed to `FeatureChips` as its `order`. `as const` keeps the exact names in the type instead of
 * plain strings.
 */
const OFFERS = ['allowDelivery', 'allowDriver', 'korviShield', 'isInstant'] as const;

interface CarCardLayoutProps {
  car: Listing;
  /**
   * For a press anywhere on the card but the button, which needs a handler of its own.
   */
  onPress: () => void;
  /** Lies on the photo. A press on it doesn't press the card. */
  button?: ReactNode;
  /** Replaces the usual text for the protection. */
  shieldText?: string;
}

/** A car in the lists of guests and members: its photo with what it offers, above its name and price. */
export const CarCardLayout = ({ car, onPress, button, shieldText }: CarCardLayoutProps) => (
  <View style={CarCardStyles.cardContainer}>
    <Tappable accessibilityLabel={describeCar(car)} onPress={onPress}>
      <Card style={CarCardStyles.cardContentWrapper}>
        <View style={CarCardStyles.header}>
          <CarCardPhoto car={car} />
          <View style={[StyleSheet.absoluteFill, CarCardStyles.opacityLayer]} />
          {car.tags.includes('new') ? (
            <View style={CarCardStyles.newCarCont}>
              <AppText tKey="new_tag" dark style={CarCardStyles.newCarText} />
            </View>
          ) : (
            <View />
          )}
          <View style={CarCardStyles.chips}>
            <FeatureChips car={car} order={OFFERS} shieldText={shieldText} />
          </View>
        </View>
        <CarCardContent data={car} />
      </Card>
    </Tappable>
    {button && <View style={CarCardStyles.bookmarkContainer}>{button}</View>}
  </View>
);

/**
 * `header` pushes its children apart: the tag for new cars to the top, the chips to the bottom.
 * The photo and the dark layer are positioned absolutely and don't count there. This is why a car
 * without the tag gets an empty `View`: as the only child left, the chips would move to the top.
 * `overflow` cuts the photo to the rounded corners.
 */
const CarCardStyles = StyleSheet.create({
  cardContainer: { marginBottom: Metrics.section },
  cardContentWrapper: { borderRadius: 8, overflow: 'hidden' },
  header: {
    width: '100%',
    height: 180,
    justifyContent: 'space-between',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  opacityLayer: { backgroundColor: 'rgba(0,0,0,0.20)' },
  bookmarkContainer: { position: 'absolute', top: 0, right: 0 },
  newCarCont: {
    alignSelf: 'flex-start',
    margin: Metrics.halfSection,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.secondary,
  },
  newCarText: { textTransform: 'uppercase', fontFamily: Fonts.type.bold, fontSize: 10 },
  chips: { margin: Metrics.halfSection },
});
