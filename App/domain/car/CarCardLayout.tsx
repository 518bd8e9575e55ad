import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarCardContent } from './CarCardContent';
import { CarCardStyles } from './CarCardStyles';
import { carName } from './carCard';
import { FeatureChips } from './FeatureChips';

const OFFERS = ['allowDelivery', 'allowDriver', 'korviShield', 'isInstant'] as const;

interface CarCardLayoutProps {
  car: Listing;
  onPress: () => void;
  /** Lies on the photo, and is pressed apart from the card. */
  button?: ReactNode;
  shieldText?: string;
}

/** A car in a list of visitors or members: its photo with what it offers, above its name and price. */
export const CarCardLayout = ({ car, onPress, button, shieldText }: CarCardLayoutProps) => (
  <View style={CarCardStyles.cardContainer}>
    <Tappable accessibilityLabel={carName(car)} onPress={onPress}>
      <Card style={CarCardStyles.cardContentWrapper}>
        <View style={CarCardStyles.header}>
          <PictureView
            picture={car.featuredMedia}
            fallback={Images.noCarPlaceholder}
            width="100%"
            height="100%"
            fit="cover"
            style={StyleSheet.absoluteFill}
          />
          <View style={[StyleSheet.absoluteFill, CarCardStyles.opacityLayer]} />
          {car.tags.includes('new') ? (
            <View style={CarCardStyles.newCarCont}>
              <AppText tKey="new_tag" dark style={CarCardStyles.newCarText} />
            </View>
          ) : (
            <View />
          )}
          <View style={styles.chips}>
            <FeatureChips car={car} order={OFFERS} shieldText={shieldText} />
          </View>
        </View>
        <CarCardContent data={car} />
      </Card>
    </Tappable>
    {button && <View style={CarCardStyles.bookmarkContainer}>{button}</View>}
  </View>
);

const styles = StyleSheet.create({ chips: { margin: Metrics.halfSection } });
