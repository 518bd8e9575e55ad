/*
 * Draws a car as a pressable card with a picture, its name and one line of detail. The caller
 * supplies the detail and the press action, so the card knows neither prices nor routes. The
 * favourite flag changes the look only.
 */
import { carName } from 'App/domain/car/carCard';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface HomeCarCardProps {
  car: Listing;
  /**
   * Adds the bookmark in the corner and also restyles the detail: bold, in the primary colour and
   * to the right, instead of a plain caption.
   */
  isFavourite?: boolean;
  /** Stands below the car's name: its area, or its price. */
  detail: string | undefined;
  onPress: () => void;
}

export function HomeCarCard({ car, isFavourite, detail, onPress }: HomeCarCardProps) {
  // Can be empty, in which case the name's line is left out and the detail moves up.
  const name = carName(car);
  return (
    <Tappable onPress={onPress} style={styles.card}>
      <PictureView
        picture={car.featuredMedia}
        fallback={Images.noCarPlaceholder}
        fit="cover"
        width="100%"
        height={PICTURE_HEIGHT}
        style={styles.picture}
      />
      {isFavourite && (
        <View style={styles.mark}>
          <PictureView picture={Images.bookmarked} size={20} tint={Colors.primary} />
        </View>
      )}
      <View style={styles.texts}>
        {name && (
          <AppText bold dark numberOfLines={1}>
            {name}
          </AppText>
        )}
        {detail && (
          <AppText
            caption={!isFavourite}
            bold={isFavourite}
            primaryColor={isFavourite}
            alignRight={isFavourite}
            light
            numberOfLines={1}
          >
            {detail}
          </AppText>
        )}
      </View>
    </Tappable>
  );
}

/**
 * Declared below the component but read only when a card renders, by which time the module has
 * been evaluated.
 */
const PICTURE_HEIGHT = scale(140);

/**
 * `overflow: 'hidden'` cuts the picture to the card's rounded corners. The bookmark is 20 wide
 * with 6 of padding on both sides, 32 in all, so a radius of 16 makes its background a circle.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(224),
    overflow: 'hidden',
    borderRadius: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.background,
  },
  picture: { backgroundColor: Colors.lightGreyLight },
  mark: {
    position: 'absolute',
    top: Metrics.halfSection,
    right: Metrics.halfSection,
    padding: 6,
    borderRadius: 16,
    backgroundColor: Colors.snow,
  },
  texts: { gap: 2, padding: scale(12) },
});
