/*
 * Draws the two parts of a car's card: the photo, which covers its parent, and the block with
 * name, area, rating, price and tags. The block takes its name, prices, unit and tag labels from
 * the helpers in `carCard` and only decides what to leave out. Whatever is missing takes no room,
 * except the unit, which is drawn in each case. A quote passed in reaches both the price and the
 * unit.
 */
import type { TextKey } from 'App/base/translations/en';
import { RatingStars } from 'App/domain/person/RatingStars';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CarCardContentStyles } from './CarCardContentStyles';
import { type CardCar, type CardQuote, carName, getPrice, getUnit, tagLabels } from './carCard';

/** The photo of a card. Fills its parent. */
export const CarCardPhoto = ({ car }: { car: Listing }) => (
  <PictureView
    picture={car.featuredMedia}
    fallback={Images.noCarPlaceholder}
    width="100%"
    height="100%"
    fit="cover"
    style={StyleSheet.absoluteFill}
  />
);

interface CarCardContentProps {
  data: CardCar;
  /** Price for the chosen period; replaces the usual price of a day. */
  changedPrice?: CardQuote | null;
  /**
   * Comes after the card's own container style in the array, so on a conflict this one wins.
   */
  cardContentStyle?: StyleProp<ViewStyle>;
  /** The page is about this car. */
  isHeading?: boolean;
}

export function CarCardContent({ data, changedPrice, cardContentStyle, isHeading }: CarCardContentProps) {
  // Both may be missing. A rating without an average or a count is drawn with 0 for it, but no
  // `ratings` at all means no stars.
  const { location, ratings } = data;
  const name = carName(data);
  // `getUnit` below gets the same quote. Change both calls together, or the amount and its unit
  // could speak of different periods.
  const { struck, amount } = getPrice(data, changedPrice);
  // Each label is also the React key of its chip, so the labels of one car have to differ. With
  // none the whole footer is left out, and with it the gap above it.
  const labels = tagLabels(data);
  return (
    <View style={[CarCardContentStyles.cardContainer, cardContentStyle]}>
      <View style={CarCardContentStyles.cardContent}>
        <View style={styles.about}>
          {name && (
            <AppText
              accessibilityRole={isHeading ? 'header' : undefined}
              bold
              dark
              style={CarCardContentStyles.carName}
            >
              {name}
            </AppText>
          )}
          {location?.addressLine2 ? (
            <AppText small lighter style={CarCardContentStyles.carLocation}>
              {location.addressLine2}
            </AppText>
          ) : null}
          {ratings && <RatingStars score={ratings.average || 0} counts={ratings.count || 0} />}
        </View>
        <View style={[styles.price, CarCardContentStyles.carCost]}>
          {struck && (
            <AppText caption error style={styles.struck}>
              {struck}
            </AppText>
          )}
          {amount && (
            <AppText bold fw500 primaryColor>
              {amount}
            </AppText>
          )}
          <AppText {...getUnit(data, changedPrice)} small primaryColor />
        </View>
      </View>
      {labels.length > 0 && (
        <View style={CarCardContentStyles.cardFooter}>
          <View style={CarCardContentStyles.tagContainer}>
            {labels.map((label) => (
              <TagChip key={label} label={label} />
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

const TagChip = ({ label }: { label: TextKey }) => (
  <View style={styles.tag}>
    <AppText tKey={label} small bold primaryColor centered />
  </View>
);

/**
 * `about` and `price` share the width left beside the gap two to one: of 300 points the text gets
 * 200 and the price 100.
 */
const styles = StyleSheet.create({
  about: { flex: 2, gap: 4 },
  price: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.primary,
  },
});
