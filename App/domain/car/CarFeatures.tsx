/*
 * Shows the features of a car as tiles, either all at once or with the less important ones behind
 * a link. Both components split the list with `splitFeatures` first, which also removes repeated
 * slugs, and draw the two groups through `Tiles`.
 */
import type { Feature } from 'App/services/records';
import { useArrival } from 'App/ui/pages/useArrival';
import { UNFOLDING, useUnfolding } from 'App/ui/pages/useUnfolding';
import { MoreLink } from 'App/ui/text/MoreLink';
import { Animated, StyleSheet, View } from 'react-native';
import { CarDetailsStyles } from './CarDetailsStyles';
import { FeatureTile } from './FeatureTile';

/**
 * Decides only which features are main ones. Their order on the page is that of the listing, not
 * of this array.
 */
const MAIN_TYPES = ['seating', 'fuel', 'transmission', 'drive'];

/** The features that a page shows at once, and those behind its link. One that a listing names twice comes once. */
export function splitFeatures(features: readonly Feature[]) {
  // A later entry of a `Map` replaces an earlier one with the same key, so the list is reversed to
  // let the first one win. With card-tng named "TNG" and then "again", the map ends up holding
  // "TNG". The copy matters, because `reverse` changes an array in place.
  const bySlug = new Map([...features].reverse().map((feature) => [feature.slug, feature]));
  // Compares the objects themselves, not the slugs: "again" is not the object in the map and drops
  // out, while the others keep their order.
  const unique = features.filter((feature) => bySlug.get(feature.slug) === feature);
  // Mileage ends up in neither group, so the link's count leaves it out too.
  return {
    main: unique.filter(({ featureType }) => MAIN_TYPES.includes(featureType)),
    others: unique.filter(
      ({ featureType }) => featureType !== 'mileage' && !MAIN_TYPES.includes(featureType),
    ),
  };
}

/** All features of a car at once. */
export function AllFeatures({ features }: { features: readonly Feature[] }) {
  const { main, others } = splitFeatures(features);
  return (
    <View>
      <View style={CarDetailsStyles.featureContainer}>
        <Tiles features={main} />
      </View>
      <View style={CarDetailsStyles.otherFeatureContainer}>
        <Tiles features={others} />
      </View>
    </View>
  );
}

/** The main features of a car, and a link that shows the others. */
export function CarFeatures({ features }: { features: readonly Feature[] }) {
  const [expanded, toggle] = useUnfolding();
  const { main, others } = splitFeatures(features);
  return (
    <View>
      <View style={CarDetailsStyles.featureContainer}>
        <Tiles features={main} />
      </View>
      {expanded && <OtherFeatures features={others} />}
      {others.length > 0 && (
        <MoreLink
          tKey={expanded ? 'car_detail_view_less' : 'car_detail_view_features'}
          count={main.length + others.length}
          isOpen={expanded}
          onPress={toggle}
        />
      )}
    </View>
  );
}

/**
 * Mounted only while the list is unfolded, so `useArrival` starts anew at each opening.
 */
function OtherFeatures({ features }: { features: Feature[] }) {
  const opacity = useArrival(UNFOLDING);
  return (
    <Animated.View style={[CarDetailsStyles.otherFeatureContainer, { opacity }]}>
      <Tiles features={features} />
    </Animated.View>
  );
}

/**
 * The slug can be the key because `splitFeatures` has removed the repeated ones.
 */
const Tiles = ({ features }: { features: Feature[] }) =>
  features.map((feature) => (
    <FeatureTile key={feature.slug} item={feature} disable customStyle={styles.tile} />
  ));

/**
 * A quarter of the width each: four tiles to a row, and a fifth wraps.
 */
const styles = StyleSheet.create({
  tile: { width: '25%', borderWidth: 0, backgroundColor: 'transparent' },
});
