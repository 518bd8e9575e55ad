import { RatingStars } from 'App/domain/person/RatingStars';
import { AppText } from 'App/ui/text/AppText';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CarCardContentStyles } from './CarCardContentStyles';
import { type CardCar, type CardQuote, carName, getPrice, getUnit, tagLabels } from './carCard';
import { TagChip } from './TagChip';

interface CarCardContentProps {
  data: CardCar;
  /** The quote for a chosen period. */
  changedPrice?: CardQuote | null;
  cardContentStyle?: StyleProp<ViewStyle>;
}

export function CarCardContent({ data, changedPrice, cardContentStyle }: CarCardContentProps) {
  const { location, ratings } = data;
  const name = carName(data);
  const { struck, amount } = getPrice(data, changedPrice);
  const labels = tagLabels(data);
  return (
    <View style={[CarCardContentStyles.cardContainer, cardContentStyle]}>
      <View style={CarCardContentStyles.cardContent}>
        <View style={styles.about}>
          {name && (
            <AppText bold dark style={CarCardContentStyles.carName}>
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

const styles = StyleSheet.create({
  about: { flex: 2, gap: 4 },
  price: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
});
