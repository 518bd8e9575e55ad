import { CarCardContent } from 'App/features/carDetails/CarCardContent';
import { carName } from 'App/features/carDetails/carCard';
import { FeatureChips } from 'App/features/carDetails/FeatureChips';
import type { Listing } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { Card } from 'App/ui/Card';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarCardStyles } from './CarCardStyles';

const OFFERS = ['allowDelivery', 'allowDriver', 'korviShield', 'isInstant'] as const;

export const GuestCarCard = memo(({ item }: { item: Listing }) => (
  <Tappable
    accessibilityLabel={carName(item)}
    onPress={() => openRoute('GuestCarDetailsScreen', { uuid: item.uuid })}
    style={CarCardStyles.cardContainer}
  >
    <Card style={CarCardStyles.cardContentWrapper}>
      <View style={CarCardStyles.header}>
        <PictureView
          picture={item.featuredMedia}
          fallback={Images.noCarPlaceholder}
          width="100%"
          height="100%"
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={[StyleSheet.absoluteFill, CarCardStyles.opacityLayer]} />
        {item.tags.includes('new') ? (
          <View style={CarCardStyles.newCarCont}>
            <AppText tKey="new_tag" dark style={CarCardStyles.newCarText} />
          </View>
        ) : (
          <View />
        )}
        <View style={styles.chips}>
          <FeatureChips car={item} order={OFFERS} />
        </View>
      </View>
      <CarCardContent data={item} />
    </Card>
  </Tappable>
));

const styles = StyleSheet.create({ chips: { margin: Metrics.halfSection } });
