import { carName } from 'App/domain/car/carCard';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';

interface CarTilesProps {
  cars: readonly Listing[];
  open: (car: Listing) => void;
}

/** Cars side by side, from one edge of the screen to the other. */
export const CarTiles = ({ cars, open }: CarTilesProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {cars.map((car) => (
      <CarTile key={car.uuid} car={car} onPress={() => open(car)} />
    ))}
  </ScrollView>
);

const CarTile = ({ car, onPress }: { car: Listing; onPress: () => void }) => (
  <Tappable onPress={onPress} style={styles.item}>
    <Card style={styles.card}>
      {car.featuredMedia ? (
        <PictureView picture={car.featuredMedia} width="100%" height={scale(120)} fit="cover" />
      ) : null}
      <View style={styles.about}>
        <AppText bold dark style={styles.name}>
          {carName(car)}
        </AppText>
        {car.location.addressLine2 ? (
          <AppText small light numberOfLines={2}>
            {car.location.addressLine2}
          </AppText>
        ) : null}
      </View>
    </Card>
  </Tappable>
);

const styles = StyleSheet.create({
  // Reaches over the margins of the page.
  strip: { marginHorizontal: -Metrics.section },
  row: { gap: 12, paddingHorizontal: Metrics.section, paddingVertical: 4 },
  item: { width: Metrics.width * 0.6 },
  card: { flex: 1, overflow: 'hidden' },
  about: { gap: 2, padding: 12 },
  name: { textTransform: 'capitalize' },
});
